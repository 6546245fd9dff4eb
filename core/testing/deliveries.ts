// The suppliers of the receiving tests. Both sell buns by the "Case", but not equally many.
import type { Catalog } from "../catalog/catalog.ts";
import type { PurchaseOrder } from "../catalog/inventory.ts";
import type { InvoiceScanResult } from "../protocol/commands/invoices.ts";

/**
 * Its lines give the money in two ways, as `price` and as `cost` with its own `vat`. The buns come
 * to 300 each, not the 250 that the catalogue below holds, so a test can tell which one was used.
 * The scan below bills the same 24 buns as two lines of 12, at 3600 + 3600 = 7200.
 */
export const bakeryOrder: PurchaseOrder = {
  id: "po-1",
  number: "PO-1",
  supplier: "bakery",
  supplier_name: "Bakery",
  lines: [
    { code: "BUN", qty: 24, price: 7200 },
    { code: "PATTY", qty: 10, cost: 3000, vat: 0 },
  ],
};

/**
 * Made to be passed to `testCatalog`, where its ingredients replace those of the menu. `satisfies`
 * checks the shape but keeps the exact type, so tests reach `inventory` without testing for
 * undefined. Barcode 7012 says only "Case" of BUN, which is 12 from the bakery and 24 from the
 * depot; a "Case" of COLA is 12 by the item and 24 by the depot.
 */
export const suppliedCatalog = {
  ingredients: [
    { code: "BUN", name: "Bun", unit: "ea", cost_per_unit: 250 },
    { code: "PATTY", name: "Patty", unit: "ea" },
    { code: "COLA", name: "Cola", unit: "ea", cost_per_unit: 250, packs: [{ name: "Case", qty: 12 }] },
    { code: "WATER", name: "Tap water", unit: "ml", not_stocked: true },
  ],
  inventory: {
    suppliers: [
      { id: "bakery", name: "Bakery" },
      { id: "depot", name: "Depot" },
    ],
    supplier_items: [
      { code: "BUN", supplier: "bakery", pack: { name: "Case", qty: 12 } },
      { code: "BUN", supplier: "depot", pack: { name: "Case", qty: 24 }, vat: 0 },
      { code: "COLA", supplier: "depot", pack: { name: "Case", qty: 24 } },
    ],
    barcodes: [
      { barcode: "6001", code: "COLA" },
      { barcode: "6012", code: "COLA", pack: "Case" },
      { barcode: "7012", code: "BUN", pack: "Case" },
    ],
    open_pos: [bakeryOrder],
    incoming: [{ id: "tr-1", from_store: "s2", from_name: "Melville", lines: [{ code: "COLA", qty: 6 }] }],
  },
} satisfies Partial<Catalog>;

/** The order's buns on two lines, none of its patties, and something unknown. */
export const bakeryScan: InvoiceScanResult = {
  id: "scan-0001",
  supplier: "bakery",
  supplier_name: "Bakery",
  po_id: "po-1",
  invoice: "B-7",
  totals: { ex: 8200 },
  files: ["0123456789abcdef.jpg"],
  lines: [
    {
      src: 0,
      code: "BUN",
      qty: 12,
      price: 3600,
      unit_price: 3000,
      invoiced_qty: 1,
      confidence: { qty: 0.2 },
    },
    { src: 1, code: "BUN", qty: 12, price: 3600 },
    { src: 2, description: "BEEF 100G", qty: 10, price: 1000 },
  ],
};
