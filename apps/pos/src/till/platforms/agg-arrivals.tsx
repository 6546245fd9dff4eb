// UNBUILT
// Delivery platforms' orders that have just arrived.
import type { JSX } from "solid-js";

export interface AggArrivalsProps {
  onView: () => void;
}

export function AggArrivals(_props: AggArrivalsProps): JSX.Element {
  return null;
}
