// UNBUILT
// The way into training from the web till's PIN keys.
import type { JSX } from "solid-js";

export function TrainingEntry(): JSX.Element {
  return null;
}
