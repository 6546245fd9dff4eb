// What the catalogue says of one product: where and when it sells, and what it can be made without.
import type { Catalog, Commission, Product, RecipeUse } from "../catalog/catalog.ts";
import { catalogIndex, stockItemName } from "../catalog/catalog-index.ts";
import { inTimeWindow } from "../formats/daily-window.ts";
import { hhmmOf, localHHMM, type Moment, minuteOf } from "../formats/store-time.ts";
import { MenuError } from "./menu-error.ts";

export function productBySku(catalog: Catalog, sku: string): Product {
  const product = catalogIndex(catalog).products.get(sku);
  if (!product) throw new MenuError(`Unknown product ${sku}`);
  return product;
}

/** The catalogue's usual filter: an absent or empty list sets no limit. */
export function admits<T>(filter: readonly T[] | undefined, value: T | undefined): boolean {
  return !filter?.length || (value !== undefined && filter.includes(value));
}

export function productSoldOn(catalog: Catalog, product: Product, channel: string): boolean {
  const category = catalogIndex(catalog).categories.get(product.category);
  return admits<string>(product.channels, channel) && admits<string>(category?.channels, channel);
}

/** The ids of all dayparts that hold this minute of the day: they may overlap. */
export function activeDayparts({ dayparts }: Catalog, minute: number): string[] {
  const time = hhmmOf(minute);
  return (dayparts ?? []).filter(({ from, to }) => inTimeWindow(time, from, to)).map(({ id }) => id);
}

/** The hours at which alone the product is sold, as "Lunch 11:00–15:00". Nothing while it is sold. */
export function awaitedHours(catalog: Catalog, product: Product, at: Moment): string[] | undefined {
  const { dayparts: soldIn = [] } = product;
  const { dayparts = [] } = catalog;
  if (soldIn.length === 0 || dayparts.length === 0) return undefined;
  if (activeDayparts(catalog, minuteOf(localHHMM(at))).some((id) => soldIn.includes(id))) return undefined;
  const awaited = soldIn.flatMap((id) => dayparts.find((daypart) => daypart.id === id) ?? []);
  return awaited.map(({ name, from, to }) => `${name} ${from}–${to}`);
}

/** The commission as a line carries it; one that earns nothing is left off. */
export function earnedCommission(commission: Commission | undefined): Commission | undefined {
  if (!commission) return undefined;
  const { kind, rate } = commission;
  return (kind === "pct" || kind === "fixed") && rate > 0 ? { kind, rate } : undefined;
}

/** The amounts above 0 that a use names, over all sizes. */
export function amountsOf({ qty = 0, per_size }: Pick<RecipeUse, "qty" | "per_size">): number[] {
  return [qty, ...Object.values(per_size ?? {})].filter((amount) => amount > 0);
}

/** None unless there are two or more: leaving off the only one would leave nothing to sell. */
export function removableIngredients(catalog: Catalog, product: Product): { code: string; name: string }[] {
  const { stockItems } = catalogIndex(catalog);
  const codes = new Set(
    (product.recipe?.uses ?? [])
      .filter((use) => !use.fixed && amountsOf(use).length > 0)
      .map((use) => use.ingredient)
      .filter((code) => !/packag/i.test(stockItems.get(code)?.category ?? "")),
  );
  return codes.size < 2 ? [] : [...codes].map((code) => ({ code, name: stockItemName(catalog, code) }));
}
