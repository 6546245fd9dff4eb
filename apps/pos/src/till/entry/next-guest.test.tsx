// What becomes of the till once an order that was brought up is over.
import { afterEach, expect, test } from "vitest";
import { type TestStore, testStore } from "#test-store";
import { setCurrentCustomer } from "../customer/current-customer.ts";
import { createTillControls, type TillControls } from "../screen/till-controls.ts";
import { addLineToOrder } from "./add-line.ts";
import { finishPaidOrder } from "./finish-order.ts";
import { keepOrders } from "./keep-orders.ts";
import {
  currentOrder,
  currentOrderId,
  orderAccount,
  orderCustomer,
  orderMode,
  resetOrderEntry,
  setOrderAccount,
  setOrderCustomerDraft,
  setOrderMode,
} from "./order-entry.ts";
import { modeOfOpening, type OrderMode } from "./order-modes.ts";

/**
 * The two accounts differ, so an assertion can tell a wallet left over from the caller from one
 * tapped by the next guest.
 */
const anna = { number: "1", name: "Anna", account_id: "w1", estate: "Oaks" };
const ben = { number: "2", name: "Ben", account_id: "w2", estate: "Oaks" };

/** A caller has come for their burger, at a till that serves the drive-thru. */
function pickUp() {
  const store = testStore({ catalog: { hq: { collection: true, services: { drive_thru: true } } } });
  const controls: TillControls[] = [];
  // Both run inside a rendered component, so anything reactive they set up belongs to its root. It
  // draws nothing, and the controls come out through the array.
  store.render(() => {
    keepOrders();
    controls.push(createTillControls());
    return null;
  });
  const [till] = controls;
  if (!till) throw new Error("The till was not drawn");
  // Chosen before the order is brought up, so the till's own mode (drive-thru) and the order's
  // mode (collection) differ. A test can then see which one the next order gets.
  setOrderMode("drive_thru");
  const customer = { name: "Anna", phone: "0825550101" };
  const order_id = store.till.open({ channel: "phone", payment_flow: "pay_last", customer }, "BURGER");
  till.pickOrder(store.till.order(order_id));
  return { store, till, order_id };
}

/**
 * Runs the commands directly on the test till instead of through `finishPaidOrder`, so this page
 * learns of the end only from the order itself. Payment comes first, then sending, then closing.
 */
function closeElsewhere({ till }: TestStore, order_id: string): void {
  till.run("addPayment", { order_id, method: "cash" });
  for (const command of ["sendOrder", "closeOrder"] as const) till.run(command, { order_id });
}

// These signals live at module level and would leak into the next test. `resetOrderEntry` leaves
// the chosen mode as it is, so that is put back separately.
afterEach(() => {
  resetOrderEntry();
  setOrderMode("counter");
});

// Each row gives how the order ends and the mode in which the next one must open. Only
// `switchMode` changes the choice; after the other endings the earlier drive-thru choice has to
// return.
test.each<[string, (picked: ReturnType<typeof pickUp>) => unknown, OrderMode]>([
  [
    "paid",
    ({ store, order_id }) => {
      store.till.run("addPayment", { order_id, method: "cash" });
      return finishPaidOrder(order_id);
    },
    "drive_thru",
  ],
  ["paid at another till", ({ store, order_id }) => closeElsewhere(store, order_id), "drive_thru"],
  [
    "voided at another till",
    ({ store, order_id }) => store.till.run("voidOrder", { order_id }),
    "drive_thru",
  ],
  ["left for the next", ({ till }) => till.nextOrder(), "drive_thru"],
  ["left for another mode", ({ till }) => till.switchMode("counter"), "counter"],
])("after a phone order was picked up and %s, the next guest's food is taken", async (_, end, mode) => {
  const picked = pickUp();
  expect(orderMode()).toBe("collection");
  await end(picked);
  expect(await addLineToOrder({ sku: "COLA" })).toBe(true);
  const next = currentOrder();
  // Without a current order the first entry would still be false, but the second would be
  // undefined and fail the comparison.
  expect([next?.id === picked.order_id, next && modeOfOpening(next.opened)]).toEqual([false, mode]);
});

