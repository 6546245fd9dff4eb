// The money taken and given back on an order: tenders with their late tips and corrections,
// house-account postings, and what a platform collected before the order reached the store.
import { compareById } from "../events/compare-by-id.ts";
import type { Payload } from "../events/payloads.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent } from "../values/records.ts";
import { amendedPayment } from "./amended-payment.ts";
import type { OrderOpening, OrderPayment, OrderRefund } from "./derived-order.ts";
import { firstPer, type OrderHistory } from "./order-history.ts";

/** In the order in which they were taken, whatever they were taken by: the last one is the latest. */
export function derivePayments(history: OrderHistory, orderId: string): OrderPayment[] {
  const taken = [...firstPer(history.PaymentAdded, "payment_id"), ...postings(history, "charge")];
  return taken.sort(compareById).map(({ type, data }): OrderPayment => {
    if (type === "PaymentAdded") return amendedPayment(data, data.payment_id, history);
    const { posting_id, amount, account, seat } = data;
    return omitAbsent<OrderPayment>({
      order_id: orderId,
      payment_id: posting_id,
      method: "account",
      amount,
      account,
      seat,
    });
  });
}

export function deriveRefunds(history: OrderHistory, orderId: string): OrderRefund[] {
  const refunds = firstPer(history.PaymentRefunded, "refund_id").map(({ data }): OrderRefund => data);
  const credits = postings(history, "refund").map(({ data: posting }) =>
    omitAbsent<OrderRefund>({
      order_id: orderId,
      refund_id: posting.posting_id,
      payment_id: posting.payment_id,
      method: "account",
      amount: posting.amount,
      reason: posting.reason ?? "refund",
      approved_by: posting.approved_by ?? posting.by,
    }),
  );
  return refunds.concat(credits);
}

export function prepaidPaymentId(orderId: string): string {
  return `${orderId}-PREPAID`;
}

/** What a caterer paid when the quote was accepted. */
export function depositPaymentId(orderId: string): string {
  return `${orderId}-DEPOSIT`;
}

export function isOnlinePaymentId(paymentId: string): boolean {
  return paymentId.startsWith("online:");
}

/** What online payments leave of a prepaid order's total; none once anything was taken in the store. */
export function prepaidBalance(
  opening: OrderOpening,
  payments: readonly OrderPayment[],
  total: number,
): OrderPayment | undefined {
  if (opening.payment_flow !== "prepaid") return undefined;
  if (!payments.every(({ payment_id }) => isOnlinePaymentId(payment_id))) return undefined;
  const amount = total - sumAmounts(payments);
  if (amount <= 0) return undefined;
  return omitAbsent<OrderPayment>({
    order_id: opening.order_id,
    payment_id: prepaidPaymentId(opening.order_id),
    method: "aggregator",
    amount,
    terminal_ref: opening.external?.ref,
  });
}

export function isOverRefunded(payments: readonly OrderPayment[], refunds: readonly OrderRefund[]): boolean {
  if (refunds.length === 0) return false;
  const refundedOf = (id: string) => sumAmounts(refunds.filter((refund) => refund.payment_id === id));
  return (
    sumAmounts(refunds) > sumAmounts(payments) ||
    payments.some(({ payment_id, amount }) => refundedOf(payment_id) > Math.max(0, amount))
  );
}

export function sumAmounts(entries: readonly { amount: number }[]): number {
  return sumBy(entries, (entry) => entry.amount);
}

function postings({ AccountPosted }: OrderHistory, kind: Payload<"AccountPosted">["kind"]) {
  return firstPer(AccountPosted, "posting_id").filter(({ data }) => data.kind === kind);
}
