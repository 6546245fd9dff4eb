// Where two features cross: a card on the terminal, part payments, reductions, and orders left half done.
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import {
  type CardTransaction,
  type DerivedOrder,
  draftEvent,
  liveLines,
  type OrderLine,
  runCommand,
  signedOutRefusal,
} from "#core";
import { testItem, testStaff } from "#core/testing";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { orderById } from "#frame/agent/agent-store.ts";
import { press, type TestStore, testStore } from "#test-store";
import { DiscountDialog } from "../discount/discount-dialog.tsx";
import { voidTable } from "../floor/table-actions.ts";
import { cardSales } from "../money/cards.ts";
import { payments, redemptions } from "../money/payments.ts";
import { createDealOffer } from "../panel/deal-offer.ts";
import { addToTab, clearOrder, closeOrder } from "../panel/order-actions.ts";
import { OrderPanel } from "../panel/order-panel.tsx";
import { PayDialog } from "../pay/pay-dialog.tsx";
import { createTillControls, type TillControls } from "../screen/till-controls.ts";
import { payCurrentOrder } from "../sheets/order-sheets.tsx";
import { createSheets } from "../sheets/till-sheet.ts";
import { addLineToOrder, changeLine, sellGiftVoucher } from "./add-line.ts";
import { closing } from "./closing-orders.ts";
import { finishPaidOrder } from "./finish-order.ts";
import { holdOrder, keepOrders } from "./keep-orders.ts";
import { lineFromConfig } from "./line-product.ts";
import {
  currentOrder,
  currentOrderId,
  orderAccount,
  orderCustomer,
  resetOrderEntry,
  selectOrder,
  setCurrentOrderId,
  setOrderAccount,
  setOrderCustomerDraft,
  setOrderMode,
} from "./order-entry.ts";
import { practiceOrderEntry } from "./practice-order-entry.ts";
import { tellOfUnsentFood } from "./unsent-food.ts";
import { voidLineWithApproval } from "./void-line.ts";

const nothing = () => {};
/**
 * A wallet account for the tests that check whose account is set. They compare it by value after
 * moving on, so one constant serves both as what is set and as what is expected.
 */
const dube = { number: "12", name: "Mrs Dube", account_id: "w12", estate: "Oaks" };

/** The order being rung up, with a line for each sku. */
function ringUp(store: TestStore, skus: string[], opening = {}) {
  // The order is opened directly through the store's till, which store.sent() does not list. A
  // test can therefore expect an empty list after ringing up, and see there just what the code
  // under test sends.
  const order_id = store.till.open(opening, ...skus);
  setCurrentOrderId(order_id);
  // A function rather than a value, because each call reads the order again. An order kept from
  // before a command would still show the old total, lines and status.
  const order = () => store.till.order(order_id);
  function line(place: number): OrderLine {
    // Places count live lines only, so they move up when a line is voided: with three colas,
    // voiding place 2 leaves places 0 and 1. A place that is empty throws here, with its number,
    // instead of failing later on undefined.
    const found = liveLines(order())[place];
    if (!found) throw new Error(`The order has no line ${place}`);
    return found;
  }
  return { order_id, order, line };
}

function onTerminal(store: TestStore, order: DerivedOrder, sale: Partial<CardTransaction>): void {
  // The amount is what is due at the moment of the call, so the order must be read before a
  // payment is recorded if the terminal is to show the full sum.
  const { id: order_id, due: amount } = order;
  // Each call replaces the whole list by one transaction. The callers change only its state and
  // message, so a second call with the same order reads as the same sale, C-1, moving on, for
  // instance from waiting to declined. The spread comes last so that it can override the waiting
  // state.
  store.setStatus({
    card: [{ reference: "C-1", kind: "sale", order_id, amount, state: "waiting", ...sale }],
  });
}

/** Buttons rest after any press, so a press is repeated until it has counted. */
function pressUntil(name: string | RegExp, counted: () => unknown): Promise<void> {
  // A failed attempt throws, and waitFor runs the whole step again until 20 seconds have passed.
  // The click has its own limit of 2 seconds, so that a button that is still resting costs one
  // attempt and not all the time there is.
  return vi.waitFor(
    async () => {
      // The result is checked before the click, not only after it. If an earlier press counted
      // late, another one would undo a toggle or send a second payment.
      if (!counted()) await page.getByRole("button", { name }).click({ timeout: 2000 });
      expect(counted()).toBeTruthy();
    },
    { timeout: 20_000 },
  );
}

/**
 * Gives back a function, so that pressUntil can look at the page afresh on each attempt. The query
 * yields null when the text is absent, which is why some tests call the result at once and expect
 * null.
 */
const shows = (text: string | RegExp) => () => page.getByText(text).query();

// The order in front and the mode are kept in modules and not in the test store, so a new store
// alone would not clear them. Without this, a test that ends in table mode or with an order
// selected would decide how the next one begins.
afterEach(() => {
  resetOrderEntry();
  setOrderMode("counter");
});

test("nothing lowers the total while a card is on the terminal", async () => {
  const store = testStore();
  const { order_id, order, line } = ringUp(store, ["BURGER", "COLA"]);
  onTerminal(store, order(), {});
  store.render(() => <DiscountDialog orderId={order_id} onClose={nothing} />);

  // The reason has to be seen as pressed before Apply is tried. Otherwise the refusal that is
  // expected next could be about a missing reason and not about the card.
  await pressUntil("Staff meal", () =>
    page.getByRole("button", { name: "Staff meal", pressed: true }).query(),
  );
  await pressUntil(/^Apply/, shows("A card payment is under way"));
  // Three more ways to a lower total, each awaited to its end: taking a line off, putting a cola
  // of R20.00 in place of the burger, and clearing the order.
  await voidLineWithApproval(order(), line(1));
  await changeLine(line(0), { sku: "COLA" });
  await clearOrder(order());
  // An empty list means that the till itself held these back. A refusal by the agent would have
  // left the command's name here.
  expect(store.sent()).toEqual([]);
});

