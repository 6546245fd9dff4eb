// As much of a catalogue as decides what a sale or a wasted product takes from stock, and from which location.
// Prices, names and purchase orders change every day, recipes hardly ever: two catalogues that take the same
// stock give the same text here.
import type { Catalog, ModifierOption, Product, RecipeUse } from "../../catalog/catalog.ts";
import { mapValues, omitAbsent } from "../../values/records.ts";

const free = () => 0;

function usesOf(uses: readonly RecipeUse[]): RecipeUse[] {
  return uses.map(({ ingredient, qty, per_size, waste_pct, waste_qty, location }) =>
    omitAbsent({ ingredient, qty, per_size, waste_pct, waste_qty, location }),
  );
}

/** A wasted product is built like a sold one, so it needs its sizes and options, at no price. */
function usageProduct(product: Product): Product {
  const { sku, category, kind, price, recipe, modifier_groups, wastage } = product;
  return omitAbsent({
    sku,
    name: sku,
    category,
    kind,
    price: typeof price === "number" ? 0 : mapValues(price, free),
    recipe: recipe && { version: 0, uses: usesOf(recipe.uses) },
    modifier_groups,
    wastage,
  });
}

function usageOption({ id, default: usual, hidden, ingredients }: ModifierOption): ModifierOption {
  return omitAbsent({
    id,
    name: id,
    default: usual,
    hidden,
    ingredients: ingredients && usesOf(ingredients),
  });
}

export function usageCatalog(catalog: Catalog): Catalog {
  const { inventory = {} } = catalog;
  const { wastage_defaults, sell_location, online_location, device_locations, station_locations } = inventory;
  return omitAbsent({
    version: 0,
    brand: "",
    currency: catalog.currency,
    vat_rate: 0,
    categories: catalog.categories.map(({ id, modifier_groups }) =>
      omitAbsent({ id, name: id, modifier_groups }),
    ),
    sizes: catalog.sizes.map(({ code }) => ({ code, name: code })),
    bases: catalog.bases.map(({ code }) => ({ code, name: code })),
    toppings: catalog.toppings.map(({ code, ingredient, portion }) =>
      omitAbsent({ code, name: code, ingredient, price: {}, portion }),
    ),
    products: catalog.products.map(usageProduct),
    modifier_groups: catalog.modifier_groups?.map(({ id, min, max, repeat, options }) =>
      omitAbsent({ id, name: id, min, max, repeat, options: options.map(usageOption) }),
    ),
    stations: [],
    ingredients: catalog.ingredients.flatMap(({ code, yield_pct }) =>
      yield_pct === undefined ? [] : { code, name: code, unit: "", yield_pct },
    ),
    inventory: omitAbsent({
      wastage_defaults,
      sell_location,
      online_location,
      device_locations,
      station_locations,
    }),
  });
}
