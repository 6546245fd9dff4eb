/*
 * Checks that screens fed by a `StatePublisher`'s patches end up holding what the publisher itself
 * would send afresh. A simulated screen copies the publisher's state once, then puts each later
 * patch through `applyPatch`, and its contents are compared with the publisher or the till. Other
 * cases look at which orders, meals and postings are kept as days pass, and at when the stock goes
 * out. `takePatch` hands over a change once, so a screen has to hear the patches in order and miss
 * none.
 */
import { expect, it } from "vitest";
import { draftEvent } from "../events/envelope.ts";
import { dayMs } from "../formats/days.ts";
import { compareTickets, type KitchenTicket } from "../orders/kitchen-ticket.ts";
import { ticketsOfOrder } from "../orders/order-lookup.ts";
import { Projector } from "../orders/projector.ts";
import type { AccountPosting, MealBookingStatus } from "../orders/till-state.ts";
import { todaysOrders } from "../orders/todays-orders.ts";
import { applyPatch } from "../protocol/state-patch.ts";
import { testCatalog } from "../testing/catalog.ts";
import { testDayStart, testEvent } from "../testing/events.ts";
import { restaurantLog } from "../testing/restaurant-log.ts";
import { till } from "../testing/till.ts";
import { neededBookings, neededPostings } from "./screen-needs.ts";
import { StatePublisher } from "./state-publisher.ts";

/**
 * Turns the publisher's state into the form that `applyPatch` works on: orders and tickets by id,
 * the other fields by name. The revision is copied along, because a patch names the one it builds
 * on in `base`.
 */
function heldBy(publisher: StatePublisher) {
  const { orders, tickets, ...fields } = publisher.state();
  return {
    revision: publisher.revision,
    orders: new Map(Object.entries(orders)),
    tickets: new Map<string, KitchenTicket>(tickets.map((ticket) => [ticket.ticket_id, ticket])),
    fields: new Map<string, unknown>(Object.entries(fields)),
  };
}

/**
 * A map keeps tickets in the order they arrived, so they are sorted with `compareTickets`, as
 * `state()` does, before two screens can be compared.
 */
function shownOf({ orders, tickets, fields }: ReturnType<typeof heldBy>) {
  return {
    ...Object.fromEntries(fields),
    orders: Object.fromEntries(orders),
    tickets: [...tickets.values()].sort(compareTickets),
  };
}

/** A screen that has had its `hello` now and hears every patch from here on, with one beside it that knows no `lists`. */
function screenOf(publisher: StatePublisher) {
  // Two separate copies, as `applyPatch` alters the one it is given.
  const [held, heldByOlder] = [heldBy(publisher), heldBy(publisher)];
  return {
    /** The patch. */
    hear() {
      const patch = publisher.takePatch();
      // Fails when there is no patch, so `hear` may be called only after something has changed.
      expect(patch && applyPatch(held, patch)).toBe(true);
      // This has to follow `takePatch` directly: it swaps the changes by id for the whole lists
      // that the publisher holds at this moment.
      const { lists, ...known } = publisher.withWholeLists(patch ?? { base: 0, rev: 0 });
      expect([lists, applyPatch(heldByOlder, known)]).toEqual([undefined, true]);
      return patch;
    },
    shows() {
      expect(shownOf(heldByOlder)).toEqual(shownOf(held));
      return shownOf(held);
    },
  };
}

it("sends what changed, through sends, bumps, merges and prints", () => {
  const t = till();
  const publisher = new StatePublisher(t.agent.projector);
  const screen = screenOf(publisher);
  function step<T>(work: () => T): T {
    const result = work();
    // A merge touches two orders, so two is the most that one step may send.
    expect(Object.keys(screen.hear()?.orders ?? {}).length).toBeLessThan(3);
    // The publisher leaves `printed` as an empty till has it, whatever the till has printed.
    expect(screen.shows()).toEqual({ ...t.state, printed: {} });
    return result;
  }

  // Only the first two ids get a name, as target and source of the merge. The third order stays
  // open beside them and must not be disturbed.
  const [order_id = "", from_order_id] = ["1", "2", "3"].map((table) => {
    const id = step(() => t.open({ channel: "table", table }, "BURGER"));
    step(() => t.run("sendOrder", { order_id: id }));
    return id;
  });
  const { ticket_id = "", station = "" } = t.state.tickets[0] ?? {};
  step(() =>
    t.record([
      { type: "TicketPrinted", v: 1, data: { order_id, ticket_id, printer: "grill", by_takeover: false } },
    ]),
  );
  step(() => t.run("bumpTicket", { order_id, ticket_id, station }));
  step(() => t.run("mergeTables", { order_id, from_order_id }));
  expect(publisher.takePatch()).toBeUndefined();
});

