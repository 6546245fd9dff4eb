// Who is at the till. A screen can put any name or id into a message, so rights and the name on an event
// come from a live session alone.
import { textArg } from "../commands/arguments.ts";
import type { CommandArgs } from "../commands/context.ts";
import { minuteMs } from "../formats/days.ts";
import { signedOutRefusal } from "../protocol/messages.ts";
import { randomToken } from "../roles/approvals.ts";
import { PermissionError } from "../roles/guard-command.ts";
import type { StaffMember } from "../roles/roles.ts";
import type { PageAgent } from "./page-agent.ts";
import type { CommandName } from "./till-commands.ts";

/** An agent in its screen's own page knows who is signed in, and needs only `operatorId`. */
export interface Sessions {
  /** The staff id of whoever sends a command with these arguments. */
  operatorId(args: CommandArgs): string | undefined;
  /** Gives what the screen sends as `operator_session` from then on. */
  begin?(person: StaffMember): string;
  end?(session: string): void;
}

/** A closed tab signs nobody out, so a session also ends when it has not been used for this long. */
const idleLifeMs = 24 * 60 * minuteMs;

/** For an agent that serves screens over a socket. */
export class OperatorSessions implements Sessions {
  private readonly live = new Map<string, { staffId: string; usedAt: number }>();

  constructor(private readonly clock: () => number) {}

  operatorId({ operator_session }: CommandArgs): string | undefined {
    this.dropIdle();
    const session = typeof operator_session === "string" ? this.live.get(operator_session) : undefined;
    if (session) session.usedAt = this.clock();
    return session?.staffId;
  }

  begin({ id }: StaffMember): string {
    const token = randomToken("os_");
    this.live.set(token, { staffId: id, usedAt: this.clock() });
    return token;
  }

  end(session: string): void {
    this.live.delete(session);
  }

  private dropIdle(): void {
    const oldest = this.clock() - idleLifeMs;
    for (const [token, { usedAt }] of this.live) if (usedAt < oldest) this.live.delete(token);
  }
}

export interface Caller {
  /** The name that events carry. */
  staff: string;
  /** Whose rights are checked. */
  operator?: StaffMember;
}

export function hasStaffList({ guard }: PageAgent): boolean {
  return guard !== undefined && guard.people.length > 0;
}

/**
 * Who sent a screen's command. Only a store without a staff list takes the message's word for a name.
 * Whoever names an operator without a session that this agent has begun, and not ended, is refused: the screen still
 * shows that person's name, and what they do must not be booked in nobody's.
 */
export function callerOf(agent: PageAgent, args: CommandArgs): Caller {
  if (!hasStaffList(agent)) return { staff: (typeof args.staff === "string" && args.staff) || agent.device };
  const operatorId = agent.sessions?.operatorId(args);
  // Looked up every time: a changed role or a removal counts at once.
  const operator = agent.guard?.people.find(({ id }) => id === operatorId);
  const isNamed = args.operator_session || args.operator_id;
  if (!operator && agent.sessions?.begin && isNamed) throw signedOut();
  return { staff: operator?.name ?? agent.device, operator };
}

const signedOut = () => new PermissionError(signedOutRefusal);

const punchCommands: readonly CommandName[] = ["clockIn", "clockOut", "startBreak", "endBreak"];

/** Where a PIN begins a session, a screen can punch only for the person whose session it sends. */
export function requireOwnPunch(
  { sessions }: PageAgent,
  name: CommandName,
  args: CommandArgs,
  operator: StaffMember | undefined,
): void {
  if (sessions?.begin && punchCommands.includes(name) && textArg(args, "staff_id") !== operator?.id) {
    throw signedOut();
  }
}
