// The receipts, returns, wastage, transfers, moves, batches and portionings of a store. Under one
// record id each item counts once: as the latest event that names it tells it.
import type { Catalog } from "../../catalog/catalog.ts";
import { compareById } from "../../events/compare-by-id.ts";
import { entryOf } from "../../values/collections.ts";
import { insertSorted } from "../../values/sorted-list.ts";
import { type Timed, Timeline } from "../../values/timeline.ts";
import { invoiceKey, normaliseInvoiceNumber } from "../invoices/invoice-key.ts";
import type { Balance } from "../shelf/balance.ts";
import type { Shelf } from "../shelf/item-stock.ts";
import { type Arrival, arrivalsOf, isArrival } from "./arrivals.ts";
import { type MovementEvent, type MovementType, movementsOf, recordIdOf } from "./movements.ts";
import { itemsNamedBy, withoutItems } from "./standing-events.ts";

const maxInvoiceKeys = 2000;

export interface StockRecord extends Timed {
  readonly source: MovementEvent;
  readonly deltas: readonly { balance: Balance; id: string; q: number }[];
  replaced: boolean;
}

/** The events of one record id, the latest first, and the records of what stands of them. */
interface Versions {
  events: { event: MovementEvent; catalog: Catalog }[];
  records: StockRecord[];
}

export class MovementBook {
  private readonly versions = new Map<string, Versions>();
  private readonly timelines = new Map<MovementType, Timeline<StockRecord>>();
  private invoices: string[] | undefined;
  /** The versions of whatever brought stock in. */
  private readonly deliveries: Versions[] = [];
  private arrived: Arrival[] | undefined;

  constructor(
    private readonly shelf: Shelf,
    private readonly baseInvoices: readonly string[],
    private readonly baseArrivals: readonly Arrival[],
  ) {}

  /**
   * The records that this event changed: those that it replaced, and those that stand now.
   * An event that is added again is booked anew, by that catalogue.
   */
  add(event: MovementEvent, catalog: Catalog): StockRecord[] {
    // Also an event that is already replaced registers its locations, as it would have had it come first.
    for (const { code, location } of movementsOf(event, catalog)) this.shelf.item(code).touch(location);
    const key = `${event.type}:${recordIdOf(event)}`;
    const versions = entryOf(this.versions, key, (): Versions => ({ events: [], records: [] }));
    if (isArrival(event)) {
      if (versions.events.length === 0) this.deliveries.push(versions);
      this.arrived = undefined;
    }
    versions.events = versions.events.filter((held) => held.event.id !== event.id);
    insertSorted(versions.events, { event, catalog }, (a, b) => compareById(b.event, a.event));

    const before = versions.records;
    for (const record of before) {
      record.replaced = true;
      for (const { balance, id } of record.deltas) balance.setDelta(id, record.t, 0);
    }
    const named = new Set<string>();
    versions.records = versions.events.flatMap(({ event, catalog }, age) => {
      const standing = withoutItems(event, named);
      for (const item of itemsNamedBy(event)) named.add(item);
      return standing ? this.book(standing, catalog, age > 0 ? `:${event.id}` : "") : [];
    });
    if (event.type === "StockReceived") this.invoices = undefined;
    return [...before, ...versions.records];
  }

  /** Oldest first; the start belongs to the period, the end does not. */
  eventsIn<T extends MovementType>(type: T, from: number, to: number): Extract<MovementEvent, { type: T }>[] {
    return this.timelineOf(type)
      .slice(
        (t) => t >= from,
        (t) => t >= to,
      )
      .flatMap(({ source, replaced }) => (replaced ? [] : source))
      .filter((source): source is Extract<MovementEvent, { type: T }> => source.type === type);
  }

  /** The same list until the next receipt. */
  allInvoiceKeys(): string[] {
    this.invoices ??= this.invoiceKeys(Infinity);
    return this.invoices;
  }

  invoiceKeys(before: number): string[] {
    const keys = this.eventsIn("StockReceived", -Infinity, before)
      .filter(({ data }) => normaliseInvoiceNumber(data.invoice) !== "")
      .map(({ data }) => invoiceKey(data.supplier, data.invoice));
    return [...new Set([...this.baseInvoices, ...keys])].slice(-maxInvoiceKeys);
  }

  /** The same list until the next one. */
  allArrivals(): Arrival[] {
    this.arrived ??= this.arrivals(Infinity);
    return this.arrived;
  }

  arrivals(before: number): Arrival[] {
    const events = this.deliveries.flatMap((versions) => versions.events.map(({ event }) => event));
    return arrivalsOf(
      this.baseArrivals,
      events.filter(isArrival).filter(({ device_time }) => device_time < before),
    );
  }

  /** `suffix` keeps the deltas of an earlier event apart from those of the latest. */
  private book(source: MovementEvent, catalog: Catalog, suffix: string): StockRecord {
    const deltas = movementsOf(source, catalog).map(({ id, code, location, q }) => ({
      balance: this.shelf.item(code).touch(location),
      id: id + suffix,
      q,
    }));
    const record: StockRecord = { t: source.device_time, event: source.id, source, deltas, replaced: false };
    this.timelineOf(source.type).add(record);
    for (const { balance, id, q } of deltas) balance.setDelta(id, record.t, q);
    return record;
  }

  private timelineOf(type: MovementType): Timeline<StockRecord> {
    return entryOf(this.timelines, type, () => new Timeline<StockRecord>());
  }
}
