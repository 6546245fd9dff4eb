// UNBUILT
// The "Stock and cash" hub.
import type { JSX } from "solid-js";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";

export interface BackOfficeProps {
  /** Honoured for a while instead of asking again. */
  manager?: ApprovalStamp;
  onClose: () => void;
}

export function BackOffice(_props: BackOfficeProps): JSX.Element {
  return null;
}
