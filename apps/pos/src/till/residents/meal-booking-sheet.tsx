// UNBUILT
// Books residents' meals.
import type { JSX } from "solid-js";

export interface MealBookingSheetProps {
  onClose: () => void;
}

export function MealBookingSheet(_props: MealBookingSheetProps): JSX.Element {
  return null;
}
