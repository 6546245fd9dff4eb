// Everything in a catalogue that is looked up by key, worked out once per catalogue object.
// Where two entries share a key, the first keeps it.
import { cachedPer, indexBy } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { barcodeKey, withoutSpaces } from "./barcode-key.ts";
import type {
  Catalog,
  Category,
  Deal,
  ModifierGroup,
  PizzaBase,
  Product,
  Size,
  Station,
  Topping,
} from "./catalog.ts";
import type { StockItem } from "./inventory.ts";

export interface ProductCode {
  product: Product;
  size?: string;
  code: string;
}

interface CatalogIndex {
  products: ReadonlyMap<string, Product>;
  categories: ReadonlyMap<string, Category>;
  sizes: ReadonlyMap<string, Size>;
  bases: ReadonlyMap<string, PizzaBase>;
  toppings: ReadonlyMap<string, Topping>;
  optionGroups: ReadonlyMap<string, ModifierGroup>;
  stockItems: ReadonlyMap<string, StockItem>;
  deals: ReadonlyMap<string, Deal>;
  stations: ReadonlyMap<string, Station>;
  /** The products' barcodes, by `barcodeKey`. */
  barcodes: ReadonlyMap<string, ProductCode>;
}

function barcodesOf(product: Product): ProductCode[] {
  return (product.barcodes ?? []).map(({ code, size }) =>
    omitAbsent({ product, size: size || undefined, code: withoutSpaces(code) }),
  );
}

export const catalogIndex = cachedPer(
  (catalog: Catalog): CatalogIndex => ({
    products: indexBy(catalog.products, ({ sku }) => sku),
    categories: indexBy(catalog.categories, ({ id }) => id),
    sizes: indexBy(catalog.sizes, ({ code }) => code),
    bases: indexBy(catalog.bases, ({ code }) => code),
    toppings: indexBy(catalog.toppings, ({ code }) => code),
    optionGroups: indexBy(catalog.modifier_groups, ({ id }) => id),
    stockItems: indexBy(catalog.ingredients, ({ code }) => code),
    deals: indexBy(catalog.deals, ({ id }) => id),
    stations: indexBy(catalog.stations, ({ code }) => code),
    barcodes: indexBy(catalog.products.flatMap(barcodesOf), ({ code }) => barcodeKey(code)),
  }),
);

/** Its code, when the catalogue has no name for it. */
export function stockItemName(catalog: Catalog, code: string): string {
  return catalogIndex(catalog).stockItems.get(code)?.name || code;
}
