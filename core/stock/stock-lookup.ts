// Finds stock items and their packs by what people scan and type.
import { withoutSpaces } from "../catalog/barcode-key.ts";
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import type { Pack, StockItem } from "../catalog/inventory.ts";
import { cachedPer, indexBy } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";

export interface StockBarcodeMatch {
  code: string;
  /** How many units one scan stands for. */
  qty: number;
  pack?: string;
  name: string;
}

const lookups = cachedPer(({ ingredients, inventory }: Catalog) => ({
  codes: indexBy(ingredients, ({ code }) => code.toLowerCase()),
  names: indexBy(ingredients, ({ name }) => name.trim().toLowerCase()),
  barcodes: indexBy(inventory?.barcodes, ({ barcode }) => withoutSpaces(barcode)),
}));

/** In any case, but of `abc` and `ABC` the one that was typed. */
export function stockItemByCode(catalog: Catalog, code: string): StockItem | undefined {
  return catalogIndex(catalog).stockItems.get(code) ?? lookups(catalog).codes.get(code.toLowerCase());
}

export function stockItemByName(catalog: Catalog, name: string): StockItem | undefined {
  return lookups(catalog).names.get(name.toLowerCase());
}

/** One of the item's own packs, else this supplier's of that name, else that of any supplier. */
export function packNamed(
  { inventory }: Catalog,
  item: StockItem,
  name: string | undefined,
  supplier?: string,
): Pack | undefined {
  if (!name) return undefined;
  const own = item.packs?.find((pack) => pack.name === name);
  if (own) return own;
  const listed =
    inventory?.supplier_items?.filter(({ code, pack }) => code === item.code && pack?.name === name) ?? [];
  return (listed.find((entry) => supplier && entry.supplier === supplier) ?? listed[0])?.pack;
}

/** UPC-A and EAN-13 differ by a leading 0, which a UPC-A code may also begin with by itself. */
function spellingsOf(barcode: string): string[] {
  if (!/^\d{12,13}$/.test(barcode)) return [barcode];
  if (!barcode.startsWith("0")) return [barcode, `0${barcode}`];
  return barcode.length === 12 ? [barcode, barcode.slice(1), `0${barcode}`] : [barcode, barcode.slice(1)];
}

/** An item's own code scans as one unit of it. */
export function lookupStockBarcode(
  catalog: Catalog,
  scanned: string,
  supplier?: string,
): StockBarcodeMatch | null {
  const text = withoutSpaces(scanned);
  if (text === "") return null;
  const [entry] = spellingsOf(text).flatMap((spelling) => lookups(catalog).barcodes.get(spelling) ?? []);
  const item = entry ? catalogIndex(catalog).stockItems.get(entry.code) : stockItemByCode(catalog, text);
  if (!item) return null;
  const qty =
    [entry?.qty, packNamed(catalog, item, entry?.pack, supplier)?.qty].find((units = 0) => units > 0) ?? 1;
  return omitAbsent({ code: item.code, qty, pack: entry?.pack || undefined, name: item.name });
}
