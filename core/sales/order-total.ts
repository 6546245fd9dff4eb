// What an order would cost after a change, and whether that still covers the money taken for it. Every command that
// changes a price asks here, because lines, discounts and service charge each change what the others come to.
import { CommandError } from "../commands/command-error.ts";
import { allocateDiscounts } from "../menu/discounts.ts";
import type { DerivedOrder, OrderLine } from "../orders/derived-order.ts";
import { lineValue, liveLines, serviceChargeAmount } from "../orders/order-lines.ts";
import { sumBy } from "../values/numbers.ts";
import { giftTotal, paidByVoucher } from "./vouchers/voucher-lines.ts";

/** What stands in place of the order's own. */
interface PriceParts {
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

/**
 * Food that is paid for must stay until its money is given back, and what vouchers have paid must be food: they cannot
 * buy a gift voucher. An order that is overpaid already may still grow.
 */
export function requirePaidCovered(order: DerivedOrder, parts: PriceParts, refusal: string): void {
  const total = totalWith(order, parts);
  if (total < Math.min(order.paid, order.total)) throw new CommandError(refusal);
  const gifts = giftTotal({ lines: parts.lines ?? order.lines });
  if (gifts > 0 && total - gifts < paidByVoucher(order)) {
    throw new CommandError("A voucher has paid for that, and cannot buy a gift voucher. Refund it first.");
  }
}
