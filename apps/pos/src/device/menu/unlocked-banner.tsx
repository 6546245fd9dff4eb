// UNBUILT
// Says that a locked tablet is unlocked for a while.
import type { JSX } from "solid-js";

export function UnlockedBanner(): JSX.Element {
  return null;
}
