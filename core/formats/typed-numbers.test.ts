import { expect, test } from "vitest";
import { quantityToText, typedCents, typedQuantity } from "./typed-numbers.ts";

test.each<[string, number | undefined]>([
  ["  ", undefined],
  ["0", 0],
  ["1,5", 150],
  [" 19.99 ", 1999],
  [",5", 50],
  ["7.", 700],
  ["-2", -200],
  ...["1,000.50", "1,000", " 1.500 ", "500.00800", "1 000", "12a", ".", "1e3", "0x10", "9".repeat(20)].map(
    (text): [string, number] => [text, NaN],
  ),
])("%j typed as an amount is %s cents", (text, cents) => {
  expect(typedCents(text)).toBe(cents);
});

test.each([
  ["1,250", "g", Number.NaN],
  ["20.000", "ml", Number.NaN],
  ["2,000", "ea", Number.NaN],
  ["12.50075", "g", Number.NaN],
  ["12,5", "g", 12.5],
  ["1,250", "kg", 1.25],
  ["0.125", "L", 0.125],
])("%j typed as a quantity in %s is %d", (text, unit, qty) => {
  expect(typedQuantity(text, unit)).toBe(qty);
});

test.each(["g", "ea", "kg"])("a quantity in %s is written as its field reads it", (unit) => {
  for (const qty of [0.125, 1.125, 20_000, 1234.5, -2.001]) {
    expect(typedQuantity(quantityToText(qty, unit), unit)).toBeCloseTo(qty, 1);
  }
});
