// UNBUILT
// Sells a gift voucher as a line of the current order.
import type { JSX } from "solid-js";

export interface GiftVoucherSaleProps {
  onClose: () => void;
}

export function GiftVoucherSale(_props: GiftVoucherSaleProps): JSX.Element {
  return null;
}
