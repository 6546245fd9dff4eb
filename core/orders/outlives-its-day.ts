import { type DerivedOrder, isPaidAhead } from "./derived-order.ts";
import { heldAfterVoid, owedAfterClose, paidBackTwice } from "./till-money.ts";

/** Those of the finished orders that a later trading day than their own may still ask for. */
export function outlivesItsDay(order: DerivedOrder): boolean {
  return (
    order.closed_on !== undefined ||
    heldAfterVoid(order) > 0 ||
    paidBackTwice(order) > 0 ||
    owedAfterClose(order) > 0 ||
    isPaidAhead(order)
  );
}
