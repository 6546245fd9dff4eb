// Builders of envelopes for tests. Ids rise with every envelope that a stamper makes, as real ones do.

import type { Catalog } from "../catalog/catalog.ts";
import type { EventDraft, EventEnvelope, StoreEvent } from "../events/envelope.ts";
import type { EventType } from "../events/event-schemas.ts";
import type { Payload } from "../events/payloads.ts";
import type { LineItem } from "../menu/line-item.ts";
import { Projector } from "../orders/projector.ts";
import type { TillState } from "../orders/till-state.ts";
import { testCatalog } from "./catalog.ts";

export const testDay = "2024-03-04";
/** 10:00 on that Monday in Johannesburg. */
export const testDayStart = Date.UTC(2024, 2, 4, 8);

export type Stamp = Partial<Omit<EventEnvelope, "type" | "data">>;

/** Sorts by `n`, and before every id that `ulid` makes today. */
export function testEventId(n: number): string {
  return String(n).padStart(26, "0");
}

/** Event `n` of a log: `n` gives its id, its sequence number and its second of the test day. */
export function testEvent<T extends EventType>(n: number, type: T, data: Payload<T>, stamp: Stamp = {}) {
  return {
    id: testEventId(n),
    device: "till-1",
    seq: n,
    type,
    v: 1,
    store: "store-1",
    business_day: testDay,
    device_time: testDayStart + n * 1000,
    cfg: 1,
    data,
    sig: "",
    ...stamp,
  };
}

/** A log under construction, numbered in the order of writing. */
export class TestLog {
  readonly events: StoreEvent[] = [];

  add<T extends EventType>(type: T, data: Payload<T>, stamp?: Stamp): StoreEvent {
    // The compiler cannot see that a type with its own payload is a member of the union.
    const event = testEvent(this.events.length + 1, type, data, stamp) as StoreEvent;
    this.events.push(event);
    return event;
  }

  /** The state that the log folds into so far. */
  state(catalog: Catalog = testCatalog()): TillState {
    return foldEvents(this.events, catalog).state();
  }

  /** Stamps what a command returned; a draft's preset id is kept. */
  addDrafts(drafts: readonly EventDraft[], stamp?: Stamp): StoreEvent[] {
    return drafts.map(({ type, data, id }) => this.add(type, data, id ? { ...stamp, id } : stamp));
  }
}

export function foldEvents(events: Iterable<EventEnvelope>, catalog: Catalog = testCatalog()): Projector {
  const projector = new Projector(catalog);
  for (const event of events) projector.apply(event);
  return projector;
}

export function testItem(
  price: number,
  stations: string[] = ["kitchen"],
  rest: Partial<LineItem> = {},
): LineItem {
  const name = rest.name ?? "Item";
  return {
    sku: "ITEM",
    name,
    kind: "item",
    unit_price: price,
    vat_rate: 0.15,
    stations,
    build: name,
    ...rest,
  };
}

/** A counter order, unless `rest` says otherwise. */
export function testOpening(
  order_id: string,
  rest: Partial<Payload<"OrderOpened">> = {},
): Payload<"OrderOpened"> {
  return {
    order_id,
    number: 1,
    channel: "counter",
    payment_flow: "pay_first",
    service: "collection",
    ...rest,
  };
}
