// What an order would cost with other parts: lines, discounts and service charge each change what the others come to.
import { allocateDiscounts } from "../menu/discounts.ts";
import { sumBy } from "../values/numbers.ts";
import type { DerivedOrder, OrderLine } from "./derived-order.ts";
import { lineValue, liveLines, serviceChargeAmount } from "./order-lines.ts";

/** What stands in place of the order's own. */
export interface PriceParts {
  lines?: OrderLine[];
  discounts?: Parameters<typeof allocateDiscounts>[1];
  /** The service charge. */
  pct?: number;
}

export function totalWith(order: DerivedOrder, parts: PriceParts): number {
  const lines = liveLines({ lines: parts.lines ?? order.lines });
  const discount_total = allocateDiscounts(lines, parts.discounts ?? order.discounts).total;
  const pct = parts.pct ?? order.service_charge?.pct ?? 0;
  return sumBy(lines, lineValue) - discount_total + serviceChargeAmount({ lines, discount_total }, pct);
}
