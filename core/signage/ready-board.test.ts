/*
 * Checks which orders the pickup board lists, in which stage or as ready, in what order and with
 * which average wait. Two tests run commands on a till of their own and read the board after each
 * step. The others build orders and tickets by hand from one sent order of the shared `shop`, vary
 * single fields and judge them at the fixed instant `now`. `numbers` reduces a board to its order
 * numbers, and the last test reads the settings functions directly.
 */
import { expect, test } from "vitest";
import type { ReadyBoardSettings } from "../catalog/signage.ts";
import { previousDay } from "../formats/days.ts";
import type { DerivedOrder, OrderOpening } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { testDay, testOpening } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import { readyBoard } from "./ready-board.ts";
import { readyBoardStages, readyShowMs } from "./ready-board-settings.ts";

const minute = 60_000;
const now = 1000 * minute;
/**
 * A negative argument gives a time in the future.
 */
const ago = (minutes: number) => now - minutes * minute;

/**
 * The pattern for hand-made orders and tickets. Tests that run commands open their own till, so
 * this one stays as it is after the send.
 */
const shop = till();
const sentId = shop.open({ channel: "counter" }, "CHIPS");
shop.run("sendOrder", { order_id: sentId });

/**
 * `rest` is spread last and replaces whole fields: a `kitchen` given there must bring its own
 * `sent_at`.
 */
function order(number: number, rest: Partial<DerivedOrder> = {}, opening: Partial<OrderOpening> = {}) {
  const id = `o${number}`;
  const opened = testOpening(id, opening);
  return { ...shop.order(sentId), id, number, opened, kitchen: { sent_at: ago(5) }, ...rest };
}

const cooked = (sent: number, ready: number) => ({ kitchen: { sent_at: ago(sent), ready_at: ago(ready) } });

/**
 * One copy of the shop's tickets for each variant. Unless a variant says otherwise they keep the
 * same `created_at`, and so count as one send.
 */
function tickets(number: number, ...variants: Partial<KitchenTicket>[]): KitchenTicket[] {
  return variants.flatMap((rest) =>
    shop.state.tickets.map((sent) => ({ ...sent, order_id: `o${number}`, ...rest })),
  );
}

/**
 * One list for each stage, then the ready orders as the last list.
 */
function numbers(orders: DerivedOrder[], settings: ReadyBoardSettings = {}, held?: KitchenTicket[]) {
  const { stages, ready } = readyBoard(orders, testDay, now, settings, held);
  return [...stages, ready].map((entries) => entries.map(({ number }) => number));
}

test("a sent order is preparing until its ticket is bumped, and so is what is sent after it was fetched", () => {
  const own = till();
  const order_id = own.open({ channel: "counter" }, "CHIPS");
  const board = () => readyBoard(own.state.orders, testDay, own.now, {}, own.state.tickets);
  // `avg_wait_ms` is missing until an order has become ready.
  expect(board()).toEqual({ preparing: [], stages: [[]], ready: [] });
  own.run("sendOrder", { order_id });
  expect(board().preparing).toMatchObject([{ id: order_id }]);
  own.run("bumpTicket", { ...own.state.tickets[0] });
  expect(board()).toMatchObject({ preparing: [], ready: [{ id: order_id }], avg_wait_ms: 1000 });

  own.run("markOrderCollected", { order_id });
  expect(board()).toMatchObject({ preparing: [], ready: [] });
  // A further send after collection must bring the order back: the queue skips what has a
  // `collected_at` and lists as ready what has a ready time, so neither may remain from the first
  // round.
  own.add(order_id, "CHIPS");
  own.run("sendOrder", { order_id });
  expect(board().preparing).toMatchObject([{ id: order_id }]);
  own.run("markOrderReady", { order_id });
  expect(board().ready).toMatchObject([{ id: order_id }]);
  own.run("markOrderCollected", { order_id });
  // A ticket that the kitchen brings back by mistake calls nobody who has left.
  own.run("recallTicket", { ...own.state.tickets[0] });
  expect(board()).toMatchObject({ preparing: [], ready: [] });
});

test("only orders that somebody comes to fetch today are shown", () => {
  const orders = [
    order(1, {}, { channel: "ubereats", service: "delivery" }),
    order(2, {}, { channel: "phone", service: "delivery" }),
    order(3, {}, { channel: "bar" }),
    order(4, {}, { channel: "web", table: "7" }),
    order(5, { status: "voided" }),
    order(6, { merged_into: "o1" }),
    order(7, { ext_status: "cancelled" }),
    order(8, { business_day: "2020-01-01", status: "closed" }),
    // Its day was closed while it was being made, or it was ordered for today.
    order(9, { business_day: "2020-01-01", status: "sent" }),
    order(10, { business_day: previousDay(testDay), status: "closed" }),
    order(11, {}, { channel: "web", promised_at: ago(-20 * 60) }),
  ];
  // Order 1 stays because a platform's driver fetches it, while the shop's own delivery, order 2,
  // does not. Order 8 is finished and older than yesterday. Order 11 is promised 20 hours ahead,
  // so its `since` is 0, far outside the hour that preparing orders are shown.
  expect(numbers(orders)).toEqual([[1, 9, 10], []]);
  // Without a business day the old finished order 8 joins 1, 9 and 10.
  expect(readyBoard(orders, null, now, {}).preparing).toHaveLength(4);
});

