// What the customer sheet holds while it is being filled in, and the draft that this becomes.
import {
  addressLine,
  type Catalog,
  type CustomerAddress,
  omitAbsent,
  pickDeliveryZone,
  regionFromConfig,
} from "#core";
import type { CustomerDraft } from "../entry/order-opening.ts";

export type TextField = "phone" | "name" | "line" | "unit" | "notes" | "label" | "outside_ok_by";
export type CustomerForm = Record<TextField, string> & { lat?: number; lng?: number };

export function customerForm(draft: CustomerDraft | null): CustomerForm {
  const { phone = "", name = "", address = "", line = address, unit = "", notes = "" } = draft ?? {};
  const { label = "", outside_ok_by = "", lat, lng } = draft ?? {};
  return { phone, name, line, unit, notes, label, outside_ok_by, lat, lng };
}

export function pinOf({ lat, lng }: { lat?: number; lng?: number }) {
  return lat === undefined || lng === undefined ? undefined : { lat, lng };
}

export function addressOfForm(form: CustomerForm): Omit<CustomerAddress, "id"> {
  const [unit, notes, label] = [form.unit, form.notes, form.label].map((text) => text.trim() || undefined);
  return omitAbsent<Omit<CustomerAddress, "id">>({
    line: form.line.trim(),
    unit,
    notes,
    label,
    ...pinOf(form),
  });
}

export type DeliveryTerms =
  | { kind: "anywhere" | "unpinned" | "outside" }
  | { kind: "inside"; terms: { zone: string; delivery_fee: number; min_order: number; eta_min: number } }
  | { kind: "approved"; terms: { outside_ok_by: string; delivery_fee: number } };

/** The sheet shows these very terms and the draft carries them, so the fee shown is the fee charged. */
export function deliveryTerms(form: CustomerForm, catalog: Catalog | null, at: number): DeliveryTerms {
  const hq = catalog?.hq;
  if (!catalog || !hq?.zones?.length) return { kind: "anywhere" };
  const choice = pickDeliveryZone(
    hq.zones,
    form.lat,
    form.lng,
    at,
    hq.timezone ?? regionFromConfig(catalog).timezone,
  );
  if (choice.inside) {
    const { name, fee, min_order, eta_min } = choice.zone;
    return { kind: "inside", terms: { zone: name, delivery_fee: fee, min_order, eta_min } };
  }
  const { outside_ok_by } = form;
  // Without the internet a new address gets no pin, so a manager may allow that too.
  if (!outside_ok_by) return { kind: pinOf(form) ? "outside" : "unpinned" };
  return {
    kind: "approved",
    terms: { outside_ok_by, delivery_fee: hq.delivery_fee ?? catalog.delivery_fee ?? 0 },
  };
}

/** Nothing while the name, or a delivery's address, is missing, or the store does not deliver there. */
export function draftOfForm(
  form: CustomerForm,
  delivery: boolean,
  area: DeliveryTerms = { kind: "anywhere" },
): CustomerDraft | undefined {
  if (!form.name.trim()) return undefined;
  const person = omitAbsent<CustomerDraft>({ name: form.name.trim(), phone: form.phone.trim() || undefined });
  if (!delivery) return person;
  const address = addressOfForm(form);
  if (!address.line || area.kind === "unpinned" || area.kind === "outside") return undefined;
  return { ...person, ...address, address: addressLine(address), ...("terms" in area && area.terms) };
}
