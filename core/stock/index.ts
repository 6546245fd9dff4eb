export type { CountEntry, StockDelta } from "./balance.ts";
export * from "./commands/stock-commands.ts";
export type { ReceivedTotal } from "./cost-book.ts";
export type { CountDetail, CountedLine } from "./count-detail.ts";
export * from "./count-sheet.ts";
export type { DraftSave } from "./draft-book.ts";
export * from "./invoice-key.ts";
export * from "./largest-remainder.ts";
export * from "./line-usage.ts";
export {
  defaultStockLocation,
  deviceStockLocation,
  locationName,
  mainLocationId,
  splitStockKey,
  stockKey,
  stockLocations,
} from "./locations.ts";
export * from "./parse-csv.ts";
export type * from "./payloads.ts";
export { formatQuantity, roundTenth, roundThousandth } from "./quantity.ts";
export * from "./reasons.ts";
export * from "./reconcile-invoice.ts";
export * from "./stock-error.ts";
export * from "./stock-event.ts";
export * from "./stock-ledger.ts";
export { lookupStockBarcode, type StockBarcodeMatch } from "./stock-lookup.ts";
export type { StockSnapshot } from "./stock-snapshot.ts";
export * from "./stock-view.ts";
export * from "./weighing.ts";
