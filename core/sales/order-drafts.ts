// The drafts that send an order to the kitchen and that close it, whichever command does so.
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import { maxListLength } from "../events/field-kinds.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { heldLines } from "../orders/order-lines.ts";

/** Nothing for no lines, and several sends for more lines than one event holds. */
export function sendDrafts(
  order_id: string,
  lines: readonly { line_id: string }[],
  hold_courses?: number[],
): EventDraft[] {
  const drafts: EventDraft[] = [];
  for (let first = 0; first < lines.length; first += maxListLength) {
    const line_ids = lines.slice(first, first + maxListLength).map(({ line_id }) => line_id);
    drafts.push(draftEvent("OrderSent", { order_id, line_ids, hold_courses }));
  }
  return drafts;
}

/** A closed order cannot be fired, so the kitchen first gets the courses that are still held. */
export function closeDrafts(order: DerivedOrder): EventDraft[] {
  const order_id = order.id;
  const heldCourses = new Set(heldLines(order).flatMap((line) => line.course ?? []));
  return [
    ...[...heldCourses]
      .sort((a, b) => a - b)
      .map((course) => draftEvent("CourseFired", { order_id, course })),
    draftEvent("OrderClosed", { order_id }),
  ];
}
