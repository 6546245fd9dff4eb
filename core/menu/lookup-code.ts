// Finds the product behind a scanned or typed code: a barcode in any of its forms, or the sku itself.
import { barcodeKey } from "../catalog/barcode-key.ts";
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex, type ProductCode } from "../catalog/catalog-index.ts";
import { cachedPer, indexBy } from "../values/collections.ts";

const productsBySkuKey = cachedPer((catalog: Catalog) =>
  indexBy(catalog.products, ({ sku }) => barcodeKey(sku)),
);

/** The last of a UPC-E code's six digits says where its zeros were left out. */
function restoreZeros(digits: string): string {
  const last = digits.slice(5);
  if (last <= "2") return `${digits.slice(0, 2)}${last}0000${digits.slice(2, 5)}`;
  if (last === "3") return `${digits.slice(0, 3)}00000${digits.slice(3, 5)}`;
  if (last === "4") return `${digits.slice(0, 4)}00000${digits.slice(4, 5)}`;
  return `${digits.slice(0, 5)}0000${last}`;
}

export function upcEToUpcA(code: string): string | undefined {
  if (!/^[01]\d{7}$/.test(code)) return undefined;
  return code.slice(0, 1) + restoreZeros(code.slice(1, 7)) + code.slice(7);
}

export function lookupCode(catalog: Catalog, scanned: string): ProductCode | undefined {
  const key = barcodeKey(scanned);
  if (!key) return undefined;
  const { barcodes } = catalogIndex(catalog);
  // Eight digits may as well be an EAN-8, so they count as UPC-E only when nothing carries them as they are.
  const expanded = upcEToUpcA(key);
  const entry = barcodes.get(key) ?? (expanded && barcodes.get(barcodeKey(expanded)));
  if (entry) return entry;
  const product = productsBySkuKey(catalog).get(key);
  return product && { product, code: product.sku };
}
