// How an agent inside the page runs a command. It ends with every event stored and folded, or with a refusal
// and none.
import type { EventDraft, EventEnvelope } from "../events/envelope.ts";
import { findOperator, guardCommand } from "../roles/guard-command.ts";
import { isRecord, omitAbsent } from "../values/records.ts";
import { CommandError } from "./command-error.ts";
import type { CommandArgs, CommandContext } from "./context.ts";
import type { PageAgent } from "./page-agent.ts";
import { recordDrafts } from "./record-drafts.ts";
import { argsFromScreen } from "./screen-input.ts";
import { isCommandName, tillCommand } from "./till-commands.ts";

export interface CommandRequest {
  name: string;
  args: CommandArgs;
  /** Who runs it, as far as the agent knows. The operator that `args.operator_id` names goes before. */
  staff: string;
  /** A screen when absent. "agent" is for the agent's own runs and the cloud's messages: it vouches for `args`. */
  origin?: "screen" | "agent";
  deliveryFee?: number;
}

export interface CommandResult {
  events: EventEnvelope[];
  /** Of the first event. */
  order_id?: string;
}

function commandContext(agent: PageAgent, staff: string, now: number, deliveryFee?: number): CommandContext {
  const { projector, device, tillIndex = 1, tillCount = 1 } = agent;
  return {
    device,
    tillIndex,
    tillCount,
    staff,
    now,
    deliveryFee,
    // Both are made on demand: they grow with the log, and only the clock's and the day's commands ask.
    get punches() {
      return projector.attendance.punches();
    },
    get roster() {
      const changes = projector.rosterLog.filter((event) => event.type === "RosterChanged");
      return { sync: agent.roster ?? null, changes };
    },
  };
}

export function decideCommand(agent: PageAgent, request: CommandRequest, now: number): EventDraft[] {
  const { name, staff, origin, deliveryFee } = request;
  if (!isCommandName(name)) throw new CommandError(`Unknown command ${name}`);
  const args = origin === "agent" ? request.args : argsFromScreen(name, request.args);
  const { guard, projector, catalog } = agent;
  // The person whose rights are checked is the one whom the events name.
  const operator = guard && (findOperator({ ...args, staff }, guard) ?? findOperator(args, guard));
  const context = commandContext(agent, operator?.name ?? staff, now, deliveryFee);
  const run = tillCommand(name, projector.state(), catalog, context);
  return guard ? guardCommand(name, { ...args, operator_id: operator?.id }, guard, run) : run(args);
}

function commandResult(events: EventEnvelope[]): CommandResult {
  const data = events[0]?.data;
  const order_id = isRecord(data) && typeof data.order_id === "string" ? data.order_id : undefined;
  return omitAbsent({ events, order_id });
}

export async function runCommand(agent: PageAgent, request: CommandRequest): Promise<CommandResult> {
  return commandResult(await recordDrafts(agent, (now) => decideCommand(agent, request, now)));
}
