// The last step of pricing, which items, pizzas and deals share, and what a line's choices add to it.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import type { LineItem } from "./line-item.ts";
import { picksPrice } from "./modifiers.ts";
import type { PriceResult } from "./price-lists.ts";

/** Base surcharge, added toppings and priced options: what is paid on top of the product or the deal. */
export function extrasPrice(
  catalog: Catalog,
  item: Pick<LineItem, "size" | "base" | "add" | "mods">,
): number {
  const { size, base, add = [], mods } = item;
  const surcharge = size && base ? ownEntry(catalogIndex(catalog).bases.get(base)?.surcharge, size) : 0;
  return (surcharge ?? 0) + sumBy(add, ({ price }) => price) + picksPrice(mods);
}

/** Options may have negative prices, but the log refuses a line below 0. */
export function linePrice(
  { price, list }: PriceResult,
  extras: number,
): Pick<LineItem, "price_list" | "unit_price"> {
  const unit_price = Math.max(0, price + extras);
  if (!list) return { unit_price };
  return { price_list: { ...list, was: Math.max(0, list.was + extras) }, unit_price };
}
