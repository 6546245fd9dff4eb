// Stock records. Quantities are in the item's unit. With its own id, a record may be sent twice.
import type { CountKind } from "../../events/vocabulary.ts";
import type { ReturnReason, wasteReasons } from "../../stock/reasons.ts";
import type { Answers, NoArgs, PrintResult, Records } from "./command.ts";

/** `qty` is what comes loose, on top of the packs. Without `pack`, they are the item's first. */
export type PackedLineArgs = { code: string; qty?: number; packs?: number; pack?: string };

/** With `readings` (grams on the scale), the agent works the quantity out from them, `packs` and `loose`. */
export type CountLineArgs = {
  code: string;
  qty?: number;
  packs?: number;
  loose?: number;
  readings?: number[];
  at?: number;
  area?: string;
  location?: string;
  reason?: string;
};

export type ReceiveLineArgs = PackedLineArgs & {
  /** The line's amount on the invoice, without VAT. */
  price?: number;
  cost?: number;
  vat?: number;
  free?: boolean;
  invoiced?: number;
  rejected?: number;
  reason?: string;
  /** Its index on the scanned invoice. */
  inv_line?: number;
  location?: string;
};

export type WasteLineArgs = ({ code: string } | { sku: string; size?: string }) & {
  qty: number;
  reason: (typeof wasteReasons)[number];
  location?: string;
};

/** What an earlier attempt under the same record id named, and this one does not: it is taken back. */
export type Withdrawal = { withdrawn?: WithdrawnItem[] };
export type WithdrawnItem = { code: string } | { sku: string; size?: string };

type CountHead = {
  kind: CountKind;
  draft_id?: string;
  started_at?: number;
  location?: string;
  request_id?: string;
};

export interface StockCommands {
  submitCount: Records<CountHead & { count_id?: string; lines: CountLineArgs[]; note?: string }>;
  saveCountDraft: Records<
    CountHead & {
      lines: (Pick<CountLineArgs, "code" | "packs" | "loose" | "readings" | "at"> & { pack_qty?: number })[];
    }
  >;
  receiveStock: Records<
    Withdrawal & {
      receipt_id?: string;
      supplier?: string;
      po_id?: string;
      /** That order's receipts that the form was opened with. More of it is another delivery than theirs. */
      earlier?: string[];
      po_closed?: boolean;
      invoice?: string;
      invoice_date?: string;
      totals?: { ex?: number; inc?: number };
      freight?: { ex: number; vat?: number; by?: "value" | "qty" };
      /** The ids of the invoice's photo and of its scan. */
      attachment?: string;
      capture?: string;
      location?: string;
      lines: ReceiveLineArgs[];
      note?: string;
    }
  >;
  returnStock: Records<
    Withdrawal & {
      return_id?: string;
      supplier: string;
      receipt_id?: string;
      invoice?: string;
      /** For the lines that name none. */
      reason?: ReturnReason;
      location?: string;
      lines: (PackedLineArgs & { reason?: ReturnReason; cost?: number; vat?: number; location?: string })[];
      note?: string;
    }
  >;
  recordWaste: Records<
    Withdrawal & { waste_id?: string; location?: string; lines: WasteLineArgs[]; note?: string }
  >;
  transferStock: Records<
    Withdrawal & {
      transfer_id?: string;
      direction: "in" | "out";
      other_store: string;
      location?: string;
      lines: { code: string; qty: number; location?: string }[];
    }
  >;
  moveStock: Records<
    Withdrawal & {
      move_id?: string;
      from: string;
      to: string;
      lines: PackedLineArgs[];
      note?: string;
      request_id?: string;
    }
  >;
  makeBatch: Records<{
    batch_id?: string;
    code: string;
    batches: number;
    /** The recipe's yield, when absent. */
    actual?: number;
    location?: string;
    from?: string;
    note?: string;
    request_id?: string;
  }>;
  portionStock: Records<{
    portion_id?: string;
    code: string;
    qty: number;
    /** What was really cut, by item. */
    outputs?: Record<string, number>;
    location?: string;
    from?: string;
    note?: string;
  }>;
}

/** Head office's forecast of a day: what to prepare, what will sell, what to order. Amounts are without VAT. */
export interface StockPlan {
  day: string;
  sales: number | null;
  /** The parts of the day, in order. */
  parts: { id: string; label: string }[];
  prep: {
    code: string;
    name: string;
    usage: number;
    on_hand: number;
    unit: string;
    batches: number;
    /** How many batches must be ready before each part. */
    by: { part: string; batches: number }[];
  }[];
  /** The busiest first. */
  items: { name: string; parts: Record<string, number>; qty: number }[];
  orders: {
    name: string;
    arrive: string;
    total: number | null;
    lines: {
      name: string;
      runs_out: string | null;
      packs: number;
      pack: string;
      qty: number;
      unit: string;
    }[];
  }[];
}

export type LabelPrintRequest = {
  labels: { name: string; code: string; barcode: string; note?: string }[];
  copies: number;
};

export interface StockServices {
  plan: Answers<NoArgs, StockPlan | null>;
  /** Gives how many were printed; in practice, a printer's answer. */
  printLabels: Answers<LabelPrintRequest, { labels: number } | PrintResult>;
}
