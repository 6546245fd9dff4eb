// What makes this browser a device of one store, and how head office's answers become it.
import { isOneOf, isRecord, isWholeNumber, omitAbsent, type StaffMember, type UnknownRecord } from "#core";
import type { AgentRegistration, WebTillRole } from "../agent/web-till.ts";

export const webTillRoles: readonly WebTillRole[] = ["till", "kds", "board"];

export const defaultPinLength = 4;

export interface StaffPinRecord extends StaffMember {
  salt: string;
  hash: string;
}

/** Holds the private key and the PIN hashes: never log it. */
export interface WebTillRegistration extends AgentRegistration {
  store: { id: string; name: string; demo?: boolean };
  /** In head office's order. */
  staff: readonly StaffPinRecord[];
  pin_len: number;
}

export function isRegistration(value: unknown): value is WebTillRegistration {
  return (
    isRecord(value) &&
    typeof value.device === "string" &&
    isOneOf(webTillRoles, value.role) &&
    isRecord(value.store) &&
    typeof value.store.id === "string" &&
    Array.isArray(value.staff) &&
    [value.cert, value.catalog, value.privateKey].every(isRecord)
  );
}

function pinLengthOf({ pin_len }: UnknownRecord): number {
  return isWholeNumber(pin_len) && pin_len > 0 ? pin_len : defaultPinLength;
}

/** Undefined for an answer that is no registration. */
export function registrationOf(
  answer: UnknownRecord,
  privateKey: WebTillRegistration["privateKey"],
): WebTillRegistration | undefined {
  const { device, role, cert, identity, store, catalog } = answer;
  const staff = answer.staff ?? [];
  const made = {
    device,
    role,
    cert,
    identity,
    store,
    catalog,
    staff,
    pin_len: pinLengthOf(answer),
    privateKey,
  };
  return isRegistration(made) ? made : undefined;
}

/** What a refresh may change. */
function refreshable({ staff, pin_len, roster, plan }: WebTillRegistration): string {
  return JSON.stringify([staff, pin_len, roster, plan]);
}

/**
 * Undefined for an answer without news, or without a staff list: taking that would lock everybody out and switch the
 * rights off.
 */
export function refreshed(old: WebTillRegistration, answer: UnknownRecord): WebTillRegistration | undefined {
  const { staff, roster, plan } = answer;
  const made = { ...old, ...omitAbsent({ roster, plan }), staff, pin_len: pinLengthOf(answer) };
  return isRegistration(made) && refreshable(made) !== refreshable(old) ? made : undefined;
}
