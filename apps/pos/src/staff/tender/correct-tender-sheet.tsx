// UNBUILT
// Corrects how a paid order was tendered.
import type { JSX } from "solid-js";
import type { DerivedOrder } from "#core";

export interface CorrectTenderSheetProps {
  order: DerivedOrder;
  /** Who approved opening it. */
  manager: string;
  onClose: () => void;
}

export function CorrectTenderSheet(_props: CorrectTenderSheetProps): JSX.Element {
  return null;
}
