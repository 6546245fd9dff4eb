// UNBUILT
// Who works when.
import type { JSX } from "solid-js";

export interface RosterSheetProps {
  onClose: () => void;
}

export function RosterSheet(_props: RosterSheetProps): JSX.Element {
  return null;
}
