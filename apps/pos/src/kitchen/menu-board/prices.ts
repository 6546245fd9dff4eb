// Prices as a board writes them.
import { type Catalog, ownEntry, type Product, pricingContext, productPrice } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

interface BoardPrice {
  /** The size's name. */
  label?: string;
  amount: number;
}

/** As the till charges its guests at that moment, with the price lists that run then. */
export function boardPrices(catalog: Catalog, product: Product, at: number): BoardPrice[] {
  const { price, open_price } = product;
  const context = pricingContext(catalog, "counter", at);
  const amountOf = (size?: string) => productPrice(catalog, product, size, context).price;
  // What is priced at the till is not free.
  if (open_price && price === 0) return [];
  if (typeof price === "number") return [{ amount: amountOf() }];
  return catalog.sizes.flatMap(({ code, name }) =>
    ownEntry(price, code) === undefined ? [] : { label: name, amount: amountOf(code) },
  );
}

/** The first letters of a dish's sizes, "S M L", or their names where those would not tell them apart. */
export function sizeMarks(names: readonly string[]): readonly string[] {
  const initials = names.map((name) => [...name.trim()][0] ?? "");
  const tellApart =
    initials.every((initial) => /\p{L}/u.test(initial)) && new Set(initials).size === names.length;
  return tellApart ? initials : names;
}

export function formatPriceShort(cents: number): string {
  return formatMoneyPlain(cents).replace(/\.00$/, "");
}

export function firstPriceText(catalog: Catalog, product: Product, at: number): string {
  const [first] = boardPrices(catalog, product, at);
  return first ? formatPriceShort(first.amount) : "";
}
