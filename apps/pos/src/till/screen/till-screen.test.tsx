// What a run through the built app cannot reach: an agent that answers oddly, a signed-in operator, and
// minutes that pass.
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { liveLines, runCommand, type UpsellSuggestion } from "#core";
import { type TestStoreOptions, testStore } from "#test-store";
import { currentOperator } from "../../staff/index.ts";
import { addLineToOrder, changeLine } from "../entry/add-line.ts";
import { finishPaidOrder } from "../entry/finish-order.ts";
import {
  currentOrder,
  currentOrderId,
  orderAccount,
  resetOrderEntry,
  setCurrentOrderId,
  setOrderAccount,
} from "../entry/order-entry.ts";
import { cardSales } from "../money/cards.ts";
import { onMeal } from "../sheets/on-meal.ts";
import { createSheets } from "../sheets/till-sheet.ts";
import { TillScreen } from "./till-screen.tsx";

/**
 * The options are spread last, so an `agent` given by a test replaces the handheld role whole and
 * is not merged with it.
 */
const linkAgent = (options: TestStoreOptions = {}) => testStore({ agent: { role: "handheld" }, ...options });

/**
 * Reads the order afresh at each call, so after a change it gives the line that now stands there.
 * It throws on an empty order, so a failed setup shows as that and not as a type error further on.
 */
function firstLine() {
  const [line] = liveLines(currentOrder());
  if (!line) throw new Error("The order has no line");
  return line;
}

// Runs after a failed test too, so neither a stopped clock nor a current order is carried into the
// next one.
afterEach(() => {
  vi.useRealTimers();
  resetOrderEntry();
});

test("an order that the answer does not name is found in the state; one that the state lacks is not opened twice", async () => {
  const terse = linkAgent();
  // The command does run in the till's agent, but `void` drops its result. The answer therefore
  // carries no order id, and the cola can only land if the new order is looked up in the state.
  terse.handle(
    "openOrder",
    async (args) => void (await runCommand(terse.till.agent, { name: "openOrder", args })),
  );
  expect(await addLineToOrder({ sku: "COLA" })).toBe(true);
  expect(firstLine().item.sku).toBe("COLA");

  // Without this the second half would go on with the order of the first store, and no "openOrder"
  // would be sent.
  resetOrderEntry();
  const lagging = linkAgent();
  lagging.holdState();
  vi.useFakeTimers();
  for (const sku of ["COLA", "COFFEE"]) {
    // The promise is awaited only after the clock has been moved: under fake timers, a wait inside
    // it would not end by itself.
    const added = addLineToOrder({ sku });
    await vi.advanceTimersByTimeAsync(5000);
    expect(await added).toBe(true);
  }
  // Two products but one "openOrder": the second add must use the order that the first one opened,
  // though the state has not shown it yet.
  expect(lagging.sent()).toEqual(["openOrder", "addLine", "addLine"]);
});

test("a changed line keeps its quantity, place and note; a refusal never loses it", async () => {
  const agent = linkAgent();
  await addLineToOrder({ sku: "CHIPS", size: "M", qty: 3 }, { seat: 2, course: 1, note: "No salt" });
  // The new input names only the product and size, so quantity 3, seat 2, course 1 and the note
  // have to come from the old line.
  expect(await changeLine(firstLine(), { sku: "CHIPS", size: "L" })).toBe(true);
  expect(liveLines(currentOrder())).toMatchObject([
    { item: { size: "L" }, qty: 3, seat: 2, course: 1, note: "No salt" },
  ]);

  agent.refuse("addLine", "Refused");
  expect(await changeLine(firstLine(), { sku: "CHIPS", size: "M" })).toBe(false);
  // `toMatchObject` also compares the length of an array, so this fails if the order is left empty
  // or with both sizes in it.
  expect(liveLines(currentOrder())).toMatchObject([{ item: { size: "L" } }]);

  // An agent that only adds is told of the old line too.
  agent.handle("addLine", ({ replaces: _, ...args }) =>
    runCommand(agent.till.agent, { name: "addLine", args }),
  );
  expect(await changeLine(firstLine(), { sku: "CHIPS", size: "M" })).toBe(true);
  expect(liveLines(currentOrder())).toMatchObject([{ item: { size: "M" }, qty: 3 }]);
});

// Each row gives the refused command and all that may have been sent by then. A refused
// "sendOrder" must keep "closeOrder" from being tried, and neither row has a "printReceipt".
test.each([
  ["sendOrder", ["sendOrder"]],
  ["closeOrder", ["sendOrder", "closeOrder"]],
] as const)("a paid order stays current, and unprinted, when %s is refused", async (refused, sent) => {
  const agent = linkAgent();
  await addLineToOrder({ sku: "BURGER" });
  agent.refuse(refused, "Refused");
  // Empties the log of what the setup sent, or "openOrder" and "addLine" would stand ahead of the
  // expected commands.
  agent.received.length = 0;
  setOrderAccount({ number: "A12", name: "Mrs Dube", account_id: "a12", estate: "oaks" });
  const orderId = currentOrderId() ?? "";
  await finishPaidOrder(orderId);
  expect(agent.sent()).toEqual(sent);
  expect(currentOrderId()).toBe(orderId);
  // The account goes even though the order stays, so it cannot end up on the next customer's
  // order.
  expect(orderAccount()).toBeNull();
});

