// What a platform took for a prepaid order stands in no event: the projection makes that payment up from
// the order's total. So what changes the total, or adds a payment, changes what counts as paid before.
import { CommandError } from "../commands/command-error.ts";
import { allocateDiscounts } from "../menu/discounts.ts";
import {
  isOnlinePaymentId,
  isOverRefunded,
  prepaidBalance,
  prepaidPaymentId,
  sumAmounts,
} from "../orders/derive-payments.ts";
import type { DerivedOrder, OrderLine } from "../orders/derived-order.ts";
import { lineValue } from "../orders/order-lines.ts";

export function hasPrepaidBalance(order: DerivedOrder): boolean {
  return order.payments.some(({ payment_id }) => payment_id === prepaidPaymentId(order.id));
}

/** Money that a platform or the web shop took. It is theirs to pay back, not the till's. */
export function prepaidOnlinePaid(order: DerivedOrder): number {
  const online = order.payments.filter(
    ({ payment_id: id }) => id === prepaidPaymentId(order.id) || isOnlinePaymentId(id),
  );
  return sumAmounts(online);
}

export function requirePriceAdjustable(order: DerivedOrder): DerivedOrder {
  if (order.opened.payment_flow === "prepaid") {
    throw new CommandError("Prepaid orders keep the price paid online");
  }
  return order;
}

/** Without the line, what counts as paid must still cover what was paid back. */
export function requireRefundsCovered(order: DerivedOrder, leaving: OrderLine): void {
  if (order.refunds.length === 0 || !hasPrepaidBalance(order)) return;
  const lines = order.lines.filter((line) => line !== leaving);
  const total = order.subtotal - lineValue(leaving) - allocateDiscounts(lines, order.discounts).total;
  const recorded = order.payments.filter(({ payment_id }) => payment_id !== prepaidPaymentId(order.id));
  const balance = prepaidBalance(order.opened, recorded, total);
  if (isOverRefunded(recorded.concat(balance ?? []), order.refunds)) {
    throw new CommandError("The order is already refunded past that; void the whole order instead");
  }
}
