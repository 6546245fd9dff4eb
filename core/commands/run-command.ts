// The one road of a command through an agent inside the page. It ends with every event stored and
// folded, or with a refusal and none.
import type { EventDraft, EventEnvelope } from "../events/envelope.ts";
import { guardCommand } from "../roles/guard-command.ts";
import { isRecord, omitAbsent } from "../values/records.ts";
import { CommandError } from "./command-error.ts";
import type { CommandArgs, CommandContext } from "./context.ts";
import type { PageAgent } from "./page-agent.ts";
import { recordDrafts } from "./record-drafts.ts";
import { isCommandName, tillCommand } from "./till-commands.ts";

export interface CommandRequest {
  name: string;
  args: CommandArgs;
  /** Whom the events name as `by`. */
  staff: string;
  deliveryFee?: number;
}

export interface CommandResult {
  events: EventEnvelope[];
  /** Of the first event. */
  order_id?: string;
}

function commandContext(
  agent: PageAgent,
  { staff, deliveryFee }: CommandRequest,
  now: number,
): CommandContext {
  const { projector, device, tillIndex = 1, tillCount = 1 } = agent;
  return {
    device,
    tillIndex,
    tillCount,
    staff,
    now,
    deliveryFee,
    punches: projector.attendance.punches(),
    // Made on demand: it grows with the log, and only the clock's commands ask for it.
    get roster() {
      const changes = projector.rosterLog.filter((event) => event.type === "RosterChanged");
      return { sync: agent.roster ?? null, changes };
    },
  };
}

export function decideCommand(agent: PageAgent, request: CommandRequest, now: number): EventDraft[] {
  const { name } = request;
  if (!isCommandName(name)) throw new CommandError(`Unknown command ${name}`);
  // Closing past open orders and drawers is for head office and native agents, never for a screen.
  const { force: _force, unsynced_devices: _unsynced, ...args } = request.args;
  const run = tillCommand(name, agent.projector.state(), agent.catalog, commandContext(agent, request, now));
  return agent.guard ? guardCommand(name, args, agent.guard, run) : run(args);
}

export function commandResult(events: EventEnvelope[]): CommandResult {
  const data = events[0]?.data;
  const order_id = isRecord(data) && typeof data.order_id === "string" ? data.order_id : undefined;
  return omitAbsent({ events, order_id });
}

export async function runCommand(agent: PageAgent, request: CommandRequest): Promise<CommandResult> {
  return commandResult(await recordDrafts(agent, (now) => decideCommand(agent, request, now)));
}
