// Finds batch recipes that, through one another, use themselves. Portioning is not followed.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";

/** The first circle reached from the item, or from any item: its codes, the first again at the end. */
export function findBatchCycle(catalog: Catalog, code?: string): string[] | null {
  const { stockItems } = catalogIndex(catalog);
  const clean = new Set<string>();

  function search(codes: readonly string[], path: readonly string[]): string[] | null {
    for (const next of codes) {
      if (path.includes(next)) return [...path.slice(path.indexOf(next)), next];
      if (clean.has(next)) continue;
      const ingredients = stockItems.get(next)?.batch?.uses.map((use) => use.ingredient) ?? [];
      const cycle = search(ingredients, [...path, next]);
      if (cycle) return cycle;
      clean.add(next);
    }
    return null;
  }

  return search(code === undefined ? catalog.ingredients.map((item) => item.code) : [code], []);
}
