// What a delivery comes to, and the command that books it. The sums are made of the very lines that are
// sent, so the form and the agent cannot disagree about an invoice.
import {
  type ArgsOf,
  type Catalog,
  expectedOrders,
  groupBy,
  type InvoiceReconciliation,
  invoiceKey,
  isInvoiceReceived,
  isReceivedTwice,
  omitAbsent,
  type ReceiveLineArgs,
  reconcileInvoice,
  roundThousandth,
  type StockView,
  sumBy,
} from "#core";
import { packedArgs } from "../forms/packs.ts";
import { type Delivery, termsOf } from "./delivery.ts";
import {
  bookedPack,
  deliveredQty,
  isUnreadable,
  overInvoiced,
  type ReceiveLine,
  receivedQty,
  type Terms,
} from "./receive-line.ts";

type Received = Pick<StockView, "arrivals" | "invoices">;

/** Without any, the receipt counts quantities only. */
export function hasMoney({ lines, totalEx, totalInc, freight }: Delivery): boolean {
  return (
    lines.some(({ price, free }) => price !== undefined || free) ||
    totalEx !== undefined ||
    totalInc !== undefined ||
    Boolean(freight)
  );
}

function lineArgs(terms: Terms, line: ReceiveLine, priced: boolean): ReceiveLineArgs {
  return omitAbsent({
    code: line.code,
    ...packedArgs(line, bookedPack(terms, line.code, line.pack?.name)),
    price: line.price,
    vat: priced ? line.vat : undefined,
    // Elsewhere a price of 0 means that nobody priced the line, and it is valued at its usual cost.
    free: line.free || (line.edited && line.price === 0) || undefined,
    rejected: line.rejected || undefined,
    reason: line.reason || undefined,
    invoiced: overInvoiced(line),
    inv_line: line.scanned?.src,
  });
}

function chargesOf({ totalEx: ex, totalInc: inc, freight, freightBy }: Delivery) {
  return {
    totals: ex === undefined && inc === undefined ? undefined : omitAbsent({ ex, inc }),
    freight: freight ? { ex: freight, by: freightBy } : undefined,
  };
}

export function receiptArgs(catalog: Catalog, delivery: Delivery, location: string): ArgsOf<"receiveStock"> {
  const terms = termsOf(catalog, delivery);
  const priced = hasMoney(delivery);
  const invoice = delivery.invoice.trim() || undefined;
  return omitAbsent({
    receipt_id: delivery.receipt_id,
    supplier: delivery.supplier || undefined,
    po_id: delivery.order?.id,
    earlier: delivery.order?.earlier,
    invoice,
    invoice_date: (invoice && delivery.invoiceDate) || undefined,
    lines: delivery.lines.map((line) => lineArgs(terms, line, priced)),
    location: location || undefined,
    attachment: delivery.attachment || undefined,
    ...chargesOf(delivery),
    po_closed: delivery.closeOrder || undefined,
    capture: delivery.scan?.id,
  });
}

export function invoiceSums(catalog: Catalog, delivery: Delivery): InvoiceReconciliation {
  const terms = termsOf(catalog, delivery);
  const lines = delivery.lines
    .map((line) => ({ ...lineArgs(terms, line, true), qty: receivedQty(line) }))
    // The agent drops a line without any quantity, and its price with it.
    .filter(({ qty, rejected, invoiced }) => qty !== 0 || rejected || invoiced);
  const tolerance = catalog.inventory?.invoice_tolerance;
  return reconcileInvoice({ lines, ...chargesOf(delivery) }, catalog.vat_rate, tolerance);
}

export function isDuplicate({ supplier, invoice, receipt_id }: Delivery, stock?: Received): boolean {
  return invoice.trim() !== "" && isInvoiceReceived(stock, invoiceKey(supplier, invoice), receipt_id);
}

/** Head office expects less of the order than when the form was opened. */
export function isRevised(catalog: Catalog, { order }: Delivery, stock?: Received): boolean {
  if (!order) return false;
  const expected = expectedOrders(catalog, stock).find(({ id }) => id === order.id);
  return !expected || sumBy(expected.lines, ({ qty }) => qty) < sumBy(order.lines, ({ qty }) => qty);
}

/** Another receipt has booked this delivery. */
export function isOvertaken(catalog: Catalog, delivery: Delivery, stock: Received = {}): boolean {
  const { order, scan, receipt_id } = delivery;
  const { arrivals = [] } = stock;
  // Booked by this form itself, whose answer was lost. What it sends now replaces that.
  if (arrivals.some(({ record }) => record === receipt_id)) return false;
  if (scan && arrivals.some(({ capture }) => capture === scan.id)) return true;
  const wanted = order?.id ?? scan?.po_id;
  const lines = delivery.lines.map((line) => ({ code: line.code, qty: receivedQty(line) }));
  const receipt = { receipt_id, po_id: wanted, earlier: order?.earlier, lines };
  if (isReceivedTwice(catalog, stock, receipt)) return true;
  const came = arrivals.some(
    ({ source, record }) => source && source === wanted && !order?.earlier?.includes(record),
  );
  const isOpen = () => expectedOrders(catalog, stock).some(({ id }) => id === wanted);
  return came && (order ? isRevised(catalog, delivery, stock) : !isOpen());
}

/** Whether a form that was left goes on: it is not booked yet, and the order is as it was or something was counted. */
export function isToCome(catalog: Catalog, delivery: Delivery, stock: Received = {}): boolean {
  const isBooked = stock.arrivals?.some(({ record }) => record === delivery.receipt_id);
  const isCurrent = delivery.lines.some(({ counted }) => counted) || !isRevised(catalog, delivery, stock);
  return !isBooked && isCurrent && !isOvertaken(catalog, delivery, stock);
}

/** By item, as the order and the invoice may each spread one over several lines. */
export function isShort(delivery: Delivery): boolean {
  const came = groupBy(delivery.lines, ({ code }) => code);
  return [...orderedQuantities(delivery)].some(
    ([code, qty]) => roundThousandth(sumBy(came.get(code) ?? [], (line) => deliveredQty(line))) < qty,
  );
}

export function orderedQuantities({ order }: Delivery): Map<string, number> {
  const ordered = new Map<string, number>();
  for (const { code, qty } of order?.lines ?? []) {
    ordered.set(code, roundThousandth((ordered.get(code) ?? 0) + qty));
  }
  return ordered;
}

export function canReceive(delivery: Delivery, unanswered = false): boolean {
  const { lines, totalEx, totalInc, freight } = delivery;
  if (lines.some(isUnreadable) || [totalEx, totalInc, freight].some(Number.isNaN)) return false;
  return unanswered || lines.some((line) => deliveredQty(line) > 0);
}
