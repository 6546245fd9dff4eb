/*
 * Folds logs of events into a projector's state and compares it with what another route to the
 * same events gives: another order of arrival, a snapshot with the rest of the log, or a scan of a
 * copy. Generated logs cover the broad properties, and short logs written by hand pin down single
 * rules on damaged envelopes, business days and facts that several events contend for. A seed
 * drives both the generated log and the dice that disturb it, so a failing run can be repeated
 * from its seed.
 */
import fc from "fast-check";
import { describe, expect, it } from "vitest";
import type { StoreEvent } from "../events/envelope.ts";
import { testCatalog } from "../testing/catalog.ts";
import { foldEvents, TestLog, testDay, testEvent, testItem, testOpening } from "../testing/events.ts";
import { OrderLog } from "../testing/order-log.ts";
import { restaurantLog } from "../testing/restaurant-log.ts";
import { Dice } from "../testing/restaurant-scene.ts";
import { groupBy } from "../values/collections.ts";
import { isFinished } from "./derived-order.ts";
import { compareTickets, type KitchenTicket } from "./kitchen-ticket.ts";
import { ordersOfDay, ticketsOfOrder } from "./order-lookup.ts";
import { Projector } from "./projector.ts";

const catalog = testCatalog({
  inventory: {
    locations: [{ id: "bar", name: "Bar" }],
    device_locations: { "till-3": "bar" },
    online_location: "bar",
  },
});
/**
 * The same store without an expediter station; the first property below draws one kitchen or the
 * other for a run.
 */
const withoutPass = { ...catalog, stations: catalog.stations.filter(({ expediter }) => !expediter) };
const troubledLog = (seed: number) => restaurantLog({ days: 3, ordersPerDay: 8, seed, troubled: true });
/**
 * A smaller seed makes a different log, not a simpler one, so shrinking would only lead away from
 * the failure.
 */
const seeds = fc.noShrink(fc.nat());

/** Every device delivers its own events in order, in batches that overtake those of the others. */
function inLateBatches(log: readonly StoreEvent[], dice: Dice): StoreEvent[] {
  const queues = [...groupBy(log, ({ device }) => device).values()];
  const arrived: StoreEvent[] = [];
  // `splice` empties the queues as it goes. A queue that has run out can still be picked and then
  // adds nothing, which is why the loop counts the events that arrived and not its rounds.
  while (arrived.length < log.length) arrived.push(...dice.pick(queues).splice(0, 1 + dice.below(40)));
  return arrived;
}

/** What the generated restaurant does not write, on so few keys that the events contend for them. */
function storeFacts(dice: Dice): StoreEvent[] {
  const log = new TestLog();
  // Six rounds draw from four keys, so at least one booking id, one posting id and one ticket id
  // come up twice in a log.
  const key = () => dice.pick(["A", "B", "C", "D"]);
  for (let round = 0; round < 6; round++) {
    // Differs from round to round, so the state shows which of the contending events won.
    const by = `staff ${round}`;
    const business_day = dice.pick(["2024-02-01", testDay]);
    const meal = { resident: by, estate: "E", date: testDay, daypart: "lunch", option: "A", by } as const;
    log.add("MealBooked", { ...meal, booking_id: key(), service: "eat_in" });
    // Its key is drawn anew, so it may name a booking that is made later or not at all.
    log.add(dice.pick(["MealCollected", "MealBookingCancelled"] as const), { booking_id: key(), by });
    log.add("AccountPosted", { posting_id: key(), account: by, name: "", kind: "charge", amount: 1, by });
    log.add("TicketPrinted", { order_id: "A", ticket_id: key(), printer: by, by_takeover: false });
    log.add("DayOpened", { business_day, opened_by: by, z: dice.chance(0.5) ? 1 + round : undefined });
    log.add("DayClosed", { business_day, closed_by: by, unsynced_devices: [] });
  }
  // Sets these ids apart from those of the generated log they are joined with: a second event with
  // a known id would be dropped as a repeat.
  return log.events.map((event) => ({ ...event, id: `F${event.id}` }));
}

function expectInOrder(tickets: KitchenTicket[]): void {
  // Sorts a copy, because `sort` works in place and the list would otherwise be compared with
  // itself.
  expect(tickets).toEqual([...tickets].sort(compareTickets));
}

