// How long a screen waits before it tries its agent again.
import type { PairingState } from "#core";

interface Reconnect {
  pairing?: PairingState["state"];
  hasResolver: boolean;
  /** Since an agent last answered. */
  tries: number;
  /** From 0 up to 1: keeps a store's screens from all reconnecting at once. */
  random: number;
}

/** Null when the till turned this screen away: only its user asks again. */
export function reconnectDelay({ pairing, hasResolver, tries, random }: Reconnect): number | null {
  if (pairing === "denied" || pairing === "expired") return null;
  if (pairing === "locked") return 60_000;
  if (pairing === "busy") return 15_000;
  // Another agent may be there at once; one that answers probes and nothing else must not be stormed.
  if (hasResolver) return tries < 5 ? 150 : 1000;
  return Math.min(5000, 250 * 2 ** tries) * (0.5 + random / 2);
}
