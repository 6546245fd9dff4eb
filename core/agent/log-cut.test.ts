// Whatever the cut, the state answers like that of the whole log.
import fc from "fast-check";
import { expect, test } from "vitest";
import { CustomerBook } from "../customers/customer-book.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import { allVoucherCodes, type VoucherCodes } from "../orders/order-lookup.ts";
import { Projector, type ProjectorBase } from "../orders/projector.ts";
import { askedState } from "../testing/asked-state.ts";
import { testCatalog } from "../testing/catalog.ts";
import { restaurantLog } from "../testing/restaurant-log.ts";
import { type TestTill, till } from "../testing/till.ts";
import { isRecord } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import { cutLog, type LogCut, liesBehind, nextCutPlace } from "./log-cut.ts";

const accounts = ["oaks", "elms"].map((id) => ({ id, name: id, balance: 0 }));
const catalog = testCatalog({
  inventory: { locations: [{ id: "bar", name: "Bar" }], device_locations: { "till-2": "bar" } },
  hq: { accounts: { list: accounts, vv: { "till-2": 900 } } },
});

/**
 * Without a base the events are the whole history. With one they must be what a cut kept plus all
 * that came after it, since the base holds only sums for the events that were dropped.
 */
function fold(events: readonly EventEnvelope[], base?: ProjectorBase): Projector {
  const projector = new Projector(catalog, base);
  for (const event of events) projector.apply(event);
  return projector;
}

/** As a device does that reads its log in parts and cuts it as it goes. */
function readInParts(log: readonly EventEnvelope[], atOnce: number) {
  // Undefined until ten closed days have been read. Until then the events simply pile up and are
  // folded without a base.
  let cut: LogCut | undefined;
  let events: EventEnvelope[] = [];
  for (let from = 0; from < log.length; from += atOnce) {
    events = [...events, ...log.slice(from, from + atOnce)];
    const place = nextCutPlace(events, cut?.day);
    if (!place) continue;
    // Includes what the previous cut kept. Those events are not in the sums of its base, so
    // folding them on that base counts each event once.
    const behind = events.filter((event) => liesBehind(event, place));
    // The trip through JSON leaves only what a stored cut could hold: a Map or Set in it would
    // come back empty, and the comparisons in the tests would show the loss.
    const next: LogCut = JSON.parse(
      JSON.stringify(cutLog(fold(behind, cut?.base), behind, place, cut?.base)),
    );
    cut = next;
    // From here on the dropped events exist only as sums, so a later cut can build on nothing but
    // this base and these events.
    events = [...next.kept, ...events.filter((event) => !liesBehind(event, place))];
  }
  return { cut, events };
}

function codesOf({ issued, redeemed }: VoucherCodes): string[][] {
  return [issued, redeemed].map((codes) => [...codes].sort());
}

const customersOf = (events: readonly EventEnvelope[]) =>
  new CustomerBook()
    .applyAll(events)
    .all()
    .sort((a, b) => compareText(a.customer_id, b.customer_id));

/**
 * The data stays the same, posting_id included, so two events tell of one posting. The added "+"
 * gives the copy an id that sorts right after its original.
 */
function recordedAgain<Event extends EventEnvelope>(event: Event): Event {
  return { ...event, id: `${event.id}+`, device: "till-3" };
}

const orderOf = ({ data }: EventEnvelope) => (isRecord(data) ? data.order_id : undefined);

test("the last days on top of a cut answer like the whole log, also when a sale comes late", () => {
  const logs = fc.noShrink(
    fc.record({ seed: fc.integer({ min: 1, max: 1e6 }), atOnce: fc.integer({ min: 500, max: 4000 }) }),
  );
  fc.assert(
    fc.property(logs, ({ seed, atOnce }) => {
      const traded = restaurantLog({ days: 34, ordersPerDay: 6, seed, troubled: true, office: true });
      // Some drawers are never cashed up, and a till that stood in has recorded what was charged again.
      const log = traded
        .filter(({ type, id }) => type !== "DrawerCounted" || !id.endsWith("3"))
        .flatMap((event) => [event, ...(event.type === "AccountPosted" ? [recordedAgain(event)] : [])]);
      const { cut, events } = readInParts(log, atOnce);
      const day = cut?.day ?? "";
      // Proves that something was cut. Without a cut, events would be the whole log and the
      // comparisons below would hold trivially.
      expect(events.length).toBeLessThan(log.length * 0.75);
      const [state, whole] = [fold(events, cut?.base).state(), fold(log).state()];
      expect(askedState(state, catalog, day)).toEqual(askedState(whole, catalog, day));
      // The customer book gets no base, so every save that still shows in a record must be among
      // the kept events.
      expect(customersOf(events)).toEqual(customersOf(log));
      expect(codesOf(allVoucherCodes(state))).toEqual(codesOf(allVoucherCodes(whole)));

      const sale = log.find(({ type, data }) => type === "OrderOpened" && data.channel === "counter");
      const isLate = (event: EventEnvelope) => sale !== undefined && orderOf(event) === orderOf(sale);
      // This cut is made without any event of the sale. Leaving those out shifts the borders of
      // the parts, so its day can differ from the first cut's and is read again below.
      const onTime = readInParts(
        log.filter((event) => !isLate(event)),
        atOnce,
      );
      // The sale's events come last in spite of their old ids, on top of sums that were made
      // without them.
      const later = fold([...onTime.events, ...log.filter(isLate)], onTime.cut?.base).state();
      const laterDay = onTime.cut?.day ?? "";
      expect(askedState(later, catalog, laterDay)).toEqual(askedState(whole, catalog, laterDay));
    }),
    { numRuns: 5 },
  );
});

// The order is made and cancelled on the 13th but paid on the 14th, so its opening lies behind the
// cut and its payment after it.
test("money that was booked the day after still has its order when the log is cut between the two", () => {
  const shop = till({}, { dayOpen: false });
  const log: EventEnvelope[] = [];
  const run = (...command: Parameters<TestTill["run"]>) => log.push(...shop.run(...command));
  const order = { source: "app", ref: "A1", customer: { address: "1 Main Rd" }, lines: [{ sku: "BURGER" }] };
  for (let day = 11; day <= 20; day++) {
    run("openDay", { business_day: `2024-03-${day}` });
    if (day === 13) run("ingestAggregatorOrder", { ...order, payment_flow: "pay_last" });
    const [order_id] = Object.keys(shop.state.orders);
    if (day === 13) run("setDeliveryStatus", { order_id, status: "out" });
    if (day === 13) run("setAggregatorStatus", { order_id, status: "cancelled" });
    if (day === 14) run("addPayment", { order_id, method: "cash" });
    run("closeDay");
  }
  const { cut, events } = readInParts(log, log.length);
  // Ten days are closed, the 11th to the 20th, and seven of them stay: index 10 - 7 = 3 is the
  // 14th.
  expect(cut?.day).toBe("2024-03-14");
  expect(fold(events, cut?.base).state().orders).toEqual(shop.state.orders);
});
