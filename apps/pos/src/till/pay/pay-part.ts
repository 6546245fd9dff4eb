// What the next payment charges before its tip: the whole bill, an even share, or one seat's share.
import { type DerivedOrder, lineValue, liveLines, payableAmount, refundedOf, translate } from "#core";

/** No split is the whole bill. */
export type PaySplit = { kind: "even"; parts: number } | { kind: "seat"; seat: number };

export const evenSplits: readonly PaySplit[] = [2, 3, 4].map((parts) => ({ kind: "even", parts }));

interface SeatBalance {
  seat: number;
  balance: number;
}

/** Discounts are not spread over the seats, so the balances may add up to more than is due. */
export function seatBalances(order: DerivedOrder): SeatBalance[] {
  const { payments, refunds, service_charge } = order;
  const balances = new Map<number, number>();
  const add = (seat: number | undefined, amount: number) => {
    if (seat !== undefined) balances.set(seat, (balances.get(seat) ?? 0) + amount);
  };
  for (const line of liveLines(order)) add(line.seat, lineValue(line));
  const withService = 1 + (service_charge?.pct ?? 0) / 100;
  for (const [seat, sum] of balances) balances.set(seat, Math.round(sum * withService));
  const held = payments.map((payment) => ({
    id: payment.payment_id,
    seat: payment.seat,
    left: payment.amount - refundedOf(order, payment),
  }));
  for (const { seat, left } of held) add(seat, -left);
  // Cash that was given back does not say to whom, but its id says when. Of those who had paid by then, it was for the one
  // who has paid too much, or else the last to pay; what is more than any of them had paid was for several. They must be
  // able to pay again.
  const balanceOf = ({ seat = -1 }) => balances.get(seat) ?? 0;
  for (const { refund_id, payment_id, amount } of refunds) {
    if (payment_id !== undefined) continue;
    const payers = held.filter(({ id }) => id < refund_id).reverse();
    payers.sort((a, b) => balanceOf(a) - balanceOf(b));
    const payer = payers.find(({ left }) => left >= amount);
    let rest = amount;
    for (const each of payer ? [payer] : payers) {
      const part = Math.min(rest, each.left);
      rest -= part;
      each.left -= part;
      add(each.seat, part);
    }
  }
  return [...balances].map(([seat, balance]) => ({ seat, balance })).sort((a, b) => a.seat - b.seat);
}

/** Every payment on the order counts as one of an even split's shares, whenever and however it was made. */
export function payPart(order: DerivedOrder, split: PaySplit | undefined): number {
  const due = payableAmount(order);
  if (!split) return due;
  if (split.kind === "even") return Math.ceil(due / Math.max(1, split.parts - order.payments.length));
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
