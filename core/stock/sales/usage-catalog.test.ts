/*
 * Checks that a trimmed catalogue can stand in for the whole one when stock is worked out. One log
 * of sales and wasted products runs through two ledgers that differ only in the recipes they read,
 * and both must end with the same stock and usage. A second test compares the trimmed texts, which
 * may change only with what decides usage.
 */
import { expect, test } from "vitest";
import type { Catalog, Product } from "../../catalog/catalog.ts";
import { usableCatalog } from "../../catalog/checking/usable-catalog.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { restaurantLog } from "../../testing/restaurant-log.ts";
import { StockLog } from "../../testing/stock-log.ts";
import { mapValues } from "../../values/records.ts";
import { StockLedger } from "../stock-ledger.ts";
import { usageCatalog } from "./usage-catalog.ts";

const [first, ...others] = testCatalog().ingredients;
/**
 * Sets a yield, wastage defaults and a different location for device, station and online sales, so
 * that losing one of these in the trimming can show in the result.
 */
const catalog = testCatalog({
  ingredients: first ? [{ ...first, yield_pct: 80 }, ...others] : [],
  inventory: {
    locations: ["bar", "web", "cellar"].map((id) => ({ id, name: id })),
    device_locations: { "till-2": "bar" },
    station_locations: { oven: "cellar" },
    online_location: "web",
    wastage_defaults: { pizza: { pct: 7 }, mains: { pct: 3 } },
  },
});

test("takes from stock what the whole catalogue takes", () => {
  const waste = new StockLog(catalog);
  for (const sku of catalog.products.map((product) => product.sku)) {
    const lines = [{ sku, qty: 1, reason: "dropped" }];
    waste.add("StockWasted", { waste_id: sku, lines, by: "ann" });
  }
  // Goes through JSON because the text is what gets compared. `toBe` then demands the same object
  // back, so even an equal copy would fail.
  const kept: Catalog = JSON.parse(JSON.stringify(usageCatalog(catalog)));
  expect(usableCatalog(kept)).toBe(kept);
  const [whole, trimmed] = [catalog, kept].map((recipes) => {
    const ledger = new StockLedger(catalog).recipesBy(() => recipes);
    const log = [...restaurantLog({ days: 1, ordersPerDay: 60, troubled: true }), ...waste.events];
    for (const event of log) ledger.apply(event);
    return [ledger.stockView(), ledger.usageTotals(0, Infinity)];
  });
  expect(trimmed).toEqual(whole);
});

const dearer = (product: Product): Product => ({
  ...product,
  price: typeof product.price === "number" ? 9900 : mapValues(product.price, () => 9900),
  desc: "New",
});

test.each<[string, boolean, (catalog: Catalog) => Partial<Catalog>]>([
  ["a purchase order", false, ({ inventory }) => ({ inventory: { ...inventory, open_pos: [] } })],
  ["prices and texts", false, ({ products }) => ({ products: products.map(dearer) })],
  [
    "a recipe",
    true,
    ({ products }) => ({ products: products.map((one) => ({ ...one, recipe: undefined })) }),
  ],
])("tells catalogues apart by %s: %s", (_, differs, change) => {
  // The version changes in each case, and must not show in the text either.
  const next = usageCatalog({ ...catalog, version: 2, ...change(catalog) });
  expect(JSON.stringify(next) !== JSON.stringify(usageCatalog(catalog))).toBe(differs);
});
