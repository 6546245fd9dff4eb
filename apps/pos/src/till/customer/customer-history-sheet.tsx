// UNBUILT
// A customer's earlier orders.
import type { JSX } from "solid-js";

export interface CustomerHistorySheetProps {
  onClose: () => void;
}

export function CustomerHistorySheet(_props: CustomerHistorySheetProps): JSX.Element {
  return null;
}
