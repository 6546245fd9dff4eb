// What the offer sheet says of an offer, and what it starts from.
import {
  type AggregatorOffer,
  dotted,
  minuteMs,
  ownEntry,
  prepTimeChoices,
  type rejectReasons,
  translate,
  usualPrepMinutes,
} from "#core";
import { hhmm } from "#ui/clock.ts";

/**
 * Derived from the list, so a reason added there does not compile until rejectReasonLabels names
 * it.
 */
export type RejectReason = (typeof rejectReasons)[number];

/**
 * A function, so that the words are translated at each call and not once at loading.
 */
const offerViaLabels = (): Record<string, string> => ({
  zuvazizaver: translate("Zuvazizaver"),
  direct: translate("Mr D directly"),
});

export const rejectReasonLabels = (): Record<RejectReason, string> => ({
  busy: translate("Too busy"),
  item_unavailable: translate("Item sold out"),
  closing: translate("Closing soon"),
  other: translate("Other…"),
});

/** The first choice that reaches the pickup, else the longest. */
export function defaultPrepMinutes({ pickup_at }: Pick<AggregatorOffer, "pickup_at">, now: number): number {
  if (pickup_at === undefined) return usualPrepMinutes;
  // Rounded up, so that a part of a minute counts: 12.2 minutes become 13, and the first choice to
  // reach that is 15. A pickup already past gives a negative number, which the first choice meets.
  const minutes = Math.ceil((pickup_at - now) / minuteMs);
  return prepTimeChoices.find((choice) => choice >= minutes) ?? Math.max(...prepTimeChoices);
}

/**
 * A via without a label is shown as it came.
 */
export function offerFacts({ via, service, customer, pickup_at }: AggregatorOffer): string {
  return dotted(
    translate("via {via}", { via: ownEntry(offerViaLabels(), via) ?? via }),
    service === "delivery" ? translate("Courier collects") : translate("Customer collects"),
    customer,
    pickup_at !== undefined && translate("pickup {time}", { time: hhmm(pickup_at) }),
  );
}

/**
 * Counted after trimming, so "no " has two characters and is not enough.
 */
export function canReject(reason: RejectReason | undefined, text: string): boolean {
  return reason !== undefined && (reason !== "other" || text.trim().length >= 3);
}
