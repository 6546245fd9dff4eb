// UNBUILT
// The customers' accounts, and payments into them.
import type { JSX } from "solid-js";

export interface CustomerAccountsProps {
  onClose: () => void;
}

export function CustomerAccounts(_props: CustomerAccountsProps): JSX.Element {
  return null;
}
