/*
 * Pins down how typed text becomes cents, how a product's bounds are applied and worded, and how a
 * changed price is described. Amounts are whole cents throughout, and NaN marks a text that has
 * digits but no clear amount.
 */
import { expect, test } from "vitest";
import type { OrderLine } from "#core";
import {
  currentPriceText,
  openPricePrompt,
  priceChange,
  priceTextToCents,
  readOpenPrice,
} from "./price-entry.ts";

// A currency mark around the number is dropped, but a leading minus and a closing percent sign are
// kept, so “-5” and “10%” fail instead of reading as 5 and 10.
test.each([
  ["12,50", 1250],
  ["R 99.90", 9990],
  [".5", 50],
  ["R", 0],
  [".", 0],
  ["1.234,50", Number.NaN],
  ["1.2.3", Number.NaN],
  ["R1,000", Number.NaN],
  ["1 250,50 €", 125050],
  ["٩٩٫٩٠ AED", 9990],
  ...["1,50,000", "-5", "10%", "1/2"].map((text): [string, number] => [text, Number.NaN]),
])("%j reads as %d cents", (text, cents) => {
  // toBe compares NaN as equal to itself, which === would not.
  expect(priceTextToCents(text)).toBe(cents);
});

// The bound itself is allowed: “50” is exactly 5000 cents, “50.01” is 5001. “abc” would come to 0
// cents, but without a digit it is refused.
test.each([
  [" ", {}],
  ["50", { price: 5000 }],
  ["0", { price: 0 }],
  ["50.01", { problem: "Outside the allowed range" }],
  ["abc", { problem: "Enter an amount" }],
])("an open price typed as %j", (text, read) => {
  expect(readOpenPrice(text, { max: 5000 })).toEqual(read);
});

test("the prompt names the bounds that the product has", () => {
  expect(openPricePrompt({})).toBe("Enter the price for this item.");
  expect(openPricePrompt({ min: 500, max: 5000 })).toBe(
    "Enter the price for this item (from R5.00 up to R50.00).",
  );
});

/**
 * unit_price already holds the new price; the first one survives in override.from.
 */
const changed: OrderLine = {
  order_id: "order",
  line_id: "line",
  qty: 1,
  item: {
    sku: "FISH",
    name: "Fish",
    kind: "item",
    unit_price: 12000,
    vat_rate: 0.15,
    stations: [],
    build: "",
  },
  override: { from: 10000, to: 12000, reason: "market_price", by: "Ann" },
  voided: false,
  sent: false,
  fired: false,
};

// Against the first price of 10000, 11100 is 11% up; against the present 12000 it would be 7.5%
// off. Exactly 10% is not yet over the limit.
test("a change is measured from the line's first price", () => {
  expect(currentPriceText(changed)).toBe("Price R120.00 each (was R100.00, Market price).");
  expect([10000, 11000, 11100, 9750].map((price) => priceChange(changed, price, 10)?.text)).toEqual([
    "0% up",
    "10% up",
    "11% up · over 10%: a manager approves",
    "2.5% off",
  ]);
  // An open-price item loses the warning text, yet overLimit is still reported.
  const openPriced: OrderLine = { ...changed, item: { ...changed.item, open_price: true } };
  expect(priceChange(openPriced, 5000, 10)).toEqual({ text: "50% off", overLimit: true });
});
