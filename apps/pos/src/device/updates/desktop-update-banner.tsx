// UNBUILT
// Offers an update of the desktop app.
import type { JSX } from "solid-js";

export function DesktopUpdateBanner(): JSX.Element {
  return null;
}
