// What an agent answers by itself, beside the model's commands. A table holds one subject: its handlers by
// command name, its fields of the status, and what it keeps of the log. An agent is a choice of tables.
import type { CommandArgs } from "../commands/context.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import type { AgentStatus } from "../protocol/agent-status.ts";
import type { AgentCommandName, ResultOf } from "../protocol/commands/index.ts";
import type { AckMessage, CommandMessage } from "../protocol/messages.ts";
import { failureText } from "../values/failures.ts";
import { isRecord, omitAbsent, ownEntry } from "../values/records.ts";

/** Gives the command's result or a promise of it, or throws its refusal. `callerOf` tells who sent it. */
export type CommandHandler<Result = unknown> = (args: CommandArgs) => Result | Promise<Result>;
export type CommandHandlers = { [Name in AgentCommandName]?: CommandHandler<ResultOf<Name>> };

export interface AgentTable {
  handlers: CommandHandlers;
  status?(): AgentStatus;
  /** Wants every event of the store once, the stored ones at start too. */
  fold?(event: EventEnvelope): void;
}

/** Answers any command, by name. */
export type Dispatch = (name: string, args: CommandArgs) => unknown;

/** Of two tables that know a name, the earlier one answers. */
export function dispatchTo(tables: readonly AgentTable[], otherwise: Dispatch): Dispatch {
  return (name, args) => {
    const handler = tables.map(({ handlers }) => ownEntry<CommandHandler>(handlers, name)).find(Boolean);
    return handler ? handler(args) : otherwise(name, args);
  };
}

export function statusOfTables(tables: readonly AgentTable[]): AgentStatus {
  return Object.assign({}, ...tables.map((table) => omitAbsent(table.status?.() ?? {})));
}

export function foldIntoTables(tables: readonly AgentTable[], events: Iterable<EventEnvelope>): void {
  for (const event of events) for (const table of tables) table.fold?.(event);
}

/** Replies exactly once, and within this call when the handler answers at once. */
export function acknowledge(
  dispatch: Dispatch,
  { rid, name, args }: CommandMessage,
  reply: (ack: AckMessage) => void,
): void {
  const succeed = (result: unknown) => reply({ t: "ack", rid, ok: true, result });
  const fail = (failure: unknown) => reply({ t: "ack", rid, ok: false, error: failureText(failure) });
  let answer: unknown;
  try {
    answer = dispatch(String(name), isRecord(args) ? args : {});
  } catch (failure) {
    fail(failure);
    return;
  }
  if (answer instanceof Promise) answer.then(succeed, fail);
  else succeed(answer);
}
