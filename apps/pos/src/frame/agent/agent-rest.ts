// How long a screen leaves an agent alone: every such pause stands here.
import { minuteMs, type PairingState } from "#core";

/**
 * Why an agent is of no use to this screen. "gone" had taken it, and ended; "behind" would take it, but is not yet its
 * way home; "removed" is no till of the store any more; "mute" answered the shell's probe, but said nothing to it.
 */
export type AgentFailure = "gone" | "behind" | "removed" | "mute" | PairingState["state"];

/**
 * The first is the best to go back to: a person can still end a wait, but a refusal has been decided. The pause
 * is for ever where each look would ask a person anew.
 */
const firstRestMs: Record<AgentFailure, number> = {
  gone: 0,
  behind: 10_000,
  waiting: Infinity,
  busy: 15_000,
  locked: minuteMs,
  expired: Infinity,
  denied: Infinity,
  removed: 5 * minuteMs,
  mute: 0,
};
const longestRestMs = 5 * minuteMs;

export const bestFirst = Object.keys(firstRestMs);

/** Each look in vain doubles the pause `before` it, as the agent sends its whole state to say the same. */
export function restMs(why: AgentFailure, before = 0): number {
  return Math.max(firstRestMs[why], Math.min(2 * before, longestRestMs));
}

/** Between two looks for another agent than the one that the screen is linked to. */
export const lookEveryMs = 5000;

/** When the native shell has found none. */
export const noneFoundMs = 1000;

interface Reconnect {
  pairing?: PairingState["state"];
  hasResolver: boolean;
  /** Since an agent last answered. */
  tries: number;
  /** From 0 up to 1: keeps a store's screens from all reconnecting at once. */
  random: number;
}

/** After a link has ended. Infinite when the till turned this screen away: only its user asks again. */
export function reconnectDelay({ pairing, hasResolver, tries, random }: Reconnect): number {
  // A wait is not over because its link was cut.
  if (pairing && pairing !== "waiting") return restMs(pairing);
  // Another agent may be there at once; one that answers probes and nothing else must not be stormed.
  if (hasResolver) return tries < 5 ? 150 : noneFoundMs;
  return Math.min(5000, 250 * 2 ** tries) * (0.5 + random / 2);
}
