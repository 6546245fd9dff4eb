// How a manager's PIN is checked. The operator session or the web till installs its own check;
// until then only the build's default PIN passes, and builds for stores have none.
import { createSignal } from "solid-js";
import type { StaffMember } from "#core";
import { defaultManagerPin } from "#native/build-settings.ts";

/** Whose PIN it is, or null. The approval dialog decides by the role. */
export type PinCheck = (pin: string) => Promise<Pick<StaffMember, "name" | "role"> | null>;

export const checkDefaultManagerPin: PinCheck = async (pin) => {
  return pin === defaultManagerPin() ? { name: "manager", role: "manager" } : null;
};

let installedCheck = checkDefaultManagerPin;
const [installedLength, setInstalledLength] = createSignal<() => number>(() => 4);

export function setPinCheck(check: PinCheck, length?: () => number): void {
  installedCheck = check;
  if (length) setInstalledLength(() => length);
}

export function pinLength(): number {
  return installedLength()();
}

export function checkApproverPin(pin: string): ReturnType<PinCheck> {
  return installedCheck(pin);
}
