// UNBUILT
// Clocking in and out.
import type { JSX } from "solid-js";
import type { StaffMember } from "#core";

export interface TimeClockProps {
  person?: StaffMember;
  onClose: () => void;
}

export function TimeClock(_props: TimeClockProps): JSX.Element {
  return null;
}
