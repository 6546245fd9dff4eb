// What a kitchen is expected to lose in making a product: a percentage on top of its recipe, and a
// fixed amount. A product without figures of its own takes those of its category.
import type { BySize, Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import type { Wastage } from "../catalog/inventory.ts";
import { type LineItem, productSkusOf } from "../menu/line-item.ts";
import { clamp, sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";

const maxLossPct = 90;

export function clampLoss(pct: number): number {
  return clamp(pct, 0, maxLossPct);
}

export function forSize(bySize: BySize | undefined, size: string | undefined): number | undefined {
  return size ? ownEntry(bySize, size) : undefined;
}

export function productWastage(catalog: Catalog, sku: string, size?: string): { pct: number; fixed: number } {
  const product = catalogIndex(catalog).products.get(sku);
  if (!product) return { pct: 0, fixed: 0 };
  const usual = ownEntry(catalog.inventory?.wastage_defaults, product.category);
  const pctOf = (wastage: Wastage | undefined) => forSize(wastage?.per_size, size) ?? wastage?.pct;
  return {
    pct: clampLoss(pctOf(product.wastage) ?? pctOf(usual) ?? 0),
    fixed: Math.max(0, product.wastage?.fixed ?? usual?.fixed ?? 0),
  };
}

export function productWastagePct(catalog: Catalog, sku: string, size?: string): number {
  return productWastage(catalog, sku, size).pct;
}

export function fixedWaste(catalog: Catalog, item: LineItem, qty: number): number {
  if (item.kind === "fee") return 0;
  if (item.slots?.length) return sumBy(item.slots, (slot) => fixedWaste(catalog, slot, qty));
  const skus = productSkusOf(item);
  const fixed = sumBy(skus, (sku) => productWastage(catalog, sku, item.size).fixed);
  return Math.round((fixed / skus.length) * qty);
}