test("a card that was charged but not recorded shows in the panel, and clearing then takes a manager", async () => {
  const store = testStore();
  const { order } = ringUp(store, ["COLA"]);
  // The sale is approved, yet no payment is recorded, so the order still owes its R20.00 although
  // the guest's card was charged.
  onTerminal(store, order(), { state: "approved", message: "Approved but not recorded: too much" });
  store.render(() => <OrderPanel open sheets={createSheets()} onClose={nothing} />);

  await expect.element(page.getByText("The card was charged R20.00")).toBeInTheDocument();
  // Not awaited, since the call goes on only after a manager has answered, and nobody does in this
  // test. Awaiting it would stop the test before it could look for the dialog.
  void clearOrder(order());
  await expect.element(page.getByRole("dialog", { name: "Manager approval" })).toBeVisible();
  expect(store.sent()).toEqual([]);
});

test.each<[string, (order: DerivedOrder) => Promise<unknown>]>([
  ["the table sheet", (order) => voidTable({ order, label: "T1" })],
  ["the panel", (order) => clearOrder(order)],
])(
  "what a guest orders while a void from %s waits for the manager is not voided unseen",
  async (_, voidIt) => {
    const store = testStore({ staff: testStaff, operator: "ann" });
    const { order_id, order } = ringUp(store, ["BURGER"], { channel: "table", table: "T1" });
    store.till.run("sendOrder", { order_id });
    // The void starts with the order as it is now, with the burger alone. Whatever is added later
    // is missing from this copy, and that difference is what must be noticed before the void is
    // sent.
    store.render(() => void voidIt(order()));
    await press("Kitchen mistake");
    // The cola arrives between the reason and the approval, the gap in which the manager cannot
    // know of it. Added any earlier, it would have been part of what was to be voided.
    store.till.run("addLine", { order_id, line: { sku: "COLA" } });
    await store.approve("9999");
    await expect.element(page.getByText(/^Items were added to this order meanwhile/)).toBeVisible();
    expect(store.commands("voidOrder")).toEqual([]);
  },
);

test.each<[string, (store: TestStore, order_id: string) => unknown]>([
  ["stays", nothing],
  [
    "joins another",
    ({ till }, from_order_id) =>
      till.run("mergeTables", { order_id: till.open({ channel: "table", table: "T2" }), from_order_id }),
  ],
])(
  "a gift voucher whose answer is lost counts as sold, and is not added again, when its table %s",
  async (_, happen) => {
    const store = testStore();
    const { order_id } = ringUp(store, [], { channel: "table", table: "T1" });
    // The voucher is really added first, then its table is merged or left alone, and only then
    // does the answer go astray. The seller is left with a failure although the sale stands,
    // perhaps in another order by now.
    store.handle("addGiftVoucher", async (args) => {
      const result = await runCommand(store.till.agent, { name: "addGiftVoucher", args });
      happen(store, order_id);
      return result;
    });
    store.loseNextAnswer("addGiftVoucher");
    // True means that the voucher was found again. In the merged case it is no longer enough to
    // look in the order it was sold on, because its lines have gone to table T2.
    expect(await sellGiftVoucher(5000)).toBe(true);
  },
);

test("of two quick taps on a tile, the one that got lost is not taken for the other", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, []);
  const release = store.hold("addLine");
  const taps = [addLineToOrder({ sku: "COLA" }), addLineToOrder({ sku: "COLA" })];
  // Both taps must have reached the hold before it is lifted, or the second could still be on its
  // way when the handler below takes over.
  await expect.poll(() => store.commands("addLine")).toHaveLength(2);
  // From here on a released command neither adds a line nor answers. The one cola in the order
  // comes from the direct add below, which plays the part of a tap that landed without its answer.
  store.handle("addLine", () => new Promise(() => {}));
  release();
  store.till.add(order_id, "COLA");
  failPendingCommands("Lost connection to this till");
  // Both taps fail and both look for their line, but there is one cola for two claims. The first
  // takes it and reports true; the second must not count the same line again and reports false.
  expect([await Promise.all(taps), order().lines.length]).toEqual([[true, false], 1]);
});

test("a blind order whose locking is not answered goes on to its payment", async () => {
  const store = testStore({ catalog: { hq: { blind_order: true } } });
  const { order } = ringUp(store, ["COLA"]);
  // The lock takes effect and just its answer is lost. Going by the answer would leave the guest
  // unable to pay for an order that is already locked.
  store.loseNextAnswer("lockOrder");
  store.render(() => payCurrentOrder(nothing, () => <p>{order().locked ? "To pay" : "Not locked"}</p>));
  await expect.element(page.getByText("To pay")).toBeVisible();
});

test("who pays at once pays for what they have just rung up, too", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["COLA"]);
  const release = store.hold("addLine");
  const adding = addLineToOrder({ sku: "COLA" });
  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  // The second cola is still held, so the bill shows R20.00 and would be short by one line. The
  // button stays disabled until the line has arrived, and the sum then becomes R40.00.
  await expect.element(page.getByRole("button", { name: "Take cash R20.00" })).toBeDisabled();
  release();
  await adding;
  await press("Take cash R40.00");
  await expect.poll(() => order().due).toBe(0);
});

