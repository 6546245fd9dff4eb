import { DomainError } from "../values/domain-error.ts";
import { mapValues } from "../values/records.ts";
import type { Command } from "./context.ts";

/** A refused command. It recorded nothing, and the agent answers with this message. */
export class CommandError extends DomainError {}

/** The rules that commands call on refuse with error classes of their own; an agent sees only one. */
export function withCommandErrors<Name extends string>(group: Record<Name, Command>): Record<Name, Command> {
  return mapValues(
    group,
    (command): Command =>
      (env, args) => {
        try {
          return command(env, args);
        } catch (error) {
          const foreign = error instanceof DomainError && !(error instanceof CommandError);
          throw foreign ? new CommandError(error.message) : error;
        }
      },
  );
}
