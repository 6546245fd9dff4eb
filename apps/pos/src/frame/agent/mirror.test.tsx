/*
 * Drives a mirror with whole states, patches and statuses, and checks both what it then shows and
 * whom it wakes. The fixture gives fresh objects at each call, so an object that stays the same
 * across two writes was kept by the mirror. Readers are recorded by `watch`, whose list grows by
 * one at each wake.
 */
import { createComputed, createRoot } from "solid-js";
import { expect, onTestFinished, test } from "vitest";
import { ordersOfDay, Projector, type TillState } from "#core";
import { TestLog, testCatalog, testDay, testItem, testOpening } from "#core/testing";
import { createMirror } from "./mirror.ts";

/** Orders a, b and c, each with a line and a ticket, as fresh as a decoded message. */
function threeOrders(): TillState {
  const log = new TestLog();
  for (const order_id of ["a", "b", "c"]) {
    log.add("OrderOpened", testOpening(order_id));
    log.add("LineAdded", { order_id, line_id: order_id, qty: 1, item: testItem(5000) });
    log.add("OrderSent", { order_id, line_ids: [order_id] });
  }
  const projector = new Projector(testCatalog({ stations: [] }));
  for (const event of log.events) projector.apply(event);
  // The clone shares nothing with the projector or with an earlier call, as if it had just been
  // parsed.
  return structuredClone(projector.state());
}

/**
 * The first entry is the read at creation, so a length of 1 means that the reader was never woken.
 */
function watch<T>(read: () => T): T[] {
  const seen: T[] = [];
  createRoot((dispose) => {
    onTestFinished(dispose);
    createComputed(() => seen.push(read()));
  });
  return seen;
}

test("a patch applies only to its base, which a whole state does not move", () => {
  const mirror = createMirror();
  // No whole state has come yet, so there is no base to match, not even 0.
  expect(mirror.applyPatch({ base: 0, rev: 1 })).toBe(false);
  mirror.replaceState(threeOrders(), 6);
  // Given without a revision, this state leaves the held one at 6, which the patches below rely
  // on.
  mirror.replaceState(threeOrders());
  const tickets = mirror.state()?.tickets;

  expect(mirror.applyPatch({ base: 7, rev: 8, orders: { a: null } })).toBe(false);
  // The empty `orders` and `tickets` in `set` must not clear what is held: only the business day
  // is taken from it.
  const set = { business_day: "2024-03-05", orders: {}, tickets: [] };
  expect(mirror.applyPatch({ base: 6, rev: 7, set })).toBe(true);
  expect(mirror.state()?.business_day).toBe("2024-03-05");
  expect(mirror.state()?.tickets).toBe(tickets);
  expect(Object.keys(mirror.state()?.orders ?? {})).toEqual(["a", "b", "c"]);
  // The patch before moved the revision from 6 to 7, so base 7, refused above, now fits.
  expect(mirror.applyPatch({ base: 7, rev: 8 })).toBe(true);
});

test("a patch puts and removes orders and tickets in one step, and the lists follow", () => {
  const { orders, tickets } = threeOrders();
  const [first, second] = tickets;
  if (!first || !second || !orders.a) throw new Error("The fixture is short");
  const mirror = createMirror();
  // On a new mirror a state without a revision counts as 0, hence the patch's base.
  mirror.replaceState(threeOrders());
  const seen = watch(() => ({
    day: ordersOfDay(mirror.state() ?? { orders: {} }, testDay).map(({ id }) => id),
    unfinished: mirror.unfinishedOrders().map(({ id }) => id),
    tickets: mirror.state()?.tickets.map(({ order_id }) => order_id),
    open: mirror.openTickets().map(({ order_id }) => order_id),
  }));

  mirror.applyPatch({
    base: 0,
    rev: 1,
    orders: { a: { ...orders.a, status: "closed" }, b: null },
    tickets: { [first.ticket_id]: { ...first, bumped: true }, [second.ticket_id]: null },
  });
  // Exactly one entry after the first proves that the whole patch woke the reader once. Order a
  // stays in its day though it is closed, and its bumped ticket now sorts behind c's.
  expect(seen.slice(1)).toEqual([{ day: ["a", "c"], unfinished: ["c"], tickets: ["c", "a"], open: ["c"] }]);
  expect(mirror.ticket(first.ticket_id)?.id).toBe(first.ticket_id);
});

test("a whole state wakes only the readers of what changed, and keeps what is equal", () => {
  const mirror = createMirror();
  mirror.replaceState(threeOrders());
  const a = watch(() => mirror.state()?.orders.a);
  const b = watch(() => mirror.order("b"));
  const c = watch(() => mirror.order("c"));
  const tickets = watch(() => mirror.state()?.tickets);

  const next = threeOrders();
  if (next.orders.a) next.orders.a.paid = 100;
  delete next.orders.c;
  mirror.replaceState(next);
  // Only a's reader ran again; the others were handed equal copies and slept on.
  expect([a.length, b.length, tickets.length]).toEqual([2, 1, 1]);
  expect(a[1]?.paid).toBe(100);
  // The order is a new object because `paid` changed, but its untouched lines are the old array.
  expect(a[1]?.lines).toBe(a[0]?.lines);
  expect(c[1]).toBeUndefined();
});

test("a status loses the fields that its successor lacks, and keeps list entries by id", () => {
  const mirror = createMirror();
  const printer = (id: string) => ({ id, online: true });
  mirror.replaceStatus({ removed: true, outbox: 1, printers: [printer("bar"), printer("till")] });
  const outbox = watch(() => mirror.status()?.outbox);
  const till = mirror.status()?.printers?.[1];

  mirror.replaceStatus({ outbox: 1, printers: [printer("till")] });
  expect({ ...mirror.status() }).toEqual({ outbox: 1, printers: [till] });
  // The till's printer moved from place 1 to 0 and is still the same object, since entries are
  // matched by id before place.
  expect(mirror.status()?.printers?.[0]).toBe(till);
  expect(outbox).toEqual([1]);
});
