// A pizza's line: size, base, one product or two halves, toppings on and off, and options.
import type { Catalog, Product } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { nonEmpty } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import type { LineInput, LineItem } from "./line-item.ts";
import { extrasPrice, linePrice } from "./line-price.ts";
import { MenuError } from "./menu-error.ts";
import { modifierLabels, modifierPicks } from "./modifiers.ts";
import { typedPrice } from "./open-price.ts";
import { type PriceResult, type PricingContext, productPrice } from "./price-lists.ts";
import { earnedCommission, productBySku } from "./products.ts";

/**
 * The first part is there in both shapes, so code can read it unchecked and take a missing second
 * part to mean a whole pizza.
 */
type Parts = [whole: Product] | [firstHalf: Product, secondHalf: Product];

/**
 * Without a choice the last size and the first base of the menu are taken, so the order of those
 * lists decides the default. The size is checked first, and its refusal wins when both are
 * unknown.
 */
function sizeAndBase(catalog: Catalog, input: LineInput) {
  const { sizes, bases } = catalogIndex(catalog);
  const sizeCode = input.size || (catalog.sizes[catalog.sizes.length - 1]?.code ?? "");
  const size = sizes.get(sizeCode);
  if (!size) throw new MenuError(`Unknown size ${sizeCode}`);
  const base = input.base || (catalog.bases[0]?.code ?? "");
  if (!bases.has(base)) throw new MenuError(`Unknown base ${base}`);
  return { size: size.code, sizeName: size.name, base };
}

function halvesOf(catalog: Catalog, skus: readonly string[]): Parts {
  if (!catalog.half_half?.enabled) throw new MenuError("Half & half is not offered");
  const [first, second] = skus.map((sku) => productBySku(catalog, sku));
  // One half, or three, gets the same refusal as two equal ones. This check must come before those
  // below, which read `kind` and `sku` of both.
  if (!first || !second || skus.length > 2) throw new MenuError("Pick two different halves");
  if (first.kind !== "pizza" || second.kind !== "pizza") throw new MenuError("Both halves must be pizzas");
  if (first.sku === second.sku) throw new MenuError("Pick two different halves");
  return [first, second];
}

/**
 * Both the price now and the price without a list go through the same rule, so that they can be
 * compared. If a list takes one half from 9000 to 5000 and the other costs 11000, the mean falls
 * from 10000 to 8000 and the list is kept. By the dearer half both come to 11000, and the list is
 * dropped.
 */
function pizzaPrice(catalog: Catalog, parts: Parts, size: string, context?: PricingContext): PriceResult {
  const combine = (prices: number[]) =>
    catalog.half_half?.pricing === "max"
      ? Math.max(...prices)
      : Math.round(sumBy(prices, (price) => price) / prices.length);

  const priced = parts.map((part) => productPrice(catalog, part, size, context));
  const price = combine(priced.map((part) => part.price));
  // A half that no list touched counts with its present price.
  const was = combine(priced.map((part) => part.list?.was ?? part.price));
  // If both halves have a list, the first half's is named, with `was` replaced by that of the
  // whole pizza.
  const list = priced.find((part) => part.list)?.list;
  return list && price !== was ? { price, list: { ...list, was } } : { price };
}

function addedTopping(catalog: Catalog, code: string, size: string) {
  const topping = catalogIndex(catalog).toppings.get(code);
  if (!topping) throw new MenuError(`Unknown topping ${code}`);
  // A topping without a price for this size is added for nothing, not refused.
  const price = ownEntry(topping.price, size) ?? 0;
  return omitAbsent({ code, name: topping.name, price, comm: earnedCommission(topping.commission) });
}

function removedTopping(catalog: Catalog, code: string, parts: Parts) {
  // It is enough that one half has the topping.
  if (!parts.some((part) => part.toppings?.includes(code)))
    throw new MenuError(`${code} is not on this pizza`);
  return { code, name: catalogIndex(catalog).toppings.get(code)?.name ?? code };
}

/**
 * For two halves `product` is the first one, since `buildItem` looks it up that way. It alone
 * decides whether a price may be typed.
 */
export function buildPizza(
  catalog: Catalog,
  input: LineInput,
  product: Product,
  context?: PricingContext,
): LineItem {
  const { size, sizeName, base } = sizeAndBase(catalog, input);
  const parts: Parts = input.halves ? halvesOf(catalog, input.halves) : [product];
  const listed = pizzaPrice(catalog, parts, size, context);
  const typed = typedPrice(product, input);
  // Codes are not made unique: ham given twice becomes two entries.
  const add = (input.add ?? []).map((code) => addedTopping(catalog, code, size));
  const remove = (input.remove ?? []).map((code) => removedTopping(catalog, code, parts));
  const mods = modifierPicks(catalog, parts, input.mods ?? [], size);

  const [first, second] = parts;
  const name = second ? `½ ${first.name} ½ ${second.name}` : first.name;
  // Kept apart from the price of the pizza, so that extras are charged on top of a typed price as
  // well as a listed one.
  const extras = extrasPrice(catalog, { size, base, add, mods });

  // `omitAbsent` drops what is undefined, so a whole pizza has no `halves` key. Commission falls
  // back to the second half, but the recipe version comes from the first alone.
  return omitAbsent<LineItem>({
    sku: second ? `HALF:${first.sku}+${second.sku}` : first.sku,
    name: `${sizeName} ${name}`,
    kind: "pizza",
    size,
    base,
    halves: second && parts.map(({ sku, name }) => ({ sku, name })),
    add: nonEmpty(add),
    remove: nonEmpty(remove),
    mods: nonEmpty(mods),
    comm: earnedCommission(first.commission ?? second?.commission),
    open_price: product.open_price ? true : undefined,
    ...linePrice(typed === undefined ? listed : { price: typed }, extras),
    vat_rate: catalog.vat_rate,
    recipe_version: first.recipe?.version,
    stations: [...new Set(parts.flatMap((part) => part.stations ?? []))],
    build: [
      `${size} ${base.toUpperCase()}`,
      name,
      ...add.map(({ code }) => `+${code}`),
      ...remove.map(({ code }) => `-${code}`),
      ...modifierLabels(catalog, mods),
    ].join(" | "),
  });
}
