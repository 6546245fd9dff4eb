// Where a refund can go, and how much of it. Refunds in cash, by QR or by a card slip name no payment, so
// what is left on a payment never counts beyond what the order as a whole still has paid.
import {
  type DerivedOrder,
  entryOf,
  lineShares,
  liveLines,
  mapValues,
  type OrderRefund,
  ownNotes,
  refundedOf,
  roundSums,
  translate,
} from "#core";

type RefundMethod = OrderRefund["method"];

type Tenders = Pick<DerivedOrder, "payments" | "refunds">;

export interface RefundablePayment {
  id: string;
  left: number;
  account?: string;
  voucher?: string;
}

const randSums = [1000, 2000, 5000];

/** In the order they were taken. A voucher without a code has nowhere to go back to. */
export function refundablePayments(
  { payments, refunds }: Tenders,
  method: RefundMethod,
): RefundablePayment[] {
  return payments
    .filter((payment) => payment.method === method && (method !== "voucher" || payment.voucher))
    .map((payment) => ({
      id: payment.payment_id,
      left: payment.amount - refundedOf({ refunds }, payment),
      account: payment.account,
      voucher: payment.voucher,
    }))
    .filter(({ left }) => left > 0);
}

export function refundMethods(order: Tenders): { value: RefundMethod; label: string }[] {
  const paidBy = (method: RefundMethod) => order.payments.some((payment) => payment.method === method);
  // What was paid online is given back by whoever took it.
  const offered: Record<Exclude<RefundMethod, "aggregator">, string | false> = {
    account: paidBy("account") && translate("The customer account"),
    voucher: refundablePayments(order, "voucher").length > 0 && translate("The voucher"),
    cash: translate("Cash"),
    card: translate("Card"),
    qr: paidBy("qr") && translate("QR (SnapScan / Zapper)"),
  };
  return Object.values(mapValues(offered, (label, value) => (label ? [{ value, label }] : []))).flat();
}

export function firstRefundMethod({ payments }: Tenders): RefundMethod {
  const method = payments[payments.length - 1]?.method;
  return method === "card" || method === "account" || method === "qr" ? method : "cash";
}

/** There is no free amount, so what was paid too much has to be among them. */
export function refundAmounts(most: number, overpaid = 0, prices: readonly number[] = []): number[] {
  const amounts = new Set([
    most,
    overpaid,
    Math.round(most / 2),
    ...[...roundSums(randSums)].reverse(),
    ...prices,
  ]);
  return [...amounts].filter((amount) => amount > 0 && amount <= most);
}

/** The names of the order's articles, by what was paid for one. In rand, only round sums are offered. */
export function articlePrices(order: DerivedOrder): Map<number, Set<string>> {
  const names = new Map<number, Set<string>>();
  if (!ownNotes()) return names;
  const share = lineShares(order);
  for (const line of liveLines(order))
    entryOf(names, Math.round(share(line) / line.qty), () => new Set()).add(line.item.name);
  return names;
}