test.each([false, true])(
  "no payment waits for a dish that never comes, be the order blind: %s",
  async (blind_order) => {
    const store = testStore({ catalog: { hq: { blind_order } } });
    ringUp(store, []);
    const release = store.hold("addLine");
    void addLineToOrder({ sku: "COLA" });
    const close = vi.fn();
    store.render(() => payCurrentOrder(close, () => <p>To pay</p>));
    // The refusal is set before the hold is lifted, so the held line runs into it. In the other
    // order the line could be added before anything refuses it.
    store.refuse("addLine", "Sold out");
    release();
    await expect.poll(() => close.mock.calls.length).toBeGreaterThan(0);
    // This matters for the blind order: it must not be locked for a payment when its only dish was
    // refused and there is nothing to pay for.
    expect(store.commands("lockOrder")).toEqual([]);
  },
);

test("an order whose closing is not answered still gets its receipt", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["COLA"]);
  store.till.run("addPayment", { order_id, method: "cash" });
  store.loseNextAnswer("closeOrder");
  // The order is closed although the answer never came, so finishing counts as a success and the
  // receipt still follows. The payment is missing from the list below because it was made directly
  // through the till.
  expect(await finishPaidOrder(order_id)).toBe(true);
  await expect.poll(() => store.sent()).toEqual(["sendOrder", "closeOrder", "printReceipt"]);
});

test("whose food is taken off while they pay gets a receipt for the money", async () => {
  const store = testStore();
  const { order_id, line } = ringUp(store, ["COLA"]);
  const card = { order_id, method: "card", amount: line(0).item.unit_price, terminal_ref: "T-1" };
  store.till.run("voidLine", { order_id, line_id: line(0).line_id, reason: "mistake" });
  store.till.run("addPayment", { ...card, charged: true });
  await finishPaidOrder(order_id);
  // No sendOrder comes first, because the only dish was taken off. The money was taken all the
  // same, so the order is closed and a receipt printed.
  await expect.poll(() => store.sent()).toEqual(["closeOrder", "printReceipt"]);
});

test("an order that a slow agent closes at last makes room for the next one, and can be opened again", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["COLA"]);
  store.till.run("addPayment", { order_id, method: "cash" });
  store.render(() => void keepOrders());
  const closeIt = store.hold("closeOrder");
  const finishing = finishPaidOrder(order_id);
  await expect.poll(() => store.sent()).toContain("closeOrder");
  // The till gives up on the close while the agent still holds it, so finishing reports false.
  // Lifting the hold later lets the same close go through, and keepOrders has to notice that by
  // itself.
  failPendingCommands("timed out");
  expect(await finishing).toBe(false);
  store.hold("printReceipt");
  closeIt();
  await expect.poll(() => store.commands("printReceipt").length).toBe(1);
  expect(currentOrderId()).toBeNull();
  // The cashier opens the closed order again while its receipt is still under way. When that print
  // fails and is tried a second time, the order must stay in front and not be cleared as it was
  // after the close.
  selectOrder(order());
  failPendingCommands("timed out");
  await expect.poll(() => store.commands("printReceipt").length).toBe(2);
  expect(currentOrderId()).toBe(order_id);
});

test("a till whose order another one closes first prints no second receipt", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["COLA"]);
  const { agent } = store.till;
  store.till.run("addPayment", { order_id, method: "cash" });
  store.handle("closeOrder", () => {
    // The device name is changed just for this command, so the close is recorded as the work of
    // till-2. It is set back before the refusal reaches this till, which then finds the order
    // closed by someone else.
    agent.device = "till-2";
    store.till.run("closeOrder", { order_id });
    agent.device = "till-1";
    return Promise.reject(new Error("Order #1 is closed"));
  });
  store.render(() => void keepOrders());
  expect(await finishPaidOrder(order_id)).toBe(true);
  // Waiting until the order has left the set of those being closed gives a second receipt its
  // chance to appear. Checking the list sooner could pass too early.
  await expect.poll(() => closing.has(order_id)).toBe(false);
  expect(store.sent()).toEqual(["sendOrder", "closeOrder"]);
});

test("no practice begins while the terminal asks for a card, even if the app was killed since", () => {
  const store = testStore();
  // Only the terminal's status tells of this sale; nothing is put into cardSales. That is how
  // things stand after the app was killed and its own memory of the sale is gone.
  onTerminal(store, ringUp(store, ["COLA"]).order(), {});
  expect(practiceOrderEntry.refusal()).toContain("under way");
});

test("a line that is paid for goes with a manager, who reads what must be paid back", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  const { order_id, order, line } = ringUp(store, ["COLA", "COLA", "COLA"]);
  store.till.run("addPayment", { order_id, method: "cash", amount: 4000 });
  // Three colas come to R60.00, of which R40.00 is paid. Without the third the total is R40.00 and
  // nothing is owed back, so no manager is needed.
  expect(await voidLineWithApproval(order(), line(2))).toBe(true);
  // Without the second the total falls to R20.00 against R40.00 paid. R20.00 would have to go back
  // to the guest, and so this void asks for a reason and an approval.
  store.render(() => void voidLineWithApproval(order(), line(1)));
  await expect.element(page.getByText("R20.00 must be paid back to the guest.")).toBeVisible();
  await press("Customer left");
  await store.approve("9999");
  await expect.poll(order).toMatchObject({ total: 2000, paid: 4000 });
});

