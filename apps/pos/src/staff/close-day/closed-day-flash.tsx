// UNBUILT
// The figures of the day that this page last closed.
import type { JSX } from "solid-js";

export function ClosedDayFlash(): JSX.Element {
  return null;
}