test("food that is rung up while a slow agent closes a caller's order is the next guest's", async () => {
  const { store, order_id } = pickUp();
  store.till.run("addPayment", { order_id, method: "cash" });
  const closeIt = store.hold("closeOrder");
  void finishPaidOrder(order_id);
  // Waits until the close has gone out, so that both lines are rung up during it and not before.
  // They are added at once and must share one new order: the old one keeps its single burger, the
  // new one has two lines.
  await expect.poll(() => store.sent()).toContain("closeOrder");
  const adding = Promise.all([addLineToOrder({ sku: "COLA" }), addLineToOrder({ sku: "CHIPS", size: "M" })]);
  closeIt();
  expect(await adding).toEqual([true, true]);
  expect(store.till.order(order_id).lines).toHaveLength(1);
  expect(currentOrder()?.lines).toHaveLength(2);
});

test.each(["sendOrder", "closeOrder"] as const)(
  "a tag that is read during a slow %s is the next guest's",
  async (slow) => {
    const { store, order_id } = pickUp();
    setOrderAccount(anna);
    store.till.run("addPayment", { order_id, method: "cash" });
    const answer = store.hold(slow);
    const finishing = finishPaidOrder(order_id);
    await expect.poll(() => store.sent()).toContain(slow);
    // The caller's wallet is already gone while the command is still held. Ben's tag, read after
    // that, must survive the rest of the finishing.
    expect(orderAccount()).toBeNull();
    setOrderAccount(ben);
    answer();
    await finishing;
    expect([currentOrderId(), orderAccount()]).toEqual([null, ben]);
  },
);

test("a guest who is served again while a slow agent closes their order is forgotten with it", async () => {
  const { store, order_id } = pickUp();
  store.till.run("addPayment", { order_id, method: "cash" });
  const refuse = store.hold("closeOrder");
  const refused = finishPaidOrder(order_id);
  await expect.poll(() => store.sent()).toContain("closeOrder");
  // The order had one line and one payment when its guest was forgotten, a count of 2. This cola
  // and the payment below make it 4, and `forgetGuestOf` forgets again only when the count has
  // grown.
  store.till.run("addLine", { order_id, line: { sku: "COLA" } });
  refuse();
  expect(await refused).toBe(false);

  setOrderAccount(anna);
  store.till.run("addPayment", { order_id, method: "cash" });
  const close = store.hold("closeOrder");
  const closed = finishPaidOrder(order_id);
  // The refused attempt is already among the commands, so waiting for just any `closeOrder` would
  // pass too early.
  await expect.poll(() => store.commands("closeOrder")).toHaveLength(2);
  expect(orderAccount()).toBeNull();
  setOrderAccount(ben);
  // Keeps the customer's change under way while the order closes. That customer was meant for the
  // closing order and must not turn up on the next one.
  store.hold("setOrderCustomer");
  void setCurrentCustomer({ phone: "0825550102" });
  close();
  await closed;
  expect([currentOrderId(), orderCustomer(), orderAccount()]).toEqual([null, null, ben]);
});

test("an order that another till has closed stays while money is owed to its guest, or for whoever looks it up", () => {
  const { store, till, order_id } = pickUp();
  store.till.run("addLine", { order_id, line: { sku: "COLA" } });
  store.till.run("addPayment", { order_id, method: "cash" });
  // The second line is the cola. Voiding it after both were paid for leaves money owed to the
  // guest, which keeps the closed order in front until the refund.
  const line_id = store.till.order(order_id).lines[1]?.line_id;
  store.till.run("voidLine", { order_id, line_id, reason: "mistake", approved_by: "Bea" });
  store.till.run("sendOrder", { order_id });
  store.till.run("closeOrder", { order_id });
  expect(currentOrderId()).toBe(order_id);
  store.till.run("refundPayment", {
    order_id,
    method: "cash",
    amount: 2000,
    reason: "x",
    approved_by: "Bea",
  });
  expect(currentOrderId()).toBeNull();
  // `isLookedUp` goes by the state in which an order was brought up: still open the first time,
  // closed by now.
  till.pickOrder(store.till.order(order_id));
  expect(currentOrderId()).toBe(order_id);
});

test("an order that another till closes leaves no place under a working hand, nor takes the next guest along", async () => {
  const { store, order_id } = pickUp();
  document.body.dispatchEvent(new PointerEvent("pointerdown", { bubbles: true }));
  closeElsewhere(store, order_id);
  // Typed after the close but while the old order is still in front, so clearing that order must
  // not wipe the draft.
  setOrderCustomerDraft({ name: "Ben" });
  expect(currentOrderId()).toBe(order_id);
  await expect.poll(currentOrderId, { timeout: 10_000 }).toBeNull();
  expect(orderCustomer()?.name).toBe("Ben");
});
