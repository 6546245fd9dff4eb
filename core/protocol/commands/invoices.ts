// Suppliers' invoices, photographed at the store and read by head office. Amounts are without VAT unless said.
import type { Pack } from "../../catalog/inventory.ts";
import type { Acts, Answers, NoArgs } from "./command.ts";

/** What an item's price is held against, each in cents a unit. */
export interface PriceReference {
  /** On this supplier's last invoice. */
  prev_unit?: number;
  prev_invoice?: string;
  contract_unit?: number;
  /** What `others_n` other stores paid lately. */
  others_unit?: number;
  others_n?: number;
}

export interface ScannedInvoiceLine {
  /** Absent while it is matched to no stock item. */
  code?: string;
  description?: string;
  supplier_code?: string;
  /** In the item's unit. */
  qty: number;
  pack?: Pack;
  price?: number;
  vat?: number;
  /** Its index on the invoice. */
  src?: number;
  /** How sure the reading of each field is, from 0 to 1. */
  confidence?: Record<string, number>;
  /** As the invoice prints them. */
  unit_price?: number;
  invoiced_qty?: number;
}

export interface InvoiceScanResult {
  id: string;
  supplier?: string;
  supplier_name?: string;
  extracted?: { supplier?: string };
  po_id?: string;
  invoice?: string;
  invoice_date?: string;
  totals?: { ex?: number; inc?: number; vat?: number };
  /** The pages' attachment ids, in order. */
  files: string[];
  /** By item code. */
  refs?: Record<string, PriceReference>;
  /** Head office's own thresholds for the checks. */
  settings?: { price_pct?: number; price_rand?: number; others_pct?: number; qty_pct?: number };
  lines: ScannedInvoiceLine[];
  /** Invoice reading is switched on for this business. */
  readable?: boolean;
  extract_error?: string;
  /** Head office checked the scan and sent it to the store. */
  sent_at?: number;
  sent_by?: string;
}

export interface InvoiceServices {
  /** `data` is a data URL. `queued`: head office does not have it yet. */
  attachFile: Answers<{ data: string; name: string }, { id: string; queued?: boolean }>;
  scanInvoice: Answers<{ files: string[]; supplier?: string; po_id?: string }, InvoiceScanResult>;
  /** The scans that wait to be received. */
  invoiceCaptures: Answers<NoArgs, InvoiceScanResult[] | null | undefined>;
  invoicePage: Answers<{ id: string }, { data: string }>;
  discardInvoiceScan: Acts<{ id: string }>;
  invoiceRefs: Answers<
    { capture: string; codes: string[]; supplier?: string; po_id?: string; invoice?: string },
    { refs: Record<string, PriceReference> }
  >;
}
