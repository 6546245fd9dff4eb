// How a scanned invoice fills the receiving form, and how the form is checked against it.
import {
  type Catalog,
  catalogIndex,
  groupBy,
  type InvoiceScanResult,
  omitAbsent,
  type PriceReference,
  roundThousandth,
  type ScannedInvoiceLine,
  sumBy,
} from "#core";
import { splitIntoPacks } from "../../forms/packs.ts";
import { changeSupplier, type Delivery, termsOf } from "../delivery.ts";
import { orderedQuantities } from "../receipt.ts";
import {
  bookedPack,
  deliveredQty,
  newReceiveLine,
  overInvoiced,
  type ReceiveLine,
  receivedQty,
  type Terms,
} from "../receive-line.ts";
import { checkInvoice, type InvoiceFinding } from "./check-invoice.ts";

/** The lines stay, but name no line of the scan any more: the agent would learn wrong matches from them. */
export function withoutScan(delivery: Delivery): Delivery {
  const lines = delivery.lines.map(({ scanned, invoiced, guessed, ...line }) => line);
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

/** What staff counted before the invoice was read: the paper says what is charged, not what came. */
function withCounts(counted: readonly ReceiveLine[], read: readonly ReceiveLine[]): ReceiveLine[] {
  const left = new Map(
    [...groupBy(counted, ({ code }) => code)].map(([code, lines]) => [
      code,
      {
        received: sumBy(lines, receivedQty),
        rejected: sumBy(lines, ({ rejected }) => rejected),
        reason: lines.find(({ reason }) => reason)?.reason ?? "",
      },
    ]),
  );
  return read.map((line, index) => {
    const came = left.get(line.code);
    if (!came) return line;
    // An item may be charged on several lines. The last one takes whatever the others leave.
    const isLast = !read.slice(index + 1).some(({ code }) => code === line.code);
    const received = isLast ? came.received : Math.min(came.received, line.invoiced ?? 0);
    came.received = roundThousandth(came.received - received);
    const refused = isLast ? { rejected: came.rejected, reason: came.reason } : {};
    return { ...line, ...splitIntoPacks(received, line.pack), ...refused, counted: true, guessed: false };
  });
}

function scannedLines(catalog: Catalog, delivery: Delivery, { lines }: InvoiceScanResult): ReceiveLine[] {
  const terms = termsOf(catalog, delivery);
  const ordered = orderedQuantities(delivery);
  const byHand = groupBy(delivery.lines, ({ code }) => code);
  const counted = [...byHand.values()].filter((same) => same.some((line) => line.counted)).flat();
  const charged = (code: string) => sumBy(lines, (line) => (line.code === code ? line.qty : 0));
  const matched = lines.flatMap((scanned) => {
    const { code } = scanned;
    if (!code) return [];
    const pack = bookedPack(terms, code, scanned.pack?.name)?.name;
    // What came before may be on this invoice too: somebody has to look at how much came now.
    const guessed = delivery.order?.earlier && charged(code) > (ordered.get(code) ?? 0);
    return { ...lineFromScan(terms, code, scanned, pack), ordered: ordered.get(code), guessed };
  });
  const isCharged = (code: string) => lines.some((line) => line.code === code);
  // What came and is not charged stays, without the order's price.
  const uncharged = counted
    .filter(({ code }) => !isCharged(code))
    .map((line) => (line.edited ? line : { ...line, price: undefined, unit: undefined }));
  // What the order expected and the invoice lacks stays in sight.
  const missing = [...ordered]
    .filter(([code]) => !isCharged(code) && !uncharged.some((line) => line.code === code))
    .map(([code, qty]) => ({ ...newReceiveLine(terms, { code, qty: 0 }), ordered: qty }));
  return [...withCounts(counted, matched), ...uncharged, ...missing];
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
  const read = {
    ...lineFromScan(termsOf(catalog, delivery), code, scanned),
    vat: scanned.vat ?? catalog.vat_rate,
    guessed: !scanned.pack,
  };
  const unmatched = delivery.unmatched.filter((each) => each !== scanned);
  const byHand = delivery.lines.find((line) => line.code === code && line.counted && !line.scanned);
  if (!byHand) return { ...delivery, lines: [...delivery.lines, read], unmatched };
  const [counted = read] = withCounts([byHand], [read]);
  const line = { ...counted, key: byHand.key, ordered: byHand.ordered };
  return { ...delivery, lines: delivery.lines.map((each) => (each === byHand ? line : each)), unmatched };
}

/** Nothing for a number that could not be read. */
const readable = (value: number | undefined) => (Number.isNaN(value) ? undefined : value);

function checkedLine(line: ReceiveLine): ScannedInvoiceLine {
  const read = line.scanned?.code === line.code ? line.scanned : undefined;
  const delivered = deliveredQty(line);
  const asRead =
    read && Math.abs(delivered - read.qty) < 1e-6 && line.price === read.price ? read : undefined;
  return omitAbsent({
    code: line.code,
    qty: overInvoiced(line) ?? readable(delivered) ?? line.invoiced ?? 0,
    price: readable(line.price),
    vat: line.vat,
    pack: line.pack ?? read?.pack,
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
  const items = catalogIndex(catalog).stockItems;
  const invoice = {
    supplier,
    invoice: delivery.invoice.trim(),
    lines: [...lines.map(checkedLine), ...unmatched],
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
