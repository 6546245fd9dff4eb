// Small questions about an order's lines, asked by the derivation, the commands and the screens alike.
import { isGiftItem } from "../menu/gift-item.ts";
import { sumBy } from "../values/numbers.ts";
import type { DerivedOrder, OrderLine } from "./derived-order.ts";

type WithLines = Pick<DerivedOrder, "lines">;

export function liveLines(order: WithLines | undefined): OrderLine[] {
  return order?.lines.filter((line) => !line.voided) ?? [];
}

export function unsentLines(order: WithLines): OrderLine[] {
  return order.lines.filter((line) => !line.voided && !line.sent);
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
  const served = liveLines(order).filter(({ item }) => item.kind !== "fee" && !isGiftItem(item));
  return Math.max(0, sumBy(served, lineValue) - order.discount_total);
}
