// UNBUILT
// Gives money back on a closed order.
import type { JSX } from "solid-js";

export interface RefundDialogProps {
  orderId: string;
  /** Who approved opening it. */
  manager: string;
  onClose: () => void;
}

export function RefundDialog(_props: RefundDialogProps): JSX.Element {
  return null;
}
