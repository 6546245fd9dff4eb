// What can be sold under the "sold out" marks. A mark is a product's sku, or "ing:" and the code of a
// stock item, which takes everything that needs it off the menu.
import type { Catalog, Product } from "../../catalog/catalog.ts";
import { catalogIndex, stockItemName } from "../../catalog/catalog-index.ts";
import { type LineItem, productSkusOf } from "../line-item.ts";
import { neededIngredients, toppingIngredient } from "./needed-ingredients.ts";

type Availability = { available: true; reason?: undefined } | { available: false; reason: string };

type Marks = readonly string[];

const available: Availability = { available: true };
const ingredientPrefix = "ing:";

export function ingredientMark(code: string): string {
  return ingredientPrefix + code;
}

/** The stock item that a mark names; nothing for a product's mark. */
export function markedIngredient(mark: string): string | undefined {
  return mark.startsWith(ingredientPrefix) ? mark.slice(ingredientPrefix.length) : undefined;
}

function skuAvailability(
  catalog: Catalog,
  sku: string,
  needed: readonly string[],
  marks: Marks,
): Availability {
  if (marks.includes(sku)) return { available: false, reason: "Sold out" };
  const missing = needed.find((code) => marks.includes(ingredientMark(code)));
  if (missing === undefined) return available;
  return { available: false, reason: `No ${stockItemName(catalog, missing).toLowerCase()}` };
}

/** A product as the menu offers it: with its default options. */
export function productAvailability(catalog: Catalog, product: Product, marks: Marks): Availability {
  if (marks.length === 0) return available;
  return skuAvailability(catalog, product.sku, neededIngredients(catalog, product), marks);
}

export function availabilityMap(catalog: Catalog, marks: Marks): Record<string, Availability> {
  return Object.fromEntries(
    catalog.products.map((product) => [product.sku, productAvailability(catalog, product, marks)]),
  );
}

function firstUnavailable(answers: readonly Availability[]): Availability {
  return answers.find((answer) => !answer.available) ?? available;
}

/** A line as it was built: with the options, toppings and removals chosen for it. */
export function itemAvailability(catalog: Catalog, item: LineItem, marks: Marks): Availability {
  if (item.kind === "deal") {
    return firstUnavailable((item.slots ?? []).map((slot) => itemAvailability(catalog, slot, marks)));
  }
  const removed = (item.remove ?? []).map(({ code }) => code);
  const added = (item.add ?? []).map(({ code }) => toppingIngredient(catalog, code));
  return firstUnavailable(
    productSkusOf(item).map((sku) => {
      const product = catalogIndex(catalog).products.get(sku);
      if (!product) return { available: false, reason: "Not on the menu" };
      const needed = neededIngredients(catalog, product, removed, item.mods ?? []);
      return skuAvailability(catalog, sku, [...needed, ...added], marks);
    }),
  );
}
