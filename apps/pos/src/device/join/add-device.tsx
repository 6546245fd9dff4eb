// UNBUILT
// Shows the code by which another device joins this store.
import type { JSX } from "solid-js";

export interface AddDeviceProps {
  onClose?: () => void;
}

export function AddDevice(_props: AddDeviceProps): JSX.Element {
  return null;
}
