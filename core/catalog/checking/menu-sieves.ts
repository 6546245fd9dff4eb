// What the menu's entries must have to be sold. Nothing is ever sold at a guessed price, nor outside a
// restriction that could not be read: such an entry is left out whole.
import { isFiniteNumber } from "../../values/numbers.ts";
import { isRecord } from "../../values/records.ts";
import type {
  Category,
  Commission,
  Daypart,
  Deal,
  DealSlot,
  KitchenModel,
  KitchenStation,
  ModifierGroup,
  ModifierOption,
  PizzaBase,
  PriceList,
  PriceRule,
  Product,
  RecipeUse,
  Size,
  Topping,
} from "../catalog.ts";
import type { Wastage } from "../inventory.ts";
import {
  binding,
  byKey,
  filledText,
  key,
  list,
  listOrEmpty,
  nameOrKey,
  needed,
  number,
  numberOrZero,
  numbersByKey,
  onlyThese,
  orElse,
  passing,
  record,
  type Sieve,
  text,
  textOrBlank,
  texts,
  weekdays,
  wholeList,
} from "./sieves.ts";

/**
 * Zero is a valid price; a negative one is not. Extras and option prices use other sieves, which
 * do let negative amounts through.
 */
const price = passing((value) => isFiniteNumber(value) && value >= 0);
const pricesBySize = byKey(price);
/** A size without an entry would cost nothing. */
const extraBySize = passing(
  (value) =>
    isRecord(value) && Object.values(value).every((extra) => extra === null || isFiniteNumber(extra)),
);

/** A size whose price is spoiled is not sold. */
const productPrice: Sieve = (value) => {
  // Sizes are tried first: { S: 900, L: "x" } becomes { S: 900 }. A plain 900 is no record, so it
  // falls through to `price`.
  const bySize = pricesBySize(value);
  // With no size left the map counts as no price, since `price` refuses a record.
  return isRecord(bySize) && Object.keys(bySize).length > 0 ? bySize : price(value);
};

/**
 * A spoiled bound is dropped alone, and the other still holds.
 */
const priceBounds = record<Product["open_price"]>({ min: number, max: number });
const commission = record<Commission>({ kind: key, rate: needed(number) });
const recipeUse = record<RecipeUse>({
  ingredient: key,
  qty: number,
  per_size: numbersByKey,
  waste_pct: number,
  waste_qty: number,
  location: text,
});

export const wastage = record<Wastage>({ pct: number, per_size: numbersByKey, fixed: number });

export const category = record<Category>({
  id: key,
  name: nameOrKey,
  color: text,
  parent: text,
  modifier_groups: texts,
  channels: onlyThese,
});

/** A size, or a station. */
export const coded = record<Size>({ code: key, name: nameOrKey });

/**
 * One unreadable size in the surcharge drops the base, while a base without any surcharge stays.
 */
export const base = record<PizzaBase>({ code: key, name: nameOrKey, surcharge: binding(extraBySize) });

/**
 * `price` is all or nothing, whereas `portion` loses just the sizes that cannot be read.
 */
export const topping = record<Topping>({
  code: key,
  name: nameOrKey,
  ingredient: text,
  price: needed(extraBySize),
  portion: numbersByKey,
  commission,
});

export const product = record<Product>({
  sku: key,
  name: needed(filledText),
  category: textOrBlank,
  kind: orElse(text, () => "item"),
  price: orElse(productPrice, ({ open_price }) => (open_price ? 0 : undefined)),
  desc: text,
  image: text,
  toppings: texts,
  stations: list(filledText),
  recipe: record<Product["recipe"]>({ version: numberOrZero, uses: listOrEmpty(recipeUse) }),
  // Any truthy value opens the price: `true` becomes {}, which has no bounds. A falsy one such as
  // `false` removes the field.
  open_price: (value) => (value ? (priceBounds(value) ?? {}) : undefined),
  commission,
  modifier_groups: texts,
  channels: onlyThese,
  dayparts: onlyThese,
  barcodes: list(record<{ code: string; size?: string }>({ code: key, size: text })),
  allergens: texts,
  wastage,
  station_seconds: numbersByKey,
});

const option = record<ModifierOption>({
  id: key,
  name: nameOrKey,
  price: binding(number),
  price_by_size: binding(extraBySize),
  ingredients: list(recipeUse),
  commission,
});

export const optionGroup = record<ModifierGroup>({
  id: key,
  name: nameOrKey,
  min: numberOrZero,
  max: orElse(number, ({ options }) => (Array.isArray(options) ? options.length : undefined)),
  free: number,
  options: needed(list(option)),
});

/**
 * An unreadable `category` or size list makes the slot useless instead of widening the choice.
 */
const dealSlot = record<DealSlot>({
  name: textOrBlank,
  choose_from: needed(
    record<DealSlot["choose_from"]>({ skus: onlyThese, category: binding(text), sizes: onlyThese }),
  ),
});

/**
 * A single spoiled slot drops the deal, because the same price would otherwise buy fewer things.
 * An empty slot list does so too.
 */
export const deal = record<Deal>({
  id: key,
  name: needed(filledText),
  desc: text,
  price: needed(price),
  slots: needed(wholeList(dealSlot, 1)),
  channels: onlyThese,
  when: binding(record<Deal["when"]>({ days: weekdays, from: binding(text), to: binding(text) })),
  image: text,
});

/**
 * An unreadable amount or product restriction drops the rule, but a spoiled `round` is only
 * removed and the rule applies without it.
 */
const priceRule = record<PriceRule>({
  skus: onlyThese,
  categories: onlyThese,
  sizes: onlyThese,
  price: binding(number),
  pct: binding(number),
  amount: binding(number),
  round: record<PriceRule["round"]>({ step: needed(number), end: number }),
});

/**
 * Spoiled rules are left out one by one, while a spoiled date, time, weekday or channel
 * restriction drops the whole list, which would otherwise apply too widely.
 */
export const priceList = record<PriceList>({
  id: key,
  name: nameOrKey,
  rules: needed(list(priceRule)),
  from: binding(text),
  to: binding(text),
  channels: onlyThese,
  days: weekdays,
  starts: binding(text),
  ends: binding(text),
});

export const daypart = record<Daypart>({ id: key, name: nameOrKey, from: needed(text), to: needed(text) });

/**
 * Stations that lack readable slots or seconds are left out, but without a station list the whole
 * model goes. `pacing` is not named, so it passes unchecked.
 */
export const kitchen = record<KitchenModel>({
  stations: needed(
    list(
      record<KitchenStation>({
        code: key,
        kind: orElse(text, () => "parallel"),
        slots: needed(number),
        seconds: needed(number),
      }),
    ),
  ),
  product_seconds: byKey(numbersByKey),
  daypart_seconds: byKey(numbersByKey),
  default_promise_min: number,
});
