// The card payments of a shift whose tips may still be on the slips, for staff to enter before cashing up.
import type { OrderPayment } from "../orders/derived-order.ts";
import { followMerged, ordersOfDay } from "../orders/order-lookup.ts";
import type { TillState } from "../orders/till-state.ts";
import { sumBy } from "../values/numbers.ts";
import type { ShiftView, UntippedPayment } from "./cash-view.ts";

export interface UntippedCardPayments {
  count: number;
  total: number;
  /** Order numbers, each once. */
  orders: number[];
  payments: { order_id: string; number: number; payment_id: string; amount: number }[];
}

type Orders = Pick<TillState, "orders" | "business_day">;

const isTipped = ({ tip = 0 }: OrderPayment) => tip > 0;

function tipsAreInUse(state: Orders, { card_tips = 0 }: ShiftView): boolean {
  return (
    card_tips > 0 ||
    ordersOfDay(state, state.business_day).some(
      ({ status, payments }) =>
        status !== "voided" && payments.some((payment) => payment.method === "card" && isTipped(payment)),
    )
  );
}

function stillUntipped(state: Orders, { order: paidFor, payment_id, amount }: UntippedPayment) {
  const order = followMerged(state, paidFor);
  if (!order || order.status === "voided") return [];
  if (order.refunds.some((refund) => refund.payment_id === payment_id)) return [];
  const payment = order.payments.find((taken) => taken.payment_id === payment_id);
  if (payment?.method !== "card" || payment.at_table || isTipped(payment)) return [];
  return [{ order_id: order.id, number: order.number, payment_id, amount }];
}

/** Null too on a day without any card tip: such a store has none to enter. */
export function untippedCardPayments(state: Orders, shift: ShiftView): UntippedCardPayments | null {
  if (!shift.untipped || !tipsAreInUse(state, shift)) return null;
  const payments = shift.untipped.flatMap((entry) => stillUntipped(state, entry));
  if (payments.length === 0) return null;
  return {
    count: payments.length,
    total: sumBy(payments, ({ amount }) => amount),
    orders: [...new Set(payments.map(({ number }) => number))],
    payments,
  };
}
