/*
 * Builds short event histories and checks which kitchen tickets, ready times and labels come out
 * of them. A test opens an order in an OrderLog, adds lines, sends them, and then adds what
 * happens in the kitchen, at the till or at the end of the day. The order of these calls is part
 * of each case, because a bump, recall or collection is weighed against the sends before it. Where
 * the clock matters instead, a device_time is passed along with the event. The tables of cases
 * further down vary one fact at a time around the same steak order.
 */
import { describe, expect, it } from "vitest";
import { addDays, dayMs, hourMs, minuteMs } from "../formats/days.ts";
import { testDay, testDayStart, testItem, testOpening } from "../testing/events.ts";
import { OrderLog } from "../testing/order-log.ts";
import type { OrderOpening } from "./derived-order.ts";
import { ticketLabel } from "./ticket-label.ts";

const order_id = "A";
/**
 * The route names the make station twice. Only the first visit to a station counts, so this pizza
 * goes to make, then to the oven.
 */
const pizza = testItem(9000, ["make", "oven", "make"], { kind: "pizza", name: "Margherita" });
const steak = testItem(15000, ["grill"]);

const ticketsAt = (log: OrderLog, station: string) =>
  log.state().tickets.filter((ticket) => ticket.station === station);
/**
 * Without a ticket_id the bump covers each ticket the station has from this order up to that
 * moment.
 */
const bump = (log: OrderLog, station: string, ticket_id?: string) =>
  log.add("TicketBumped", { order_id, station, by: "Cal", ticket_id });
const closeDay = (log: OrderLog, business_day: string, device_time: number) =>
  log.add("DayClosed", { business_day, closed_by: "Ann", unsynced_devices: [], z: 1 }, { device_time });

