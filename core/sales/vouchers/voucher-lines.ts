// Gift vouchers as lines of an order, and what they mean for its sums: they are money, not sales,
// so they bear no VAT and another voucher cannot pay for them.

import { CommandError } from "../../commands/command-error.ts";
import { formatMoney } from "../../formats/money.ts";
import { giftVoucherSku, isGiftItem } from "../../menu/gift-item.ts";
import type { LineItem } from "../../menu/line-item.ts";
import type { DerivedOrder, OrderLine } from "../../orders/derived-order.ts";
import { lineValue, liveLines } from "../../orders/order-lines.ts";
import { clamp, sumBy } from "../../values/numbers.ts";

export const giftVoucherMin = 1000;
export const giftVoucherMax = 1_000_000;

export function giftVoucherItem(amount: number): LineItem {
  return {
    sku: giftVoucherSku,
    name: "Gift voucher",
    kind: "item",
    unit_price: amount,
    vat_rate: 0,
    stations: [],
    build: "Gift voucher",
    open_price: true,
    gift: true,
  };
}

export function giftLines(order: Pick<DerivedOrder, "lines">): OrderLine[] {
  return order.lines.filter((line) => !line.voided && isGiftItem(line.item));
}

export function giftTotal(order: Pick<DerivedOrder, "lines">): number {
  return sumBy(giftLines(order), lineValue);
}

/** The spend that a voucher check reports to head office. */
export function subtotalLessGifts(order: Pick<DerivedOrder, "subtotal" | "lines">): number {
  return Math.max(0, order.subtotal - giftTotal(order));
}

/** A line whose price was changed to 0 gets no voucher, so it does not wait for one. */
export function unissuedGiftLines(order: DerivedOrder): OrderLine[] {
  const issued = new Set(order.vouchers?.map((voucher) => voucher.line_id));
  return giftLines(order).filter((line) => !issued.has(line.line_id) && lineValue(line) > 0);
}

export function paidByVoucher({ payments, refunds }: Pick<DerivedOrder, "payments" | "refunds">): number {
  const byVoucher = (entries: readonly { method: string; amount: number }[]) =>
    sumBy(entries, ({ method, amount }) => (method === "voucher" ? amount : 0));
  return byVoucher(payments) - byVoucher(refunds);
}

/** The most that a gift voucher may still pay of the order. */
export function voucherPayable(order: DerivedOrder): number {
  return clamp(order.total - giftTotal(order) - paidByVoucher(order), 0, order.due);
}

/** A promotion is for those who spend enough. Whoever leaves less on the order than that needs a manager. */
export function requireSpendKept(
  order: DerivedOrder,
  lines: OrderLine[],
  approver: string | undefined,
): void {
  const spend = subtotalLessGifts({ lines, subtotal: sumBy(liveLines({ lines }), lineValue) });
  if (approver || spend >= subtotalLessGifts(order)) return;
  const lost = order.discounts.find(({ min_spend = 0 }) => min_spend > spend);
  if (lost?.min_spend) {
    throw new CommandError(
      `Manager approval needed: the voucher on this order is for spending ${formatMoney(lost.min_spend)} or more`,
    );
  }
}
