// Which stock items a product cannot be made without, and the least of each that one of it can use.
import type { Catalog, Product, RecipeUse } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import type { OptionPick } from "../line-item.ts";
import { defaultPicks, modifierGroupsFor, pickedOption } from "../modifiers.ts";
import { amountsOf } from "../products.ts";

/** A topping's stock item; any other code is a stock item already. */
export function toppingIngredient(catalog: Catalog, code: string): string {
  return catalogIndex(catalog).toppings.get(code)?.ingredient ?? code;
}

function defaultOptions(catalog: Catalog, product: Product): OptionPick[] {
  return defaultPicks(modifierGroupsFor(catalog, [product])).map(({ group, option }) => ({ group, option }));
}

function optionUses(catalog: Catalog, picks: readonly OptionPick[]): RecipeUse[] {
  return picks.flatMap((pick) => pickedOption(catalog, pick)?.ingredients ?? []);
}

/** In recipe order, then toppings, then options. What an option adds is needed even if another drops it. */
export function neededIngredients(
  catalog: Catalog,
  product: Product,
  removed: readonly string[] = [],
  picks: readonly OptionPick[] = defaultOptions(catalog, product),
): string[] {
  const dropped = new Set(removed.map((code) => toppingIngredient(catalog, code)));
  const added: string[] = [];
  for (const { ingredient, qty = 0 } of optionUses(catalog, picks)) {
    if (qty < 0) dropped.add(ingredient);
    else added.push(ingredient);
  }
  const own = [
    ...(product.recipe?.uses ?? []).map(({ ingredient }) => ingredient),
    ...(product.toppings ?? []).map((code) => toppingIngredient(catalog, code)),
  ];
  return [...new Set([...own.filter((code) => !dropped.has(code)), ...added])];
}

/** By stock item, in plain recipe amounts without losses; 0 where the catalogue names no amount. */
export function minimumNeed(catalog: Catalog, product: Product): Map<string, number> {
  const { toppings } = catalogIndex(catalog);
  const uses: RecipeUse[] = [
    ...(product.recipe?.uses ?? []),
    ...(product.toppings ?? []).map((code) => ({
      ingredient: toppingIngredient(catalog, code),
      per_size: toppings.get(code)?.portion,
    })),
    ...optionUses(catalog, defaultOptions(catalog, product)).filter(({ qty = 0 }) => qty > 0),
  ];
  return new Map(
    neededIngredients(catalog, product).map((code) => {
      const amounts = uses.filter(({ ingredient }) => ingredient === code).flatMap(amountsOf);
      return [code, amounts.length > 0 ? Math.min(...amounts) : 0];
    }),
  );
}

/** The product's own list; without one, those of everything that goes into it. */
export function productAllergens(catalog: Catalog, product: Product): string[] {
  if (product.allergens?.length) return product.allergens;
  const { stockItems } = catalogIndex(catalog);
  const codes = neededIngredients(catalog, product);
  return [...new Set(codes.flatMap((code) => stockItems.get(code)?.allergens ?? []))];
}
