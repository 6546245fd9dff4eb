// What the stock commands write beyond the schemas, by event type. Quantities are in the item's own
// unit and money in cents. In a store with one location, lines carry no `location`.

export interface Weighing {
  /** In grams, each with its container. */
  readings: number[];
  container_g: number;
  density?: number;
  sealed?: number;
  pack_qty?: number;
  loose?: number;
}

export interface CountLine {
  code: string;
  qty: number;
  /** When the item was counted, which may be long before the count was sent. */
  at: number;
  area?: string;
  /** Without one, the line counts the whole store. */
  location?: string;
  reason?: string;
  weigh?: Weighing;
}

export interface CountDraftLine {
  code: string;
  packs: number;
  loose: number;
  at: number;
  readings?: number[];
  /** How much one of the packs held. */
  pack_qty?: number;
}

export interface StockLine {
  code: string;
  qty: number;
  location?: string;
}

export interface PackedLine extends StockLine {
  packs?: number;
  pack?: string;
}

export interface ReceivedLine extends PackedLine {
  rejected?: number;
  invoiced?: number;
  /** Of the whole invoiced quantity, ex VAT. */
  price?: number;
  /** Of the whole received quantity, ex VAT, with `freight` in it. */
  cost?: number;
  /** A rate, such as 0.15. */
  vat?: number;
  free?: true;
  freight?: number;
  credit?: number;
  reason?: string;
  inv_line?: number;
}

export interface ReturnedLine extends PackedLine {
  cost: number;
  vat?: number;
  reason?: string;
}

/** Names a stock item by `code`, or a made product by `sku`. */
export interface WastedLine {
  code?: string;
  sku?: string;
  size?: string;
  qty: number;
  reason: string;
  location?: string;
}

interface Credit {
  ex: number;
  inc: number;
}

export interface StockPayloadDetails {
  StockCounted: { lines: CountLine[]; location?: string; request_id?: string; draft_id?: string };
  StockCountDrafted: { lines: CountDraftLine[]; location?: string; request_id?: string };
  StockReceived: {
    lines: ReceivedLine[];
    invoice_date?: string;
    attachment?: string;
    po_closed?: true;
    capture?: string;
    /** What the invoice says; `calc` is what its lines add up to. */
    totals?: { ex?: number; inc?: number };
    calc?: { ex: number; vat: number; inc: number };
    freight?: { ex: number; vat: number; by: "value" | "qty" };
    credit?: Credit;
    approved_by?: string;
  };
  StockReturned: { lines: ReturnedLine[]; credit: Credit };
  StockWasted: { lines: WastedLine[] };
  StockTransferred: { lines: StockLine[] };
  StockMoved: { lines: Omit<PackedLine, "location">[] };
  StockPortioned: { outputs: { code: string; expected?: number; qty: number; share: number }[] };
}
