// The stock that a sold line or a wastage line takes, summed per ingredient.
import type { Catalog } from "../../catalog/catalog.ts";
import { tryBuildItem } from "../../menu/build-item.ts";
import type { LineItem } from "../../menu/line-item.ts";
import { recipeUsage, type UsageReport } from "../../recipes/recipe-usage.ts";
import { entryOf } from "../../values/collections.ts";
import type { WastedLine } from "../payloads.ts";

/** Reports each pair of ingredient and recipe location once; `waste` is the loss expected on top of `net`. */
export function lineUsage(
  catalog: Catalog,
  item: LineItem,
  qty: number,
  report: (code: string, net: number, waste: number, location?: string) => void,
): void {
  const sums = new Map<string, { code: string; location?: string; net: number; gross: number }>();
  const addTo =
    (side: "net" | "gross"): UsageReport =>
    (code, amount, location) => {
      entryOf(sums, `${code}@${location ?? ""}`, () => ({ code, location, net: 0, gross: 0 }))[side] +=
        amount;
    };
  recipeUsage(catalog, item, qty, addTo("net"), { net: true });
  recipeUsage(catalog, item, qty, addTo("gross"));
  for (const { code, location, net, gross } of sums.values()) report(code, net, gross - net, location);
}

/** Quantities by stock item code. A product that cannot be built takes nothing. */
export function wasteUses(
  catalog: Catalog,
  { code, sku, size, qty }: Pick<WastedLine, "code" | "sku" | "size" | "qty">,
): Map<string, number> {
  const uses = new Map<string, number>();
  if (code && typeof code === "string") return uses.set(code, qty);
  const item = sku ? tryBuildItem(catalog, { sku, size }).item : undefined;
  if (item) recipeUsage(catalog, item, qty, (used, amount) => uses.set(used, (uses.get(used) ?? 0) + amount));
  return uses;
}
