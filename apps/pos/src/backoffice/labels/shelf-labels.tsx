// UNBUILT
import type { JSX } from "solid-js";

export function ShelfLabels(_props: { done: () => void }): JSX.Element {
  return null;
}
