// How a manager's PIN is checked. The operator session or the web till installs its own check;
// until then only the build's default PIN passes, and builds for stores have none.
import { createSignal } from "solid-js";

/** Gives the approver's name, or null. */
export type PinCheck = (pin: string) => Promise<string | null>;

export const checkDefaultManagerPin: PinCheck = async (pin) => {
  const defaultPin: string | undefined = import.meta.env.VITE_DEFAULT_MANAGER_PIN;
  return defaultPin && pin === defaultPin ? "manager" : null;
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

export function checkApproverPin(pin: string): Promise<string | null> {
  return installedCheck(pin);
}
