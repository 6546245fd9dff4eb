// Small questions about an order's lines, asked by the derivation, the commands and the screens alike.
import { isMenuItem } from "../menu/gift-item.ts";
import { sumBy } from "../values/numbers.ts";
import type { DerivedOrder, OrderLine } from "./derived-order.ts";

type WithLines = Pick<DerivedOrder, "lines">;

export function liveLines(order: WithLines | undefined): OrderLine[] {
  return order?.lines.filter((line) => !line.voided) ?? [];
}

export function itemCount(order: WithLines | undefined): number {
  return sumBy(liveLines(order), ({ qty }) => qty);
}

/** The order's own version of a line that was picked earlier: it may have been sent or repriced since. */
export function lineAsItStands(order: WithLines, line: OrderLine): OrderLine {
  return order.lines.find(({ line_id }) => line_id === line.line_id) ?? line;
}

export function unsentLines(order: WithLines): OrderLine[] {
  return order.lines.filter((line) => !line.voided && !line.sent);
}

/** No kitchen waits for a delivery fee. */
export function unsentFood(order: WithLines): OrderLine[] {
  return unsentLines(order).filter(({ item }) => isMenuItem(item));
}

/** Sent, but waiting for their course to be fired. */
export function heldLines(order: WithLines): OrderLine[] {
  return order.lines.filter((line) => !line.voided && line.sent && !line.fired);
}

/** Price times quantity, whether or not the line was voided. */
export function lineValue(line: Pick<OrderLine, "item" | "qty">): number {
  return line.item.unit_price * line.qty;
}

/** What a service charge is a percentage of: fees and gift vouchers carry none. */
export function serviceChargeBase(order: Pick<DerivedOrder, "lines" | "discount_total">): number {
  const served = liveLines(order).filter(({ item }) => isMenuItem(item));
  return Math.max(0, sumBy(served, lineValue) - order.discount_total);
}

export function serviceChargeAmount(
  order: Pick<DerivedOrder, "lines" | "discount_total">,
  pct: number,
): number {
  return Math.round((serviceChargeBase(order) * pct) / 100);
}

/**
 * What a guest pays for a line: its value after its own discounts and its part of the order's, with the service charge.
 * In fractions of a cent, so that any lines can be added up before the sum is rounded.
 */
export function lineShares(order: DerivedOrder): (line: OrderLine) => number {
  const ownDiscounts = order.discounts.filter(({ scope }) => scope === "line");
  const discounted = (line: OrderLine) =>
    lineValue(line) - sumBy(ownDiscounts, ({ line_id, amount }) => (line_id === line.line_id ? amount : 0));
  const served = liveLines(order).filter(({ item }) => isMenuItem(item));
  const listed = sumBy(served, discounted) || 1;
  const charged = (serviceChargeBase(order) * (100 + (order.service_charge?.pct ?? 0))) / 100;
  return (line) => (isMenuItem(line.item) ? (discounted(line) * charged) / listed : lineValue(line));
}
