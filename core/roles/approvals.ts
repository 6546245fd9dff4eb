// How a manager's approval travels: a refusal asks for it in words, the agent checks the PIN and
// issues a short-lived token, and the screen sends the command again with that token.

import { minuteMs } from "../formats/days.ts";
import { isRecord } from "../values/records.ts";
import type { StaffMember } from "./roles.ts";

const tokenBytes = 18;
const defaultLifetimeMs = 3 * minuteMs;

/** Refusals cross the link as plain text, so these phrases are part of the protocol. */
export function needsApproval(error: unknown): boolean {
  const message = isRecord(error) ? error.message : undefined;
  return typeof message === "string" && /manager approval|must approve|manager must/i.test(message);
}

/** The refusal of a command whose `approved_by` comes with no token that this agent honours. */
export const approvalForgotten = "Manager approval needed: enter the PIN again";

export function isApprovalForgotten(refusal: string): boolean {
  return refusal === approvalForgotten;
}

export function randomToken(prefix: string): string {
  const bytes = crypto.getRandomValues(new Uint8Array(tokenBytes));
  return prefix + Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
}

export class ApprovalTokens {
  private readonly live = new Map<string, { who: StaffMember; until: number }>();

  constructor(
    private readonly clock: () => number = () => Date.now(),
    private readonly lifetimeMs = defaultLifetimeMs,
  ) {}

  issue(who: StaffMember): string {
    const now = this.clock();
    for (const [token, { until }] of this.live) if (until < now) this.live.delete(token);
    const token = randomToken("ap_");
    this.live.set(token, { who, until: now + this.lifetimeMs });
    return token;
  }

  get(token: unknown): StaffMember | null {
    const entry = typeof token === "string" ? this.live.get(token) : undefined;
    return entry && entry.until >= this.clock() ? entry.who : null;
  }
}