describe("routes", () => {
  it("passes a line from station to station until the order is ready", () => {
    const log = new OrderLog()
      .open()
      .line("pizza", pizza)
      .line("steak", steak)
      .line("cola", testItem(20, []));
    // The pass lists the lines in the order of this array, not in the order in which they were
    // added. The cola has no station, so it shows up on the pass alone.
    const send = log.send(["cola", "steak", "pizza"]);
    expect(log.state().tickets).toMatchObject([
      { ticket_id: `${send.id}:grill`, lines: [{ line_id: "steak" }] },
      { station: "make", next: ["oven"], lines: [{ kind: "pizza", name: "Margherita" }] },
      { station: "oven", waiting_for: ["make"], ready: 0 },
      { station: "pass", lines: [{ line_id: "cola" }, { line_id: "steak" }, { line_id: "pizza" }] },
    ]);

    const made = bump(log, "make");
    expect(log.state().tickets.map(({ station }) => station)).toEqual(["grill", "oven", "pass", "make"]);
    // With its only earlier station done, the oven waits for nobody: waiting_for and ready are
    // gone, and the bump at make becomes its time of arrival.
    const [oven] = ticketsAt(log, "oven");
    expect([oven?.waiting_for, oven?.ready, oven?.arrived_at]).toEqual([
      undefined,
      undefined,
      made.device_time,
    ]);

    bump(log, "oven");
    // The grill is still busy, so there is no ready_at. The strict comparison would also notice
    // the key with an undefined value.
    expect(log.order().kitchen).toStrictEqual({ sent_at: send.device_time });
    const grilled = bump(log, "grill");
    bump(log, "pass");
    // The time is the grill's, the last cooking station to finish. The later bump at the pass does
    // not move it, as an expediter's ticket counts only when there is no cooking at all.
    expect(log.order().kitchen?.ready_at).toBe(grilled.device_time);
  });

  it("routes a deal slot by slot, shows a voided line, and drops a voided order", () => {
    const log = new OrderLog()
      .open()
      .line("deal", testItem(100, [], { kind: "deal", slots: [steak, pizza] }));
    log.send(["deal"]);
    log.add("LineVoided", { order_id, line_id: "deal", reason: "Burnt" });
    // The slots are numbered from 0: the steak is slot 0 and goes to the grill, so make sees only
    // slot 1. Voiding the deal voids its slots but leaves the ticket in place.
    expect(ticketsAt(log, "make")[0]?.lines).toStrictEqual([
      {
        line_id: "deal",
        qty: 1,
        build: "Margherita",
        kind: "pizza",
        name: "Margherita",
        voided: true,
        slot: 1,
      },
    ]);
    log.add("OrderVoided", { order_id, reason: "Left", approved_by: "Ann" });
    expect(log.state().tickets).toEqual([]);
  });

  it("waits for no dish that was voided", () => {
    const log = new OrderLog()
      .open()
      .line("pizza", pizza)
      .line("bread", testItem(20, ["oven"]));
    log.send(["pizza", "bread"]);
    // The bread needs nothing from make, so one of the two dishes is ready for the oven while the
    // pizza is awaited.
    expect(ticketsAt(log, "oven")).toMatchObject([{ waiting_for: ["make"], ready: 1 }]);
    const voidLine = (line_id: string) => log.add("LineVoided", { order_id, line_id, reason: "Mistake" });
    voidLine("pizza");
    // Only the bread is left to bake, and no station comes before the oven on its route.
    expect(ticketsAt(log, "oven")[0]).not.toHaveProperty("waiting_for");
    // It has nothing to make, and hears of it once the make line has seen it.
    voidLine("bread");
    expect(ticketsAt(log, "oven")).toMatchObject([{ waiting_for: ["make"], ready: 0 }]);
  });

  it("bumps the named ticket, or else every earlier one of the station, until a recall", () => {
    const log = new OrderLog().open();
    const sendSteak = (id: string) => log.line(id, steak).send([id]);
    const bumped = () =>
      ticketsAt(log, "grill").flatMap((ticket) => (ticket.bumped ? ticket.lines[0]?.line_id : []));
    sendSteak("1");
    // This bump names the second ticket, so the first, though sent earlier, stays open.
    bump(log, "grill", `${sendSteak("2").id}:grill`);
    expect(bumped()).toEqual(["2"]);
    bump(log, "grill");
    sendSteak("3");
    // The third steak was sent after the general bump and is therefore untouched by it.
    expect(bumped()).toEqual(["1", "2"]);
    log.add("TicketRecalled", { order_id, station: "grill", by: "Cal" });
    expect(bumped()).toEqual([]);
  });

  it("has no work again when another till's earlier send of the same food is heard of", () => {
    const log = new OrderLog().open().line("steak", steak).line("second", steak);
    log.send(["steak"]);
    // The second send has no line of its own to release, so its id is added to the ticket of the
    // first. A bump that names either one finishes the same steak.
    bump(log, "grill", `${log.send(["steak"]).id}:grill`);
    expect(ticketsAt(log, "grill")).toMatchObject([{ bumped: true }]);
    // But what it sent beside it is another ticket, and the steak may still be on the fire.
    log.send(["steak", "second"]);
    log.add("TicketRecalled", { order_id, station: "grill", by: "Cal" });
    const [, second] = ticketsAt(log, "grill");
    bump(log, "grill", second?.ticket_id);
    // The third send released "second" and so has its own ticket. Bumping that one leaves the
    // steak as the recall left it.
    expect(ticketsAt(log, "grill")).toMatchObject([{ bumped: false }, { bumped: true }]);
  });
});