test.each([
  ["an emptied counter order is voided", {}, "voided"],
  ["a seated table stays", { channel: "table", table: "T1" }, "open"],
])("at New, %s", async (_, opening, status) => {
  // Both orders are empty. The table must outlive this, since guests may be seated before they
  // order, while an empty counter order has nothing left to stand for. Either way no order remains
  // in front.
  const { order } = ringUp(testStore(), [], opening);
  await clearOrder(order());
  expect([order().status, currentOrder()]).toEqual([status, undefined]);
});

test.each<[string, (order: DerivedOrder, till: TillControls) => unknown]>([
  ["two quick tiles", () => Promise.all([addLineToOrder({ sku: "COLA" }), addLineToOrder({ sku: "COLA" })])],
  ["Close order", (order) => closeOrder(order)],
  ["another mode", (_, till) => till.switchMode("table")],
])("a counter order that was paid with the dialog closed is finished by %s", async (_, moveOn) => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"]);
  // The same payment id is used for the payment the till remembers and the one that is recorded
  // next. That ties the recorded cash to this till, as if its pay dialog had been closed before
  // the answer came.
  payments.adopt("P-1", { order_id, method: "cash", amount: 2000 });
  store.till.run("addPayment", { order_id, payment_id: "P-1", method: "cash" });
  store.render(() => {
    void moveOn(order(), createTillControls());
    keepOrders();
    return null;
  });

  const finishing = ["sendOrder", "closeOrder", "printReceipt"];
  // Moving on may send commands of its own, such as opening an order and adding lines. The filter
  // drops those and keeps the order of the three that finish the sale, each of which must occur
  // once.
  await expect.poll(() => store.sent().filter((name) => finishing.includes(name))).toEqual(finishing);
  await expect.element(page.getByText("Order #1 paid and sent to the kitchen").last()).toBeVisible();
});

test("a half-rung order that leaves the screen says where it is, and one that costs nothing its number", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"]);
  let till: TillControls | undefined;
  store.render(() => {
    tellOfUnsentFood();
    // The controls are made inside the render and handed out through the outer variable. That is
    // why it may be undefined for the type checker and is called with a question mark below.
    till = createTillControls();
    return null;
  });
  till?.switchMode("table");
  const left = "Order #1 is under Orders · Not sent to the kitchen: Burger";
  await expect.element(page.getByText(left)).toBeVisible();

  // A discount of 100 percent brings the total to nothing, so the order can be closed without a
  // payment. The message then says finished and not paid.
  const given = { kind: "percent", value: 100, reason: "staff", approved_by: "Max" };
  store.till.run("applyDiscount", { order_id, ...given });
  await closeOrder(order());
  await expect.element(page.getByText("Order #1 finished and sent to the kitchen")).toBeVisible();
});

test("after a reload, the till says where the half-rung order is", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["BURGER", "BURGER"]);
  const screen = store.render(() => void tellOfUnsentFood());
  // The id has to be in session storage before the screen goes, because that is all the next
  // render has to go by.
  await expect.poll(() => sessionStorage.getItem("korvu.currentOrder")).toBe(order_id);
  screen.unmount();
  // Cleared after the unmount, when nothing on the screen can react to it any more. Memory is then
  // empty while session storage keeps the id, as after a reload.
  setCurrentOrderId(null);
  store.render(() => void tellOfUnsentFood());
  await expect
    .element(page.getByText("Order #1 is under Orders · Not sent to the kitchen: Burger, Burger"))
    .toBeVisible();
});

test.each<[Partial<CardTransaction>, string[], string]>([
  [
    { state: "approved" },
    ["sendOrder", "closeOrder", "printReceipt"],
    "Order #1 paid and sent to the kitchen",
  ],
  [{ state: "declined", message: "No funds" }, [], "Order #1 · Card declined: No funds"],
  [{ state: "approved", message: "Approved but not recorded" }, [], "Order #1 · The card was charged"],
])("a card that ends %j while the cashier serves the next guest", async (end, commands, told) => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"]);
  cardSales.adopt("P-1", { order_id, amount: 2000 });
  onTerminal(store, order(), {});
  store.render(() => void keepOrders());
  // Ringing up a second order puts it in front, so the first one is now left behind with its card
  // still waiting.
  const next = ringUp(store, ["COLA"]);
  setOrderAccount(dube);

  onTerminal(store, order(), end);
  // Only the first case records the payment. The third is approved as well, but without a payment
  // the order is still owed for, so no food is sent and the cashier is told about the charge.
  if (commands.length > 0) store.till.run("addPayment", { order_id, method: "cash" });
  await expect.element(page.getByText(told).last()).toBeVisible();
  await expect.poll(() => store.sent()).toEqual(commands);
  // Finishing the first order in the background must not touch the guest being served: the next
  // order stays in front with its own wallet.
  expect([currentOrder()?.id, orderAccount()]).toEqual([next.order_id, dube]);
});

test.each<[string, (store: TestStore, order_id: string, till: TillControls) => unknown]>([
  ["another till ends it", (store, order_id) => store.till.run("voidOrder", { order_id })],
  ["another is picked", (store, _, till) => till.pickOrder(store.till.order(store.till.open({}, "COLA")))],
  ["it is still being finished", (_, order_id) => void finishPaidOrder(order_id)],
])("an order's customer and wallet do not pass to the next when %s", (_, moveOn) => {
  const store = testStore();
  let till: TillControls | undefined;
  store.render(() => {
    till = createTillControls();
    return null;
  });
  // Customer and wallet are chosen before there is an order, and the next one rung up takes them
  // over. The check after ringUp makes sure of that, so that finding them gone later means
  // something.
  setOrderAccount(dube);
  setOrderCustomerDraft({ name: "Anna", phone: "0825550101" });
  const { order_id } = ringUp(store, ["COLA"]);
  expect([orderCustomer()?.name, orderAccount()]).toEqual(["Anna", dube]);
  if (till) moveOn(store, order_id, till);
  // Nothing is awaited after moving on, so both must be gone at once. A line rung up in the next
  // moment could otherwise be put to Anna's order or to the wrong wallet.
  expect([orderCustomer(), orderAccount()]).toEqual([null, null]);
});

