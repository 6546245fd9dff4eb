// A manager is fetched, and meanwhile a colleague goes on with the order: what was allowed before is asked again.
import { afterEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { type AgentCommandName, approvalForgotten, type DerivedOrder, draftEvent, liveLines } from "#core";
import { testStaff } from "#core/testing";
import { press, type TestStore, testStore } from "#test-store";
import { DiscountDialog } from "../discount/discount-dialog.tsx";
import { voidTable } from "../floor/table-actions.ts";
import { LineSheet } from "../line/line-sheet.tsx";
import { clearOrder, toggleServiceCharge } from "../panel/order-actions.ts";
import { refundOrder } from "../sheets/guarded-actions.ts";
import { createSheets } from "../sheets/till-sheet.ts";
import { resetOrderEntry, setCurrentOrderId } from "./order-entry.ts";
import { voidLineWithApproval } from "./void-line.ts";

// `seated` sets the current order outside its own store, so it has to be cleared before the next
// test.
afterEach(resetOrderEntry);

/**
 * The command that must stay unsent, with the action at the till that would end in it.
 */
type Step = [AgentCommandName, (order: DerivedOrder) => unknown];

/**
 * Takes the first live line, which is the burger in the order from `seated`; with no live line it
 * does nothing.
 */
const voidBurger = (order: DerivedOrder) =>
  liveLines(order)
    .slice(0, 1)
    .map((line) => voidLineWithApproval(order, line));
/**
 * The order counts: the table of cases below cuts this list with `slice`, leaving out the service
 * charge at the end or the single line at the start.
 */
const steps: Step[] = [
  ["voidLine", voidBurger],
  ["voidOrder", clearOrder],
  ["voidOrder", (order) => voidTable({ order, label: "T1" })],
  ["setServiceCharge", toggleServiceCharge],
];

/**
 * The end of a test's title, what happens while the manager is on the way, and the words that the
 * till must then show.
 */
type News = [string, (store: TestStore, order: DerivedOrder) => void, RegExp];

/**
 * This comes through the agent's status and leaves the order's own lines and payments as they
 * were.
 */
const cardOut: News = [
  "its card is on the terminal",
  (store, { id: order_id, due: amount }) =>
    store.setStatus({ card: [{ reference: "C-1", order_id, kind: "sale", state: "waiting", amount }] }),
  /A card payment is under way/,
];
/**
 * Here the waiting order is the one merged away; in `grown` it is the one that takes in the other
 * table's burger.
 */
const merged: News = [
  "it has joined another table",
  (store, { id: from_order_id }) =>
    store.till.run("mergeTables", {
      from_order_id,
      order_id: store.till.open({ channel: "table", table: "T2" }),
    }),
  /Merged into table T2/,
];
const grown: News = [
  "another table has joined it",
  (store, { id: order_id }) =>
    store.till.run("mergeTables", {
      order_id,
      from_order_id: store.till.open({ channel: "table", table: "T2" }, "BURGER"),
    }),
  /Items were added to this order meanwhile/,
];
const paid: News = [
  "a guest has paid",
  (store, { id: order_id }) => store.till.run("addPayment", { order_id, method: "cash", amount: 5000 }),
  /Payments taken/,
];

/**
 * An amount, so that the discount test can tell it from the percentage that the till itself asks
 * for.
 */
const discounted: News = [
  "a colleague has given one",
  (store, { id: order_id }) =>
    store.till.run("applyDiscount", {
      order_id,
      discount_id: "theirs",
      kind: "amount",
      value: 500,
      reason: "complaint",
    }),
  /Something was taken off this order meanwhile/,
];

const madeCheaper: News = [
  "a colleague has lowered a price",
  (store, { id: order_id, lines: [line] }) => {
    const cut = { from: 6500, to: 3000, reason: "damaged", by: "Bea" };
    // Recorded directly as an event, so no command of a colleague and no approval for it are
    // involved.
    store.till.record([draftEvent("PriceOverridden", { order_id, line_id: line?.line_id ?? "", ...cut })]);
  },
  discounted[2],
];
/**
 * The pattern skips the first line, so it is the second one, the cola, that goes.
 */
const foodVoided: News = [
  "a colleague has had food voided",
  (store, { id: order_id, lines: [, line] }) =>
    store.till.record([draftEvent("LineVoided", { order_id, line_id: line?.line_id ?? "", reason: "cold" })]),
  discounted[2],
];

/**
 * A table that has been sent to the kitchen, with two guests to reach the `min_covers` of the
 * service charge. `order` reads the store at each call, so a step gets the order as it was at the
 * press, and a later call shows what has changed since.
 */
function seated() {
  const store = testStore({
    staff: testStaff,
    operator: "ann",
    catalog: { hq: { service_charge: { pct: 10, auto: true, min_covers: 2 } } },
  });
  const order_id = store.till.open({ channel: "table", table: "T1", guests: 2 }, "BURGER", "COLA");
  store.till.run("sendOrder", { order_id });
  setCurrentOrderId(order_id);
  return { store, order: () => store.till.order(order_id) };
}

/**
 * Picks a reason only where the dialog offers one. `query` looks once and does not wait, so the
 * dialog has to be up before this is called.
 */
async function approveAll(store: TestStore): Promise<void> {
  const reason = page.getByRole("button", { name: "Kitchen mistake" });
  if (reason.query()) await press("Kitchen mistake");
  await store.approve("9999");
}

// Not every step meets every change: 4 steps by 2 changes, then 3 with a payment, 3 with added
// items and 1 with a discount make 15 cases.
test.each([
  ...steps.flatMap(([command, step]) => [cardOut, merged].map((news) => [command, step, news] as const)),
  ...steps.slice(0, 3).map(([command, step]) => [command, step, paid] as const),
  ...steps.slice(1).map(([command, step]) => [command, step, grown] as const),
  ["voidLine", voidBurger, discounted] as const,
])(
  "%s is not sent when the manager comes and the order has changed",
  async (command, step, [, happen, words]) => {
    const { store, order } = seated();
    // The step is not awaited, since it cannot settle before the manager has answered further
    // down.
    store.render(() => void step(order()));
    await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
    // The change has to fall between the question and the approval, so the dialog is awaited
    // first.
    happen(store, order());
    await approveAll(store);
    await expect.element(page.getByText(words).last()).toBeVisible();
    // Looked at only after the explanation has appeared: earlier, an empty list would merely show
    // that nothing had been sent yet.
    expect(store.commands(command)).toEqual([]);
  },
);

test("behind a slow agent, a line that this till took off is no news to the next one's manager", async () => {
  const { store, order } = seated();
  // Held before the first press, so the burger's command goes out and stays unanswered while the
  // cola is asked about.
  const release = store.hold("voidLine");
  const [burger, cola] = liveLines(order());
  if (!burger || !cola) throw new Error("The order has too few lines");
  store.render(() => void voidLineWithApproval(order(), burger));
  await approveAll(store);
  await expect.poll(() => store.commands("voidLine")).toHaveLength(1);
  void voidLineWithApproval(order(), cola);
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
  // Released only with the second dialog open, so the burger leaves the order during the cola's
  // wait. The live lines go from two to one, and the cola's approval must still count.
  release();
  await expect.poll(() => liveLines(order())).toHaveLength(1);
  await approveAll(store);
  await expect.poll(() => liveLines(order())).toEqual([]);
});

test("a line stays when its manager has to be asked again, and its card is on the terminal by then", async () => {
  const { store, order } = seated();
  store.refuse("voidLine", approvalForgotten);
  store.render(() => void voidBurger(order()));
  await approveAll(store);
  // Waiting for the refusal puts the card on the terminal after the first approval and before the
  // second.
  await expect.element(page.getByText(approvalForgotten)).toBeVisible();
  const [, happen, words] = cardOut;
  happen(store, order());
  await store.approve("9999");
  await expect.element(page.getByText(words).last()).toBeVisible();
  // The one command is the refused first try; the second approval must not send another.
  expect(store.commands("voidLine")).toHaveLength(1);
});

test.each([cardOut, grown, discounted, madeCheaper, foodVoided])(
  "a discount is not given when the manager comes and %s",
  async (...news) => {
    const [, happen, words] = news;
    const { store, order } = seated();
    store.render(() => <DiscountDialog orderId={order().id} onClose={() => {}} />);
    await press("50%");
    await press("Staff meal");
    await press(/^Apply/);
    await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
    happen(store, order());
    await store.approve("9999");
    await expect.element(page.getByText(words).last()).toBeVisible();
    // One command is expected here, where the voids above expect none. That it had no effect shows
    // in the next check, which passes over a colleague's discount because that is an amount.
    expect(store.commands("applyDiscount")).toHaveLength(1);
    expect(order().discounts.filter(({ kind }) => kind === "percent")).toEqual([]);
  },
);

test.each([cardOut, discounted])("a price is not lowered when the manager comes and %s", async (...news) => {
  const [, happen, words] = news;
  const { store, order } = seated();
  const [line] = liveLines(order());
  if (!line) throw new Error("The order has no line");
  store.render(() => <LineSheet order={order()} line={line} onRemove={() => {}} onClose={() => {}} />);
  await page.getByLabelText("New price in rand").fill("20");
  await press(/amaged/);
  await press("Change price");
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
  happen(store, order());
  await store.approve("9999");
  await expect.element(page.getByText(words).last()).toBeVisible();
  // As with the discount, one command goes out, and the approval must not be followed by a second.
  expect(store.commands("overridePrice")).toHaveLength(1);
});

// The order is still unsent at the press, and the void goes to the agent without a manager. It is
// sent to the kitchen while that command is held, so the agent asks for approval only on release.
// The burger from the other table then arrives during this second wait.
test("an order is not voided when it has changed before the agent wants a manager after all", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  const order_id = store.till.open({ channel: "table", table: "T1" }, "BURGER");
  const release = store.hold("voidOrder");
  store.render(() => void clearOrder(store.till.order(order_id)));
  store.till.run("sendOrder", { order_id });
  release();
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
  grown[1](store, store.till.order(order_id));
  await store.approve("9999");
  await expect.element(page.getByText(grown[2]).last()).toBeVisible();
  expect(store.till.order(order_id).status).toBe("sent");
});

test("a refund is not begun once the order's channel has cancelled it and pays the customer back", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  store.till.run("ingestAggregatorOrder", { source: "web", ref: "R1", lines: [{ sku: "BURGER" }] });
  // The store is new and has taken in a single order, so the first value is that one.
  const [order] = Object.values(store.till.state.orders);
  if (!order) throw new Error("The order has not arrived");
  store.till.run("closeOrder", { order_id: order.id });
  const sheets = createSheets();
  store.render(() => void refundOrder(sheets, order));
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
  store.till.run("setAggregatorStatus", { order_id: order.id, status: "cancelled" });
  await store.approve("9999");
  // The wording is that of `endingText`: the order's number, then its status.
  await expect.element(page.getByText("Order #1 · Voided")).toBeVisible();
  // No sheet may have opened, although the approval itself was given.
  expect(sheets.sheet()).toBeNull();
});
