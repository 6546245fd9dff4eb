/*
 * Checks the pure rules behind the floor plan without rendering anything: which order a table
 * shows, which state it is in, how long it has been open, how rooms are laid out and whose tables
 * are whose. Orders come from a test till, and some are copied with a changed field to reach cases
 * that the till would not produce by itself. Where two orders compete, they are passed in both
 * sequences, because the result may not depend on which came first.
 */
import { expect, test } from "vitest";
import type { CommandArgs, CommandName } from "#core";
import { till } from "#core/testing";
import { completeLayout, fitSideBySide, floorPanels, isOwnTable } from "./floor-layout.ts";
import { minutesOpen, openedAt, tableOrders, tableState } from "./table-state.ts";

test("a table goes from free to free, and waits to be cleared only where the store asks for that", () => {
  const store = till();
  // Gives the state of T1 twice, first for a store where a paid table is free at once and then for
  // one where it must be cleared.
  const states = () =>
    [false, true].map((clearAfterPay) =>
      tableState(tableOrders(Object.values(store.state.orders), "table", clearAfterPay).get("T1")),
    );
  // A voided order never holds its table, whichever way the store is set.
  store.run("voidOrder", { order_id: store.open({ channel: "table", table: "T1" }), reason: "left" });
  expect(states()).toEqual(["free", "free"]);

  const order_id = store.open({ channel: "table", table: "T1" });
  const after = (name: CommandName, args?: CommandArgs) => {
    store.run(name, { order_id, ...args });
    return states();
  };
  expect(states()).toEqual(["seated", "seated"]);
  store.add(order_id, "CHIPS");
  expect(after("sendOrder")).toEqual(["kitchen", "kitchen"]);
  expect(after("printBill")).toEqual(["bill", "bill"]);
  expect(
    after("addPayment", { method: "card", terminal_ref: "1234", amount: store.order(order_id).due }),
  ).toEqual(["paid", "paid"]);
  // Here the two settings part: the closed order with nothing due leaves the table in the first
  // store, and keeps it as "paid" in the second until clearTable.
  expect(after("closeOrder")).toEqual(["free", "paid"]);
  expect(after("clearTable")).toEqual(["free", "free"]);
});

test("a tab with a table's name neither takes that table nor counts as its second order", () => {
  const store = till({ hq: { services: { bar: true } } });
  const tab = store.open({ channel: "bar", table: "4" });
  const table = store.open({ channel: "table", table: "4" });
  const at = (kind: "table" | "bar") =>
    tableOrders(Object.values(store.state.orders), kind, false).get("4")?.id;
  // Both are named "4", and each kind must find its own order. The empty conflicts show that they
  // are not taken for two parties at one table.
  expect([at("bar"), at("table")]).toEqual([tab, table]);
  expect(store.state.conflicts).toEqual([]);
});

test("of two orders at one table, every till shows the same, whichever it heard of first", () => {
  const store = till();
  const first = store.order(store.open({ channel: "table", table: "T1" }));
  // A copy that differs only in its id, which sorts after the first one because it is longer by a
  // character.
  const second = { ...first, id: `${first.id}0` };
  const shown = [
    [first, second],
    [second, first],
  ].map((orders) => tableOrders(orders, "table", false).get("T1")?.id);
  expect(shown).toEqual([first.id, first.id]);
});

test("a table that several parties have left uncleared shows the last of them", () => {
  const store = till();
  // Both parties are paid and closed but never cleared, so both still lay claim to T1. The later
  // closing time wins, and with equal times the greater id.
  const parties = [1, 2].map(() => {
    const order_id = store.open({ channel: "table", table: "T1" }, "COLA");
    store.run("addPayment", { order_id, method: "cash" });
    store.run("closeOrder", { order_id });
    return store.order(order_id);
  });
  const shown = [parties, [...parties].reverse()].map((orders) =>
    tableOrders(orders, "table", true).get("T1"),
  );
  expect(shown).toEqual([parties[1], parties[1]]);
});

test("an order with a hashed id counts its minutes from its sending", () => {
  const store = till();
  // The id has the length of a ULID but begins with H, outside the 0 to 7 a ULID can start with,
  // so no time is read from it and sent_at counts.
  const order = { ...store.order(store.open()), id: `H${"0".repeat(25)}`, kitchen: { sent_at: 600_000 } };
  // At 0 the sending lies ten minutes ahead, which is cut off at 0. At 1,020,000 the difference is
  // 420,000 ms, so 7 minutes.
  expect([0, 1_020_000].map((now) => minutesOpen(openedAt(order), now))).toEqual([0, 7]);
});

test("rooms get their columns, and stand side by side once each column has its width", () => {
  expect(floorPanels(completeLayout({ tables: [] }))).toMatchObject([{ columns: 8, rows: 5 }]);
  const layout = completeLayout({
    areas: [
      { id: "in", name: "Inside" },
      { id: "out", name: "Terrace" },
    ],
    tables: [
      { id: "1", shape: "rect", x: 2, y: 0 },
      { id: "2", x: 0, y: 0, area: "out" },
    ],
    decor: [{ kind: "wall", x: 1, y: 1, area: "out" }],
  });
  const both = floorPanels(layout);
  expect(both.map(({ columns }) => columns)).toEqual([5, 4]);
  // Shown alone, the terrace gets 6 columns, against 4 beside the other room.
  expect(floorPanels(layout, "out")).toMatchObject([{ name: "Terrace", columns: 6 }]);
  // For the nine columns of both rooms, 716 is the first width that is enough.
  expect([715, 716].map((width) => fitSideBySide(both, width))).toEqual([false, true]);
});

test("my tables are a signed-in waiter's orders and free section, else what this device opened", () => {
  const store = till();
  const order = { ...store.order(store.open()), server: "Ann", opened_by_device: "till-1" };
  const table = { id: "1", section: "front" };
  const layout = completeLayout({ tables: [table], sections: [{ id: "front", staff: ["Sam"] }] });
  // Asks about the table twice: with the order standing there, and free.
  const seatedAndFree = (device: string, name?: string) =>
    [order, undefined].map((each) => isOwnTable(layout, table, each, { device, name }));
  expect(seatedAndFree("till-1")).toEqual([true, false]);
  expect(seatedAndFree("till-2")).toEqual([false, false]);
  expect(seatedAndFree("till-2", "Ann")).toEqual([true, false]);
  // Once somebody is signed in, the device no longer counts: Sam does not own Ann's order though
  // this till opened it, but the free table is in his section.
  expect(seatedAndFree("till-1", "Sam")).toEqual([false, true]);
});