test.each([
  ["applyDiscount", { scope: "line", kind: "percent", value: 100, reason: "staff" }],
  ["overridePrice", { price: 6000, reason: "market_price" }],
] as const)("after %s, only a real change takes the reduction away, and says so", async (reduce, args) => {
  const store = testStore();
  const { order_id, order, line } = ringUp(store, ["BURGER", "COLA"]);
  let offer: ReturnType<typeof createDealOffer> | undefined;
  store.render(() => {
    offer = createDealOffer(currentOrder);
    return null;
  });
  expect(offer?.()?.deal.id).toBe("MEAL");

  store.till.run(reduce, { ...args, order_id, line_id: line(0).line_id, approved_by: "Bea" });
  expect(offer?.()).toBeUndefined();
  const { total } = order();
  // The line is changed into exactly what it already is. That counts as done but sends nothing,
  // because replacing the line would lose the price that Bea approved.
  expect(await changeLine(line(0), lineFromConfig(line(0).item))).toBe(true);
  expect([store.sent(), order().total]).toEqual([[], total]);

  const release = store.hold("addLine");
  const changing = changeLine(line(1), { sku: "COFFEE" });
  await expect.poll(() => store.sent()).toEqual(["addLine"]);
  // The reduction lands on the cola after its replacement has been sent. The coffee cannot carry
  // it, so the change goes through at full price and the cashier has to be told.
  store.till.run(reduce, { ...args, order_id, line_id: line(1).line_id, approved_by: "Bea" });
  release();
  expect(await changing).toBe(true);
  await expect.element(page.getByText("The changed item is back at its full price").last()).toBeVisible();
});

test.each([
  [{ channel: "counter" }, ["sendOrder", "closeOrder", "printReceipt"]],
  [
    { channel: "phone", customer: { name: "Anna", phone: "0825550101" } },
    ["sendOrder", "closeOrder", "printReceipt"],
  ],
  [{ channel: "table", table: "4" }, ["sendOrder"]],
])(
  "cash that lands when the cashier has left its order still has the food made: %o",
  async (opening, after) => {
    const store = testStore();
    const { order_id } = ringUp(store, ["BURGER"], opening);
    store.render(() => void keepOrders());
    const dialog = store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
    // The cash is held on its way while the dialog closes and the order leaves the screen. When it
    // lands, only keepOrders is left to see that the burger is made. A table gets its food but is
    // not closed, as its guests may order more.
    const release = store.hold("addPayment");
    await pressUntil(/^Take cash/, () => store.sent().length);
    dialog.unmount();
    resetOrderEntry();
    release();
    await expect.poll(() => store.sent()).toEqual(["addPayment", ...after]);
  },
);

test("cash that nobody heard of can be entered anew, keeps nobody from practising, and is forgotten once the guests have paid in another way", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["BURGER"], { channel: "table", table: "4" });
  const open = () => store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  const offers = (name: string) =>
    expect.element(page.getByRole("button", { name, exact: true })).toBeVisible();
  const cash = page.getByLabelText("Cash received");
  const dialog = open();
  await cash.fill("200");
  store.handle("addPayment", () => new Promise(() => {}));
  // The burger costs R65.00, so R200.00 gives R135.00 change. The handler never answers, and the
  // failure after it leaves open whether the cash was recorded.
  await pressUntil("Take cash · change R135.00", () => store.sent().length);
  failPendingCommands("addPayment timed out");
  await expect.element(cash).toHaveValue("");
  // The field is empty, but the button still offers the payment in doubt with its old sum. Typing
  // another amount takes its place: R100.00 less R65.00 gives R35.00.
  await offers("Take cash · change R135.00");
  await cash.fill("100");
  await offers("Take cash · change R35.00");
  dialog.unmount();
  // Closing the dialog does not settle the doubt while the order is in front, so practice is still
  // refused. Once the order has been left, the doubt no longer stands in the way.
  expect(practiceOrderEntry.refusal()).toContain("under way");
  resetOrderEntry();
  expect(practiceOrderEntry.refusal()).toBeUndefined();

  store.till.run("addPayment", { order_id, method: "card", terminal_ref: "slip" });
  await expect.poll(() => orderById(order_id)?.due).toBe(0);
  // The card has covered the first burger, and a second one brings R65.00 due again. The plain
  // offer without change shows that the old R200.00 is no longer remembered.
  store.till.add(order_id, "BURGER");
  open();
  await offers("Take cash R65.00");
});

