// How an agent runs one of the model's commands. It ends with every event stored and folded, or with a refusal
// and none.
import { roundedArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { CommandArgs, CommandContext } from "../commands/context.ts";
import type { EventDraft, EventEnvelope } from "../events/envelope.ts";
import { translate } from "../i18n/translate.ts";
import type { CommandResult } from "../protocol/commands/index.ts";
import { findOperator, guardCommand } from "../roles/guard-command.ts";
import { identifyExternalOrder } from "../sales/outside-orders/external-order.ts";
import { nonEmpty } from "../values/collections.ts";
import { isRecord, omitAbsent } from "../values/records.ts";
import type { Dispatch } from "./agent-table.ts";
import { requireCardCovered } from "./card-cover.ts";
import type { PageAgent } from "./page-agent.ts";
import { recordDrafts, recordDraftsNow, requireRecording } from "./record-drafts.ts";
import { argsFromScreen, cannotDo } from "./screen-input.ts";
import { type Caller, callerOf, hasStaffList, requireOwnPunch } from "./sessions.ts";
import { isCommandName, tillCommand } from "./till-commands.ts";

export interface CommandRequest {
  name: string;
  args: CommandArgs;
  /** Whom the events name. Where there is a staff list, a screen's command names its session's person instead. */
  staff?: string;
  /** A screen when absent. "agent" is for the agent's own runs and the cloud's messages: it vouches for `args`. */
  origin?: "screen" | "agent";
  /** What the agent found out for a screen's command. It goes before the screen's arguments. */
  vouched?: CommandArgs;
  /** From a screen on which nobody signs in, so no operator is demanded. Limits still ask for a manager. */
  unattended?: boolean;
}

function requestCaller(agent: PageAgent, { args, staff, origin }: CommandRequest): Caller {
  if (origin === "agent") {
    const operator = agent.guard && findOperator({ ...args, staff }, agent.guard);
    return { staff: operator?.name ?? staff ?? agent.device, operator };
  }
  return staff === undefined || hasStaffList(agent) ? callerOf(agent, args) : { staff };
}

function commandContext(agent: PageAgent, staff: string, now: number, args: CommandArgs): CommandContext {
  const { projector, device, tillIndex = 1, tillCount = 1 } = agent;
  const fee = roundedArg(args, "delivery_fee");
  return {
    device,
    tillIndex,
    tillCount,
    staff,
    staffName: (id) => agent.guard?.people.find((person) => person.id === id)?.name,
    now,
    random: agent.random,
    deliveryFee: fee === undefined ? undefined : Math.max(0, fee),
    stockAt: (code, at, location) => projector.stock.expectedAt(code, at, undefined, location),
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

export function decideCommand(
  agent: PageAgent,
  request: CommandRequest,
  now: number,
  { staff, operator } = requestCaller(agent, request),
): EventDraft[] {
  const { name, origin, vouched } = request;
  requireRecording(agent);
  if (!isCommandName(name)) throw new CommandError(`Unknown command ${name}`);
  const args = origin === "agent" ? request.args : { ...argsFromScreen(name, request.args), ...vouched };
  const { guard, projector, catalog } = agent;
  const run = tillCommand(name, projector.state(), catalog, commandContext(agent, staff, now, args));
  if (!guard || !hasStaffList(agent)) return run(args);
  if (origin !== "agent") requireOwnPunch(agent, name, args, operator);

  // The guard would take `staff` for the operator's name, so it does not see what a screen sent there.
  // Only in a training record may that be somebody else, the trainee.
  const believed = origin === "agent" || name === "recordTraining" || args.staff === undefined;
  return guardCommand(
    name,
    { ...args, staff: undefined, operator_id: operator?.id },
    {
      ...guard,
      roles: guard.roles ?? catalog.hq?.till_roles,
      signedIn: guard.signedIn && !request.unattended,
    },
    (checked) => run({ ...checked, staff: believed ? args.staff : staff }),
  );
}

/** What the agent runs by itself has happened already. Only a guest's payment by phone can still be given back. */
function isSettled({ name, origin }: CommandRequest): boolean {
  return origin === "agent" && name !== "applyTablePayment";
}

function decideToRecord(
  agent: PageAgent,
  request: CommandRequest,
  now: number,
  caller?: Caller,
): EventDraft[] {
  const drafts = decideCommand(agent, request, now, caller);
  if (!isSettled(request)) requireCardCovered(agent, drafts, now);
  return drafts;
}

function commandResult({ name, args }: CommandRequest, events: EventEnvelope[]): CommandResult {
  // Head office is told its order's own id, by which it may cancel it: also when it sends the order again, and when that
  // has joined a table's bill, on which others have ordered too.
  if (name === "ingestAggregatorOrder") return { events, order_id: identifyExternalOrder(args).id };
  const data = events[0]?.data;
  const order_id = isRecord(data) && typeof data.order_id === "string" ? data.order_id : undefined;
  return omitAbsent({ events, order_id, back_on: nonEmpty(events.flatMap(markLiftedBy)) });
}

function markLiftedBy({ type, data }: EventEnvelope): string[] {
  const lifted =
    type === "AvailabilitySet" && isRecord(data) && data.auto === true && data.available === true;
  return lifted && typeof data.code === "string" ? [data.code] : [];
}

function withArgs(request: CommandRequest): CommandRequest {
  return isRecord(request.args) ? request : { ...request, args: {} };
}

export async function runCommand(agent: PageAgent, sent: CommandRequest): Promise<CommandResult> {
  const request = withArgs(sent);
  // Before the wait for a turn: the sender may have signed out by then.
  const caller = requestCaller(agent, request);
  const events = await recordDrafts(agent, (now) => decideToRecord(agent, request, now, caller));
  return commandResult(request, events);
}

/** At once, for an agent that neither signs nor stores: see `recordDraftsNow`. A refusal is thrown. */
export function runCommandNow(agent: PageAgent, sent: CommandRequest, sig?: string): CommandResult {
  const request = withArgs(sent);
  return commandResult(request, recordDraftsNow(agent, decideToRecord(agent, request, agent.now()), sig));
}

/** For an agent without hardware, whose screens may well ask for what only a native one can do. */
export function runOrRefuse(agent: PageAgent): Dispatch {
  return (name, args) => {
    if (isCommandName(name)) return runCommand(agent, { name, args });
    requireRecording(agent);
    const advice = adviceInPlaceOf(name);
    throw advice ? new CommandError(advice) : cannotDo(name);
  };
}

/** For the buttons that a web till shows and cannot serve: how to get by without them. */
function adviceInPlaceOf(name: string): string | undefined {
  if (name === "printLabels") {
    return translate(
      "A web till can't print shelf labels. Head office can print a sheet of A4 labels (Stock → Barcodes).",
    );
  }
  if (name === "attachFile") {
    return translate(
      "A web till can't save or read an invoice. Enter the delivery by hand and keep the paper invoice.",
    );
  }
  if (!name.includes("Card")) return undefined;
  return translate(
    "No card machine is linked to this web till. Take the card on your card machine, then record the slip reference.",
  );
}
