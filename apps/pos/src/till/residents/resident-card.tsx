// UNBUILT
// The current order's resident, in the order panel.
import type { JSX } from "solid-js";

export function ResidentCard(): JSX.Element {
  return null;
}