test("an order that a voucher covers is made once the cashier has left it, and no practice begins before", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["BURGER"]);
  // The till knows of the redemption before it is recorded, which is the state between asking and
  // being answered. Recording it below under the same id, R-1, settles it.
  redemptions.adopt("R-1", { order_id, code: "1" });
  expect(practiceOrderEntry.refusal()).toContain("under way");
  const worth = { kind: "promo", promo_kind: "percent", value: 100 };
  store.till.run("redeemVoucher", { order_id, code: "1", redemption_id: "R-1", verified: true, ...worth });
  store.render(() => void keepOrders());
  await expect.element(page.getByText("Voucher discount applied")).toBeVisible();
  // The voucher covers everything, but the order is still in front and the cashier may add to it.
  // Nothing is sent yet, and practice is now refused because of the open sale and no longer
  // because of the redemption.
  expect([store.sent(), practiceOrderEntry.refusal()]).toEqual([[], "Finish the current sale first."]);

  resetOrderEntry();
  await expect.poll(() => store.sent()).toEqual(["sendOrder", "closeOrder", "printReceipt"]);
  await expect.poll(() => practiceOrderEntry.refusal()).toBeUndefined();
});

test("a bill that is merged away under the pay dialog is not called paid, and leads to the joint one", async () => {
  const store = testStore();
  const { order_id: from_order_id } = ringUp(store, ["BURGER"], { channel: "table", table: "T1" });
  const order_id = store.till.open({ channel: "table", table: "T2" }, "COLA");
  const onPaid = vi.fn();
  store.render(() => <PayDialog orderId={from_order_id} onClose={nothing} onPaid={onPaid} />);
  await expect.element(page.getByRole("button", { name: /^Take cash/ })).toBeVisible();
  // The order in the dialog ends here without a payment. It must not pass for a paid one, so
  // onPaid stays uncalled and the way on is to the order of table T2, which now holds both.
  store.till.run("mergeTables", { order_id, from_order_id });
  await expect.element(page.getByText("Merged into table T2")).toBeVisible();
  expect(shows("This order is paid")()).toBeNull();
  await press("Open order");
  expect([currentOrder()?.id, onPaid.mock.calls]).toEqual([order_id, []]);
});

test("a closed order's late food ends the pay dialog once it is paid for, whatever else was never sent", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["COLA"]);
  store.till.run("addPayment", { order_id, method: "cash" });
  store.till.run("sendOrder", { order_id });
  store.till.run("closeOrder", { order_id });
  const late = { order_id, qty: 1, item: testItem(500) };
  // Both late lines are written as events, and only the first is marked as sent. The second stays
  // unsent for good, and waiting for it would keep the dialog open after the money is in.
  store.till.record([
    draftEvent("LineAdded", { ...late, line_id: "made" }),
    draftEvent("OrderSent", { order_id, line_ids: ["made"] }),
    draftEvent("LineAdded", { ...late, line_id: "forgotten" }),
  ]);
  const onPaid = vi.fn();
  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={onPaid} />);
  await press(/^Take cash/);
  await expect.poll(() => onPaid.mock.calls).toHaveLength(1);
});

test("a table that another till is paid for while the card is awaited asks for no more money", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"], { channel: "table", table: "4" });
  onTerminal(store, order(), {});
  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  store.till.run("addPayment", { order_id, method: "cash" });
  await expect.element(page.getByText("This order is paid. Take no more money for it.")).toBeVisible();
});

test("paid food is made while nobody is signed in, though a sheet was left open and the agent has forgotten who was", async () => {
  const store = testStore({ staff: testStaff });
  const { order_id } = ringUp(store, ["BURGER"]);
  payments.adopt("P-1", { order_id, method: "cash", amount: 2000 });
  store.refuse("sendOrder", signedOutRefusal);
  store.till.run("addPayment", { order_id, payment_id: "P-1", method: "cash" });
  store.render(() => {
    // The held order stands for the sheet that was left open. Neither that nor the lack of a
    // signed-in operator may keep paid food from the kitchen.
    holdOrder(order_id);
    keepOrders();
    return null;
  });
  await expect.poll(() => store.sent()).toEqual(["sendOrder"]);
  // Without a function the command is handled normally again. The refused attempt remains the
  // first entry in the list, hence the slice before the second try is compared.
  store.handle("sendOrder");
  await expect.poll(() => store.sent().slice(1)).toEqual(["sendOrder", "closeOrder", "printReceipt"]);
});

test("a web order that is cancelled while it is handed out stays on the screen, and is said to be", async () => {
  const store = testStore();
  store.till.run("ingestAggregatorOrder", { source: "web", ref: "W1", lines: [{ sku: "BURGER" }] });
  const order_id = Object.keys(store.till.state.orders)[0] ?? "";
  setCurrentOrderId(order_id);
  store.render(() => null);
  const release = store.hold("closeOrder");
  void closeOrder(store.till.order(order_id));
  // The cancellation overtakes the close that is being held. When the close arrives the order is
  // already voided, and leaving the screen as if it had been handed out would hide that.
  store.till.run("setAggregatorStatus", { order_id, status: "cancelled", reason: "Shop closed" });
  release();
  await expect.element(page.getByText("Order #1 is voided")).toBeVisible();
  expect(currentOrderId()).toBe(order_id);
});

test("an order that was paid online is closed after a lost press, also when a part was given back", async () => {
  const store = testStore();
  store.till.run("ingestAggregatorOrder", { source: "web", ref: "W1", lines: [{ sku: "BURGER" }] });
  const order_id = Object.keys(store.till.state.orders)[0] ?? "";
  // R5.00 goes back in cash, so the order no longer holds all that was paid for it online. That
  // must not make it look unpaid and keep it from being closed.
  store.till.run("refundPayment", {
    order_id,
    method: "cash",
    amount: 500,
    reason: "late",
    approved_by: "Bea",
  });
  store.render(() => void keepOrders());
  store.handle("closeOrder", () => new Promise(() => {}));
  const finishing = finishPaidOrder(order_id);
  await expect.poll(() => store.sent()).toEqual(["closeOrder"]);
  failPendingCommands("timed out");
  // Normal handling returns before anything is awaited, so the next attempt succeeds. The press
  // itself still reports false; it is keepOrders that closes the order afterwards, without another
  // press.
  store.handle("closeOrder");
  expect(await finishing).toBe(false);
  await expect.poll(() => store.till.order(order_id).status).toBe("closed");
});

