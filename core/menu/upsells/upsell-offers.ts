// Whether one candidate can be offered to this basket, and at what price: a product to add, or a meal to
// turn a line into. Which candidates are tried, and in what order, is decided in suggest-upsells.ts.
import type { Catalog, DealSlot, Product } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import { omitAbsent } from "../../values/records.ts";
import { tryBuildItem } from "../build-item.ts";
import { dealActiveFor } from "../deal-offers.ts";
import { fitsDealSlot } from "../deals.ts";
import type { LineInput, LineItem } from "../line-item.ts";
import type { PricingContext } from "../price-lists.ts";
import { productSoldOn } from "../products.ts";
import { itemAvailability, productAvailability } from "../sold-out/availability.ts";
import { productAllergens } from "../sold-out/needed-ingredients.ts";
import type { BasketRow } from "./upsell-basket.ts";

export interface UpsellSale {
  catalog: Catalog;
  channel: string;
  /** Minute of the day and weekday (0 is Sunday), both on the device's clock. */
  minutes: number;
  weekday: number;
  unavailable: readonly string[];
  price?: PricingContext;
}

export type UpsellOffer = {
  name: string;
  /** For a meal, what it costs more than the line that it replaces. */
  price: number;
  allergens: string[];
  text: string;
  /** A meal's input cannot be built as it is: the till opens the deal builder with it. */
  input: LineInput;
} & ({ kind: "add"; sku: string } | { kind: "meal"; deal: string; replaces: string });

export function productOffer(sale: UpsellSale, sku: string): UpsellOffer | undefined {
  const { catalog } = sale;
  const product = catalogIndex(catalog).products.get(sku);
  if (!product || product.open_price || !productSoldOn(catalog, product, sale.channel)) return undefined;
  const { item } = tryBuildItem(catalog, { sku }, sale.price);
  if (!item || !itemAvailability(catalog, item, sale.unavailable).available) return undefined;
  return {
    kind: "add",
    sku,
    name: item.name,
    price: item.unit_price,
    allergens: productAllergens(catalog, product),
    text: `Add ${item.name}?`,
    input: omitAbsent({ sku, size: item.size, base: item.base }),
  };
}

/** Looser than `fitsDealSlot`: a slot without sizes takes the item by its sku or by its category. */
function takesItem(catalog: Catalog, slot: DealSlot, item: LineItem, product: Product): boolean {
  if (fitsDealSlot(catalog, slot, item)) return true;
  const { skus, category, sizes } = slot.choose_from;
  return !sizes && (Boolean(skus?.includes(product.sku)) || category === product.category);
}

function canBeFilled({ catalog, channel, unavailable }: UpsellSale, slot: DealSlot): boolean {
  const { skus, category } = slot.choose_from;
  const choices = skus
    ? skus.flatMap((sku) => catalogIndex(catalog).products.get(sku) ?? [])
    : catalog.products.filter((product) => !category || product.category === category);
  return choices.some(
    (product) =>
      productSoldOn(catalog, product, channel) &&
      productAvailability(catalog, product, unavailable).available,
  );
}

export function mealOffer(sale: UpsellSale, dealId: string, row: BasketRow): UpsellOffer | undefined {
  const { catalog } = sale;
  const { deals, products } = catalogIndex(catalog);
  const deal = deals.get(dealId);
  if (!deal || deal.price <= row.price) return undefined;
  if (!dealActiveFor(deal, sale.channel, sale.minutes, sale.weekday)) return undefined;

  const product = products.get(row.sku);
  const { item } = tryBuildItem(catalog, { sku: row.sku, size: row.size });
  if (!product || !item) return undefined;
  const taken = deal.slots.findIndex((slot) => takesItem(catalog, slot, item, product));
  if (taken < 0 || !deal.slots.every((slot, at) => at === taken || canBeFilled(sale, slot))) return undefined;
  return {
    kind: "meal",
    deal: deal.id,
    replaces: row.sku,
    name: deal.name,
    price: deal.price - row.price,
    allergens: productAllergens(catalog, product),
    text: `Make it a meal: ${deal.name}`,
    input: { sku: deal.id },
  };
}
