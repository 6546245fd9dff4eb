// What a scanned code stands for in the catalogue on the screen.
import { lookupStockBarcode, type StockBarcodeMatch } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";

/** The supplier decides between packs of one name. */
export function lookupScan(code: string, supplier?: string): StockBarcodeMatch | null {
  const { catalog } = agentStore;
  return catalog && lookupStockBarcode(catalog, code, supplier);
}

/** Confirms a scan to someone who is looking at the shelf rather than the form. */
export function oneMoreText({ name, pack }: StockBarcodeMatch): string {
  return `${name}${pack ? ` · ${pack}` : ""} +1`;
}