test("a slip that was typed in doubt is not booked once the terminal says that the card was declined", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["COLA"]);
  // The terminal answers but lists no sale, while the till remembers having started one. How it
  // ended is therefore in doubt, and the dialog lets the cashier type a slip.
  store.setStatus({ card: [] });
  cardSales.adopt("P-1", { order_id, amount: 2000 });
  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  await page.getByRole("radio", { name: "Card" }).click({ delay: 350 });
  await page.getByPlaceholder("Slip reference").fill("T-77");
  await expect.element(page.getByRole("button", { name: /^Record card/ })).toBeVisible();
  // The terminal now does know the sale, and it was declined. The typed T-77 must not be recorded
  // as money, so the dialog goes back to offering a new card payment.
  onTerminal(store, order(), { state: "declined" });
  await expect.element(page.getByRole("button", { name: "Card R20.00", exact: true })).toBeVisible();
});

test("after a refusal, each payment is remembered as it is, and each guest's slip counts", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["COLA"]);
  store.setStatus({ card: [] });
  store.refuse("startCardPayment", "The terminal is off");
  await cardSales.start({ order_id, amount: 1000 });
  store.setStatus({ card: undefined });

  const take = (amount: number) => payments.send({ order_id, method: "cash", amount });
  store.refuse("addPayment", "The drawer is closed");
  await take(500);
  store.handle("addPayment");
  const release = store.hold("addPayment");
  const taking = take(200);
  // What is remembered must be the R2.00 now under way and not the refused R5.00 before it. A
  // leftover would make a later retry send the wrong sum.
  expect(payments.of(order_id)?.args.amount).toBe(200);
  release();
  await taking;

  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  await page.getByRole("radio", { name: "Card" }).click({ delay: 350 });
  await pressUntil("Split bill", shows("Whole bill"));
  // Of R20.00 only the R2.00 in cash has been recorded, so R18.00 is left and each of three shares
  // is R6.00.
  await pressUntil("Split 3 ways", shows("of R18.00 left"));
  for (const [place, slip] of ["T-1", "T-2"].entries()) {
    await page.getByPlaceholder("Slip reference").fill(slip);
    await press(/^Record card/);
    // The cash is the first payment, so there are two after slip T-1 and three after T-2. The
    // equal amounts must not make the second guest's slip look like a repeat of the first.
    await expect.poll(() => order().payments.length).toBe(place + 2);
  }
});

test("when cash is recorded after all, the card that was taken in its place is said not to be", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["COLA"]);
  store.render(() => null);
  const take = (method: "cash" | "card") => {
    const taken = { method, terminal_ref: "T-1", amount: 2000 };
    return payments.send({ order_id, ...taken });
  };
  const release = store.hold("addPayment");
  const first = take("cash");
  // The cash is given up here but still held, and the card is then sent in its place. Lifting the
  // hold lets the cash be recorded after all, so the cashier has to hear that it is the cash that
  // stands.
  failPendingCommands("addPayment timed out");
  await first;
  const second = take("card");
  release();
  await second;
  await expect.element(page.getByText(/already recorded and stands: R20.00 · cash/)).toBeVisible();
});

test("an exact share gives no change to speak of", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["COLA"]);
  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  await pressUntil("Split bill", shows("Whole bill"));
  await pressUntil("Split 2 ways", shows("of R20.00 left"));
  // The button is enabled only once it has rested.
  await page.getByRole("button", { name: /^Take cash/ }).click({ delay: 350 });
  // Half of R20.00 was paid exactly, so the other R10.00 is offered next. Waiting for this state
  // first makes the absence of a change message below mean something.
  await expect.element(page.getByRole("button", { name: "Take cash R10.00" })).toBeEnabled();
  await expect.element(page.getByText("of R10.00 left")).toBeVisible();
  expect(shows("Change given")()).toBeNull();
});

test("a table whose card is approved after the waiter has left it gets its food, and stays open", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"], { channel: "table", table: "4" });
  cardSales.adopt("P-1", { order_id, amount: 2000 });
  onTerminal(store, order(), {});
  store.render(() => void keepOrders());
  resetOrderEntry();
  onTerminal(store, order(), { state: "approved" });
  store.till.run("addPayment", { order_id, method: "cash" });
  // Paid and sent, but not closed: a table is finished by its waiter, even if the money arrives
  // after the order has left the screen.
  await expect.poll(order).toMatchObject({ status: "paid", lines: [{ sent: true }] });
});

test("a table paid late by card and cash together is sent once", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"], { channel: "table", table: "4" });
  cardSales.adopt("P-1", { order_id, amount: 2000 });
  // Card and cash are both remembered for the same order, so two watchers learn that it has been
  // paid. Only one of them may send the food, or the kitchen would be asked twice.
  payments.adopt("P-1", { order_id, method: "cash", amount: 2000 });
  store.render(() => void keepOrders());
  resetOrderEntry();
  onTerminal(store, order(), { state: "approved" });
  store.till.run("addPayment", { order_id, method: "cash", payment_id: "P-1" });
  await expect.poll(order).toMatchObject({ lines: [{ sent: true }] });
  expect(store.sent()).toEqual(["sendOrder"]);
});