// The cola fits the slot with index 1 of MEAL, so the preset is keyed by 1 and the tag tells of
// the 2000 it cost. TWO-LARGE has no slot for it: no preset, no `was`, and the line is left alone.
test.each([
  ["MEAL", { 1: { sku: "COLA" } }, { was: 2000, was_sku: "COLA" }, true],
  ["TWO-LARGE", undefined, {}, false],
])("making a %s of a cola uses the line only where it fits a slot", async (deal, preset, was, replaced) => {
  linkAgent();
  await addLineToOrder({ sku: "COLA" });
  const offer = { name: deal, price: 0, allergens: [], text: "", input: { sku: deal }, score: 1 };
  const suggestion: UpsellSuggestion = {
    ...offer,
    kind: "meal",
    deal,
    replaces: "COLA",
    key: `deal:${deal}`,
    source: "context",
    rule: "meal",
  };
  const sheets = createSheets();
  onMeal(sheets, suggestion, firstLine());

  const sheet = sheets.sheet();
  if (sheet?.k !== "deal") throw new Error("The deal builder did not open");
  expect(sheet.preset).toEqual(preset);
  const { upsell, replaces } = sheet.extra ?? {};
  expect(upsell).toEqual({ k: `deal:${deal}`, s: "context", r: "meal", ...was });
  expect(replaces?.line_ids).toEqual(replaced ? [firstLine().line_id] : undefined);
});

test("an operator is offered what their role allows, and is signed out after the idle minutes", async () => {
  const role = { id: "runner", name: "Runner", perms: { no_sale: "yes", order_history: "no" } } as const;
  linkAgent({
    catalog: { hq: { idle_logout_min: 2, till_roles: [role] } },
    staff: [{ id: "ann", name: "Ann", role: role.id, pin: "1111" }],
    operator: "ann",
  }).render(TillScreen);
  // With staff set up and "yes" for `no_sale`, the reasons come up at once, with no manager asked
  // in between.
  await page.getByRole("button", { name: "No sale" }).click();
  await expect.element(page.getByRole("dialog", { name: "Why open the drawer?" })).toBeVisible();
  expect(page.getByRole("button", { name: "Orders" }).query()).toBeNull();

  vi.useFakeTimers();
  // Either kind of input has to start the two minutes again. After both rounds 238 seconds have
  // passed, yet the operator is still signed in, as no single pause was longer than 119.
  for (const event of [new PointerEvent("pointerdown"), new KeyboardEvent("keydown", { key: "a" })]) {
    document.body.dispatchEvent(event);
    vi.advanceTimersByTime(119_000);
    expect(currentOperator()).not.toBeNull();
  }
  // 119 + 1 = 120 seconds since the last key, which is the `idle_logout_min` of 2.
  vi.advanceTimersByTime(1000);
  expect(currentOperator()).toBeNull();
});

test("the wait for a first menu can be left once it has taken half a minute", async () => {
  // Set before the screen is drawn, so that the wait is counted on the fake clock from its start.
  vi.useFakeTimers();
  linkAgent({ status: { menu_pending: true } }).render(TillScreen);
  const leave = page.getByRole("button", { name: "Use the sample menu for now" });
  // The button must be missing at 29 seconds and there at 30.
  vi.advanceTimersByTime(29_000);
  expect(leave.query()).toBeNull();
  vi.advanceTimersByTime(1000);
  // From here on the click and its retries need real time to pass.
  vi.useRealTimers();
  await vi.waitFor(async () => {
    await leave.click();
    expect(page.getByText("Getting your menu…").query()).toBeNull();
  }, 20_000);
});

test.each([
  ["its dialog was closed", false],
  ["another till closed the day", true],
])("the order on screen is finished when its card is approved after %s", async (_, dayClosed) => {
  const store = linkAgent();
  const order_id = store.till.open({ channel: "counter" }, "COLA");
  const sale = { reference: "C-1", kind: "sale", order_id, amount: 2000 } as const;
  setCurrentOrderId(order_id);
  cardSales.adopt("P-1", { order_id, amount: 2000 });
  store.setStatus({ card: [{ ...sale, state: "waiting" }] });
  store.render(TillScreen);
  // The day is closed by force while the order is still open and its card still waiting, so the
  // approval arrives after the close.
  if (dayClosed) store.till.run("closeDay", { force: true, approved_by: "Bea", reason: "going home" });

  // Run in the agent itself and not sent by the screen, which is why "addPayment" is not in the
  // list expected below.
  store.till.run("addPayment", { order_id, method: "card", terminal_ref: "1" });
  store.setStatus({ card: [{ ...sale, state: "approved" }] });
  // Polled, as the screen reacts to the new status in its own time. The order of the three
  // matters: kitchen, close, receipt.
  await expect.poll(() => store.sent()).toEqual(["sendOrder", "closeOrder", "printReceipt"]);
  expect(currentOrderId()).toBeNull();
});

test("a guest who paid at a till that is gone is not forgotten by the others", async () => {
  vi.useFakeTimers();
  const store = linkAgent();
  // The order is opened and paid as till-2, then the agent becomes till-1 again, so the screen
  // sees it as the work of another till.
  store.till.agent.device = "till-2";
  const order_id = store.till.open({ channel: "counter" }, "BURGER");
  store.till.run("addPayment", { order_id, method: "cash" });
  store.till.agent.device = "till-1";
  store.render(TillScreen);
  const notice = page.getByText(/^#\d+ · paid, not sent to the kitchen$/);
  // Nothing is said at 59 seconds, since the other till may still be sending the order itself; at
  // 60 the notice is due.
  vi.advanceTimersByTime(59_000);
  expect(notice.query()).toBeNull();
  vi.advanceTimersByTime(1000);
  expect(notice.query()).not.toBeNull();
  store.till.run("sendOrder", { order_id });
  // The async form also lets pending promises run between timers, so the screen can take in the
  // sent order.
  await vi.advanceTimersByTimeAsync(100);
  expect(notice.query()).toBeNull();
});
