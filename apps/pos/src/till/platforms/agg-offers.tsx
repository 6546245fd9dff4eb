// UNBUILT
// Delivery platforms' orders that wait to be accepted.
import type { JSX } from "solid-js";

export function AggOffers(): JSX.Element {
  return null;
}
