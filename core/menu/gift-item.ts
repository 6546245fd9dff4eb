// A gift voucher on an order is money, not food: discounts and deals leave it alone.
import type { LineItem } from "./line-item.ts";

export const giftVoucherSku = "GIFT-VOUCHER";

export function isGiftItem(item: Pick<LineItem, "sku" | "gift">): boolean {
  return item.sku === giftVoucherSku || Boolean(item.gift);
}

/** Something off the menu: neither a fee nor a gift voucher. */
export function isMenuItem(item: Pick<LineItem, "sku" | "gift" | "kind">): boolean {
  return item.kind !== "fee" && !isGiftItem(item);
}
