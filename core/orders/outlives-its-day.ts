import { type DerivedOrder, isPaidAhead } from "./derived-order.ts";
import { heldAfterVoid, paidBackTwice } from "./till-money.ts";

/** Those of the finished orders that a later trading day than their own may still ask for. */
export function outlivesItsDay(order: DerivedOrder): boolean {
  if (order.status === "voided") return heldAfterVoid(order) > 0 || paidBackTwice(order) > 0;
  return order.closed_on !== undefined || isPaidAhead(order);
}
