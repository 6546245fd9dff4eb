/*
 * Checks which seconds a station takes for a product at a given store time. Each case goes through
 * `secondsAt`, which fits the model to the instant and then asks for the product's seconds.
 */
import { expect, test } from "vitest";
import type { KitchenModel } from "../catalog/catalog.ts";
import { testCatalog } from "../testing/catalog.ts";
import { kitchenModelAt, stationSeconds } from "./kitchen-model.ts";

const kitchen: KitchenModel = {
  stations: [
    { code: "make", kind: "parallel", slots: 1, seconds: 60 },
    { code: "oven", kind: "conveyor", slots: 6, seconds: 390 },
  ],
  product_seconds: { MARG: { make: 0 } },
  daypart_seconds: { make: { dinner: 90, "dinner@we": 120, lunch: 0, "late@wd": 45 } },
};
const products = testCatalog().products.map((product) =>
  product.sku === "MARG" ? { ...product, station_seconds: { make: 20, oven: 300 } } : product,
);
const catalog = testCatalog({ kitchen, products, hq: { timezone: "Africa/Johannesburg" } });

function secondsAt(storeTime: string, sku: string, station: string) {
  // The fixed offset matches the catalogue's time zone, so the times in the cases are store time.
  const model = kitchenModelAt(catalog, Date.parse(`${storeTime}+02:00`));
  return model && stationSeconds(model, sku, station);
}

// HAWAII has no seconds of its own, so the daypart decides. Sunday at 23:30 is still weekend, and
// `late@wd` does not apply.
test.each([
  ["Monday dinner", "2024-03-04T17:00", 90],
  ["Saturday dinner", "2024-03-09T20:59", 120],
  ["a daypart's 0 changes nothing", "2024-03-04T12:00", 60],
  ["Sunday night before midnight", "2024-03-10T23:30", 60],
  ["Sunday night after midnight is a weekday", "2024-03-11T05:59", 45],
  ["the night is over", "2024-03-11T06:00", 60],
])("a station's seconds: %s", (_, time, seconds) => {
  expect(secondsAt(time, "HAWAII", "make")).toBe(seconds);
});

test("a product's seconds hold all day, and the kitchen's own win even when they are 0", () => {
  // Unlike a daypart's 0, a product's 0 stands: it beats the product's own 20.
  expect(["make", "oven"].map((station) => secondsAt("2024-03-04T18:00", "MARG", station))).toEqual([0, 300]);
});
