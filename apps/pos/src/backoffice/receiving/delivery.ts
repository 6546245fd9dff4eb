// The receiving form as a value, and every change that can be made to it by hand. Amounts are cents.
import {
  type Catalog,
  type ExpectedOrder,
  type InvoiceScanResult,
  roundThousandth,
  type ScannedInvoiceLine,
  ulid,
} from "#core";
import { isSamePack, splitIntoPacks } from "../forms/packs.ts";
import {
  bookedPack,
  changedLine,
  type LineChanges,
  type NewLine,
  newReceiveLine,
  orderedLine,
  type ReceiveLine,
  receivedQty,
  type Terms,
} from "./receive-line.ts";

export interface Delivery {
  /** The same at every attempt, so that a repeat after a time-out is not booked twice. */
  receipt_id: string;
  /** As it was when the form was opened: a new catalogue does not change an open form. */
  order?: ExpectedOrder;
  supplier: string;
  invoice: string;
  invoiceDate: string;
  totalEx?: number;
  totalInc?: number;
  freight?: number;
  freightBy: "value" | "qty";
  attachment: string;
  closeOrder: boolean;
  lines: readonly ReceiveLine[];
  scan?: InvoiceScanResult;
  /** The scan's lines that have no stock item yet. */
  unmatched: readonly ScannedInvoiceLine[];
}

export function termsOf(catalog: Catalog, { supplier }: Pick<Delivery, "supplier">): Terms {
  return { catalog, supplier };
}

export function newDelivery(catalog: Catalog, order: ExpectedOrder | undefined, today: string): Delivery {
  const supplier = order?.supplier ?? "";
  return {
    receipt_id: ulid(),
    order,
    supplier,
    invoice: "",
    invoiceDate: today,
    freightBy: "value",
    attachment: "",
    closeOrder: false,
    lines: order?.lines.map((line) => orderedLine({ catalog, supplier }, line)) ?? [],
    unmatched: [],
  };
}

export function editLine(delivery: Delivery, key: string, changes: LineChanges): Delivery {
  const lines = delivery.lines.map((line) => (line.key === key ? changedLine(line, changes) : line));
  return { ...delivery, lines };
}

export function removeLine(delivery: Delivery, key: string): Delivery {
  return { ...delivery, lines: delivery.lines.filter((line) => line.key !== key) };
}

export function addItem(catalog: Catalog, delivery: Delivery, item: NewLine): Delivery {
  const line = delivery.lines.find(({ code }) => code === item.code);
  if (!line) {
    // A scanned barcode is a count; an item from the list is only a line to be filled in.
    const added = { ...newReceiveLine(termsOf(catalog, delivery), item), counted: item.qty !== undefined };
    return { ...delivery, lines: [...delivery.lines, added] };
  }
  const pack = bookedPack(termsOf(catalog, delivery), item.code, item.pack);
  const more =
    pack && isSamePack(pack, line.pack)
      ? { packs: line.packs + 1 }
      : { loose: roundThousandth(line.loose + (item.qty ?? 1)) };
  return editLine(delivery, line.key, more);
}

/**
 * The new supplier's "Case" may hold another number. Cases counted by hand stay that many cases; a quantity
 * from an order or an invoice stays that quantity.
 */
export function changeSupplier(catalog: Catalog, delivery: Delivery, supplier: string): Delivery {
  const lines = delivery.lines.map((line) => {
    const packOf = (supplier: string) => bookedPack({ catalog, supplier }, line.code, line.pack?.name);
    const pack = packOf(supplier);
    if (pack?.qty === packOf(delivery.supplier)?.qty) return line;
    const byHand = line.ordered === undefined && !line.scanned;
    return { ...line, pack, ...(!byHand && splitIntoPacks(receivedQty(line), pack)) };
  });
  return { ...delivery, supplier, lines };
}
