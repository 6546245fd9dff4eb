/*
 * Checks how `inventorySettings` lays published settings over the defaults, starting from a bare
 * catalogue that publishes none.
 */
import { expect, test } from "vitest";
import type { Catalog } from "./catalog.ts";
import { inventorySettings } from "./inventory.ts";

const bare: Catalog = {
  version: 1,
  brand: "Korvu",
  currency: "ZAR",
  vat_rate: 0.15,
  categories: [],
  sizes: [],
  bases: [],
  toppings: [],
  products: [],
  stations: [],
  ingredients: [],
};

// The default `value` of 20000 must not reappear beside `pct: 5`, and null must survive as no
// limit. In `cash` only `blind_count` changes, and the unpublished tolerance stays at 100.
test("a published key replaces its default whole, but cash is read key by key", () => {
  const inventory = { count_approval: { pct: 5 }, waste_approval: null, cash: { blind_count: true } };
  expect(inventorySettings({ ...bare, inventory })).toEqual({
    count_approval: { pct: 5 },
    waste_approval: null,
    invoice_tolerance: 100,
    cash: { ...inventorySettings(bare).cash, blind_count: true },
  });
});
