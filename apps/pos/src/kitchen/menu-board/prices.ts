// Prices as a board writes them.
import { type Catalog, ownEntry, type Product } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

interface BoardPrice {
  /** The size's name. */
  label?: string;
  amount: number;
}

export function boardPrices({ sizes }: Catalog, { price, open_price }: Product): BoardPrice[] {
  // What is priced at the till is not free.
  if (open_price && price === 0) return [];
  if (typeof price === "number") return [{ amount: price }];
  return sizes.flatMap(({ code, name }) => {
    const amount = ownEntry(price, code);
    return amount === undefined ? [] : { label: name, amount };
  });
}

export function formatPriceShort(cents: number): string {
  return formatMoneyPlain(cents).replace(/\.00$/, "");
}

export function firstPriceText(catalog: Catalog, product: Product): string {
  const [first] = boardPrices(catalog, product);
  return first ? formatPriceShort(first.amount) : "";
}
