// One row of a delivery: what arrived, what was refused and what the invoice charges for it.
// A number that could not be read stays in its field as NaN, and keeps the delivery from being booked.
import {
  type Catalog,
  catalogIndex,
  type Pack,
  type PurchaseOrderLine,
  packNamed,
  roundThousandth,
  type ScannedInvoiceLine,
  ulid,
} from "#core";
import { type PackedRow, packedTotal, splitIntoPacks } from "../forms/packs.ts";

/** Packs and VAT rates depend on who delivers. `supplier` is "" while that is not known. */
export interface Terms {
  catalog: Catalog;
  supplier: string;
}

export interface ReceiveLine extends PackedRow {
  /** An item may be on several lines. */
  key: string;
  code: string;
  /** Cents without VAT, for the whole invoice line. */
  price?: number;
  vat: number;
  free: boolean;
  rejected: number;
  reason: string;
  ordered?: number;
  /** The order's price of one unit, which `price` follows until it is `edited`. */
  unit?: number;
  edited: boolean;
  /** Staff entered how much came or was refused. An invoice that is read later does not change it. */
  counted?: boolean;
  /** The invoice may count it in packs, or hold what came before: somebody has to look at the quantity. */
  guessed?: boolean;
  /** The line of the scanned invoice that it came from. */
  scanned?: ScannedInvoiceLine;
  /** The quantity on that line, which staff can correct where it was misread. */
  invoiced?: number;
}

export type LineChanges = Partial<
  Pick<ReceiveLine, "packs" | "loose" | "price" | "vat" | "free" | "rejected" | "reason" | "invoiced">
>;

export const refusalReasons = ["damaged", "wrong item", "short dated", "poor quality", "not delivered"];

function supplierItems({ catalog, supplier }: Terms, code: string) {
  return catalog.inventory?.supplier_items?.filter(
    (each) => each.code === code && each.supplier === supplier,
  );
}

/** The pack that the agent books for this name. */
export function bookedPack(terms: Terms, code: string, pack: string | undefined): Pack | undefined {
  const item = catalogIndex(terms.catalog).stockItems.get(code);
  return item && packNamed(terms.catalog, item, pack, terms.supplier);
}

function supplierPack(terms: Terms, code: string): Pack | undefined {
  return supplierItems(terms, code)?.find(({ pack }) => pack)?.pack;
}

function defaultPack(terms: Terms, code: string): Pack | undefined {
  const usual = supplierPack(terms, code) ?? catalogIndex(terms.catalog).stockItems.get(code)?.packs?.[0];
  // Only its name goes on the line, and the item may have a pack of that name in another size.
  return bookedPack(terms, code, usual?.name);
}

export function receivedQty(line: ReceiveLine): number {
  return packedTotal(line);
}

/** What came to the door, whether it was taken or refused. */
export function deliveredQty(line: ReceiveLine): number {
  return roundThousandth(receivedQty(line) + line.rejected);
}

/** The scanned invoice's quantity, where it charges for more than came to the door. */
export function overInvoiced(line: ReceiveLine): number | undefined {
  return line.invoiced !== undefined && line.invoiced > deliveredQty(line) ? line.invoiced : undefined;
}

export interface NewLine {
  code: string;
  /** One pack when absent, or one unit of an item that has none. */
  qty?: number;
  pack?: string;
  price?: number;
  vat?: number;
}

export function newReceiveLine(terms: Terms, given: NewLine): ReceiveLine {
  const { code, price } = given;
  const pack = given.pack ? bookedPack(terms, code, given.pack) : defaultPack(terms, code);
  return {
    key: ulid(),
    code,
    ...splitIntoPacks(given.qty ?? pack?.qty ?? 1, pack),
    pack,
    price,
    vat: given.vat ?? supplierItems(terms, code)?.[0]?.vat ?? terms.catalog.vat_rate,
    free: false,
    rejected: 0,
    reason: "",
    edited: false,
  };
}

/** Starts with everything ordered counted as arrived, at the order's price. */
export function orderedLine(terms: Terms, ordered: PurchaseOrderLine): ReceiveLine {
  const price = ordered.price ?? ordered.cost;
  const unit = price !== undefined && ordered.qty > 0 ? price / ordered.qty : undefined;
  return { ...newReceiveLine(terms, { ...ordered, price }), ordered: ordered.qty, unit };
}

function repriced(line: ReceiveLine): ReceiveLine {
  const qty = deliveredQty(line);
  if (line.edited || line.free || line.unit === undefined || Number.isNaN(qty)) return line;
  return { ...line, price: Math.round(line.unit * qty) };
}

export function changedLine(line: ReceiveLine, changes: LineChanges): ReceiveLine {
  const counts = [changes.packs, changes.loose, changes.rejected].some((qty) => qty !== undefined);
  const changed = {
    ...line,
    ...changes,
    edited: line.edited || "price" in changes,
    counted: line.counted || counts,
    guessed: line.guessed && !counts,
  };
  if (changes.free === undefined) return repriced(changed);
  // A line that is not free after all gets the invoice's or the order's price back.
  const price = changes.free ? undefined : line.scanned?.price;
  return repriced({ ...changed, price, edited: price !== undefined });
}

export function isUnreadable({ packs, loose, rejected, price, invoiced }: ReceiveLine): boolean {
  return [packs, loose, rejected, price, invoiced].some(Number.isNaN);
}
