// UNBUILT
// This screen waiting to be allowed, or other screens asking to be.
import type { JSX } from "solid-js";

export function PairingOverlay(): JSX.Element {
  return null;
}
