// An order keeps the customer that it was opened with. The draft only says whom the next one is opened for.
import type { DerivedOrder } from "#core";
import { currentOrder, orderCustomer } from "../entry/order-entry.ts";
import { type CustomerDraft, takesLines } from "../entry/order-opening.ts";
import { orderOnItsWay } from "../entry/start-order.ts";

function growingOrder(): DerivedOrder | undefined {
  const order = currentOrder();
  return order && takesLines(order) ? order : undefined;
}

/** Whether new lines go to an order that is open or being opened, so that a changed draft would change nothing. */
export function customerIsSettled(): boolean {
  return growingOrder() !== undefined || orderOnItsWay() !== undefined;
}

export function shownCustomer(): CustomerDraft | null {
  const order = growingOrder();
  return order ? (order.opened.customer ?? null) : orderCustomer();
}
