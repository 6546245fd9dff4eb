// UNBUILT
// Upcoming catering, and quotes.
import type { JSX } from "solid-js";

export interface CateringSheetProps {
  onClose: () => void;
}

export function CateringSheet(_props: CateringSheetProps): JSX.Element {
  return null;
}
