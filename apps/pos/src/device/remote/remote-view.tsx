// UNBUILT
// Lets head office see and work this screen.
import type { JSX } from "solid-js";

export function RemoteView(): JSX.Element {
  return null;
}
