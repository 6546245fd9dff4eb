// What agents and screens share about orders from outside: the id that every till arrives at, and the
// answers to a delivery platform's offer.
import { hashedId } from "../../events/digest.ts";
import { isOneOf } from "../../values/records.ts";
import { cleanText } from "../../values/text.ts";

export const rejectReasons = ["busy", "item_unavailable", "closing", "other"] as const;

/** Minutes. */
export const prepTimeChoices: readonly number[] = [10, 15, 20, 30, 45, 60];
export const usualPrepMinutes = 20;

export interface OfferTimes {
  received_at?: number;
  expires_at?: number;
  expires_in_ms?: number;
}

export function aggregatorOrderId(source: string, ref: string): string {
  return hashedId("agg", source, ref);
}

export function rejectReasonText(reason: unknown, note?: string): string {
  const known = isOneOf(rejectReasons, reason) ? reason : "other";
  const line = cleanText((note ?? "").replace(/\s+/g, " "), 160);
  return line ? `${known}: ${line}` : known;
}

/** The offer's times on this device's clock, which need not agree with the cloud's. */
export function offerExpiry<T extends OfferTimes>(
  offer: T,
  earlier?: OfferTimes,
  now = Date.now(),
): T & { received_at: number; expires_at: number } {
  const left = offer.expires_in_ms ?? (offer.expires_at ?? now) - (offer.received_at ?? now);
  return { ...offer, received_at: earlier?.received_at ?? now, expires_at: now + Math.max(0, left) };
}
