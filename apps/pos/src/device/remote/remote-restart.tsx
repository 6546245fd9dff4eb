// UNBUILT
// Counts down to a restart that head office asked for.
import type { JSX } from "solid-js";

export function RemoteRestart(): JSX.Element {
  return null;
}
