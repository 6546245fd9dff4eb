// What one unit of a stock item costs by the catalogue alone: by its batch recipe, else by the bulk
// item that it is cut from, else its listed cost. An item met again in a circle takes its listed cost.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import type { StockItem } from "../catalog/inventory.ts";
import { isFiniteNumber } from "../values/numbers.ts";
import { portionParentOf, portionsOf, portionYield } from "./portions.ts";

/** In cents, with its fraction. */
export function recipeUnitCost(catalog: Catalog, code: string): number | undefined {
  return unitCost(catalog, code, []);
}

function unitCost(catalog: Catalog, code: string, costing: readonly string[]): number | undefined {
  const item = catalogIndex(catalog).stockItems.get(code);
  if (!item) return undefined;
  if (costing.includes(code)) return item.cost_per_unit;
  const { batch } = item;
  const path = [...costing, code];
  const derived =
    batch && batch.uses.length > 0 && batch.yield > 0
      ? batchUnitCost(catalog, batch, path)
      : portionedUnitCost(catalog, code, path);
  return derived ?? item.cost_per_unit;
}

function batchUnitCost(
  catalog: Catalog,
  batch: NonNullable<StockItem["batch"]>,
  costing: readonly string[],
): number | undefined {
  let total = 0;
  for (const { ingredient, qty } of batch.uses) {
    const cost = unitCost(catalog, ingredient, costing);
    if (!isFiniteNumber(cost)) return undefined;
    total += qty * cost;
  }
  return total / batch.yield;
}

function portionedUnitCost(catalog: Catalog, code: string, costing: readonly string[]): number | undefined {
  const parent = portionParentOf(catalog, code);
  if (parent === undefined) return undefined;
  const cut = portionsOf(catalog, parent)?.from;
  if (cut === undefined) return undefined;
  const parentCost = unitCost(catalog, parent, costing);
  const row = portionYield(catalog, parent, cut)?.rows.find((output) => output.code === code);
  if (!isFiniteNumber(parentCost) || !row || row.expected <= 0) return undefined;
  return (parentCost * cut * row.share) / row.expected;
}
