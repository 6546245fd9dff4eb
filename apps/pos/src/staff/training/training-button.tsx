// UNBUILT
// Opens the signed-in person's training.
import type { JSX } from "solid-js";

export interface TrainingButtonProps {
  onOpen?: () => void;
}

export function TrainingButton(_props: TrainingButtonProps): JSX.Element {
  return null;
}