describe("the pass", () => {
  const passOf = (log: OrderLog) => ticketsAt(log, "pass").map(({ lines }) => lines[0]?.line_id);

  it("makes an order of drinks ready, which no other station sees", () => {
    const log = new OrderLog().open().line("cola", testItem(20, []));
    log.send(["cola"]);
    expect(log.order().kitchen).not.toHaveProperty("ready_at");
    // No cooking station has a ticket here, so the bump at the pass itself gives the ready time.
    const handedOver = bump(log, "pass");
    expect(log.order().kitchen?.ready_at).toBe(handedOver.device_time);
  });

  it("has nothing to do with a gift voucher", () => {
    const log = new OrderLog().open().line("gift", { ...testItem(5000, []), gift: true });
    log.send(["gift"]);
    // The voucher makes no entry for any station. Without tickets there are no kitchen times
    // either, not even sent_at.
    expect([ticketsAt(log, "pass"), log.order().kitchen]).toEqual([[], undefined]);
  });

  it("keeps what was paid for and is for a later day", () => {
    const log = new OrderLog().open("A", { promised_at: testDayStart + 2 * dayMs });
    log.add("DayOpened", { business_day: testDay, opened_by: "Ann", z: 1 });
    log.line("platter", testItem(20, [])).send(["platter"]);
    log.add("OrderClosed", { order_id });
    log.add("DayClosed", { business_day: testDay, closed_by: "Ann", unsynced_devices: [], z: 1 });
    // The order is promised two days after the start of the trading day, so closing that day does
    // not clear it. The collection does.
    expect(passOf(log)).toEqual(["platter"]);
    log.add("OrderCollected", { order_id, by: "Ann" });
    expect(passOf(log)).toEqual([]);
  });

  it("has nothing of collected orders and past days, unless it had a hand in it or gets more", () => {
    const log = new OrderLog().open();
    const openDay = (z: number) => log.add("DayOpened", { business_day: testDay, opened_by: "Ann", z });
    // Inside this test the name stands for a different helper than the one at the top: z comes
    // first, and the time defaults to one hour into the day.
    const closeDay = (z: number, business_day = testDay, device_time = testDayStart + hourMs) =>
      log.add("DayClosed", { business_day, closed_by: "Ann", unsynced_devices: [], z }, { device_time });
    openDay(1);
    log.line("fetched", steak).send(["fetched"]);
    log.add("OrderCollected", { order_id, by: "Ann" });
    expect(passOf(log)).toEqual([]);
    // Sent after the collection, this line was not part of what was fetched and needs the pass
    // again.
    log.line("more", steak).send(["more"]);
    closeDay(1);
    expect(passOf(log)).toEqual(["more"]);
    log.add("OrderClosed", { order_id });
    expect(passOf(log)).toEqual(["more"]);
    // Made after the day was closed, it has yet to be handed over.
    bump(log, "grill");
    expect(passOf(log)).toEqual(["more"]);
    closeDay(1, addDays(testDay, 1));
    // The close of the following day clears the pass, which never touched the ticket. Both grill
    // tickets stay, because the bump at the grill covered both and a station keeps what it has
    // acted on.
    expect([passOf(log), ticketsAt(log, "grill").length]).toEqual([[], 2]);
    openDay(2);
    expect(passOf(log)).toEqual(["more"]);
    // A recall is also an act of the pass, so from here both tickets stay there, even the
    // collected one and even once the day is closed again.
    log.add("TicketRecalled", { order_id, station: "pass", by: "Cal" });
    closeDay(2);
    expect(passOf(log)).toEqual(["fetched", "more"]);
  });
});

it("leaves to the next morning only what is not finished", () => {
  const log = new OrderLog().open();
  log.add("DayOpened", { business_day: testDay, opened_by: "Ann", z: 1 });
  log.line("steak", steak).send(["steak"]);
  const device_time = testDayStart + 2 * hourMs;
  log.add(
    "DayClosed",
    { business_day: testDay, closed_by: "Ann", unsynced_devices: [], z: 1 },
    { device_time },
  );
  // The day is closed but the order is not, so its ticket is kept. Closing the order is enough to
  // drop it, without another close of the day.
  expect(ticketsAt(log, "grill")).toHaveLength(1);
  log.add("OrderClosed", { order_id });
  expect(ticketsAt(log, "grill")).toEqual([]);
});

it("keeps what is paid for until a day ends after its time, though the day ended in the middle of the evening", () => {
  const promised_at = testDayStart + 5 * hourMs;
  const log = new OrderLog().open("A", { promised_at });
  log.add("DayOpened", { business_day: testDay, opened_by: "Ann", z: 1 });
  log.line("steak", steak).send(["steak"]);
  log.add("OrderClosed", { order_id });
  const closeAt = (business_day: string, device_time: number) =>
    log.add("DayClosed", { business_day, closed_by: "Ann", unsynced_devices: [], z: 1 }, { device_time });
  // This close comes an hour before the promised time and keeps the ticket. The next one comes a
  // day after that time and clears it.
  closeAt(testDay, promised_at - hourMs);
  expect(ticketsAt(log, "grill")).toHaveLength(1);
  closeAt(addDays(testDay, 1), promised_at + dayMs);
  expect(ticketsAt(log, "grill")).toEqual([]);
});

