/*
 * Checks the VAT held in an amount, with refunds and refused input.
 */
import { expect, test } from "vitest";
import { vatOf } from "./vat.ts";

// `toBe` tells 0 from -0, so -1 has to give plain 0. 14 at 0.12 holds exactly 1.5.
test.each([
  [11500, 0.15, 1500],
  [100, 0.15, 13],
  [3, 0.2, 1],
  [-3, 0.2, -1],
  [-1, 0.15, 0],
  [14, 0.12, 2],
])("%i cents at %f hold %i of VAT", (amount, rate, vat) => {
  expect(vatOf(amount, rate)).toBe(vat);
});

test("nonsense is refused", () => {
  expect(() => vatOf(100, -0.1)).toThrow("vatOf: bad input");
  expect(() => vatOf(NaN, 0.15)).toThrow("vatOf: bad input");
});