describe("any log of several tills", () => {
  it("folds into the same state in any order of arrival, with states taken on the way", () => {
    fc.assert(
      fc.property(seeds, fc.boolean(), fc.boolean(), (seed, inBatches, hasPass) => {
        const dice = new Dice(seed);
        const log = [...troubledLog(seed), ...storeFacts(dice)];
        const kitchen = hasPass ? catalog : withoutPass;
        const projector = new Projector(kitchen);
        // Shuffled arrival also delivers the first 20 events twice. The repeats must leave no
        // trace, not even in the event count, since the reference below folds the log once.
        for (const event of inBatches
          ? inLateBatches(log, dice)
          : dice.shuffled([...log, ...log.slice(0, 20)])) {
          projector.apply(event);
          // A state taken midway must not go stale: whatever the projector keeps from it has to
          // follow the events that come after.
          if (dice.chance(0.3)) projector.state();
          if (dice.chance(0.1)) expectInOrder(projector.state().tickets);
        }
        const state = projector.state();
        expect(state).toEqual(foldEvents(log, kitchen).state());
        // Both folds could turn away the same events and still agree, so this makes sure that none
        // was turned away.
        expect(state.quarantined).toEqual([]);
        expectInOrder(state.tickets);
        const finished = Object.values(state.orders).filter(isFinished);
        expect(projector.finishedOrderIds()).toEqual(finished.map(({ id }) => id).sort());
      }),
      { numRuns: 60 },
    );
  });

  it("folds into the same stock and cash from a snapshot and the rest as from the whole log", () => {
    // A snapshot holds neither sale lines nor open shifts: the running day's are folded again.
    const isFoldedAgain = (event: StoreEvent, cut: StoreEvent) =>
      event.id >= cut.id || (event.business_day === cut.business_day && !event.type.startsWith("Stock"));
    fc.assert(
      fc.property(seeds, fc.nat(), fc.boolean(), (seed, place, midCount) => {
        const log = troubledLog(seed);
        // A count's lines are older than its event, so a cut at the event falls between them.
        const cuts = midCount ? log.filter(({ type }) => type === "StockCounted") : log;
        const cut = new Dice(place).pick(cuts);
        const rest = log.filter((event) => isFoldedAgain(event, cut));
        // Sales that `rest` will fold again, under the ids that the stock knows them by. The
        // snapshot has to be told of them, or they would count twice. Other events add a mere
        // `false`, which matches no id.
        const sales = new Set(
          rest.map((event) => event.type === "LineAdded" && `sale:${event.data.line_id}`),
        );
        const whole = foldEvents(log, catalog);
        // The round trip through text leaves what a stored snapshot would hold, and nothing shared
        // with `whole`.
        const stock = JSON.parse(JSON.stringify(whole.stock.foldAt(cut.device_time, (id) => sales.has(id))));
        // Starts the count at the events that are skipped: of 300 with 120 folded again it starts
        // at 180 and ends at 300, like the whole log's.
        const resumed = new Projector(catalog, { events: log.length - rest.length, unknown: 0, stock });
        for (const event of rest) resumed.apply(event);

        // Compares what a resumed projector can know. Orders are narrowed to the running day,
        // because those of earlier days were not all folded again.
        const [ours, theirs] = [resumed, whole].map((projector) => {
          const { business_day, event_count, stock, cash, attendance, orders } = projector.state();
          return {
            business_day,
            event_count,
            stock,
            cash,
            on: attendance?.on,
            orders: ordersOfDay({ orders }, business_day),
          };
        });
        expect(ours).toEqual(theirs);
      }),
      { numRuns: 60 },
    );
  });

  it("changes nothing in place that it handed out, and names every order that it replaced", () => {
    const projector = new Projector(catalog);
    for (const event of troubledLog(7)) {
      // Copies the two containers and leaves `printed` out, so the check is on the orders and
      // tickets themselves and on the other fields, not on whether those containers are kept.
      const { orders, tickets, printed, ...rest } = projector.state();
      const before = { orders: { ...orders }, tickets: [...tickets], ...rest };
      const written = JSON.stringify(before);
      projector.apply(event);
      const state = projector.state();
      expect(JSON.stringify(before)).toBe(written);
      // Goes by identity, so a new order counts as replaced, and so does one rebuilt with equal
      // contents.
      const replaced = Object.keys(state.orders).filter((id) => state.orders[id] !== before.orders[id]);
      // Expects this event's orders alone, so taking the ids must also clear them for the next
      // round.
      expect(projector.takeChangedOrderIds().sort()).toEqual(replaced.sort());
    }
  });

  it("answers lookups from its indexes as a scan of a copy does", () => {
    const state = foldEvents(troubledLog(7)).state();
    // Indexes are found by the identity of `orders`. The clone has another object there, so its
    // lookups scan.
    const copy = structuredClone(state);
    // Without this, two empty lists would pass as equal.
    expect(ordersOfDay(state, testDay)).toHaveLength(8);
    expect(ordersOfDay(state, testDay)).toEqual(ordersOfDay(copy, testDay));
    for (const id of Object.keys(state.orders))
      expect(ticketsOfOrder(state, id)).toEqual(ticketsOfOrder(copy, id));
  });
});