test("a seat that has paid on account is not asked again", async () => {
  const store = testStore({
    catalog: { hq: { accounts: { list: [{ id: "acme", name: "Acme", balance: 0 }] } } },
  });
  const { order_id } = ringUp(store, [], { channel: "table", table: "4" });
  for (const seat of [1, 2]) store.till.add(order_id, "COLA", { seat });
  store.render(() => <PayDialog orderId={order_id} onClose={nothing} onPaid={nothing} />);
  await pressUntil("Split bill", shows("Whole bill"));
  await press(/^Seat 1/);
  await page.getByRole("radio", { name: "Account" }).click({ delay: 350 });
  await press(/^Acme/);
  await press("Charge R20.00 to Acme");
  await expect.element(page.getByRole("button", { name: "Seat 1 paid" })).toBeDisabled();
  // In the order itself, so that the next dialog and the other tills know it too.
  expect(store.till.order(order_id).payments).toMatchObject([{ method: "account", seat: 1 }]);
});

test("when the answer is lost, a line goes neither to what a colleague opens just then nor to a kiosk's order", async () => {
  const store = testStore();
  store.handle("openOrder", async (args) => {
    // The wanted order is opened first and then three others appear before the answer is lost. The
    // till must pick its own out of four, and cannot simply take the newest or any counter order.
    const result = await runCommand(store.till.agent, { name: "openOrder", args });
    store.till.open({ channel: "table", table: "4" });
    store.till.open({}, "BURGER");
    store.till.run("ingestAggregatorOrder", { source: "kiosk", ref: "K1", lines: [{ sku: "BURGER" }] });
    return result;
  });
  store.loseNextAnswer("openOrder");
  expect(await addLineToOrder({ sku: "COLA" })).toBe(true);
  expect(currentOrder()).toMatchObject({
    opened: { channel: "counter" },
    lines: [{ item: { sku: "COLA" } }],
  });
});

test("an order that opens late takes its line, but not the place of the table picked meanwhile", async () => {
  const store = testStore();
  const table = store.till.open({ channel: "table", table: "4" });
  const release = store.hold("openOrder");
  const adding = addLineToOrder({ sku: "COLA" });
  await expect.poll(() => store.commands("openOrder")).toHaveLength(1);
  // The cashier turns to a table while the counter order is still being opened. The cola belongs
  // to the order it was tapped for, so the table stays in front and without lines, and the line
  // carries no seat.
  selectOrder(store.till.order(table));
  release();
  expect(await adding).toBe(true);
  expect(currentOrder()).toMatchObject({ id: table, lines: [] });
  expect(store.commands("addLine")[0]).not.toHaveProperty("seat");
});

test("what is rung up while a slow agent finishes the sale before it is in front afterwards", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["COLA"]);
  store.till.run("addPayment", { order_id, method: "cash" });
  // Two separate holds let the test settle the order of events: the old sale closes first, leaving
  // nothing in front, and only then does the order for the burger open.
  const [closeIt, openNext] = [store.hold("closeOrder"), store.hold("openOrder")];
  const finishing = finishPaidOrder(order_id);
  await expect.poll(() => store.sent()).toContain("closeOrder");
  const adding = addLineToOrder({ sku: "BURGER" });
  closeIt();
  await finishing;
  expect(currentOrderId()).toBeNull();
  openNext();
  expect(await adding).toBe(true);
  expect(currentOrder()).toMatchObject({ lines: [{ item: { sku: "BURGER" } }] });
});

test("a table that the cashier has come back to stays in front when the answer about its food comes late", async () => {
  const store = testStore();
  const { order_id, order } = ringUp(store, ["BURGER"], { channel: "table", table: "4" });
  const release = store.hold("sendOrder");
  const adding = addToTab(order());
  // The table is left and picked again while its food is still being sent. The late answer belongs
  // to the earlier visit and must not put away the same table a second time.
  resetOrderEntry();
  selectOrder(order());
  release();
  await adding;
  expect(currentOrderId()).toBe(order_id);
});

test("food that was ordered at this till and paid for elsewhere is made, also while another agent stands in", async () => {
  testStore();
  const store = testStore({ agent: { device: "till-2" } });
  const { till } = store;
  // The device name is switched so that the burger is recorded as ordered at till-1 and the cash
  // as taken at till-2.
  till.agent.device = "till-1";
  const order_id = till.open({}, "BURGER");
  till.agent.device = "till-2";
  till.run("addPayment", { order_id, method: "cash" });
  vi.useFakeTimers();
  // Registered as soon as the clock is replaced, so that real time returns even if the test fails.
  // Later tests that wait by polling would otherwise hang.
  onTestFinished(() => void vi.useRealTimers());
  store.render(() => void keepOrders());
  await vi.advanceTimersByTimeAsync(11_000);
  expect(store.sent()).toContain("sendOrder");
});

test("paid food whose order stays in front is made once nobody has added to it for a while", async () => {
  const store = testStore();
  const { order_id } = ringUp(store, ["BURGER"], { channel: "phone", payment_flow: "pay_last" });
  store.till.run("addPayment", { order_id, method: "cash" });
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  store.render(() => void keepOrders());
  // After 40 seconds nothing may have been sent, as the order is still in front and could be added
  // to. By 46 seconds the food must be on its way, so the pause has to end between the two.
  await vi.advanceTimersByTimeAsync(40_000);
  expect(store.sent()).toEqual([]);
  await vi.advanceTimersByTimeAsync(6000);
  expect(store.sent()).toContain("sendOrder");
});
