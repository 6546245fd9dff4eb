// The price that a cashier types for a product that has none of its own.
import type { Product } from "../catalog/catalog.ts";
import { formatMoney } from "../formats/money.ts";
import { isFiniteNumber, isWholeNumber } from "../values/numbers.ts";
import type { LineInput } from "./line-item.ts";
import { MenuError } from "./menu-error.ts";

export const wholeCentsText = "The price must be a whole number of cents";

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
  return price;
}
