/*
 * Runs the floor plan and its table sheet in a browser page on top of a test store, and checks
 * what the waiter reads and how the orders end up. Most tests render through floor(), put orders
 * on the till directly with seat(), and then press keys by their label. Work from another till is
 * played by running commands or recording events on store.till while the sheet is open. store.hold
 * keeps a command unanswered until its release is called, and store.loseNextAnswer drops one
 * answer, so late and lost answers can be placed exactly. The order entry outlives a single test
 * and is put back after each.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { type AgentCommandName, draftEvent } from "#core";
import { testItem, testStaff } from "#core/testing";
import { key, press, testStore } from "#test-store";
import { addLineToOrder } from "../entry/add-line.ts";
import { currentOrderId, resetOrderEntry, selectOrder, setOrderMode } from "../entry/order-entry.ts";
import { tellOfUnsentFood } from "../entry/unsent-food.ts";
import { sendToKitchen } from "../panel/order-actions.ts";
import { FloorOrTabs } from "./floor-or-tabs.tsx";
import { clearTable, moveTo, type TableAction, voidTable } from "./table-actions.ts";

/**
 * Ann is the signed-in operator, which the tests on locks and on names in messages count on.
 * tellOfUnsentFood runs beside the plan because its messages are part of what is checked.
 */
function floor() {
  const store = testStore({ staff: testStaff, operator: "ann" });
  const onPicked = vi.fn();
  store.render(() => {
    tellOfUnsentFood();
    return <FloorOrTabs kind="table" onPicked={onPicked} onPay={() => {}} />;
  });
  // Opens an order for two guests with one burger, straight on the till. It does not go through
  // the sheet, so currentOrderId stays as it was; the late seating test counts on that when it
  // expects null.
  const seat = (table: string) => store.till.open({ channel: "table", table, guests: 2 }, "BURGER");
  return { store, seat, onPicked };
}

// The chosen order and the order mode are shared by the whole module, so a table picked in one
// test would otherwise still be picked in the next.
afterEach(() => {
  resetOrderEntry();
  setOrderMode("counter");
});

/**
 * Retries until the text is in the page, so it also serves as the wait for a command to take
 * effect before the next step.
 */
const sees = (text: string | RegExp) => expect.element(page.getByText(text)).toBeInTheDocument();

test("a table takes a guest more, moves once, takes in another and goes to another waiter", async () => {
  const { store, seat } = floor();
  const id = seat("T1");
  seat("T2");
  await press("T1, Seated");
  await press("+");
  await sees("Guests updated");
  await press("Move to another table");
  // The move stays unanswered while T6 is pressed as well. Only one moveTable may go out, so the
  // second press has to be dropped and not queued behind the first.
  const release = store.hold("moveTable");
  await press("T5");
  await press("T6");
  release();
  await press("T5, Seated");
  expect(store.commands("moveTable")).toHaveLength(1);

  await press("Merge with a table");
  await press(/^T2 · /);
  // Waits until T2 has lost its order, which shows that the merge is through before the sheet of
  // T5 is opened again.
  await expect.element(key("T2, Free")).toBeVisible();
  await press("T5, Seated");
  await press("Transfer to a waiter");
  // The spaces are typed on purpose: the name must reach the order trimmed, as "Zola".
  await page.getByPlaceholder("Another name").fill(" Zola ");
  await press("Transfer");
  await store.approve("9999");
  await sees("T5 is now Zola's");
  // Covers are 2 seated, 1 added and 2 from T2, so 5. The two lines are the burger of each table.
  expect(store.till.order(id)).toMatchObject({ table: "T5", covers: 5, server: "Zola", lines: [{}, {}] });
});

