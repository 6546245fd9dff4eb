// Who works here: PIN checks, signing out, and head office's lists.
import { textArg } from "../../commands/arguments.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import type { RosterLogEntry, StockPlan } from "../../protocol/commands/index.ts";
import type { StaffMember } from "../../roles/roles.ts";
import type { AgentTable } from "../agent-table.ts";
import type { PageAgent } from "../page-agent.ts";

export interface StaffSource {
  /** Whose PIN it is, among the people of `role` when that is given. A lockout is thrown. */
  matchPin(
    pin: string,
    role?: string,
    approver?: boolean,
  ): StaffMember | null | undefined | Promise<StaffMember | null | undefined>;
  /** Head office's stock plan. */
  plan?(): StockPlan | null | undefined;
}

/** The records that are handed in may carry a PIN or its hash. */
function publicFields({ id, name, role }: StaffMember): StaffMember {
  return { id, name, role };
}

function rosterLogEntry({
  id,
  device_time: at,
  ...event
}: StoreEvent<RosterLogEntry["type"]>): RosterLogEntry {
  // The branches are identical on purpose: narrowing first keeps each event type paired with its payload.
  return event.type === "RosterChanged"
    ? { type: event.type, id, at, data: event.data }
    : { type: event.type, id, at, data: event.data };
}

export function staffTable(agent: PageAgent, source: StaffSource): AgentTable {
  return {
    handlers: {
      async checkPin(args) {
        // Whether an approver's role is enough depends on what is approved: the guard decides that.
        const role = args.role === "manager" && !args.approver ? "manager" : undefined;
        const match = await source.matchPin(textArg(args, "pin") ?? "", role, Boolean(args.approver));
        if (!match || (role && match.role !== role)) return null;
        const person = publicFields(match);
        if (args.approver) return { ...person, approval: agent.guard?.approvals.issue(person) };
        const session = agent.sessions?.begin?.(person);
        return session ? { ...person, session } : person;
      },
      signOut(args) {
        agent.sessions?.end?.(textArg(args, "operator_session") ?? "");
        return { ok: true };
      },
      staffList: () => agent.guard?.people.map(publicFields) ?? [],
      plan: () => source.plan?.() ?? null,
      roster: () => ({
        roster: agent.roster ?? null,
        log: agent.projector.rosterLog.map(rosterLogEntry),
      }),
    },
  };
}