const atTen = testDayStart + 12 * hourMs;
const later = atTen + 2 * hourMs;
const ann = { order_id, by: "Ann" };
const cancelled = { order_id, source: "mrd", status: "cancelled" } as const;
// Each row gives the promised time, the number of grill tickets expected after the close, and an
// optional event. Due ten minutes before the close still counts as unfinished, due two hours
// before does not. In the row that is cancelled after the close, the cancellation is added first,
// but its device_time of an hour later decides.
it.each<[string, promised_at: number, tickets: number, happens?: (log: OrderLog) => unknown]>([
  ["due ten minutes before", atTen - 10 * minuteMs, 1],
  ["due two hours before", atTen - 2 * hourMs, 0],
  ["due later, but collected", later, 0, (log) => log.add("OrderCollected", ann)],
  [
    "due later, but delivered",
    later,
    0,
    (log) => log.add("DeliveryUpdated", { ...ann, status: "delivered" }),
  ],
  [
    "due later, of which only the first half was collected",
    later,
    1,
    (log) => log.add("OrderCollected", ann) && log.line("more", steak).send(["more"]),
  ],
  ["due later, but cancelled", later, 0, (log) => log.add("AggregatorStatusSet", cancelled)],
  [
    "due later, and cancelled only after the close",
    later,
    1,
    (log) => log.add("AggregatorStatusSet", cancelled, { device_time: atTen + hourMs }),
  ],
  [
    "due later, after a tablet with a wrong date has closed a day",
    later,
    1,
    (log) => closeDay(log, addDays(testDay, -1), atTen + 30 * dayMs),
  ],
])("as a day is closed at ten, what was paid for at noon: %s", (_, promised_at, tickets, happens) => {
  const log = new OrderLog().open("A", { promised_at }).line("steak", steak);
  log.send(["steak"]);
  log.add("OrderClosed", { order_id });
  // The extra event falls between the close of the order and the close of the day.
  happens?.(log);
  closeDay(log, testDay, atTen);
  expect(ticketsAt(log, "grill")).toHaveLength(tickets);
});

it.each([
  ["where nobody had closed it at night", 42, 43, 44],
  ["where nobody had closed it for days", 34, 34.5, 80],
  ["in Los Angeles", 19, 29.5, 31],
])("leaves no ticket of a day that ends late: %s", (_, sentAt, dueAt, closedAt) => {
  // Hours run from midnight UTC at the start of the trading day, so 42 is six in the evening of
  // the next day.
  const at = (hours: number) => Date.parse(testDay) + hours * hourMs;
  const log = new OrderLog().open("A", { promised_at: at(dueAt) }).line("steak", steak);
  log.add("OrderSent", { order_id, line_ids: ["steak"] }, { device_time: at(sentAt) });
  log.add("OrderClosed", { order_id });
  closeDay(log, testDay, at(closedAt) + minuteMs);
  expect(ticketsAt(log, "grill")).toEqual([]);
});

