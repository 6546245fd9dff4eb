// UNBUILT
// The "More" button, which opens the settings of this screen.
import type { JSX } from "solid-js";

export function WebTillMore(): JSX.Element {
  return null;
}
