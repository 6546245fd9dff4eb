// The sizes of a product, and the one that it is offered in first.
import type { Catalog, Product } from "../catalog/catalog.ts";
import { pricedSizes } from "./build-item.ts";
import { comesInSize } from "./deals.ts";

export function pizzaSizes({ sizes }: Catalog, pizza: Product): string[] {
  return sizes.map(({ code }) => code).filter((code) => comesInSize(pizza, code));
}

/** What the product's sheet opens on, and its tile shows the price of. */
export function startingSize(catalog: Catalog, product: Product): string | undefined {
  if (product.kind === "pizza") return pizzaSizes(catalog, product).pop();
  const [first, second] = pricedSizes(catalog, product);
  return second ?? first;
}