describe("held courses", () => {
  // The line is in course 2 and its send holds that course, so the grill gets no ticket until the
  // course is fired.
  const hold = (log: OrderLog, id: string, order = "A") =>
    log.line(id, steak, { order_id: order, course: 2 }).send([id], { order_id: order, hold_courses: [2] });
  const fire = (log: OrderLog, order = "A") => log.add("CourseFired", { order_id: order, course: 2 });
  const cooked = (log: OrderLog) =>
    ticketsAt(log, "grill").map(({ lines }) => lines.map(({ line_id }) => line_id));

  it("holds a main that is ordered after the mains were fired, and fires it alone", () => {
    const log = new OrderLog().open("A", { table: "4" });
    hold(log, "first");
    expect(cooked(log)).toEqual([]);
    fire(log);
    hold(log, "second");
    expect(log.order().lines).toMatchObject([{ fired: true }, { sent: true, fired: false }]);
    fire(log);
    fire(log);
    // The last fire finds nothing left to release and repeats the newest fire before it. That is
    // why "second" appears twice and "first" does not.
    expect(cooked(log)).toEqual([["first"], ["second"], ["second"]]);
    log.add("TableMoved", { order_id, from: "4", to: "7", by: "Ben" });
    expect(log.state().tickets[0]?.label).toBe("Table 7 · Mains");
  });

  it("takes a second send that does not hold the course for its fire: that till knew nothing of the first", () => {
    const log = new OrderLog().open("A", { table: "4" });
    hold(log, "main");
    log.line("drink", steak).send(["main", "drink"]);
    fire(log);
    // The second send releases the main together with the drink. The fire that follows adds no
    // ticket.
    expect(cooked(log)).toEqual([["main", "drink"]]);
  });

  it("has a main to make that another till's send held, whatever was bumped of that one", () => {
    const log = new OrderLog().open().line("starter", steak).line("main", steak, { course: 2 });
    log.send(["starter", "main"]);
    bump(log, "grill", `${log.send(["starter", "main"], { hold_courses: [2] }).id}:grill`);
    // The bumped send held the main, so it never covered all that the first ticket asks for, and
    // its bump does not count there.
    expect(ticketsAt(log, "grill")).toMatchObject([{ bumped: false }]);
  });

  it("fires only what was on the order at the time", () => {
    const log = new OrderLog().open().open("B");
    hold(log, "ours");
    hold(log, "theirs", "B");
    fire(log);
    // The fire came before the merge and reaches only the line that was on this order then. The
    // other line needs the second fire.
    expect(cooked(log.merge("B", "A"))).toEqual([["ours"]]);
    fire(log);
    expect(cooked(log)).toEqual([["ours"], ["theirs"]]);
  });
});

// The columns are the amount given back out of 15_000, the time of the refund relative to the
// promised time, and the status expected on the ticket. Only a full refund before that time reads
// as cancelled, though no platform cancelled anything.
it.each([
  ["in part", 14_000, -hourMs, undefined],
  ["in full before its time", 15_000, -hourMs, "cancelled"],
  ["in full after its time", 15_000, hourMs, undefined],
])(
  "tells the kitchen not to make what was ordered ahead, once it is given back: %s",
  (_, amount, late, told) => {
    const promised_at = testDayStart + dayMs;
    const log = new OrderLog().open("A", { promised_at }).line("steak", steak).pay("P1", 15_000);
    log.send(["steak"]);
    log.add("OrderClosed", { order_id });
    const refund = {
      order_id,
      refund_id: "R1",
      method: "cash",
      amount,
      reason: "Sorry",
      approved_by: "Ben",
    } as const;
    log.add("PaymentRefunded", refund, { device_time: promised_at + late });
    expect(log.state().tickets[0]?.ext_status).toBe(told);
  },
);

const customer = { name: "Zoe" };
// The first column is the label expected for an opening with these fields. A table at a QR order
// replaces the number, an external display name goes before the ref, and a phone delivery leaves
// the customer's name out while catering shows it.
it.each<[string, Partial<OrderOpening>]>([
  ["Table 4 · QR", { external: { source: "qr" }, table: "4", customer }],
  ["#1 · Catering delivery · Zoe", { external: { source: "catering" }, service: "delivery", customer }],
  ["#1 · WhatsApp", { external: { source: "whatsapp" }, channel: "whatsapp" }],
  ["MRD-77 · Zoe", { external: { source: "mrd", ref: "r1", display: "MRD-77" }, customer }],
  ["r1", { external: { source: "qr", ref: "r1" } }],
  ["Bar · Sam", { channel: "bar", table: "Sam" }],
  ["#1 · Drive-thru", { lane: "drive_thru" }],
  ["#1 · Delivery", { channel: "phone", service: "delivery", customer }],
  ["#1 · Counter", {}],
])("labels a ticket %s", (label, opening) => {
  expect(ticketLabel(testOpening("A", opening))).toBe(label);
});
