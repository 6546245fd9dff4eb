// Turns a cashier's choices into the priced line that the log stores, or refuses with a `MenuError`.
// It does not ask whether the product may be sold here and now: the screens and `addLine` do.
import type { Catalog, Product } from "../catalog/catalog.ts";
import { catalogIndex, stockItemName } from "../catalog/catalog-index.ts";
import { nonEmpty } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { buildPizza } from "./build-pizza.ts";
import { buildDeal } from "./deals.ts";
import type { LineInput, LineItem } from "./line-item.ts";
import { linePrice } from "./line-price.ts";
import { MenuError } from "./menu-error.ts";
import { modifierLabels, modifierPicks, picksPrice } from "./modifiers.ts";
import { typedPrice } from "./open-price.ts";
import { type PricingContext, productPrice } from "./price-lists.ts";
import { earnedCommission, productBySku, removableIngredients } from "./products.ts";

/** Without a context no price list applies; the slots of a deal never get one. */
export function buildItem(catalog: Catalog, input: LineInput, context?: PricingContext): LineItem {
  if (input.deal) {
    const deal = catalogIndex(catalog).deals.get(input.deal.id);
    if (!deal) throw new MenuError(`Unknown deal ${input.deal.id}`);
    const slots = input.deal.slots.map((slot) => buildItem(catalog, slot));
    return buildDeal(catalog, deal, slots);
  }
  const product = productBySku(catalog, input.halves?.[0] ?? input.sku);
  const build = product.kind === "pizza" ? buildPizza : buildPlainItem;
  return build(catalog, input, product, context);
}

/** The built line, or the refusal as a value: for previews, and for candidates that may be passed over. */
export function tryBuildItem(
  catalog: Catalog,
  input: LineInput,
  context?: PricingContext,
): { item: LineItem; refusal?: undefined } | { item?: undefined; refusal: string } {
  try {
    return { item: buildItem(catalog, input, context) };
  } catch (error) {
    if (error instanceof MenuError) return { refusal: error.message };
    throw error;
  }
}

/** The sizes that a product has a price for, its default first; none for a product with one price. */
export function pricedSizes(catalog: Catalog, { price }: Product): string[] {
  if (typeof price === "number") return [];
  const codes = Object.keys(price);
  // A record lists keys such as "30" in numeric order, whatever order head office wrote them in.
  if (!codes.some((code) => /^\d+$/.test(code))) return codes;
  const inMenuOrder = catalog.sizes.map(({ code }) => code).filter((code) => codes.includes(code));
  return [...new Set([...inMenuOrder, ...codes])];
}

function removals(catalog: Catalog, product: Product, codes: readonly string[] = []) {
  if (codes.length === 0) return [];
  const removable = removableIngredients(catalog, product);
  return [...new Set(codes)].map((code) => {
    const ingredient = removable.find((entry) => entry.code === code);
    if (ingredient) return ingredient;
    throw new MenuError(`${product.name} can't be made without ${stockItemName(catalog, code)}`);
  });
}

function buildPlainItem(
  catalog: Catalog,
  input: LineInput,
  product: Product,
  context?: PricingContext,
): LineItem {
  const noOptions = () => new MenuError(`${product.name} has no options`);
  if (input.halves || input.add?.length || input.base) throw noOptions();
  const remove = removals(catalog, product, input.remove);
  if (typeof product.price === "number" && input.size) throw noOptions();

  const size = input.size || pricedSizes(catalog, product)[0];
  const listed = productPrice(catalog, product, size, context);
  const typed = typedPrice(product, input);
  const mods = modifierPicks(catalog, [product], input.mods ?? [], size);
  const sizeName = size && catalogIndex(catalog).sizes.get(size)?.name;

  return omitAbsent<LineItem>({
    sku: product.sku,
    name: sizeName ? `${sizeName} ${product.name}` : product.name,
    kind: "item",
    size,
    remove: nonEmpty(remove),
    mods: nonEmpty(mods),
    comm: earnedCommission(product.commission),
    open_price: product.open_price ? true : undefined,
    ...linePrice(typed === undefined ? listed : { price: typed }, picksPrice(mods)),
    vat_rate: catalog.vat_rate,
    recipe_version: product.recipe?.version,
    stations: [...(product.stations ?? [])],
    build: [
      size ? `${size} ${product.name}` : product.name,
      ...remove.map(({ name }) => `No ${name}`),
      ...modifierLabels(catalog, mods),
    ].join(" | "),
  });
}
