// A customer is known by a phone number. Every device puts a typed number into the same normal form and
// derives the same customer id from it, so nobody has to register a customer centrally.

import type { Catalog } from "../catalog/catalog.ts";
import { hexDigest } from "../events/digest.ts";
import { digitsOf } from "../formats/digits.ts";
import { e164Digits } from "../formats/phone-numbers.ts";
import { CustomerError } from "./customer-error.ts";

const fullPhoneDigits = 10;
const maxPhoneDigits = 15;

/** "+" and the international digits; the bare digits when no rule makes them international. */
export function normalisePhone(text: string, country?: string): string {
  const international = e164Digits(text, country);
  return international ? `+${international}` : digitsOf(text);
}

export function isFullPhone(text: string): boolean {
  return digitsOf(normalisePhone(text)).length >= fullPhoneDigits;
}

export function customerIdForPhone(text: string): string {
  return `cus_${hexDigest(`phone:${normalisePhone(text)}`).slice(0, 20)}`;
}

/** A full number decides who it is; the id only stands in for one. */
export function customerIdOf({ id, phone }: { id?: string; phone?: string }): string | undefined {
  return typeof phone === "string" && isFullPhone(phone) ? customerIdForPhone(phone) : id;
}

/** How an event names the customer of a typed number. */
export function identifyCustomer(
  typed = "",
  Refusal = CustomerError,
): { customer_id: string; phone: string } {
  const phone = normalisePhone(typed);
  if (!isFullPhone(phone) || digitsOf(phone).length > maxPhoneDigits)
    throw new Refusal("Enter the full phone number");
  return { customer_id: customerIdForPhone(phone), phone };
}

export function maskPhone(text: string): string {
  const phone = normalisePhone(text);
  if (phone.length < 7) return phone && "***";
  return `${phone.slice(0, phone.startsWith("+") ? 5 : 3)} *** ${phone.slice(-4)}`;
}

/** The cloud sends its numbers masked already. */
export function isMaskedPhone(phone: string): boolean {
  return phone.includes("*");
}

export function displayPhone({ phone }: { phone: string }): string {
  return isMaskedPhone(phone) ? phone : maskPhone(phone);
}

/** Whether the counter asks for a phone number. */
export function counterPhoneMode(catalog: Catalog): "off" | "optional" | "required" {
  const mode = catalog.hq?.counter_phone;
  return mode === "off" || mode === "required" ? mode : "optional";
}
