// UNBUILT
// Enrols and deletes the staff's fingerprints.
import type { JSX } from "solid-js";

export interface StaffFingerprintsProps {
  manager?: string;
  onClose: () => void;
}

export function StaffFingerprints(_props: StaffFingerprintsProps): JSX.Element {
  return null;
}
