// What the customer sheet holds while it is being filled in, and the draft that this becomes.
import { addressLine, omitAbsent } from "#core";
import type { CustomerDraft } from "../entry/order-opening.ts";

export type CustomerForm = Record<"phone" | "name" | "line" | "unit" | "notes", string>;

export function customerForm(draft: CustomerDraft | null): CustomerForm {
  const { phone = "", name = "", address = "", line = address, unit = "", notes = "" } = draft ?? {};
  return { phone, name, line, unit, notes };
}

/** Nothing while the name, or a delivery's address, is missing. */
export function draftOfForm(form: CustomerForm, delivery: boolean): CustomerDraft | undefined {
  const typed = (field: keyof CustomerForm) => form[field].trim() || undefined;
  const [name, phone, line, unit] = [typed("name"), typed("phone"), typed("line"), typed("unit")];
  if (!name) return undefined;
  if (!delivery) return omitAbsent<CustomerDraft>({ name, phone });
  if (!line) return undefined;
  const address = addressLine({ line, unit });
  return omitAbsent<CustomerDraft>({ name, phone, address, line, unit, notes: typed("notes") });
}
