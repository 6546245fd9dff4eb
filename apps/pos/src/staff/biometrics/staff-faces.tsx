// UNBUILT
// Enrols and deletes the staff's faces.
import type { JSX } from "solid-js";

export interface StaffFacesProps {
  manager?: string;
  onClose: () => void;
}

export function StaffFaces(_props: StaffFacesProps): JSX.Element {
  return null;
}
