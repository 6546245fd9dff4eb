// A deal is a bundle of slots at a fixed price. What fits a slot, the deal's line, and what it saved.
import type { Catalog, Deal, DealSlot, Product } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import { type LineItem, type MenuLine, productSkusOf } from "./line-item.ts";
import { extrasPrice, linePrice } from "./line-price.ts";
import { MenuError } from "./menu-error.ts";

function admitsProduct({ choose_from: { skus, category } }: DealSlot, sku: string, itsCategory?: string) {
  return (!skus || skus.includes(sku)) && (!category || itsCategory === category);
}

/** A pizza of one price comes in all sizes. */
export function comesInSize({ kind, price }: Product, size: string): boolean {
  return typeof price === "number" ? kind === "pizza" : ownEntry(price, size) !== undefined;
}

/** The slot's first size that the product comes in. */
export function slotSize({ choose_from }: DealSlot, product: Product): string | undefined {
  return choose_from.sizes?.find((size) => comesInSize(product, size));
}

/** What a cashier may choose for the slot. */
export function slotProducts(catalog: Catalog, slot: DealSlot): Product[] {
  return catalog.products.filter(
    (product) =>
      admitsProduct(slot, product.sku, product.category) &&
      (!slot.choose_from.sizes || slotSize(slot, product) !== undefined),
  );
}

/** Every condition that the slot names must hold, and for both halves of a pizza. */
export function fitsDealSlot(catalog: Catalog, slot: DealSlot, item: LineItem): boolean {
  const { sizes } = slot.choose_from;
  if (item.kind === "deal") return false;
  if (sizes && !(item.size && sizes.includes(item.size))) return false;
  const { products } = catalogIndex(catalog);
  return productSkusOf(item).every((sku) => admitsProduct(slot, sku, products.get(sku)?.category));
}

/** What one slot's item costs on top of the deal's price. A larger size does not. */
export function slotExtras(catalog: Catalog, item: LineItem): number {
  return item.kind === "deal" ? 0 : extrasPrice(catalog, item);
}

export function buildDeal(catalog: Catalog, deal: Deal, items: readonly LineItem[]): LineItem {
  if (items.length !== deal.slots.length)
    throw new MenuError(`${deal.name} needs ${deal.slots.length} items`);
  for (const [position, item] of items.entries()) {
    const slot = deal.slots[position];
    if (slot && !fitsDealSlot(catalog, slot, item)) {
      throw new MenuError(`${item.name} doesn't fit "${slot.name}"`);
    }
  }
  const extras = sumBy(items, (item) => slotExtras(catalog, item));
  return {
    sku: deal.id,
    name: deal.name,
    kind: "deal",
    ...linePrice({ price: deal.price }, extras),
    vat_rate: catalog.vat_rate,
    stations: [...new Set(items.flatMap((item) => item.stations))],
    build: items.map((item) => item.build).join("\n"),
    slots: [...items],
  };
}

/** Measured against catalogue prices: the items in a deal's slots are priced without price lists. */
export function dealSavings(lines: readonly Omit<MenuLine, "line_id">[]): number {
  return sumBy(lines, ({ item, qty, voided }) => {
    if (voided || item.kind !== "deal" || !item.slots) return 0;
    return Math.max(0, sumBy(item.slots, (slot) => slot.unit_price) - item.unit_price) * qty;
  });
}