// Both limits are exclusive: order 3, sent 60 minutes ago, has left the preparing list, and order
// 7, ready for exactly the default 180 seconds, has left the ready one.
test("numbers come and go with time; collected and expired ones still count in the average", () => {
  const orders = [
    order(1),
    order(2, { kitchen: { sent_at: ago(59) } }),
    order(3, { kitchen: { sent_at: ago(60) } }),
    order(4, cooked(62, 1)),
    order(5, cooked(5, 1)),
    order(6, cooked(4, 2)),
    order(7, cooked(6, 3)),
    order(8, { ...cooked(6, 1), collected_at: now }),
  ];
  // Preparing runs from the oldest. Ready runs from the newest, and as the whole sorted list is
  // reversed, orders 4 and 5, ready at the same moment, come with the higher number first.
  expect(numbers(orders)).toEqual([
    [2, 1],
    [5, 4, 6],
  ]);
  // Orders 4 to 8 waited 61, 4, 2, 3 and 5 minutes: 75 over 5 orders is 15.
  expect(readyBoard(orders, testDay, now, {}).avg_wait_ms).toBe(15 * minute);
});

test("an order stands in the furthest stage that has it in hand", () => {
  const stages = ["make", "oven", "pack"].map((station) => ({ stations: [station] }));
  // Order 1 is at make and pack together, and pack is further on. Order 2 still waits for the
  // oven, so its pack ticket does not count yet. Order 3 has its pack ticket bumped and a grill
  // ticket that belongs to no stage, so it falls back to the first.
  const held = [
    ...tickets(1, { station: "make" }, { station: "pack" }),
    ...tickets(2, { station: "oven" }, { station: "pack", waiting_for: ["oven"] }),
    ...tickets(3, { station: "pack", bumped: true }, { station: "grill" }),
  ];
  expect(numbers([order(1), order(2), order(3)], { stages }, held)).toEqual([[3], [2], [1], []]);
});

test("reaching a ready station makes it ready, unless the kitchen was earlier", () => {
  // Order 2 takes the kitchen's earlier time, 2 minutes ago, over its arrival 1 minute ago. Order
  // 3 has not arrived. Order 4 has a second send, marked by another `created_at`, that has no pack
  // ticket and is not bumped, which holds the whole order back.
  const held = [
    ...tickets(1, { station: "pack", arrived_at: ago(1) }, { station: "grill" }),
    ...tickets(2, { station: "pack", arrived_at: ago(1) }),
    ...tickets(3, { station: "pack", waiting_for: ["oven"] }),
    ...tickets(4, { station: "pack", bumped: true }, { station: "grill", created_at: ago(1) }),
  ];
  const orders = [order(1), order(2, cooked(5, 2)), order(3), order(4)];
  expect(readyBoard(orders, testDay, now, { ready_at: ["pack"] }, held)).toMatchObject({
    preparing: [{ number: 3 }, { number: 4 }],
    ready: [{ since: ago(1) }, { since: ago(2) }],
  });
});

test("an order that is ready at the expediter is called once everything is made", () => {
  const own = till();
  const called = () => {
    const settings = { stages: [{ stations: ["make"] }, { stations: ["pass"] }], ready_at: ["pass"] };
    const { stages, ready } = readyBoard(own.state.orders, testDay, own.now, settings, own.state.tickets);
    return [...stages, ready].map((entries) => entries.map(({ number }) => number));
  };
  const order_id = own.open({ channel: "counter" }, "BURGER");
  own.run("sendOrder", { order_id });
  const drink = own.open({ channel: "counter" }, "COLA");
  own.run("sendOrder", { order_id: drink });
  // The burger is in the first stage although its grill ticket matches no stage, because the
  // expediter's ticket has not arrived. The drink has nothing else to wait for and stands at the
  // pass at once. It is still not ready: an expediter's ticket does not count as reaching a ready
  // station.
  expect(called()).toEqual([[1], [2], []]);
  own.run("bumpTicket", { order_id, station: "grill" });
  own.run("markOrderReady", { order_id: drink });
  expect(called()).toEqual([[], [], [2, 1]]);
});

// The expected pair is first name and reference. The phone channel shows no name, and a web
// order's reference stays hidden even with a `display`. A bare `ref` may have 12 characters but
// not 13, whereas `display` has no such limit.
test.each<[Partial<OrderOpening>, (string | undefined)[]]>([
  [{ channel: "phone" }, [undefined, undefined]],
  [{ channel: "web", external: { source: "web", ref: "W1", display: "W1" } }, ["Lerato", undefined]],
  [{ channel: "mrd", external: { source: "mrd", ref: "123456789012" } }, ["Lerato", "123456789012"]],
  [{ channel: "mrd", external: { source: "mrd", ref: "1234567890123" } }, ["Lerato", undefined]],
  [{ channel: "mrd", external: { source: "mrd", ref: "1234567890123", display: "M-7" } }, ["Lerato", "M-7"]],
])("name and reference of %j", (opening, expected) => {
  // The stray spaces check that the name is trimmed and split on any run of white space.
  const orders = [order(1, {}, { customer: { name: " Lerato  Mokoena" }, ...opening })];
  const [entry] = readyBoard(orders, testDay, now, { first_name: true }).preparing;
  expect([entry?.name, entry?.ref]).toEqual(expected);
  expect(readyBoard(orders, testDay, now, {}).preparing[0]).not.toHaveProperty("name");
});

test("wrong settings fall back field by field", () => {
  // 5 and 10,000 are pulled to the limits, 0 and "soon" get the default, and a number written as
  // text is accepted.
  const shownFor = [5, 10_000, 0, "soon", "60"].map((ready_s) => readyShowMs({ ready_s }));
  expect(shownFor).toEqual([15_000, 3_600_000, 180_000, 180_000, 60_000]);
  expect(readyBoardStages({ stages: [null, { title: "Oven" }], preparing_title: "Busy" })).toEqual([
    { title: "Busy", stations: [] },
  ]);
  expect(readyBoardStages({ stages: Array(5).fill({ stations: [] }) })).toHaveLength(4);
});