test("a table that yesterday left open says so, and seats today's guests", async () => {
  const { store, seat } = floor();
  // Both orders are opened before the day changes and keep their own business day, which the sheet
  // then shows in front of the order number.
  const [left] = [seat("T1"), seat("T2")];
  store.till.run("closeDay", { force: true });
  store.till.run("openDay", { business_day: "2099-01-01" });
  await press("T1, Seated");
  await sees(`${store.till.order(left).business_day} · Order #1 · 2 guests · 0 min · Ann`);
  await press("New order");
  await press("Seat 2 at T1");
  await expect.poll(currentOrderId).not.toBe(left);
  // T1 now holds two open orders. The plan shows the new one, and its sheet has to name
  // yesterday's.
  await press("T1, Seated");
  await sees(/^Order #1 is open here too/);
  await press("Close");

  await press("T2, Seated");
  await press("New order");
  // The guest picker for T2 is open when another till seats guests there. The sheet passes over
  // yesterday's order by its id only, so this new order replaces the picker at once.
  seat("T2");
  await sees(/^Order #2 is open here too/);
});

test("a move begun for one party ends when another till moves it, and never takes the next", async () => {
  const { store, seat } = floor();
  const order_id = seat("T1");
  await press("T1, Seated");
  await press("Move to another table");
  // With the party gone to T3, T1 is free and its sheet falls back to the guest picker. The order
  // seated next has another id, so the sheet must start at its plain view and not at the list of
  // tables to move to.
  store.till.run("moveTable", { order_id, to: "T3" });
  await sees("How many guests?");
  seat("T1");
  await expect.element(key("Open order")).toBeVisible();
});

test("a seating that is answered late does not take the place of the table picked meanwhile", async () => {
  const { store, seat } = floor();
  setOrderMode("table");
  const picked = seat("T2");
  // Keeps the seating at T1 open while the waiter closes that sheet and picks T2.
  const release = store.hold("openOrder");
  await press("T1, Free");
  await press(/^Seat 2 at/);
  await press("Close");
  await press("T2, Seated");
  await press("Open order");
  release();
  // T1 is opened again so that the check comes after the late seating has reached the plan; before
  // that it would prove nothing.
  await press("T1, Seated");
  expect(currentOrderId()).toBe(picked);
});

test("a seating that is answered late leaves the sheet that is open by then", async () => {
  const { store, seat, onPicked } = floor();
  setOrderMode("table");
  seat("T2");
  const release = store.hold("openOrder");
  await press("T1, Free");
  await press(/^Seat 2 at/);
  await press("Close");
  await press("T2, Seated");
  release();
  // Once the plan shows T1 as seated, the late seating has landed. The sheet of T2 must still be
  // there, nothing may have been picked, and no order may have become the current one.
  await expect.element(key("T1, Seated")).toBeInTheDocument();
  await expect.element(key("Open order")).toBeVisible();
  expect([currentOrderId(), onPicked.mock.calls]).toEqual([null, []]);
});

// Each row pairs a command with the action that sends it and the words of success. The command
// takes effect although its answer is dropped, so the action has to resolve to true and not report
// a failure.
test.each<[AgentCommandName, TableAction, string]>([
  ["moveTable", moveTo("T5"), "Moved to T5"],
  ["voidOrder", voidTable, "T1 voided and free"],
  ["clearTable", clearTable, "T1 is free"],
])("a %s whose answer is lost is done, and reads so", async (command, action, words) => {
  const { store, seat } = floor();
  const order = store.till.order(seat("T1"));
  // Only a paid table can go through clearing here. The order is read again below because the copy
  // taken above does not have the payment.
  if (command === "clearTable") store.till.run("addPayment", { order_id: order.id, method: "cash" });
  store.loseNextAnswer(command);
  // Not awaited yet: voiding first asks for a reason and an approval, and waiting here would block
  // the presses that give them.
  const done = action({ order: store.till.order(order.id), label: "T1" });
  if (command === "voidOrder") {
    await press("Customer left");
    await store.approve("9999");
  }
  expect(await done).toBe(true);
  await sees(words);
});

test("unsent food is in sight on the plan, in the sheet, after a merge, and when the waiter leaves", async () => {
  const { store, seat } = floor();
  const [order_id, other] = [seat("T1"), seat("T2")];
  store.till.add(order_id, "BURGER", { course: 2 });
  // The first burger goes to the kitchen and the one of course 2 is held, which the sheet lists as
  // held and not as unsent. The cola is added after the sending, so it alone is unsent.
  store.till.run("sendOrder", { order_id, hold_courses: [2] });
  store.till.add(order_id, "COLA");
  selectOrder(store.till.order(order_id));
  resetOrderEntry();
  await sees("Table T1 · Not sent to the kitchen: Cola");
  await expect.element(key("T1, In kitchen")).toHaveAccessibleDescription(/Not sent to the kitchen: Cola/);

  selectOrder(store.till.order(other));
  const release = store.hold("addLine");
  const adding = addLineToOrder({ sku: "COLA" });
  // The waiter leaves T2 while the cola is still being added. The message must wait for that line
  // and name it beside the burger, which was never sent.
  resetOrderEntry();
  release();
  await adding;
  await sees("Table T2 · Not sent to the kitchen: Burger, Cola");

  await press("T1, In kitchen");
  const sheet = page.getByRole("dialog");
  await expect.element(sheet.getByText("Not sent to the kitchen: Cola")).toBeVisible();
  await expect.element(sheet.getByText("Held · Mains")).toBeVisible();
  await press("Merge with a table");
  await press(/^T2 · /);
  // T1's own burgers were sent or held, so the burger named here can only have come over from T2
  // with the merge.
  await sees("T1 · Not sent to the kitchen: Burger, Cola");
});

test("a table is not merged away under a card payment", async () => {
  const { store, seat } = floor();
  seat("T1");
  const order_id = seat("T2");
  // The payment runs on T2, the order that would be merged away, and not on T1, whose sheet is
  // open. The refusal has to look at both.
  store.setStatus({
    card: [{ reference: "c1", order_id, kind: "sale", state: "waiting", amount: 100 }],
  });
  await press("T1, Seated");
  await press("Merge with a table");
  await press(/^T2 · /);
  await sees(/A card payment is under way/);
  expect(store.commands("mergeTables")).toEqual([]);
});

test("a guest less does not take the service charge off under a card payment", async () => {
  const { store, seat } = floor();
  const order_id = seat("T1");
  // Recorded as an event so that the charge is there as an automatic one. With a guest less it
  // would come off and lower a total that the card terminal is already asking for.
  store.till.record([
    draftEvent("ServiceChargeSet", { order_id, pct: 10, taxable: false, auto: true, by: "Ann" }),
  ]);
  store.setStatus({ card: [{ reference: "c1", order_id, kind: "sale", state: "waiting", amount: 100 }] });
  await press("T1, Seated");
  await press("−");
  await sees(/A card payment is under way/);
  expect(store.commands("setCovers")).toEqual([]);
});

test("a table that two tills seated apart names the bill that the plan hides", async () => {
  const { store, seat } = floor();
  seat("T1");
  // Recorded as an event and not run as a command, this puts a second open order at T1, as two
  // tills out of reach of each other would.
  store.till.record([draftEvent("TableMoved", { order_id: seat("T2"), from: "T2", to: "T1", by: "Sam" })]);
  await press("T1, Seated");
  await sees(/^Order #2 is open here too/);
});

test("what another till put on a closed table can still be paid there, also once the next guests have left", async () => {
  const { store, seat } = floor();
  const order_id = seat("T1");
  store.till.run("sendOrder", { order_id });
  store.till.run("addPayment", { order_id, method: "cash" });
  store.till.run("closeOrder", { order_id });
  // A line of 500 cents reaches the order after it was closed, so R5.00 is due again. A closed
  // order with money due keeps its table even where paid tables need no clearing.
  store.till.record([
    draftEvent("LineAdded", { order_id, line_id: "late", qty: 1, item: testItem(500) }),
    draftEvent("OrderSent", { order_id, line_ids: ["late"] }),
  ]);
  // The next guests' order is still running, so it hides the older one on the plan. When T1 is
  // closed for them, the older order comes back into sight; it reads "In kitchen" because it has a
  // sent line and is not fully paid.
  store.till.run("addPayment", { order_id: seat("T1"), method: "cash" });
  await press("T1, Paid · clear table");
  await press("Close T1");
  await sees("T1 · R5.00 due");
  await press("T1, In kitchen");
  await press("Pay or split bill");
  expect(currentOrderId()).toBe(order_id);
});

test("a guest who has paid too much is told of before the table is cleared, and after", async () => {
  const { store, seat } = floor();
  const order_id = seat("T1");
  const line_id = store.till.add(order_id, "COLA");
  store.till.run("addPayment", { order_id, method: "cash" });
  // The cola is voided after the cash was taken, so its R20.00 is owed to the guest. The table
  // still counts as paid, since nothing is due and the burger keeps the total above zero.
  store.till.record([draftEvent("LineVoided", { order_id, line_id, reason: "cancelled by the guest" })]);
  await press("T1, Paid · clear table");
  await expect
    .element(page.getByRole("dialog").getByText("R20.00 must be paid back to the guest."))
    .toBeVisible();
  await press("Close T1");
  await sees("Order #1 · R20.00 must be paid back to the guest.");
});

test("food that joins another table while it is being sent is not called sent", async () => {
  const { store, seat } = floor();
  const [order_id, from_order_id] = [seat("T2"), seat("T1")];
  const release = store.hold("sendOrder");
  const sending = sendToKitchen(store.till.order(from_order_id));
  // The merge moves the lines to T2's order while the sending of T1's order is under way. The
  // sender then cannot vouch for them, so the result must be false.
  store.till.run("mergeTables", { order_id, from_order_id });
  release();
  expect(await sending).toBe(false);
});

test("a table that a colleague sends while it is being closed is closed all the same", async () => {
  const store = testStore();
  const order_id = store.till.open({ channel: "table", table: "T1" }, "BURGER");
  store.till.run("addPayment", { order_id, method: "cash" });
  const release = store.hold("sendOrder");
  // Clearing sends the unsent burger first and waits on the held command. The colleague's sending
  // in between leaves nothing to send, which must not stop the closing.
  const clearing = clearTable({ order: store.till.order(order_id), label: "T1" });
  store.till.run("sendOrder", { order_id });
  release();
  expect([await clearing, store.till.order(order_id).status]).toEqual([true, "closed"]);
});

test("closing a paid table first sends what the kitchen has not got, and prints its receipt", async () => {
  const { store, seat } = floor();
  const order_id = seat("T1");
  store.till.run("addPayment", {
    order_id,
    method: "card",
    terminal_ref: "1234",
    amount: store.till.order(order_id).due,
  });
  await press("T1, Paid · clear table");
  // The app may be killed before the answer comes.
  const release = store.hold("clearTable");
  await press("Close T1");
  // The receipt has to be printed and the order closed while clearTable is still unanswered, so
  // neither may wait for that answer.
  await expect.poll(() => store.printer.printed).toMatchObject([{ order_id }]);
  expect(store.till.order(order_id)).toMatchObject({ status: "closed", lines: [{ sent: true }] });
  release();
  await sees("T1 is free");
});

// The number of warnings also picks the table: Sam's lock is on T2 and Ann's on T1. Another
// waiter's lock warns but does not stop the seating, and one's own lock gives no warning.
test.each([
  ["Sam", 1],
  ["Ann", 0],
])("Ann seats a table that %s has locked, with %i warnings", async (by, warnings) => {
  const { store, onPicked } = floor();
  store.till.record([
    draftEvent("TableLockTaken", { table: `T${warnings + 1}`, by, until: Date.now() + 120_000 }),
  ]);
  store.loseNextAnswer("takeTableLock");
  await press(`T${warnings + 1}, Free`);
  await press(/^Seat 2 at/);
  expect(page.getByText(`${by} is on`).elements()).toHaveLength(warnings);
  await expect.poll(() => onPicked).toHaveBeenCalledOnce();
  // The lost answer to the lock must stay unseen by the waiter, as the seating itself went
  // through.
  expect(page.getByText("Lost connection").elements()).toEqual([]);
});
