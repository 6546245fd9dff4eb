// The price that a cashier types for a product that has none of its own.
import type { Catalog, Product } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { formatMoney } from "../formats/money.ts";
import { isFiniteNumber, isTooLarge, isWholeNumber } from "../values/numbers.ts";
import type { LineInput } from "./line-item.ts";
import { MenuError } from "./menu-error.ts";

export const wholeCentsText = "The price must be a whole number of cents";

/** The builder previews such a line at the catalogue's price, but no order takes it. */
export function missingPriceRefusal(
  catalog: Catalog,
  { sku, deal, halves, price }: LineInput,
): string | undefined {
  if (deal) return undefined;
  const { products } = catalogIndex(catalog);
  const openHalf = halves?.map((half) => products.get(half)).find((half) => half?.open_price);
  if (openHalf) return `${openHalf.name} has no fixed price, so it cannot be a half`;
  const product = products.get(sku);
  return product?.open_price && !isFiniteNumber(price) ? `Enter the price for ${product.name}` : undefined;
}

/** The typed price once it has passed the product's bounds; nothing when none was typed. */
export function typedPrice({ name, open_price }: Product, { price }: LineInput): number | undefined {
  if (price === undefined) return undefined;
  if (!open_price) throw new MenuError(`${name} has a fixed price`);
  if (price === null) return undefined;
  if (!isWholeNumber(price) || price < 0) throw new MenuError(wholeCentsText);

  const { min, max } = open_price;
  if (isFiniteNumber(min) && price < min) {
    throw new MenuError(`${name}: the price must be at least ${formatMoney(min)}`);
  }
  if (isFiniteNumber(max) && price > max) {
    throw new MenuError(`${name}: the price can be at most ${formatMoney(max)}`);
  }
  if (isTooLarge(price)) throw new MenuError(`${name}: the price is too large`);
  return price;
}
