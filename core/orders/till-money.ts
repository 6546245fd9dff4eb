// An order's money as the tills have it. What a platform or the web shop took is theirs to give back, so it never counts
// as the tills' own.
import { depositPaymentId, isOnlinePaymentId, prepaidPaymentId, sumAmounts } from "./derive-payments.ts";
import {
  type DerivedOrder,
  dueApartFromRefunds,
  isCancelledByChannel,
  type OrderPayment,
} from "./derived-order.ts";
import { heldLines, unsentFood } from "./order-lines.ts";
import { totalWith } from "./total-with.ts";

/** Money that a platform or the web shop took. */
export function prepaidOnlinePaid(order: DerivedOrder): number {
  return sumAmounts(order.payments.filter((payment) => wasTakenOnline(order, payment)));
}

/** A caterer's deposit is the store's to give back, unless head office has called the order off, and does that itself. */
export function wasTakenOnline(order: DerivedOrder, { payment_id }: OrderPayment): boolean {
  if (payment_id === depositPaymentId(order.id)) return isCancelledByChannel(order);
  return payment_id === prepaidPaymentId(order.id) || isOnlinePaymentId(payment_id);
}

/** What the tills themselves still hold of the order's money. Below 0, they gave back what others had taken. */
export function heldByTills(order: DerivedOrder): number {
  return order.paid - prepaidOnlinePaid(order);
}

/** What a voided order's customer is still to be given: another till or the channel did not know of the payment. */
export function heldAfterVoid(order: DerivedOrder): number {
  return order.status === "voided" ? Math.max(0, heldByTills(order)) : 0;
}

/**
 * The channel gives the customer all of their money back when it cancels. What a till had given back before that
 * was then paid twice.
 */
export function paidBackTwice(order: DerivedOrder): number {
  return isCancelledByChannel(order) ? Math.max(0, -heldByTills(order)) : 0;
}

/** What a guest has paid too much, whoever took it, and is to be given back at the till. */
export function owedToGuest(order: DerivedOrder): number {
  return order.status === "voided" ? heldAfterVoid(order) : Math.max(0, -order.due);
}

/** A closed order can be neither sent nor fired any more, so nobody gets that food, or pays service on it. */
function priceOfUnmade(order: DerivedOrder): number {
  const unmade = order.status === "closed" ? [...unsentFood(order), ...heldLines(order)] : [];
  if (unmade.length === 0) return 0;
  const lines = order.lines.filter((line) => !unmade.includes(line));
  return totalWith(order, {}) - totalWith(order, { lines });
}

/** Whether money may have been taken at the customer's door, though the order was called off. */
function mayBePaidAtDoor({ delivery }: DerivedOrder): boolean {
  return delivery !== undefined && delivery.status !== "failed";
}

/**
 * What can be taken for the order now. A closed one owes what another till, out of touch with the one that closed it,
 * has put on it. A driver may have been paid at the door for one that was cancelled or voided while he was away: that
 * money is booked like any other, and can then be given back.
 */
export function payableAmount(order: DerivedOrder): number {
  if (order.merged_into || (order.status === "voided" && !mayBePaidAtDoor(order))) return 0;
  return Math.max(0, dueApartFromRefunds(order) - priceOfUnmade(order));
}

export function owedAfterClose(order: DerivedOrder): number {
  return order.status === "closed" ? payableAmount(order) : 0;
}
