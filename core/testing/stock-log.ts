// A log of stock events for tests of the ledger, each written in one short call. A record's id is
// that of its event, unless `rest` gives one.
import type { Catalog } from "../catalog/catalog.ts";
import type { StoreEvent } from "../events/envelope.ts";
import type { EventType } from "../events/event-schemas.ts";
import type { Payload } from "../events/payloads.ts";
import { dayMs } from "../formats/days.ts";
import { buildItem } from "../menu/build-item.ts";
import type { CountLine, ReceivedLine } from "../stock/payloads.ts";
import { StockLedger } from "../stock/stock-ledger.ts";
import type { StockSnapshot } from "../stock/stock-snapshot.ts";
import { testCatalog } from "./catalog.ts";
import { type Stamp, TestLog, testDayStart, testEventId } from "./events.ts";

/**
 * Applies the events in the order given, without sorting them. A snapshot is handed to the ledger
 * before the first event.
 */
export function foldLedger(
  events: Iterable<StoreEvent>,
  catalog: Catalog,
  snapshot?: StockSnapshot,
): StockLedger {
  const ledger = new StockLedger(catalog, snapshot);
  for (const event of events) ledger.apply(event);
  return ledger;
}

export class StockLog extends TestLog {
  /** `day` counts from the test day. Logs of different days share no id, with each other or with a `TestLog`. */
  constructor(
    readonly catalog = testCatalog(),
    private readonly day = 0,
  ) {
    super();
  }

  /**
   * Id and time are worked out before the event joins the log, so they count the events already
   * there plus one. `stamp` is spread last and can replace either, for a repeated id or a late
   * clock.
   */
  override add<T extends EventType>(type: T, data: Payload<T>, stamp?: Stamp): StoreEvent {
    return super.add(type, data, { id: this.nextId, device_time: this.now, ...stamp });
  }

  /** The instant of the next event. */
  get now(): number {
    // One second per event, the first at one second past the start: the third event of day 1 comes
    // at a day and 3000 ms.
    return testDayStart + this.day * dayMs + (this.events.length + 1) * 1000;
  }

  private get nextId(): string {
    // The day in the prefix keeps apart events that have the same position in different logs.
    return `S${this.day}-${testEventId(this.events.length + 1)}`;
  }

  ledger(): StockLedger {
    // Folds the whole log anew on each call, so a ledger taken earlier does not see events added
    // since.
    return foldLedger(this.events, this.catalog);
  }

  /**
   * Every sale goes on the one order "o"; `line_id` is what tells sales apart.
   */
  sell(line_id: string, sku: string, qty = 1, stamp?: Stamp) {
    return this.add(
      "LineAdded",
      { order_id: "o", line_id, qty, item: buildItem(this.catalog, { sku }) },
      stamp,
    );
  }

  receive(lines: ReceivedLine[], rest?: Partial<Payload<"StockReceived">>) {
    // `nextId` is read before `add` lengthens the log, so it equals the id that the event is about
    // to get. The other records below rely on the same order.
    return this.add("StockReceived", { receipt_id: this.nextId, lines, by: "ann", ...rest });
  }

  count(counted: Omit<CountLine, "at">[], rest?: Partial<Payload<"StockCounted">>) {
    // Read once, so that each line, the start of the count and the event itself carry the same
    // instant.
    const { now } = this;
    const lines = counted.map((line) => ({ ...line, at: now }));
    return this.add("StockCounted", {
      count_id: this.nextId,
      kind: "full",
      lines,
      started_at: now,
      by: "ann",
      ...rest,
    });
  }

  move(code: string, qty: number, to: string) {
    return this.add("StockMoved", {
      move_id: this.nextId,
      from: "main",
      to,
      lines: [{ code, qty }],
      by: "ann",
    });
  }

  /** Of a recipe that yields 10. */
  batch(code: string, actual: number, from: string, qty: number) {
    // One batch with a yield of 10 is fixed, so an `actual` of 8 stands for a batch that came out
    // two short.
    const uses = [{ code: from, qty, location: "main" }];
    return this.add("BatchMade", {
      batch_id: this.nextId,
      code,
      batches: 1,
      yield: 10,
      actual,
      location: "main",
      uses,
      by: "ann",
    });
  }

  portion(code: string, qty: number, waste: number, outputs: Payload<"StockPortioned">["outputs"]) {
    return this.add("StockPortioned", {
      portion_id: this.nextId,
      code,
      qty,
      waste,
      from: "main",
      location: "main",
      outputs,
      by: "ann",
    });
  }
}
