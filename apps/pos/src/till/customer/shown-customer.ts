// An order keeps the customer that it was opened with. The draft only says whom the next one is opened for.
import { currentOrder, orderCustomer } from "../entry/order-entry.ts";
import { type CustomerDraft, takesLines } from "../entry/order-opening.ts";

/** Whether new lines go to an order that is open already, so that a changed draft would change nothing. */
export function customerIsSettled(): boolean {
  const order = currentOrder();
  return order !== undefined && takesLines(order);
}

export function shownCustomer(): CustomerDraft | null {
  return customerIsSettled() ? (currentOrder()?.opened.customer ?? null) : orderCustomer();
}