describe("intake", () => {
  const { events } = new OrderLog().open().line("L1", testItem(100));
  const line = testEvent(9, "LineAdded", {
    order_id: "A",
    line_id: "L2",
    qty: 1,
    item: testItem(5, [], { sku: "COLA" }),
  });

  it.each([
    ["an unknown type", { ...line, type: "Teleported" }, { unknown_events: 1 }],
    ["a bad payload", { ...line, data: { ...line.data, qty: 0 } }, { quarantined: [line.id] }],
    ["no time", { ...line, device_time: Number.NaN }, { quarantined: [line.id] }],
  ])("counts an event with %s once and changes nothing else", (_, envelope, trace) => {
    const projector = foldEvents(events);
    // The sound line has the same id as the bad envelope and is refused: an event that was turned
    // away still uses up its id.
    expect([projector.apply(envelope), projector.apply(line)]).toEqual([true, false]);
    expect(projector.state()).toEqual({ ...foldEvents(events).state(), event_count: 3, ...trace });
    // With nothing applied in between, the same object comes back.
    expect(projector.state()).toBe(projector.state());
  });

  it("quarantines an envelope whose id or day is no text", () => {
    // Parsed from text to get past the types. An object whose `toString` is a number throws when
    // it is turned into a string.
    const damaged = JSON.parse('[{"id":{"toString":1}},{"business_day":7}]');
    const projector = foldEvents(events);
    for (const stamp of damaged) projector.apply({ ...line, ...stamp });
    // An id that is no text is listed as its JSON. The expected order is not that of arrival,
    // where the damaged id came first.
    const quarantined = [line.id, '{"toString":1}'];
    expect(projector.state()).toEqual({ ...foldEvents(events).state(), event_count: 4, quarantined });
  });

  it("survives what the schemas leave untested", () => {
    const hostile = JSON.parse('{"source":"mrd","display":{"toString":1},"ref":"r1","name":{"toString":1}}');
    // Assigned as a key on an ordinary object, this would set the prototype and the order would be
    // missing from `Object.keys`.
    const order_id = "__proto__";
    const log = new OrderLog().open(order_id, { external: hostile, customer: hostile });
    log.line("L1", testItem(100), { order_id }).send(["L1"], { order_id });
    log.add("TableLockTaken", { table: "__proto__", by: "till-1", until: 1 });
    log.add("DayOpened", { business_day: testDay, opened_by: "Ann", z: 1e15 });
    const { orders, locks, tickets } = log.state();
    expect([...Object.keys(orders), ...Object.keys(locks), tickets[0]?.label]).toEqual([
      order_id,
      "__proto__",
      "r1",
    ]);
  });
});

