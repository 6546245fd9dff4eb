// UNBUILT
// Chooses the resident whose wallet pays.
import type { JSX } from "solid-js";

export interface ResidentPickerProps {
  onClose: () => void;
}

export function ResidentPicker(_props: ResidentPickerProps): JSX.Element {
  return null;
}
