// One customer as the saves of them add up. Saves may arrive in any order: the newer one wins a field,
// the older one only fills what is missing.
import type { Payload } from "../events/payloads.ts";
import { omitAbsent } from "../values/records.ts";
import type { CustomerAddress } from "./address.ts";

export type SavedAddress = CustomerAddress & { last_used: number };

export interface CustomerRecord {
  customer_id: string;
  phone: string;
  name?: string;
  used_at: number;
  /** The newest first. */
  addresses: SavedAddress[];
}

type Save = Payload<"CustomerSaved"> & { phone: string };

function withAddress(addresses: SavedAddress[], saved: SavedAddress): SavedAddress[] {
  const merge = (held: SavedAddress) =>
    saved.last_used >= held.last_used ? { ...held, ...saved } : { ...saved, ...held };
  const all = addresses.some(({ id }) => id === saved.id)
    ? addresses.map((held) => (held.id === saved.id ? merge(held) : held))
    : [...addresses, saved];
  return all.sort((a, b) => b.last_used - a.last_used);
}

/** The schema leaves the address open, so a damaged peer can send anything in it. */
function isUsable({ id, line, unit = "" }: CustomerAddress): boolean {
  return [id, line, unit].every((text) => typeof text === "string");
}

export function withSave(
  record: CustomerRecord | undefined,
  { customer_id, phone, name, address, used_at }: Save,
): CustomerRecord {
  const held = record ?? { customer_id, phone, used_at: 0, addresses: [] };
  const details =
    used_at >= held.used_at
      ? { phone, used_at, name: name || held.name }
      : { name: held.name || name || undefined };
  const addresses =
    address && isUsable(address)
      ? withAddress(held.addresses, { ...address, last_used: used_at })
      : held.addresses;
  return omitAbsent({ ...held, ...details, addresses });
}
