// The receipts, returns, wastage, transfers, moves, batches and portionings of a store. A record that
// was sent again under its id (a second press after a time-out) counts once: as its latest event tells it.
import type { Catalog } from "../../catalog/catalog.ts";
import { entryOf } from "../../values/collections.ts";
import { type Timed, Timeline } from "../../values/timeline.ts";
import { invoiceKey, normaliseInvoiceNumber } from "../invoices/invoice-key.ts";
import type { Balance } from "../shelf/balance.ts";
import type { Shelf } from "../shelf/item-stock.ts";
import { type MovementEvent, type MovementType, movementsOf, recordIdOf } from "./movements.ts";

const maxInvoiceKeys = 2000;

export interface StockRecord extends Timed {
  readonly source: MovementEvent;
  readonly deltas: readonly { balance: Balance; id: string; q: number }[];
  replaced: boolean;
}

export class MovementBook {
  private readonly current = new Map<string, StockRecord>();
  private readonly timelines = new Map<MovementType, Timeline<StockRecord>>();
  private invoices: string[] | undefined;

  constructor(
    private readonly shelf: Shelf,
    private readonly baseInvoices: readonly string[],
  ) {}

  /** The records that this event changed: its own and the one that it replaced, or none when it came too late. */
  add(source: MovementEvent, catalog: Catalog): StockRecord[] {
    const deltas = movementsOf(source, catalog).map(({ id, code, location, q }) => ({
      balance: this.shelf.item(code).touch(location),
      id,
      q,
    }));
    const key = `${source.type}:${recordIdOf(source)}`;
    const held = this.current.get(key);
    if (held && held.event > source.id) return [];
    if (held) {
      held.replaced = true;
      for (const { balance, id } of held.deltas) balance.setDelta(id, held.t, 0);
    }
    const record: StockRecord = { t: source.device_time, event: source.id, source, deltas, replaced: false };
    this.current.set(key, record);
    this.timelineOf(source.type).add(record);
    for (const { balance, id, q } of deltas) balance.setDelta(id, record.t, q);
    if (source.type === "StockReceived") this.invoices = undefined;
    return held ? [held, record] : [record];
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

  private timelineOf(type: MovementType): Timeline<StockRecord> {
    return entryOf(this.timelines, type, () => new Timeline<StockRecord>());
  }
}
