export * from "./commands/stock-commands.ts";
export * from "./counts/books.ts";
export * from "./counts/count-sheet.ts";
export * from "./counts/parse-csv.ts";
export * from "./counts/weighing.ts";
export * from "./invoices/invoice-key.ts";
export * from "./invoices/largest-remainder.ts";
export * from "./invoices/reconcile-invoice.ts";
export { defaultStockLocation, mainLocationId, rowOnHandAt, stockLocations } from "./locations.ts";
export type * from "./payloads.ts";
export { dust, formatQuantity, roundThousandth, stockAmountText, unitWord } from "./quantity.ts";
export * from "./reasons.ts";
export * from "./sales/line-usage.ts";
export { usageCatalog } from "./sales/usage-catalog.ts";
export * from "./stock-error.ts";
export * from "./stock-event.ts";
export * from "./stock-ledger.ts";
export { lookupStockBarcode, packNamed, type StockBarcodeMatch } from "./stock-lookup.ts";
export {
  type ExpectedOrder,
  expectedOrders,
  expectedTransfers,
  isInvoiceReceived,
  isReceivedTwice,
  restOfOrder,
} from "./view/expected-deliveries.ts";
export * from "./view/stock-view.ts";
