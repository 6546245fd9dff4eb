// UNBUILT
// What a device shows until it belongs to a store.
import type { JSX } from "solid-js";

export function JoinStore(): JSX.Element {
  return null;
}
