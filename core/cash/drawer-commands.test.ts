/*
 * Runs the drawer commands on a test till and checks the events they return, the errors they throw
 * and the cash state that follows. A helper opens a shift with the default float, which the
 * expected variances show to be 50000. A table covers the refusals; the other tests follow shifts
 * through movements and counts, repeated ids, another currency and card payments without a tip.
 */
import { expect, test } from "vitest";
import type { Catalog } from "../catalog/catalog.ts";
import type { CommandArgs } from "../commands/context.ts";
import { type TestTill, till } from "../testing/till.ts";
import type { drawerCommands } from "./drawer-commands.ts";

function openDrawer(catalog: Partial<Catalog> = {}): TestTill {
  const shop = till({ inventory: { expense_accounts: [{ id: "7", name: "Cleaning" }] }, ...catalog });
  shop.run("openShift");
  return shop;
}

/**
 * The total equals the default float, so the count needs no reason or approval as long as no cash
 * moved.
 */
const cashUp = (shop: TestTill) => shop.run("countDrawer", { kind: "z", total: 50000 })[0]?.data;

// Each row runs on a new till with 50000 expected. An amount of 0.4 becomes 0 and counts as none.
// The pay-out of 60000 is above the drawer's cash too, but approval is asked for first. A total of
// 44999 is 5001 short, hence R50.01.
test.each<[keyof typeof drawerCommands, CommandArgs, string]>([
  ["openShift", {}, "This drawer already has an open shift. Cash it up first."],
  ["openShift", { drawer: "bar", float: -1 }, "Float must be a number of zero or more"],
  ["cashMove", { drawer: "bar" }, "Open a shift on this drawer first"],
  ["cashMove", { kind: "loan" }, "Unknown cash movement"],
  ["cashMove", { kind: "drop", amount: 0.4 }, "Enter an amount"],
  [
    "cashMove",
    { kind: "pay_out", amount: 1, account: 8 },
    "That expense account is not on this till. Pick another one.",
  ],
  ["cashMove", { kind: "pay_in", amount: 1, account: 7, reason: " " }, "Give a reason"],
  ["cashMove", { kind: "pay_out", amount: 60000, reason: "Gas" }, "Manager approval needed for this pay-out"],
  [
    "cashMove",
    { kind: "drop", amount: 50001, reason: "Safe" },
    "That is more cash than the drawer should hold",
  ],
  ["countDrawer", { drawer: "bar" }, "No open shift on this drawer"],
  ["countDrawer", { denominations: { 25: 1 } }, "Unknown note or coin 25"],
  ["countDrawer", { kind: "z", total: 50100 }, "Give a reason: the drawer is over by R1.00"],
  [
    "countDrawer",
    { kind: "z", total: 44999, variance_reason: "?" },
    "Manager approval needed: drawer is short by R50.01",
  ],
])("%s %j is refused", (name, args, refusal) => {
  expect(() => openDrawer().run(name, args)).toThrow(refusal);
});

test("a shift from its float to its Z count", () => {
  const shop = openDrawer();
  // The account is given as a number and matched as text, and its name fills in for the absent
  // reason. Only a real `true` sets the slip.
  const [paidOut] = shop.run("cashMove", {
    kind: "pay_out",
    amount: 4000,
    account: 7,
    slip: "yes",
    note: " Mop ",
  });
  expect(paidOut?.data).toMatchObject({
    reason: "Cleaning",
    account: "7",
    account_name: "Cleaning",
    slip: false,
    note: "Mop",
  });
  const [paidIn] = shop.run("cashMove", {
    kind: "pay_in",
    amount: 500,
    reason: "x".repeat(3000),
    note: "Coins",
  });
  // Notes are kept for pay-outs only.
  expect(paidIn?.data).not.toHaveProperty("note");

  const check = { count_id: "c1", total: 12345 };
  shop.run("countDrawer", check);
  // The repeated count id yields no event, so the shift ends with one X count.
  expect(shop.run("countDrawer", check)).toEqual([]);
  // 2 x 20000 + 3 x 500 = 41500, and the total of 1 is ignored because notes were counted. The
  // zero entry for 25 is skipped before it could be refused as unknown.
  const denominations = { 20000: 2, 500: 3, 25: 0 };
  const [z] = shop.run("countDrawer", {
    kind: "z",
    denominations,
    total: 1,
    variance_reason: "Wrong change",
  });
  // Expected is 50000 - 4000 + 500 = 46500. Being 5000 short needs a reason but no approval,
  // unlike the 5001 in the table above.
  expect(z?.data).toMatchObject({ counted: 41500, expected: 46500, variance: -5000 });
  expect(shop.state.cash).toMatchObject({ open: [], closed: [{ x_counts: [{ counted: 12345 }] }] });
  // The drawer is free again after its Z count, and a float of 0 is taken as given, not replaced
  // by the default.
  expect(shop.run("openShift", { float: 0 })[0]?.data).toMatchObject({ drawer: "till-1", float: 0 });
});

test("a movement that is sent twice under its id is booked once", () => {
  const shop = openDrawer();
  const drop = { move_id: "m1", kind: "drop", amount: 40000, reason: "Safe" };
  shop.run("cashMove", drop);
  // Booked anew, 40000 would exceed the 10000 left and throw, so the id has to be recognised
  // first.
  expect(shop.run("cashMove", drop)).toEqual([]);
  expect(shop.state.cash?.open[0]?.expected).toBe(10000);
  shop.run("countDrawer", { kind: "z", total: 10000 });
  // The shift is closed by now, yet its movement ids still identify the repeat.
  expect(shop.run("cashMove", drop)).toEqual([]);
});

test("a float that no drawer could count is refused", () => {
  expect(() => openDrawer().run("openShift", { drawer: "bar", float: 1e308 })).toThrow("Float is too large");
});

test("a drawer takes the coins of the store's currency", () => {
  // Neither coin is in the rand's set: 3 x 25 + 2 x 1 = 77.
  const [count] = openDrawer({ currency: "USD" }).run("countDrawer", { denominations: { 25: 3, 1: 2 } });
  expect(count?.data).toMatchObject({ counted: 77 });
});

test("a Z count lists the card payments without a tip, but only on a day with tips", () => {
  const shop = openDrawer();
  const payByCard = (tip?: number) => {
    const order_id = shop.open({}, "COLA");
    shop.run("addPayment", { order_id, method: "card", terminal_ref: order_id, amount: 2000, tip });
    return shop.order(order_id);
  };
  // No card payment of this shift has a tip, so the untipped one is not reported.
  payByCard();
  expect(cashUp(shop)).not.toHaveProperty("untipped");

  shop.run("openShift");
  // This single tip makes the shift one with tips. Of the two payments without one, the refunded
  // payment is left out, which leaves one order and 2000.
  payByCard(300);
  const { number } = payByCard();
  const refunded = payByCard();
  shop.run("refundPayment", {
    order_id: refunded.id,
    payment_id: refunded.payments[0]?.payment_id,
    reason: "Flat",
    terminal_ref: "R1",
    approved_by: "Max",
  });
  expect(cashUp(shop)).toMatchObject({ untipped: { count: 1, total: 2000, orders: [number] } });
});
