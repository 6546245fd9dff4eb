/*
 * Checks that typed text becomes cents or a quantity, and NaN where it could mean two things.
 * Tables before the first `tradeIn` use the region as it stands; nothing resets it afterwards, so
 * each later case sets its own.
 */
import { expect, test } from "vitest";
import { defaultRegion, setRegionSource } from "./region.ts";
import { centsToRandText, quantityToText, typedCents, typedQuantity } from "./typed-numbers.ts";

const tradeIn = (locale: string, currency = "EUR") =>
  setRegionSource(() => ({ ...defaultRegion, locale, currency }));

test.each<[string, number | undefined]>([
  ["  ", undefined],
  ["0", 0],
  ["1,5", 150],
  [" 19.99 ", 1999],
  [",5", 50],
  ["7.", 700],
  ["-2", -200],
  ["٥٠٠", 50_000],
  ["۱۲٫۵۰", 1250],
  ["१२.५", 1250],
  ["٧،٥", 750],
  ["1,25,000", 12_500_000],
  ...[
    "1,000.50",
    "1,000",
    " 1.500 ",
    "500.00800",
    "1,234,5",
    "1 000",
    "12a",
    ".",
    "0x10",
    "9".repeat(20),
  ].map((text): [string, number] => [text, NaN]),
])("%j typed as an amount is %s cents", (text, cents) => {
  expect(typedCents(text)).toBe(cents);
});

// "0.125" is clear even in grams, since no thousand begins with a lone zero; "1,250" could be
// either.
test.each([
  ["1,250", "g", Number.NaN],
  ["20.000", "ml", Number.NaN],
  ["2,000", "ea", Number.NaN],
  ["12,5", "g", 12.5],
  ["0.125", "g", 0.125],
  ["2.7500", "ea", 2.75],
  ["1E3", "g", 1000],
  ["1,25,000", "g", 125_000],
  ["1,250", "kg", 1.25],
  ["0.125", "L", 0.125],
])("%j typed as a quantity in %s is %d", (text, unit, qty) => {
  expect(typedQuantity(text, unit)).toBe(qty);
});

test.each([
  ["de-DE", "1,250", "1.250"],
  ["en-GB", "1.250", "1,250"],
  ["ar-AE", "١٫٢٥٠", "١،٢٥٠"],
])("in %s, %s kg is a little more than one, and %s may be a tonne", (locale, clear, unclear) => {
  tradeIn(locale);
  // Three decimals are usual for kg, but count only after the locale's own sign.
  expect([clear, unclear].map((text) => typedQuantity(text, "kg"))).toEqual([1.25, Number.NaN]);
});

test.each([
  ["de-DE", "EUR", "1234,50"],
  ["en-ZA", "ZAR", "1234.50"],
  ["en-OM", "OMR", "1234.500"],
  ["ar-OM", "OMR", "١٢٣٤٫٥٠٠"],
])("in %s and %s, fields read back what they are filled with, like %s", (locale, currency, text) => {
  tradeIn(locale, currency);
  // No sign parts the thousands: "1.234,50" would be read back as NaN.
  expect(centsToRandText(123_450)).toBe(text);
  for (const cents of [123_450, 5, 0, -250]) expect(typedCents(centsToRandText(cents))).toBe(cents);
  // In g and ea two decimals are kept, so -2.001 returns as -2; the comparison allows a difference
  // below 0.05.
  for (const unit of ["g", "ea", "kg"])
    for (const qty of [0.125, 1.125, 20_000, 1234.5, -2.001])
      expect(typedQuantity(quantityToText(qty, unit), unit)).toBeCloseTo(qty, 1);
});
