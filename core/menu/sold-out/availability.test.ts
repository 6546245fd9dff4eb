/*
 * Asks what sold-out marks leave on sale in two ways: for whole products with their default
 * options, and for built lines with the choices made on them. Both go through the same catalogue,
 * so the lines differ only in what was picked, added or removed.
 */
import { expect, test } from "vitest";
import { testCatalog } from "../../testing/catalog.ts";
import { buildItem } from "../build-item.ts";
import type { LineInput } from "../line-item.ts";
import { availabilityMap, itemAvailability } from "./availability.ts";

const catalog = testCatalog();

test("a product is off for its own mark first, then for the first thing it needs", () => {
  // MARG names dough though the cheese mark comes earlier in the list: the order of what a product
  // needs decides, not the order of the marks.
  expect(availabilityMap(catalog, ["HAWAII", "ing:CHEESE", "ing:DOUGH", "ing:MILK"])).toMatchObject({
    HAWAII: { available: false, reason: "Sold out" },
    MARG: { reason: "No dough" },
    COFFEE: { reason: "No milk" },
    COLA: { available: true },
  });
});

test.each<[LineInput, string, string | undefined]>([
  [{ sku: "", halves: ["MARG", "HAWAII"] }, "HAWAII", "Sold out"],
  [{ sku: "MARG", remove: ["CHS"] }, "ing:CHEESE", undefined],
  [{ sku: "MARG", add: ["HAM"] }, "ing:HAM", "No ham"],
  [{ sku: "BURGER", mods: [{ group: "extras", option: "plain" }] }, "ing:CHEESE", undefined],
  [{ sku: "COFFEE", mods: [{ group: "milk", option: "", qty: 0 }] }, "ing:MILK", undefined],
  [{ sku: "", deal: { id: "MEAL", slots: [{ sku: "BURGER" }, { sku: "COLA" }] } }, "ing:CAN", "No cola can"],
])("a line counts what was chosen for it: %j without %s", (input, mark, reason) => {
  // toEqual ignores undefined properties, so an available answer without a reason matches too.
  expect(itemAvailability(catalog, buildItem(catalog, input), [mark])).toEqual({
    available: !reason,
    reason,
  });
});

test("a line of an earlier menu", () => {
  const item = buildItem(catalog, { sku: "COLA" });
  // With no marks at all the line is still refused, because the product lookup comes before any
  // mark is tested.
  expect(itemAvailability(testCatalog({ products: [] }), item, []).reason).toBe("Not on the menu");
});
