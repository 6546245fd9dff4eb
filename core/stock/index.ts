export * from "./commands/stock-commands.ts";
export * from "./counts/books.ts";
export type { CountDetail, CountedLine } from "./counts/count-detail.ts";
export * from "./counts/count-sheet.ts";
export type { DraftSave } from "./counts/draft-book.ts";
export * from "./counts/parse-csv.ts";
export * from "./counts/weighing.ts";
export * from "./invoices/invoice-key.ts";
export * from "./invoices/largest-remainder.ts";
export * from "./invoices/reconcile-invoice.ts";
export {
  defaultStockLocation,
  deviceStockLocation,
  locationName,
  mainLocationId,
  splitStockKey,
  stockKey,
  stockLocations,
} from "./locations.ts";
export type { ReceivedTotal } from "./movements/cost-book.ts";
export type * from "./payloads.ts";
export { formatQuantity, roundTenth, roundThousandth } from "./quantity.ts";
export * from "./reasons.ts";
export * from "./sales/line-usage.ts";
export type { CountEntry, StockDelta } from "./shelf/balance.ts";
export * from "./stock-error.ts";
export * from "./stock-event.ts";
export * from "./stock-ledger.ts";
export { lookupStockBarcode, packNamed, type StockBarcodeMatch } from "./stock-lookup.ts";
export type { StockSnapshot } from "./stock-snapshot.ts";
export * from "./view/stock-view.ts";