describe("business days", () => {
  // The default time is the number of events so far, so each call is later than the ones before it
  // unless a time is given.
  const open = (log: OrderLog, business_day: string, z?: number, device_time = log.events.length) =>
    log.add("DayOpened", { business_day, opened_by: "Ann", z }, { device_time });
  const close = (log: OrderLog, business_day: string, rest = {}) =>
    log.add(
      "DayClosed",
      { business_day, closed_by: "Ann", unsynced_devices: [], ...rest },
      { device_time: log.events.length },
    );

  it("shows the latest open day and the last seven closed ones", () => {
    const log = new OrderLog();
    const days = Array.from({ length: 10 }, (_, index) => `2024-03-1${index}`);
    for (const day of days) open(log, day);
    for (const day of days.slice(0, 8)) close(log, day);
    // Days 10 to 17 are closed, and the last seven of them are 11 to 17. Of the open days 18 and
    // 19 the later one runs.
    expect(log.state()).toMatchObject({ business_day: "2024-03-19", closed_days: days.slice(1, 8) });
  });

  it("reopens a day only by an open that is later than its close", () => {
    const log = new OrderLog();
    open(log, testDay);
    // The close is added first, as an argument, and this open gets its very time. Equal is not
    // later, so the day stays closed until the open after it.
    open(log, testDay, undefined, close(log, testDay).device_time);
    expect(log.state().business_day).toBeNull();
    open(log, testDay);
    expect(log.state()).toMatchObject({ business_day: testDay, closed_days: [] });
    expect(log.state()).not.toHaveProperty("day_z");
  });

  const flash = { z: 1, gross: 70, unsold: [], top: [{ name: "Tea", qty: 2, sales: 70 }], bottom: [null] };
  // Recorded totals win over the flash, 5 against 70. From the flash, Tea becomes its quantity and
  // sales, and the null entry is passed over.
  it.each([
    ["its totals", { totals: { gross: 5 }, flash }, { z: 3, base: { gross: 5 } }],
    ["its flash", { flash }, { z: 3, base: { gross: 70, items: { Tea: [2, 70] } } }],
    ["neither", {}, { z: 3 }],
  ])("bases a later Z on the close before it: %s", (_, recorded, entry) => {
    const log = new OrderLog();
    close(log, testDay, recorded);
    open(log, testDay, 3);
    // Strict, so a close with neither must leave out `base` altogether instead of setting it to
    // undefined.
    expect(log.state().day_z).toStrictEqual({ [testDay]: entry });
  });
});

describe("store-wide facts", () => {
  it("lets the first print, posting and booking decide, and the latest mark and lock", () => {
    const log = new OrderLog();
    const meal = { resident: "R1", estate: "E", date: testDay, daypart: "lunch", service: "eat_in" } as const;
    for (const [by, option] of [
      ["first", "A"],
      ["latest", "B"],
    ] as const) {
      log.add("TicketPrinted", { order_id: "A", ticket_id: "T", printer: by, by_takeover: false });
      log.add("AccountPosted", { posting_id: "P", account: by, name: "", kind: "payment", amount: 1, by });
      log.add("MealBooked", { ...meal, booking_id: "B", option, by });
      log.add("AvailabilitySet", { code: "STEAK", available: by === "first", by });
      log.add("TableLockTaken", { table: "4", by, until: 1 });
    }
    log.add("MealCollected", { booking_id: "B", by: "" });
    log.add("MealBookingCancelled", { booking_id: "B", by: "" });
    // Folds the log forwards and backwards: the winner must follow from the events' own stamps,
    // not from which came last.
    for (const events of [log.events, [...log.events].reverse()]) {
      expect(foldEvents(events).state()).toMatchObject({
        printed: { T: "first" },
        account_postings: [{ id: "P", account: "first", device: "till-1", seq: 2 }],
        meal_bookings: [{ id: "B", option: "A", status: "collected" }],
        unavailable: ["STEAK"],
        avail_marks: { STEAK: { by: "latest" } },
        locks: { 4: { by: "latest" } },
      });
    }
  });

  it("reports two running orders of one day at one table until one of them is closed", () => {
    const log = new OrderLog().open("B", { table: "4" }).open("A", { table: "4" }).open("C", { table: "5" });
    // Same table but another business day, so it takes no part in the conflict.
    log.add("OrderOpened", testOpening("yesterday's", { table: "4" }), { business_day: "2024-03-03" });
    const projector = foldEvents(log.events);
    expect(projector.state().conflicts).toEqual(
      ["A", "B"].map((order_id) => ({ order_id, kind: "table_double_booked" })),
    );
    // Closing B clears the report on A too, since a conflict needs two running orders.
    projector.apply(log.add("OrderClosed", { order_id: "B" }));
    expect(projector.state().conflicts).toEqual([]);
  });
});
