// What is still on its way to the store: the catalogue's orders and transfers, less what the log knows to have come.
// The catalogue may be a week old, and another till may have received the goods a second ago.
import type { Catalog } from "../../catalog/catalog.ts";
import type { IncomingTransfer, PurchaseOrder, PurchaseOrderLine } from "../../catalog/inventory.ts";
import { type Arrival, quantityOf } from "../movements/arrivals.ts";
import { roundThousandth } from "../quantity.ts";
import type { StockView } from "./stock-view.ts";

/** How many of the latest arrivals the view lists whatever the catalogue says: a form may still be open for one. */
const listedArrivals = 8;

type Stock = Pick<StockView, "arrivals"> | undefined;

function documents({ inventory = {} }: Catalog): (PurchaseOrder | IncomingTransfer)[] {
  return [...(inventory.open_pos ?? []), ...(inventory.incoming ?? [])];
}

export function shownArrivals(catalog: Catalog, all: readonly Arrival[]): Arrival[] {
  const listed = new Set(documents(catalog).map(({ id }) => id));
  return all.filter(
    ({ source }, index) => index >= all.length - listedArrivals || (source && listed.has(source)),
  );
}

function lessBy(line: PurchaseOrderLine, taken: number): PurchaseOrderLine {
  const qty = roundThousandth(line.qty - taken);
  const share = (amount: number) => Math.round((amount * qty) / line.qty);
  return {
    ...line,
    qty,
    ...(line.price !== undefined && { price: share(line.price) }),
    ...(line.cost !== undefined && { cost: share(line.cost) }),
  };
}

/** The same order when nothing came of it, and none when nothing more will. */
export function restOfOrder(
  order: PurchaseOrder,
  came: readonly Pick<Arrival, "closed" | "lines">[],
): PurchaseOrder | undefined {
  if (came.length === 0) return order;
  if (came.some(({ closed }) => closed)) return undefined;
  const arrived = new Map<string, number>();
  for (const { code, qty } of came.flatMap(({ lines }) => lines)) {
    arrived.set(code, (arrived.get(code) ?? 0) + qty);
  }
  const lines = order.lines.flatMap((line) => {
    const taken = Math.min(line.qty, arrived.get(line.code) ?? 0);
    arrived.set(line.code, (arrived.get(line.code) ?? 0) - taken);
    if (taken === 0) return line;
    return roundThousandth(line.qty - taken) > 0 ? lessBy(line, taken) : [];
  });
  return lines.length > 0 ? { ...order, lines } : undefined;
}

export interface ExpectedOrder extends PurchaseOrder {
  /** The receipts that brought a part of it. */
  earlier?: string[];
}

export function expectedOrders({ inventory }: Catalog, stock: Stock): ExpectedOrder[] {
  return (inventory?.open_pos ?? []).flatMap((order) => {
    const came = (stock?.arrivals ?? []).filter(({ source }) => source === order.id);
    if (came.length === 0) return order;
    const unread = came.map(({ closed, uncounted }) => ({ closed, lines: uncounted }));
    const rest = restOfOrder(order, unread);
    return rest ? { ...rest, earlier: came.map(({ record }) => record) } : [];
  });
}

/** One that came short is received all the same: a second booking under its id would replace the first. */
export function expectedTransfers({ inventory }: Catalog, stock: Stock): IncomingTransfer[] {
  return (inventory?.incoming ?? []).filter(
    ({ id }) => !stock?.arrivals?.some(({ source }) => source === id),
  );
}

interface ReceiptOfOrder {
  receipt_id: string;
  po_id?: string;
  /** The order's earlier receipts that whoever counted this one knew of: what it brings comes on top of them. */
  earlier?: readonly unknown[];
  lines: readonly { code: string; qty: number }[];
}

/**
 * Whether this receipt brings a delivery that another has booked: as much again of an item as was ordered,
 * though part of it has come.
 */
export function isReceivedTwice(catalog: Catalog, stock: Stock, receipt: ReceiptOfOrder): boolean {
  const all = stock?.arrivals ?? [];
  if (!receipt.po_id || all.some(({ record }) => record === receipt.receipt_id)) return false;
  const came = all
    .filter(({ source, record }) => source === receipt.po_id && !receipt.earlier?.includes(record))
    .flatMap(({ lines }) => lines);
  const due = expectedOrders(catalog, stock).find(({ id }) => id === receipt.po_id)?.lines ?? [];
  return receipt.lines.some(({ code }) => {
    const arrived = quantityOf(came, code);
    return arrived > 0 && quantityOf(receipt.lines, code) >= quantityOf(due, code) + arrived;
  });
}

/** Not by the receipt itself, which is sent again when its answer was lost. */
export function isInvoiceReceived(
  stock: Pick<StockView, "arrivals" | "invoices"> | undefined,
  key: string,
  receiptId: string,
): boolean {
  const own = stock?.arrivals?.find(({ record }) => record === receiptId);
  return own?.invoice !== key && (stock?.invoices?.includes(key) ?? false);
}
