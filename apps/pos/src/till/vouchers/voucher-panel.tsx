// UNBUILT
// Checks a voucher and redeems it, in the pay dialog and the discount dialog.
import type { JSX } from "solid-js";
import type { PayPanelProps } from "../pay/pay-methods.ts";

export interface VoucherPanelProps extends PayPanelProps {
  onDone?: () => void;
}

export function VoucherPanel(_props: VoucherPanelProps): JSX.Element {
  return null;
}
