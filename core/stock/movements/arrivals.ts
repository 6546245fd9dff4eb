// The deliveries and the transfers that came in, as far as they matter to the next one: it must not be the same.
import { compareById } from "../../events/compare-by-id.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import { sumBy } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";
import { compareText } from "../../values/text.ts";
import { invoiceKey, normaliseInvoiceNumber } from "../invoices/invoice-key.ts";
import type { StockLine } from "../payloads.ts";

type Quantity = Pick<StockLine, "code" | "qty">;

/** What one event changed. Negative where it took back part of what an earlier one had said. */
export interface ArrivalStep {
  changes: Quantity[];
  at: number;
  /** The version of the catalogue under which it was booked. */
  cfg: number;
}

export interface Arrival {
  /** The receipt's id, or the transfer's. */
  record: string;
  /** The id of the order or transfer that it came of. */
  source?: string;
  /** Nothing more comes of that order. */
  closed?: true;
  invoice?: string;
  /** The invoice's scan. */
  capture?: string;
  by: string;
  lines: Quantity[];
  steps: ArrivalStep[];
}

type ArrivalEvent = StoreEvent<"StockReceived" | "StockTransferred">;

export function isArrival(event: StoreEvent): event is ArrivalEvent {
  return (
    event.type === "StockReceived" || (event.type === "StockTransferred" && event.data.direction === "in")
  );
}

export function quantityOf(lines: readonly Quantity[], code: string): number {
  return sumBy(lines, (line) => (line.code === code ? line.qty : 0));
}

function arrivalOf({ type, data }: ArrivalEvent): Omit<Arrival, "lines" | "steps"> {
  const { by } = data;
  if (type === "StockTransferred") return { record: data.transfer_id, source: data.transfer_id, by };
  const { receipt_id: record, po_id: source, po_closed: closed, supplier, invoice, capture } = data;
  const numbered = normaliseInvoiceNumber(invoice) !== "";
  const key = numbered ? invoiceKey(supplier, invoice) : undefined;
  return omitAbsent({ record, source, closed, invoice: key, capture, by });
}

const firstTime = ({ steps }: Arrival) => steps[0]?.at ?? 0;

/** Oldest first, one for each record, whose later events replace the items that they name. */
export function arrivalsOf(base: readonly Arrival[], events: readonly ArrivalEvent[]): Arrival[] {
  const arrivals = new Map(base.map((arrival) => [arrival.record, arrival]));
  for (const event of [...events].sort(compareById)) {
    const arrival = arrivalOf(event);
    const { lines: before, steps } = arrivals.get(arrival.record) ?? { lines: [], steps: [] };
    const named = event.data.lines.map(({ code, qty }) => ({ code, qty }));
    const others = before.filter((line) => !named.some(({ code }) => code === line.code));
    const changes = [...new Set(named.map(({ code }) => code))]
      .map((code) => ({ code, qty: quantityOf(named, code) - quantityOf(before, code) }))
      .filter(({ qty }) => qty !== 0);
    const step = { changes, at: event.device_time, cfg: event.cfg };
    arrivals.set(arrival.record, { ...arrival, lines: [...others, ...named], steps: [...steps, step] });
  }
  return [...arrivals.values()].sort(
    (a, b) => firstTime(a) - firstTime(b) || compareText(a.record, b.record),
  );
}
