import { describe, expect, test } from "vitest";
import type { Catalog, Product } from "../catalog/catalog.ts";
import type { StockItem } from "../catalog/inventory.ts";
import { buildItem } from "../menu/build-item.ts";
import type { LineItem } from "../menu/line-item.ts";
import { testCatalog } from "../testing/catalog.ts";
import { testItem } from "../testing/events.ts";
import { roundTo } from "../values/numbers.ts";
import { findBatchCycle } from "./batch-cycle.ts";
import { portionYield } from "./portions.ts";
import { recipeUsage } from "./recipe-usage.ts";
import { recipeUnitCost } from "./unit-cost.ts";
import { fixedWaste, productWastage } from "./wastage.ts";

function used(catalog: Catalog, item: LineItem, multiplier = 1, net = false) {
  const sums: Record<string, number> = {};
  const add = (code: string, qty: number) => {
    sums[code] = roundTo((sums[code] ?? 0) + qty, 2);
  };
  recipeUsage(catalog, item, multiplier, add, { net });
  return sums;
}

const stocked = (code: string, rest: Partial<StockItem> = {}) => ({ code, name: code, unit: "g", ...rest });
const selling = (product: Partial<Product>, rest: Partial<Catalog> = {}) =>
  testCatalog({
    products: [{ sku: "ITEM", name: "Item", category: "mains", kind: "item", price: 100, ...product }],
    ...rest,
  });

describe("recipe usage", () => {
  const menu = testCatalog();

  test.each([
    [
      "halves share, an added topping counts whole",
      { sku: "MARG", size: "L", halves: ["MARG", "HAWAII"], add: ["HAM"] },
      { DOUGH: 300, CHEESE: 150, HAM: 90 },
    ],
    [
      "a removed topping leaves both halves",
      { sku: "MARG", size: "M", halves: ["MARG", "HAWAII"], remove: ["CHS"] },
      { DOUGH: 200, HAM: 20 },
    ],
    [
      "a topping without a portion takes 30",
      { sku: "MARG", size: "M", add: ["CHS"] },
      { DOUGH: 200, CHEESE: 130 },
    ],
    [
      "options add and take away",
      {
        sku: "BURGER",
        mods: [
          { group: "extras", option: "ham", qty: 2 },
          { group: "extras", option: "plain" },
        ],
      },
      { BUN: 1, PATTY: 1, CHEESE: 0, ONION: 15, BOX: 1, HAM: 60 },
    ],
    [
      "a deal uses its slots",
      { sku: "MEAL", deal: { id: "MEAL", slots: [{ sku: "BURGER" }, { sku: "COLA" }] } },
      { BUN: 1, PATTY: 1, CHEESE: 20, ONION: 15, BOX: 1, CAN: 1 },
    ],
  ])("%s", (_, input, expected) => {
    expect(used(menu, buildItem(menu, input))).toEqual(expected);
  });

  test("a fee uses nothing", () => {
    expect(used(menu, testItem(100, [], { sku: "COLA", kind: "fee" }))).toEqual({});
  });

  test("losses gross the recipe up, at most tenfold, and net leaves them out", () => {
    const uses = [
      { ingredient: "A", qty: 100, waste_qty: 5 },
      { ingredient: "B", qty: 9, waste_pct: 95 },
      { ingredient: "C", qty: -9, waste_qty: 5 },
    ];
    const catalog = selling(
      { recipe: { version: 1, uses }, wastage: { pct: 10 } },
      { ingredients: [stocked("A", { yield_pct: 80 })] },
    );
    expect(used(catalog, testItem(100), 2)).toEqual({ A: 288.89, B: 200, C: -18 });
    expect(used(catalog, testItem(100), 2, true)).toEqual({ A: 200, B: 18, C: -18 });
  });

  test("wastage falls back to the category's, figure by figure", () => {
    const catalog = selling(
      { wastage: { per_size: { L: 120 } } },
      { inventory: { wastage_defaults: { mains: { pct: 4, fixed: 2.5 } } } },
    );
    expect(productWastage(catalog, "ITEM", "L")).toEqual({ pct: 90, fixed: 2.5 });
    expect(productWastage(catalog, "ITEM", "M").pct).toBe(4);
    expect(fixedWaste(catalog, testItem(100), 3)).toBe(8);
  });
});

describe("portions and costs", () => {
  const butchery = (steakWeight?: number) =>
    testCatalog({
      ingredients: [
        stocked("LOIN", {
          cost_per_unit: 10,
          portions: {
            from: 1000,
            outputs: [
              { ingredient: "STEAK", qty: 3, weight: steakWeight, value: 600 },
              { ingredient: "TRIM", qty: 200 },
            ],
          },
        }),
        stocked("STEAK", { unit: "ea" }),
        stocked("TRIM"),
        stocked("MINCE", { batch: { yield: 50, uses: [{ ingredient: "TRIM", qty: 100 }] } }),
        stocked("SAUCE", { cost_per_unit: 7, batch: { yield: 1, uses: [{ ingredient: "NONE", qty: 1 }] } }),
      ],
    });

  test("portions that fall short are waste, and the cost is shared by value", () => {
    expect(portionYield(butchery(200), "LOIN", 2000, { STEAK: 4 })).toEqual({
      rows: [
        { code: "STEAK", expected: 6, qty: 4, share: 2400 / 2800 },
        { code: "TRIM", expected: 400, qty: 400, share: 400 / 2800 },
      ],
      waste: 500,
      by_weight: true,
      yield_pct: 60,
      expected_yield_pct: 80,
    });
    expect(portionYield(butchery(), "LOIN", 1000, { STEAK: 2 })).toMatchObject({
      waste: 300,
      by_weight: false,
      yield_pct: null,
    });
    expect(portionYield(butchery(), "LOIN", 1000, { STEAK: 0, TRIM: -1 })).toMatchObject({
      waste: 1000,
      rows: [{ share: 0 }, { share: 0 }],
    });
    expect(portionYield(butchery(), "TRIM", 1000)).toBeNull();
  });

  test("a unit costs what it is cut or made from, else its listed cost", () => {
    const costs = ["STEAK", "TRIM", "MINCE", "SAUCE", "NONE"].map((code) => recipeUnitCost(butchery(), code));
    expect(costs).toEqual([3000, 5, 10, 7, undefined]);
  });

  test("a circle of batch recipes is found, and its cost still ends", () => {
    const using = (code: string, ingredient: string) =>
      stocked(code, { cost_per_unit: 3, batch: { yield: 1, uses: [{ ingredient, qty: 2 }] } });
    const catalog = testCatalog({ ingredients: [using("c", "a"), using("a", "b"), using("b", "a")] });
    expect(findBatchCycle(catalog)).toEqual(["a", "b", "a"]);
    expect(findBatchCycle(catalog, "b")).toEqual(["b", "a", "b"]);
    expect(findBatchCycle(butchery())).toBeNull();
    expect(recipeUnitCost(catalog, "a")).toBe(12);
  });
});
