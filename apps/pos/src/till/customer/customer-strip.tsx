// UNBUILT
// The current order's customer, in the order panel.
import type { JSX } from "solid-js";

export interface CustomerStripProps {
  onHistory: () => void;
}

export function CustomerStrip(_props: CustomerStripProps): JSX.Element {
  return null;
}
