// The money figures of a business day, and what is left of them after an earlier close has reported a part.
// Gift vouchers sold are in the tenders but are no sales.

import { vatOf } from "../formats/vat.ts";
import { sumAmounts } from "../orders/derive-payments.ts";
import type { DerivedOrder, OrderLine } from "../orders/derived-order.ts";
import { lineValue, liveLines } from "../orders/order-lines.ts";
import { heldByTills, paidBackTwice, wasTakenOnline } from "../orders/till-money.ts";
import { giftLines, giftTotal } from "../sales/vouchers/voucher-lines.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent } from "../values/records.ts";
import { type CountedValue, type DayTotals, storedFigure } from "./day-totals.ts";

export type DayFigures = Omit<DayTotals, "labour" | "items">;

function byMethod(entries: (readonly [method: string, amount: number])[]): [string, number][] {
  const sums = new Map<string, number>();
  for (const [method, amount] of entries) sums.set(method, (sums.get(method) ?? 0) + amount);
  return [...sums];
}

function tendersOf(orders: DerivedOrder[]): Record<string, number> {
  const movements = orders.flatMap(({ payments, refunds }) => [
    ...payments.map(({ method, amount }) => [method, amount] as const),
    ...refunds.map(({ method, amount }) => [method, -amount] as const),
  ]);
  return Object.fromEntries(byMethod(movements));
}

/**
 * A voided order is no sale, but what a till kept of its money, or gave back for it, has still moved a drawer. Whoever
 * was paid online gives that back, unless a till has done so: then it stays with the store.
 */
function movedByVoided(order: DerivedOrder): DerivedOrder[] {
  let staysOnline = Math.max(0, -heldByTills(order)) - paidBackTwice(order);
  const payments = order.payments.flatMap((payment) => {
    if (!wasTakenOnline(order, payment)) return payment;
    const amount = Math.min(payment.amount, staysOnline);
    staysOnline -= amount;
    return amount > 0 ? { ...payment, amount } : [];
  });
  const moved = { ...order, payments };
  return Object.values(tendersOf([moved])).some((amount) => amount !== 0) ? [moved] : [];
}

/** What went back beyond what was taken for the order. */
function lostOn({ payments, refunds }: DerivedOrder): number {
  return Math.max(0, sumAmounts(refunds) - sumAmounts(payments));
}

function giftVouchersOf(orders: DerivedOrder[]): CountedValue | undefined {
  const lines = orders.filter((order) => giftTotal(order) !== 0).flatMap(giftLines);
  return lines.length > 0
    ? { count: sumBy(lines, (line) => line.qty), value: sumBy(lines, lineValue) }
    : undefined;
}

function counted(values: number[]): CountedValue {
  return { count: values.length, value: sumBy(values, (value) => value) };
}

/** Without those that another line has replaced. */
function voidedLines({ lines }: DerivedOrder): OrderLine[] {
  const replaced = new Set(lines.flatMap((line) => line.replaces ?? []));
  return lines.filter((line) => line.voided && !replaced.has(line.line_id));
}

/**
 * `ordersOfTheDay` holds the voided ones too, whose voided lines and drawer money count, and those that were
 * merged away, whose money counts in tenders and tips alone: it may have been taken by card and given back in cash.
 */
export function dayFigures(ordersOfTheDay: readonly DerivedOrder[], vatRate: number): DayFigures {
  const unvoided = ordersOfTheDay.filter((order) => order.status !== "voided");
  const orders = unvoided.filter((order) => !order.merged_into);
  const sum = (amountOf: (order: DerivedOrder) => number) => sumBy(orders, amountOf);
  const gross = sum((order) => order.total - giftTotal(order));
  const voided = ordersOfTheDay.filter((order) => order.status === "voided");
  const moved = voided.flatMap(movedByVoided);
  const refunds = sum((order) => order.refunded) + sumBy(moved, lostOn);
  const untaxed = sum(({ service_charge: charge }) => (charge && !charge.taxable ? charge.amount : 0));
  const voids = ordersOfTheDay.flatMap(voidedLines).map(lineValue);
  const overrides = orders
    .flatMap(liveLines)
    .flatMap(({ override, qty }) => (override ? [(override.from - override.to) * qty] : []));
  return omitAbsent({
    orders: orders.length,
    gross,
    net: gross - refunds,
    vat: vatOf(gross - refunds - untaxed, vatRate),
    refunds,
    tips: sumBy(unvoided, (order) => sumBy(order.payments, (payment) => payment.tip ?? 0)),
    service_charge: sum((order) => order.service_charge?.amount ?? 0),
    tenders: tendersOf([...unvoided, ...moved]),
    voids: counted(voids),
    discounts: { count: sum((order) => order.discounts.length), value: sum((order) => order.discount_total) },
    overrides: counted(overrides),
    corrections: sum((order) => order.corrections?.length ?? 0),
    voided_orders: voided.length,
    gift_vouchers: giftVouchersOf(orders),
  });
}

const plainFigures = [
  "orders",
  "gross",
  "net",
  "vat",
  "refunds",
  "tips",
  "service_charge",
  "corrections",
  "voided_orders",
] as const;
const countedFigures = ["voids", "discounts", "overrides"] as const;

function less(figure: CountedValue, base: CountedValue | undefined): CountedValue {
  return { count: figure.count - storedFigure(base?.count), value: figure.value - storedFigure(base?.value) };
}

/** The base comes from the log, where an older till may have left figures out. VAT too is the difference. */
export function subtractDayBase(figures: DayFigures, base: Partial<DayFigures>): DayFigures {
  const rest = { ...figures };
  for (const name of plainFigures) rest[name] -= storedFigure(base[name]);
  for (const name of countedFigures) rest[name] = less(figures[name], base[name]);

  const reported = Object.entries(base.tenders ?? {}).map(
    ([method, amount]) => [method, -storedFigure(amount)] as const,
  );
  const tenders = byMethod([...Object.entries(figures.tenders), ...reported]);
  rest.tenders = Object.fromEntries(tenders.filter(([, amount]) => amount !== 0));

  const gifts = figures.gift_vouchers && less(figures.gift_vouchers, base.gift_vouchers);
  rest.gift_vouchers = gifts?.count || gifts?.value ? gifts : undefined;
  return omitAbsent(rest);
}
