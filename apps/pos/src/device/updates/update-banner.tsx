// UNBUILT
// Offers an update of the Android app.
import type { JSX } from "solid-js";

export function UpdateBanner(): JSX.Element {
  return null;
}
