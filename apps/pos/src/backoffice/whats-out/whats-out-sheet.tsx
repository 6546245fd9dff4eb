// UNBUILT
// Marks what is sold out.
import type { JSX } from "solid-js";

export interface WhatsOutSheetProps {
  onClose: () => void;
}

export function WhatsOutSheet(_props: WhatsOutSheetProps): JSX.Element {
  return null;
}
