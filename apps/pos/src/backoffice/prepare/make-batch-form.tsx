// UNBUILT
// Records a batch of a prepared item.
import type { JSX } from "solid-js";

/** It sends `makeBatch` with the runner itself, so the kitchen and the back office draw it alike. */
export interface MakeBatchFormProps {
  done: () => void;
  preset?: { code: string; batches: number };
}

export function MakeBatchForm(_props: MakeBatchFormProps): JSX.Element {
  return null;
}
