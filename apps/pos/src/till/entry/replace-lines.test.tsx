// What takes the place of something on an order, while the order is part paid or a colleague sends it.
import { createRoot } from "solid-js";
import { afterEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { liveLines, type OrderLine, runCommand } from "#core";
import { press, type TestStore, testStore } from "#test-store";
import { createDealOffer, takeDeal } from "../panel/deal-offer.ts";
import { createTillControls } from "../screen/till-controls.ts";
import { onMeal } from "../sheets/on-meal.ts";
import { SheetRouter } from "../sheets/sheet-router.tsx";
import { changeLine } from "./add-line.ts";
import {
  currentOrder,
  resetOrderEntry,
  selectOrder,
  setOrderCourse,
  setOrderMode,
  setOrderSeat,
} from "./order-entry.ts";

// The entry is shared by all tests here. A reset leaves the chosen mode as it was, so the mode is
// put back separately.
afterEach(() => {
  resetOrderEntry();
  setOrderMode("counter");
});

/**
 * Makes the new order the current one as well. Lines and names are functions because the order
 * changes during a test: each call reads it afresh.
 */
function ringUp(store: TestStore, skus: string[], opening = {}) {
  const order_id = store.till.open(opening, ...skus);
  selectOrder(store.till.order(order_id));
  const lines = () => liveLines(store.till.order(order_id));
  const names = () => lines().map(({ item }) => item.sku);
  return { order_id, lines, names };
}

const firstOf = ([line]: OrderLine[]): OrderLine => {
  if (!line) throw new Error("The order has no line");
  return line;
};

/**
 * The offer is read once inside a root of its own, which is disposed at once, so it doesn't follow
 * later changes to the order. What happens while takeDeal runs therefore meets an offer made for
 * the earlier state.
 */
async function applyOffer(): Promise<void> {
  const order = currentOrder();
  const offer = createRoot((dispose) => {
    const found = createDealOffer(currentOrder)();
    dispose();
    return found;
  });
  if (order && offer) await takeDeal(order, offer);
}

// MEAL takes the place of BURGER and COLA together, and comes after the CHIPS that stay. When
// addLine is refused, neither of the two may have left the order.
test.each([
  ["takes the deal's place", undefined, ["CHIPS", "MEAL"]],
  ["stays when the deal is refused", "Not today", ["CHIPS", "BURGER", "COLA"]],
])("the food of a part-paid counter order %s", async (_, refusal, left) => {
  const store = testStore();
  const { order_id, names } = ringUp(store, ["CHIPS", "BURGER", "COLA"]);
  store.till.run("addPayment", { order_id, method: "cash", amount: 6000 });
  if (refusal) store.refuse("addLine", refusal);
  await applyOffer();
  expect(names()).toEqual(left);
});

test.each<[string, (store: TestStore, order_id: string) => unknown, string[]]>([
  [
    "a guest pays for the food as it was",
    ({ till }, order_id) => till.run("addPayment", { order_id, method: "cash" }),
    ["BURGER", "COLA"],
  ],
  [
    "the table joins another",
    ({ till }, from_order_id) =>
      till.run("mergeTables", {
        order_id: till.open({ channel: "table", table: "5" }, "COFFEE"),
        from_order_id,
      }),
    ["BURGER", "COFFEE", "COLA"],
  ],
  ["a colleague sends it", ({ till }, order_id) => till.run("sendOrder", { order_id }), ["BURGER", "COLA"]],
])("food that is exchanged while %s is on the bill once", async (_, happen, left) => {
  // The held addLine opens a gap between the press and the agent's work. Waiting until it has been
  // sent matters: otherwise the payment, merge or send could come before the exchange was asked
  // for.
  const store = testStore();
  const { order_id } = ringUp(store, ["BURGER", "COLA"], { channel: "table", table: "4" });
  const release = store.hold("addLine");
  const applying = applyOffer();
  await expect.poll(() => store.sent()).toContain("addLine");
  happen(store, order_id);
  release();
  await applying;
  // All orders are searched, since a merge moves the food to another one. In each case the old
  // food stays and no MEAL joins it; sorting makes the order of the lines irrelevant.
  const food = Object.values(store.till.state.orders).flatMap(liveLines);
  expect(food.map(({ item }) => item.sku).sort()).toEqual(left);
});

test("whoever pays at the moment of an exchange pays for one of the two", async () => {
  const store = testStore();
  const { order_id, lines } = ringUp(store, ["COLA"], { channel: "table", table: "4" });
  const { run } = store.till;
  let dueAfter: number | undefined;
  // The payment falls after the agent has made the exchange and before the till hears of it. Were
  // COLA taken off by a later command, the guest would have paid for both, and the order would not
  // end with due 0 and no flags.
  store.handle("addLine", async (args) => {
    const result = await runCommand(store.till.agent, { name: "addLine", args });
    dueAfter = store.till.order(order_id).due;
    run.call(store.till, "addPayment", { order_id, method: "cash" });
    return result;
  });
  expect(await changeLine(firstOf(lines()), { sku: "BURGER" })).toBe(true);
  expect(store.till.order(order_id)).toMatchObject({ paid: dueAfter, due: 0, flags: [] });
});

test("a burger that has gone to the kitchen is not exchanged, and says so", async () => {
  const store = testStore();
  const { order_id, lines } = ringUp(store, ["BURGER"], { channel: "table", table: "4" });
  const [burger] = lines();
  store.till.run("sendOrder", { order_id });
  store.render(() => null);
  // Without a burger this would be undefined, which is not false, so a missing line fails the test
  // too.
  expect(burger && (await changeLine(burger, { sku: "COLA" }))).toBe(false);
  await expect.element(page.getByText(/^This item has gone to the kitchen/).last()).toBeVisible();
  // The refusal comes before any command leaves the till. What a test runs straight on store.till
  // is not counted in sent().
  expect(store.sent()).toEqual([]);
});

/**
 * Opens the meal sheet as if the deal had been picked for this very burger. The line is handed
 * over beside the deal, as the deal itself names only a sku.
 */
function openMeal(store: TestStore, burger: OrderLine): void {
  store.render(() => {
    const till = createTillControls();
    onMeal(
      till,
      {
        kind: "meal",
        deal: "MEAL",
        replaces: "BURGER",
        name: "Meal",
        price: 0,
        allergens: [],
        text: "",
        input: { sku: "MEAL" },
        score: 1,
        key: "deal:MEAL",
        source: "context",
        rule: "",
      },
      burger,
    );
    return <SheetRouter till={till} />;
  });
}

test("a meal goes to the table, the guest and the course of the burger that it replaces, also after a merge", async () => {
  const store = testStore();
  const { order_id: from_order_id, lines } = ringUp(store, [], { channel: "table", table: "4" });
  for (const sku of ["BURGER", "COLA"]) store.till.add(from_order_id, sku, { seat: 2, course: 2 });
  // Kept from before the merge, to be exchanged after it.
  const [, cola] = lines();
  openMeal(store, firstOf(lines()));
  // The entry now points at seat 1 and course 1, unlike the burger's 2 and 2, so a meal that took
  // its place from the entry would be caught.
  setOrderSeat(1);
  setOrderCourse(1);
  await press(/^Cola/);
  const order_id = store.till.open({ channel: "table", table: "5" });
  store.till.add(order_id, "COFFEE", { seat: 3 });
  selectOrder(store.till.order(order_id));
  // The sheet is still open for table 4 while its food moves to table 5, so the deal is added to
  // an order other than the one it was begun on.
  store.till.run("mergeTables", { order_id, from_order_id });
  await press(/^Add deal/);
  const food = () => liveLines(store.till.order(order_id)).filter(({ item }) => item.sku !== "COFFEE");
  await expect.poll(() => food().map(({ item }) => item.sku)).toEqual(["COLA", "MEAL"]);
  expect(cola && (await changeLine(cola, { sku: "CHIPS", size: "M" }))).toBe(true);
  // Seat 2 of the joining table has become 5, after the 3 seats of the table with the COFFEE; the
  // course stays 2. Both replacements must take the seat as it is now.
  expect(food()).toMatchObject([
    { item: { sku: "MEAL" }, seat: 5, course: 2 },
    { item: { sku: "CHIPS" }, seat: 5, course: 2 },
  ]);
});

test("a deal is made with the course of its food, not brought forward by its drink", async () => {
  const store = testStore();
  const { order_id, lines } = ringUp(store, [], { channel: "table", table: "4" });
  store.till.add(order_id, "COLA", { seat: 1 });
  store.till.add(order_id, "BURGER", { seat: 2, course: 2 });
  await applyOffer();
  // COLA has seat 1 and no course, BURGER seat 2 and course 2: the meal follows the BURGER,
  // although the drink was rung up first.
  expect(lines()).toMatchObject([{ item: { sku: "MEAL" }, seat: 2, course: 2 }]);
});

test("nobody pays for a meal on top of the burger that another till has sold meanwhile", async () => {
  const store = testStore();
  const { order_id, lines } = ringUp(store, ["BURGER"]);
  openMeal(store, firstOf(lines()));
  await press(/^Cola/);
  // The other till pays, sends and closes while the sheet stands open with its drink already
  // chosen, so only the last press can notice it.
  store.till.run("addPayment", { order_id, method: "cash" });
  for (const step of ["sendOrder", "closeOrder"] as const) store.till.run(step, { order_id });
  await press(/^Add deal/);
  await expect.element(page.getByText("Order #1 · Closed")).toBeVisible();
  expect(store.sent()).not.toContain("addLine");
});
