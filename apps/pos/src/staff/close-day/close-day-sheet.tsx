// UNBUILT
// Closes the trading day.
import type { JSX } from "solid-js";

export interface CloseDaySheetProps {
  onCashUp: () => void;
  onClose: () => void;
}

export function CloseDaySheet(_props: CloseDaySheetProps): JSX.Element {
  return null;
}
