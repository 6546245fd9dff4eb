// Whether what an order would cost after a change still covers the money taken for it. Every command that changes a
// price asks here.
import { CommandError } from "../commands/command-error.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { type PriceParts, totalWith } from "../orders/total-with.ts";
import { giftTotal, paidByVoucher } from "./vouchers/voucher-lines.ts";

/**
 * Food that is paid for must stay until its money is given back. An order that is overpaid already may still grow.
 */
export function requirePaidCovered(order: DerivedOrder, parts: PriceParts, refusal: string): void {
  if (totalWith(order, parts) < Math.min(order.paid, order.total)) throw new CommandError(refusal);
  requireVouchersCovered(order, parts);
}

/** What vouchers have paid must be food: they cannot buy a gift voucher. */
export function requireVouchersCovered(order: DerivedOrder, parts: PriceParts): void {
  const total = totalWith(order, parts);
  const gifts = giftTotal({ lines: parts.lines ?? order.lines });
  if (gifts > 0 && total - gifts < paidByVoucher(order)) {
    throw new CommandError("A voucher has paid for that, and cannot buy a gift voucher. Refund it first.");
  }
}
