// What a later trading day than its own may still ask of a finished order.
import { dayMs } from "../formats/days.ts";
import { type DerivedOrder, isFinished, isLongBefore, isRefundedInFull } from "./derived-order.ts";
import { heldAfterVoid, owedAfterClose, paidBackTwice } from "./till-money.ts";

/** Closed so long before its promised time that its customer has yet to get it. */
function isPaidAhead(order: DerivedOrder): boolean {
  const { status, merged_into, closed_at, opened, collected_at, delivery } = order;
  if (status !== "closed" || merged_into || closed_at === undefined) return false;
  return (
    isLongBefore(closed_at, opened) &&
    collected_at === undefined &&
    delivery?.status !== "delivered" &&
    !isRefundedInFull(order)
  );
}

/** The latest beginning, in UTC, of a day that has to do with the finished order; 0 when it was over with its own. */
function lastAskedFor(order: DerivedOrder): number {
  if (heldAfterVoid(order) > 0) return Infinity;
  const { business_day, closed_on, opened } = order;
  // It was paid back twice, or a closed one has yet to be paid for: those guests may never come back.
  const isMoneyLeft = paidBackTwice(order) > 0 || owedAfterClose(order) > 0;
  return Math.max(
    closed_on === undefined ? 0 : Date.parse(closed_on),
    isMoneyLeft ? Date.parse(business_day) + 7 * dayMs : 0,
    // Wherever on earth its day begins.
    isPaidAhead(order) ? (opened.promised_at ?? 0) + dayMs / 2 : 0,
  );
}

export function outlivesItsDay(order: DerivedOrder): boolean {
  return lastAskedFor(order) > 0;
}

/** Whether `day` has to do with an order of an earlier one, or had. */
export function isLeftFor(day: string, order: DerivedOrder): boolean {
  return !isFinished(order) || lastAskedFor(order) >= Date.parse(day);
}
