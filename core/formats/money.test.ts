/*
 * Checks amounts as text, first with currency and locale given, then with those of the current
 * store.
 */
import { expect, test } from "vitest";
import { formatMoney, formatMoneyIn, type MoneyOptions } from "./money.ts";
import { setRegionSource } from "./region.ts";

// Halves round up before the point is set: 115 with one decimal is 11.5 tenths, so 12, written
// "1.2". The malformed locale falls back to British grouping.
test.each<[number, string, string, MoneyOptions, string]>([
  [908070, "ZAR", "en-ZA", {}, "R9\u202f080.70"],
  [908070, "ZAR", "", { group: false }, "R9080.70"],
  [-550, "ZAR", "en-ZA", {}, "-R5.50"],
  [0, "ZAR", "en-ZA", {}, "R0.00"],
  [1050, "ZAR", "en-ZA", { decimals: 0 }, "R11"],
  [115, "ZAR", "en-ZA", { decimals: 1 }, "R1.2"],
  [90807, "OMR", "en-ZA", {}, "OMR 908.070"],
  [100, "GHS", "en-ZA", {}, "GH₵1.00"],
  [100, "GHS", "en-ZA", { print: true }, "GHS 1.00"],
  [123_450, "OMR", "ar-OM", { print: true }, "OMR 1,234.500"],
  [100, "XYZ", "en-ZA", {}, "XYZ 1.00"],
  [-908070, "EUR", "de-DE", {}, "-€9.080,70"],
  [908070, "EUR", "fr-FR", {}, "€9 080,70"],
  [908070, "GBP", "not a locale", {}, "£9,080.70"],
])("%i cents of %s in %s with %j are %s", (cents, currency, locale, options, text) => {
  expect(formatMoneyIn(cents, { currency, locale }, options)).toBe(text);
});

test("formatMoney follows the store, and groups only when asked", () => {
  // Has to come before `setRegionSource`, while the default region still applies. The source is
  // module state and stays set for whatever runs later in this file.
  expect([formatMoney(908070), formatMoney(908070, { group: true })]).toEqual(["R9080.70", "R9 080.70"]);
  setRegionSource(() => ({ currency: "USD", locale: "en-US", country: "US" }));
  expect(formatMoney(908070)).toBe("$9080.70");
});
