// UNBUILT
// Pays by charging a customer's account.
import type { JSX } from "solid-js";
import type { PayPanelProps } from "../pay/pay-methods.ts";

export function AccountCharge(_props: PayPanelProps): JSX.Element {
  return null;
}
