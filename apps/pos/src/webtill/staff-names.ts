// Who works at this web till; nobody on any other page. Every page's first paint carries this file, so the
// client is handed to it rather than imported.
import { createSignal } from "solid-js";
import type { StaffMember } from "#core";

interface StaffSource {
  staff(): StaffMember | undefined;
  registration(): { staff: readonly StaffMember[] } | null | undefined;
}

const [source, setStaffSource] = createSignal<StaffSource>();

export { setStaffSource };

/** Whoever is signed in on this tab. */
export function signedInStaffName(): string | undefined {
  return source()?.staff()?.name;
}

export function registeredStaffNames(): string[] {
  return (source()?.registration()?.staff ?? []).map(({ name }) => name);
}