it("shows an old screen what it shows a new one: all of the open day and all that is unfinished", () => {
  const days = 12;
  const log = restaurantLog({ days, ordersPerDay: 12, troubled: true });
  // Late news of another till reaches a day that is over. Then the last day ends, and the one before is reopened.
  const late = log.splice(200, 150);
  // A set keeps first appearances in order, so the last two are the newest business days in what
  // `splice` left of the log.
  const [yesterday = "", today = ""] = [...new Set(log.map(({ business_day }) => business_day))].slice(-2);
  // Twelve days after the start, so both events are later than the days of the log; `n` puts the
  // closing before the reopening.
  const stamp = (n: number) => ({ id: `H${n}`, device_time: testDayStart + days * dayMs + n });
  const closing = { business_day: today, closed_by: "ann", unsynced_devices: [] };
  const ends = [
    testEvent(1, "DayClosed", closing, stamp(1)),
    testEvent(2, "DayOpened", { business_day: yesterday, opened_by: "ann", z: 2 }, stamp(2)),
  ];

  const projector = new Projector(testCatalog());
  const publisher = new StatePublisher(projector);
  const screen = screenOf(publisher);
  // The closing and the reopening go in one by one, so that each change of day makes a patch of
  // its own.
  for (const batch of [...inBatches(log, 40), late, ...inBatches(ends, 1)]) {
    for (const event of batch) projector.apply(event);
    screen.hear();
    const state = projector.state();
    const shown = screen.shows();
    expect(shown).toEqual(publisher.state());
    // Compared as sets, since the publisher lists orders in the order in which it took them up,
    // which may differ from the projector's.
    expect(new Set(todaysOrders(publisher.state()))).toEqual(new Set(todaysOrders(state)));
    for (const order of todaysOrders(state)) {
      expect(shown.orders[order.id]).toBe(order);
      expect(ticketsOfOrder(shown, order.id)).toEqual(ticketsOfOrder(state, order.id));
    }
  }
  expect(projector.state().business_day).toBe(yesterday);
  // The log is asked for 12 days of 12 orders, 144 in all, so staying below 60 shows that finished
  // orders of past days have left.
  expect(Object.keys(publisher.state().orders).length).toBeLessThan(60);
});

it("keeps a week of what staff still have to see to: overpaid orders, and the card tips of an open drawer", () => {
  const t = till();
  t.run("openShift", { float: 0 });
  function sell(payment: object): string {
    const order_id = t.open({}, "COLA");
    t.run("addPayment", { order_id, terminal_ref: order_id, ...payment });
    t.run("closeOrder", { order_id });
    return order_id;
  }
  const tipped = sell({ method: "card", tip: 100 });
  const untipped = sell({ method: "card" });
  const overpaid = sell({ method: "cash" });
  // Recorded as an event after the order was closed, so that 500 comes on top of a bill already
  // paid in cash.
  t.record([
    draftEvent("PaymentAdded", {
      order_id: overpaid,
      payment_id: "late",
      method: "card",
      amount: 500,
      at_table: true,
    }),
  ]);
  for (let day = 1; day <= 9; day++) {
    t.run("closeDay", { approved_by: "Max" });
    t.now += dayMs;
    t.run("openDay");
    // A new publisher each day shows what its constructor picks from the whole state, without any
    // patches.
    const shown = Object.keys(new StatePublisher(t.agent.projector).state().orders);
    // Day 1 shows all three orders, days 2 to 7 the untipped and the overpaid one, days 8 and 9
    // none.
    expect(shown).toEqual([tipped, untipped, overpaid].filter((id) => day < 2 || (day < 8 && id !== tipped)));
  }
});

/**
 * Keeps the order; the last batch may be shorter, and an empty list gives no batches. Five entries
 * by two give batches of 2, 2 and 1. `size` must be above zero.
 */
function inBatches<T>(list: readonly T[], size: number): T[][] {
  return Array.from({ length: Math.ceil(list.length / size) }, (_, n) =>
    list.slice(n * size, (n + 1) * size),
  );
}

