// UNBUILT
// Pays from a resident's wallet.
import type { JSX } from "solid-js";
import type { PayPanelProps } from "../pay/pay-methods.ts";

export function WalletPay(_props: PayPanelProps): JSX.Element {
  return null;
}
