// What a platform took for a prepaid order stands in no event: the projection makes that payment up from
// the order's total. So what changes the total, or adds a payment, changes what counts as paid before.
import { requireValue } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import { isOverRefunded, prepaidBalance, prepaidPaymentId, sumAmounts } from "../orders/derive-payments.ts";
import type { DerivedOrder, OrderLine, OrderPayment } from "../orders/derived-order.ts";
import { heldByTills } from "../orders/till-money.ts";
import { totalWith } from "../orders/total-with.ts";

export function hasPrepaidBalance(order: DerivedOrder): boolean {
  return order.payments.some(({ payment_id }) => payment_id === prepaidPaymentId(order.id));
}

/** Money that a till took must go back before the order goes away, and so must a prepaid order's. */
export function needsRefundFirst(order: DerivedOrder): boolean {
  return heldByTills(order) > 0 || (order.opened.payment_flow === "prepaid" && order.paid > 0);
}

function isPaidOnline({ opened }: DerivedOrder): boolean {
  return opened.payment_flow === "prepaid" && opened.external !== undefined;
}

/** Those that stand in events, and keep their amount whatever the order comes to. */
function recordedPayments({ id, payments }: DerivedOrder): OrderPayment[] {
  return payments.filter(({ payment_id }) => payment_id !== prepaidPaymentId(id));
}

/**
 * What the customer paid online for lines that were taken off since, and for `leaving` if that one went too. Nothing
 * is added to such an order later, so its lines still tell what was paid, though the payment shrinks with the total.
 * Where online vouchers come to more than is left, the order shows that part as overpaid, for a till to give back.
 */
export function paidOnlineForVoided(order: DerivedOrder, leaving?: OrderLine): number {
  if (!isPaidOnline(order) || order.status === "voided") return 0;
  const all = order.lines.map((line) => ({ ...line, voided: false }));
  const left = order.lines.filter(({ line_id }) => line_id !== leaving?.line_id);
  const kept = Math.max(totalWith(order, { lines: left }), sumAmounts(recordedPayments(order)));
  return totalWith(order, { lines: all }) - kept;
}

/** A till can neither give the money back nor tell whoever took it, so somebody has to know of it. */
export function requireOnlineRefundApproved(order: DerivedOrder, approvedBy: string | undefined): void {
  if (isPaidOnline(order))
    requireValue(approvedBy, "Manager approval needed to take off what was paid online");
}

export function requirePriceAdjustable(order: DerivedOrder): DerivedOrder {
  if (order.opened.payment_flow === "prepaid") {
    throw new CommandError("Prepaid orders keep the price paid online");
  }
  return order;
}

/**
 * With these lines left, more must count as paid than was paid back. Else the rest of the order would pass for
 * refunded too, and nobody would bring it.
 */
export function requireRefundsCovered(order: DerivedOrder, lines: OrderLine[]): void {
  if (order.refunds.length === 0 || !hasPrepaidBalance(order)) return;
  const recorded = recordedPayments(order);
  const balance = prepaidBalance(order.opened, recorded, totalWith(order, { lines }));
  const payments = recorded.concat(balance ?? []);
  if (order.refunded >= sumAmounts(payments) || isOverRefunded(payments, order.refunds)) {
    throw new CommandError(
      "That much is already refunded: leave the item on the order, or void the whole order instead",
    );
  }
}
