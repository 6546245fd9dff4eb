// What the next payment charges before its tip: the whole bill, an even share, or one seat's share.
import {
  type DerivedOrder,
  dotted,
  groupBy,
  lineShares,
  liveLines,
  type OrderPayment,
  payableAmount,
  refundedOf,
  sumBy,
  translate,
} from "#core";

/** No split is the whole bill. */
export type PaySplit = { kind: "even"; parts: number } | { kind: "seat"; seat: number };

export const evenSplits: readonly PaySplit[] = [2, 3, 4].map((parts) => ({ kind: "even", parts }));

interface SeatBalance {
  seat: number;
  balance: number;
}

/** What each seat's food comes to, as it is charged. */
function seatShares(order: DerivedOrder): Map<number, number> {
  const share = lineShares(order);
  const food = groupBy(liveLines(order), ({ seat }) => seat);
  return new Map(
    [...food].flatMap(([seat, lines]) =>
      seat === undefined ? [] : [[seat, Math.round(sumBy(lines, share))]],
    ),
  );
}

/**
 * What the store still has of each payment. Cash that was given back does not say to whom, but its id says when: of those
 * who had paid by then, to the one who has paid too much, or else the last to pay that way. What is more than any of them
 * had paid was for several.
 */
function heldPayments(order: DerivedOrder, shares: ReadonlyMap<number, number>) {
  const held = order.payments.map((payment) => ({
    ...payment,
    left: payment.amount - refundedOf(order, payment),
  }));
  const paidBy = (seat: number | undefined) => sumBy(held, (one) => (one.seat === seat ? one.left : 0));
  const overpaid = ({ seat = -1 }) => Math.max(0, paidBy(seat) - (shares.get(seat) ?? 0));
  for (const { refund_id, payment_id, method, amount } of order.refunds) {
    if (payment_id !== undefined) continue;
    const payers = held.filter((one) => one.payment_id < refund_id).reverse();
    payers.sort(
      (a, b) => overpaid(b) - overpaid(a) || Number(b.method === method) - Number(a.method === method),
    );
    const payer = payers.find(({ left }) => left >= amount);
    let rest = amount;
    for (const each of payer ? [payer] : payers) {
      const part = Math.min(rest, each.left);
      rest -= part;
      each.left -= part;
    }
  }
  return held;
}

export function seatBalances(order: DerivedOrder): SeatBalance[] {
  const shares = seatShares(order);
  const balances = new Map(shares);
  for (const { seat, left } of heldPayments(order, shares))
    if (seat !== undefined) balances.set(seat, (balances.get(seat) ?? 0) - left);
  return [...balances].map(([seat, balance]) => ({ seat, balance })).sort((a, b) => a.seat - b.seat);
}

/** A wallet or a voucher that holds less than an even share pays a part of it. */
function mayFallShort({ method, seat }: OrderPayment): boolean {
  return seat === undefined && (method === "account" || method === "voucher");
}

/**
 * Every payment on the order counts as one of an even split's shares, whenever and however it was made, until it is given
 * back. One that fell short counts as one together with the next.
 */
function evenShares(order: DerivedOrder, parts: number): { paid: number; next: number } {
  const payments = heldPayments(order, seatShares(order)).filter(({ left }) => left > 0);
  let unshared = payableAmount(order) + sumBy(payments, ({ left }) => left);
  let paid = 0;
  let begun = 0;
  const share = () => Math.ceil(unshared / Math.max(1, parts - paid));
  for (const payment of payments) {
    begun += payment.left;
    if (begun < share() && mayFallShort(payment)) continue;
    unshared -= begun;
    begun = 0;
    paid += 1;
  }
  return { paid, next: share() - begun };
}

export function payPart(order: DerivedOrder, split: PaySplit | undefined): number {
  const due = payableAmount(order);
  if (!split) return due;
  if (split.kind === "even") return evenShares(order, split.parts).next;
  const balances = seatBalances(order);
  const balance = balances.find(({ seat }) => seat === split.seat)?.balance ?? 0;
  if (balance <= 0) return 0;
  // Each share is rounded by itself. The last guest pays the cents that are left over, or the table would stay open.
  return due - balance < balances.length ? due : balance;
}

export function splitLabel(split: PaySplit): string {
  return split.kind === "even"
    ? translate("Split {n} ways", { n: split.parts })
    : translate("Seat {n}", { n: split.seat });
}

/** The next share may cost the same to the cent: without a word, the press that took the first seems to have failed. */
export function paidShareText(order: DerivedOrder, split: PaySplit | undefined): string | undefined {
  if (split?.kind === "even") {
    const [n, count] = [evenShares(order, split.parts).paid, split.parts];
    return n > 0 && n < count
      ? translate("Share {n} of {count} is paid. Next: share {next}.", { n, count, next: n + 1 })
      : undefined;
  }
  const balances = split ? seatBalances(order) : [];
  const isPaid = balances.some(({ seat, balance }) => seat === split?.seat && balance <= 0);
  const next = balances.find(({ balance }) => balance > 0);
  if (!split || !isPaid) return undefined;
  return next
    ? translate("Seat {n} is paid. Next: seat {next}.", { n: split.seat, next: next.seat })
    : dotted(splitLabel(split), translate("paid"));
}
