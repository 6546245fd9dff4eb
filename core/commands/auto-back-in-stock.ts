// Stock that arrives lifts the sold-out marks that its lack had caused, within the same command.
import { autoBackInStock } from "../menu/sold-out/back-in-stock.ts";
import type { StockCommands } from "../protocol/commands/index.ts";
import { isOneOf, mapValues } from "../values/records.ts";
import type { Command } from "./context.ts";

/**
 * A command that is not named here passes through `withAutoBackInStock` unwrapped, so it lifts no
 * marks by this route.
 */
const stockAddingCommands: readonly (keyof StockCommands)[] = [
  "receiveStock",
  "transferStock",
  "submitCount",
  "makeBatch",
  "portionStock",
];

function liftingMarks(command: Command): Command {
  return (env, args) => {
    const drafts = command(env, args);
    // A repeat records nothing, so it must not lift a mark either.
    if (drafts.length === 0) return drafts;
    // `env.state` does not hold the drafts yet, so they are handed over beside it.
    return [...drafts, ...autoBackInStock(env.catalog, env.state, drafts, env.context.staff)];
  };
}

export function withAutoBackInStock<Name extends string>(
  group: Record<Name, Command>,
): Record<Name, Command> {
  return mapValues(group, (command, name) =>
    isOneOf(stockAddingCommands, name) ? liftingMarks(command) : command,
  );
}
