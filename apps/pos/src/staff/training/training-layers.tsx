// UNBUILT
// All that training lays over the till: panel, practice banner, coach and selling gate.
import type { JSX } from "solid-js";

/** How practice borrows the till's order entry. */
export interface PracticeOrderEntry {
  /** Sets the real order aside, if it is not already, and starts afresh at the counter with this one. */
  lend(practiceOrderId: string | null): void;
  /** Once the real agent is back: the mode and the order from before, if that still exists. */
  giveBack(): void;
}

export interface TrainingLayersProps {
  orderEntry: PracticeOrderEntry;
}

export function TrainingLayers(_props: TrainingLayersProps): JSX.Element {
  return null;
}
