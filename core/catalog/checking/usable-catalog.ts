// The one check of a catalogue, made where it comes in. One bad entry must not take a till down, so what
// cannot be used is left out and the rest is sold; from here on the types hold.
import { defaultRegion } from "../../formats/region.ts";
import { isRecord, type UnknownRecord } from "../../values/records.ts";
import type { Catalog } from "../catalog.ts";
import { hq } from "./hq-sieves.ts";
import {
  base,
  category,
  coded,
  daypart,
  deal,
  kitchen,
  optionGroup,
  priceList,
  product,
  topping,
} from "./menu-sieves.ts";
import {
  list,
  listOrEmpty,
  number,
  numberOrZero,
  orElse,
  passing,
  record,
  type Sieve,
  text,
  textOrBlank,
} from "./sieves.ts";
import { inventory, stockItem } from "./stock-sieves.ts";

/** A fraction, also when it was sent as text. */
const vatRate: Sieve = (value) => {
  const rate = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
  return typeof rate === "number" && rate >= 0 && rate < 1 ? rate : undefined;
};

function regionalVatRate({ hq }: UnknownRecord): unknown {
  const regional = isRecord(hq) && isRecord(hq.regional) ? hq.regional : {};
  return vatRate(regional.vat_rate) ?? defaultRegion.vat_rate;
}

const catalog = record<Catalog>({
  version: numberOrZero,
  brand: textOrBlank,
  currency: orElse(text, () => defaultRegion.currency),
  vat_rate: orElse(vatRate, regionalVatRate),
  categories: listOrEmpty(category),
  sizes: listOrEmpty(coded),
  bases: listOrEmpty(base),
  toppings: listOrEmpty(topping),
  half_half: passing(isRecord),
  products: listOrEmpty(product),
  modifier_groups: list(optionGroup),
  deals: list(deal),
  price_lists: list(priceList),
  dayparts: list(daypart),
  delivery_fee: number,
  stations: listOrEmpty(coded),
  kitchen,
  ingredients: listOrEmpty(stockItem),
  inventory,
  hq,
});

/** A sound catalogue comes back as the same object, and what is no record at all as undefined. */
export function usableCatalog(sent: Catalog): Catalog;
export function usableCatalog(sent: unknown): Catalog | undefined;
export function usableCatalog(sent: unknown): unknown {
  return catalog(sent);
}
