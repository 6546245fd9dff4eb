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
import { type Delivery, termsOf } from "./delivery.ts";
import {
  deliveredQty,
  isOpenQuestion,
  linePack,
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
  const pack = line.packs > 0 ? linePack(terms, line) : undefined;
  return omitAbsent({
    code: line.code,
    ...(pack ? { packs: line.packs, pack: pack.name, qty: line.loose } : { qty: receivedQty(terms, line) }),
    price: line.price,
    vat: priced ? line.vat : undefined,
    free: line.free || undefined,
    rejected: line.rejected || undefined,
    reason: line.reason || undefined,
    invoiced: overInvoiced(terms, line),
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
    .map((line) => ({ ...lineArgs(terms, line, true), qty: receivedQty(terms, line) }))
    // The agent drops a line without any quantity, and its price with it.
    .filter(({ qty, rejected, invoiced }) => qty !== 0 || rejected || invoiced);
  const tolerance = catalog.inventory?.invoice_tolerance;
  return reconcileInvoice({ lines, ...chargesOf(delivery) }, catalog.vat_rate, tolerance);
}

export function isDuplicate({ supplier, invoice, receipt_id }: Delivery, stock?: Received): boolean {
  return invoice.trim() !== "" && isInvoiceReceived(stock, invoiceKey(supplier, invoice), receipt_id);
}

/** Another receipt has booked this delivery, or head office expects less than when the form was opened. */
export function isOvertaken(catalog: Catalog, delivery: Delivery, stock: Received = {}): boolean {
  const { order, scan, receipt_id } = delivery;
  const { arrivals = [] } = stock;
  // Booked by this form itself, whose answer was lost. What it sends now replaces that.
  if (arrivals.some(({ record }) => record === receipt_id)) return false;
  if (scan && arrivals.some(({ capture }) => capture === scan.id)) return true;
  const wanted = order?.id ?? scan?.po_id;
  const terms = termsOf(catalog, delivery);
  const lines = delivery.lines.map((line) => ({ code: line.code, qty: receivedQty(terms, line) }));
  if (isReceivedTwice(catalog, stock, { receipt_id, po_id: wanted, lines })) return true;
  const expected = expectedOrders(catalog, stock).find(({ id }) => id === wanted);
  if (!order) return !expected && arrivals.some(({ source }) => source && source === wanted);
  return !expected || sumBy(expected.lines, ({ qty }) => qty) < sumBy(order.lines, ({ qty }) => qty);
}

/** By item, as the order and the invoice may each spread one over several lines. */
export function isShort(catalog: Catalog, delivery: Delivery): boolean {
  const terms = termsOf(catalog, delivery);
  const came = groupBy(delivery.lines, ({ code }) => code);
  return [...orderedQuantities(delivery)].some(
    ([code, qty]) => roundThousandth(sumBy(came.get(code) ?? [], (line) => deliveredQty(terms, line))) < qty,
  );
}

export function orderedQuantities({ order }: Delivery): Map<string, number> {
  const ordered = new Map<string, number>();
  for (const { code, qty } of order?.lines ?? []) {
    ordered.set(code, roundThousandth((ordered.get(code) ?? 0) + qty));
  }
  return ordered;
}

export function canReceive(catalog: Catalog, delivery: Delivery, unanswered = false): boolean {
  const { lines, totalEx, totalInc, freight } = delivery;
  if (lines.some(isOpenQuestion) || [totalEx, totalInc, freight].some(Number.isNaN)) return false;
  return unanswered || lines.some((line) => deliveredQty(termsOf(catalog, delivery), line) > 0);
}