it("sends the stock after the sales that changed it, once for all", () => {
  const t = till();
  const publisher = new StatePublisher(t.agent.projector);
  for (let sale = 0; sale < 2; sale++) {
    t.open({}, "BURGER");
    expect(Object.keys(publisher.takePatch({ stockLater: true })?.set ?? {})).toEqual(["event_count"]);
  }
  // No order has changed since the last patch, so the stock goes despite `stockLater`. It was not
  // noted as sent while it was held back, so one patch covers both sales.
  expect(publisher.takePatch({ stockLater: true })?.set).toEqual({ stock: t.state.stock });
  expect(publisher.takePatch()).toBeUndefined();
});

it("sends only the meals and postings that change, wherever in the list they stand", () => {
  const projector = new Projector(testCatalog());
  const publisher = new StatePublisher(projector);
  const screen = screenOf(publisher);
  const meal = {
    resident: "R1",
    estate: "Oaks",
    date: "2024-03-09",
    option: "A",
    service: "eat_in",
  } as const;
  let events = 0;
  function send(type: "MealBooked" | "MealCollected" | "AccountPosted", id: string, at = 0) {
    const n = ++events;
    const posting = { posting_id: id, account: "a", name: "Ann", kind: "charge", amount: 1 } as const;
    // Carries the fields of all three event types at once, so that one helper can build any of
    // them.
    const data = { ...meal, ...posting, booking_id: id, daypart: "lunch", by: "ann" } as const;
    projector.apply(testEvent(n, type, data, { id: `${at}/${n}`, device_time: testDayStart + at }));
    const { lists } = screen.hear() ?? {};
    expect(screen.shows()).toEqual(publisher.state());
    return lists;
  }
  for (const at of [1, 2, 4, 5]) send("MealBooked", `B${at}`, at);
  // B3 arrives fifth but is stamped 3, so its id `3/5` falls between `2/2` and `4/3`. Only the
  // entry that was put in goes out, not those behind it.
  expect(send("MealBooked", "B3", 3)).toEqual({ meal_bookings: { B3: expect.anything() } });
  // Collecting replaces the entry by a new object with the same id. The old one yields B2 as null
  // and the new one B2 as the entry; the later pair wins, so the screen sees a change and no
  // removal.
  expect(send("MealCollected", "B2", 6)).toEqual({
    meal_bookings: { B2: expect.objectContaining({ status: "collected" }) },
  });
  expect(send("AccountPosted", "P1", 6)).toEqual({ account_postings: { P1: expect.anything() } });
  expect(publisher.state().meal_bookings?.map(({ id }) => id)).toEqual(["B1", "B2", "B3", "B4", "B5"]);
});

const days = { business_day: "2024-03-05", closed_days: ["2024-03-03", "2024-03-04"] };

it("keeps earlier meals only while they are owed, and postings while head office's balances lack them", () => {
  const meal = {
    resident: "R1",
    estate: "Oaks",
    daypart: "lunch",
    option: "A",
    service: "eat_in",
    at: 0,
  } as const;
  const booking = (date: string, status: MealBookingStatus) => ({
    ...meal,
    id: `${date} ${status}`,
    date,
    status,
  });
  const bookings = [
    booking("2024-03-03", "collected"),
    booking("2024-03-03", "booked"),
    booking("2024-03-04", "collected"),
    booking("2024-03-09", "cancelled"),
  ];
  // Only the meal collected on 2024-03-03 goes. The one still booked for that day is owed, and the
  // other two are dated on the last closed day or later.
  expect(neededBookings(days, bookings)).toEqual(bookings.slice(1));

  const posting = (seq: number, date: string): AccountPosting => ({
    ...{
      id: `P${seq}`,
      account: "A",
      kind: "charge",
      amount: 100,
      device: "till-1",
      seq,
      at: Date.parse(date),
    },
  });
  const postings = [posting(1, "2024-03-01"), posting(2, "2024-03-04T10:00Z"), posting(3, "2024-03-01")];
  const counted = (vv: Record<string, number>) => testCatalog({ hq: { accounts: { vv } } });
  // Head office has counted till-1 up to 2. P1 is counted and old, so it goes; P2 is counted but
  // was made on the last closed day; P3 is old but not yet counted.
  expect(neededPostings(days, counted({ "till-1": 2 }), postings)).toEqual(postings.slice(1));
  // Without balances from head office nothing counts as included, so every posting stays.
  expect(neededPostings(days, testCatalog(), postings)).toEqual(postings);
});
