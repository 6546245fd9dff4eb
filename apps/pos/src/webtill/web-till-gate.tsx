// UNBUILT
// Stands before every screen of the web till: registration, then the PIN.
import type { JSX, ParentProps } from "solid-js";

export function WebTillGate(_props: ParentProps): JSX.Element {
  return null;
}
