// How a scanned invoice fills the receiving form, and how the form is checked against it.
import {
  type Catalog,
  catalogIndex,
  type InvoiceScanResult,
  omitAbsent,
  type PriceReference,
  type ScannedInvoiceLine,
} from "#core";
import { changeSupplier, type Delivery, termsOf } from "../delivery.ts";
import { orderedQuantities } from "../receipt.ts";
import {
  deliveredQty,
  linePack,
  newReceiveLine,
  overInvoiced,
  type ReceiveLine,
  type Terms,
} from "../receive-line.ts";
import { checkInvoice, type InvoiceFinding } from "./check-invoice.ts";

/** The lines stay, but name no line of the scan any more: the agent would learn wrong matches from them. */
export function withoutScan(delivery: Delivery): Delivery {
  const lines = delivery.lines.map(({ scanned, invoiced, ...line }) => line);
  return { ...delivery, lines, scan: undefined, unmatched: [] };
}

/** Takes out what the applied scan filled in, unless it has been typed over. */
function withoutScannedFields(delivery: Delivery, today: string): Delivery {
  const { scan, invoice, invoiceDate, totalEx, totalInc, attachment } = delivery;
  if (!scan) return delivery;
  return {
    ...withoutScan(delivery),
    invoice: invoice === scan.invoice ? "" : invoice,
    invoiceDate: invoiceDate === scan.invoice_date ? today : invoiceDate,
    totalEx: totalEx === scan.totals?.ex ? undefined : totalEx,
    totalInc: totalInc === scan.totals?.inc ? undefined : totalInc,
    attachment: attachment === scan.files[0] ? "" : attachment,
  };
}

function lineFromScan(terms: Terms, code: string, scanned: ScannedInvoiceLine, pack?: string): ReceiveLine {
  const { qty, price, vat } = scanned;
  return { ...newReceiveLine(terms, { code, qty, price, vat, pack }), edited: true, scanned, invoiced: qty };
}

function scannedLines(catalog: Catalog, delivery: Delivery, { lines }: InvoiceScanResult): ReceiveLine[] {
  const terms = termsOf(catalog, delivery);
  const ordered = orderedQuantities(delivery);
  const matched = lines.flatMap((scanned) => {
    const { code } = scanned;
    if (!code) return [];
    const pack = linePack(terms, { code, pack: scanned.pack?.name });
    return { ...lineFromScan(terms, code, scanned, pack?.name), ordered: ordered.get(code) };
  });
  // What the order expected and the invoice lacks stays in sight.
  const missing = [...ordered]
    .filter(([code]) => !lines.some((line) => line.code === code))
    .map(([code, qty]) => ({ ...newReceiveLine(terms, { code, qty: 0 }), ordered: qty }));
  return [...matched, ...missing];
}

export function applyScan(
  catalog: Catalog,
  earlier: Delivery,
  scan: InvoiceScanResult,
  today: string,
): Delivery {
  const kept = changeSupplier(
    catalog,
    withoutScannedFields(earlier, today),
    scan.supplier || earlier.supplier,
  );
  const delivery: Delivery = {
    ...kept,
    scan,
    invoice: scan.invoice || kept.invoice,
    invoiceDate: scan.invoice_date || kept.invoiceDate,
    totalEx: scan.totals?.ex ?? kept.totalEx,
    totalInc: scan.totals?.inc ?? kept.totalInc,
    attachment: scan.files[0] ?? kept.attachment,
  };
  if (scan.lines.length === 0) return delivery;
  const unmatched = scan.lines.filter(({ code }) => !code);
  return { ...delivery, lines: scannedLines(catalog, delivery, scan), unmatched };
}

export function matchLine(
  catalog: Catalog,
  delivery: Delivery,
  scanned: ScannedInvoiceLine,
  code: string,
): Delivery {
  const line = lineFromScan(termsOf(catalog, delivery), code, scanned);
  return {
    ...delivery,
    lines: [...delivery.lines, { ...line, vat: scanned.vat ?? catalog.vat_rate }],
    unmatched: delivery.unmatched.filter((each) => each !== scanned),
  };
}

/** Nothing for a number that could not be read. */
const readable = (value: number | undefined) => (Number.isNaN(value) ? undefined : value);

function checkedLine(terms: Terms, line: ReceiveLine): ScannedInvoiceLine {
  const read = line.scanned?.code === line.code ? line.scanned : undefined;
  const delivered = deliveredQty(terms, line);
  const asRead =
    read && Math.abs(delivered - read.qty) < 1e-6 && line.price === read.price ? read : undefined;
  return omitAbsent({
    code: line.code,
    qty: overInvoiced(terms, line) ?? readable(delivered) ?? line.invoiced ?? 0,
    price: readable(line.price),
    vat: line.vat,
    pack: linePack(terms, line) ?? read?.pack,
    confidence: read?.confidence,
    unit_price: asRead?.unit_price,
    invoiced_qty: asRead?.invoiced_qty,
  });
}

/** A finding's `line` counts the form's lines, and then the unmatched ones. */
export function scanFindings(
  catalog: Catalog,
  delivery: Delivery,
  references: Readonly<Record<string, PriceReference>>,
): InvoiceFinding[] {
  const { scan, supplier, lines, unmatched, totalEx, totalInc } = delivery;
  if (!scan) return [];
  const terms = termsOf(catalog, delivery);
  const items = catalogIndex(catalog).stockItems;
  const invoice = {
    supplier,
    invoice: delivery.invoice.trim(),
    lines: [...lines.map((line) => checkedLine(terms, line)), ...unmatched],
    totals: { ex: readable(totalEx), inc: readable(totalInc), vat: scan.totals?.vat },
    freight: readable(delivery.freight),
  };
  const findings = checkInvoice(invoice, references, {
    settings: scan.settings,
    vatRate: catalog.vat_rate,
    tolerance: catalog.inventory?.invoice_tolerance,
    po: delivery.order?.lines,
    name: (code) => items.get(code)?.name,
    unit: (code) => items.get(code)?.unit,
  });
  // The form's foot already shows a mismatch of the totals.
  return findings.filter(({ kind }) => kind !== "totals");
}
