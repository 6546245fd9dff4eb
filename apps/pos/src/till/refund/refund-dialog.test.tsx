/*
 * Drives the refund dialog through its buttons, with a test store in place of the agent and the
 * terminal. A test usually pays an order, opens the dialog, presses a reason and the refund
 * button, and then looks at the order or at the commands that were sent. Calls to store.till.run
 * change the till directly and do not count among the sent commands, so they also serve as what
 * another till did. Refunds on the terminal advance only when the test sets a new card status.
 * Amounts are in cents.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { approvalForgotten, type CardTransaction, copyOfState, draftEvent, runCommand } from "#core";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { press, type TestStore, testStore } from "#test-store";
import { refunds } from "../money/refunds.ts";
import { OrdersSheet } from "../orders/orders-sheet.tsx";
import { RefundDialog } from "./refund-dialog.tsx";
import { refundAmounts } from "./refund-rules.ts";

/**
 * The account that paidOrder charges; a test that pays by account must put it in the catalogue.
 */
const accounts = { list: [{ id: "acme", name: "Acme", balance: 0 }] };
/**
 * Finds the button by the start of its name, whatever the amount or method, so a test can also
 * assert that no refund is offered. It fits amounts in rand only.
 */
const refundButton = () => page.getByRole("button", { name: /^Refund R/ });

/** An order of R100, paid by these methods and amounts. */
function paidOrder(store: TestStore, ...tenders: [string, number][]): string {
  // A gift voucher sold for R100 gives the order its total without depending on the price of any
  // article.
  const order_id = store.till.open({ channel: "counter" });
  store.till.run("addGiftVoucher", { order_id, amount: 10_000 });
  // The payments are made in the order given, so a test can find one by its index. An account is
  // charged by a command of its own.
  for (const [method, amount] of tenders) {
    if (method === "account") store.till.run("chargeAccount", { order_id, account_id: "acme", amount });
    else store.till.run("addPayment", { order_id, method, amount, terminal_ref: "slip" });
  }
  return order_id;
}

/**
 * The manager's name ends up as the approval on the refund. Returns what rendering gives, such as
 * unmount, together with the onClose spy, by which most tests here see that a refund has come to
 * its end.
 */
function openDialog(store: TestStore, orderId: string, manager = "Max") {
  const onClose = vi.fn();
  return {
    onClose,
    ...store.render(() => <RefundDialog orderId={orderId} manager={manager} onClose={onClose} />),
  };
}

// The whole amount comes first, followed by the smaller round ones: R40 offers R40, R20 and R10.
// With nothing to give back, nothing is offered.
test.each([
  [20_000, [20_000, 10_000, 5000, 2000, 1000]],
  [4000, [4000, 2000, 1000]],
  [0, []],
])("the amounts offered out of %i", (most, amounts) => expect(refundAmounts(most)).toEqual(amounts));

test("in another currency than rand, each article can be refunded by what was paid for it", async () => {
  const store = testStore({ catalog: { hq: { regional: { currency: "EUR", locale: "de-DE" } } } });
  const order_id = store.till.open({ channel: "counter" }, "COLA", "BURGER");
  // Half off everything, so what was paid for the cola is half its unit price. A refund by the
  // list price would fail the check at the end.
  const half = { kind: "percent", value: 50, reason: "staff", approved_by: "Max" };
  store.till.run("applyDiscount", { order_id, ...half });
  store.till.run("addPayment", { order_id, method: "cash" });
  openDialog(store, order_id);
  await press(/^€\S+ Cola/);
  await press("Wrong order");
  await press(/^Refund €/);
  const { unit_price = 0 } = store.till.order(order_id).lines[0]?.item ?? {};
  await expect.poll(() => store.till.order(order_id).refunded).toBe(unit_price / 2);
});

test("a card gets back no more than the order still has paid", async () => {
  const store = testStore({ status: { card: [] } });
  const order_id = paidOrder(store, ["card", 10_000]);
  // R70 of the R100 paid by card goes back in cash. The card payment itself is untouched, yet only
  // R30 is still paid on the order, and that is the most the card may get.
  store.till.run("refundPayment", {
    order_id,
    method: "cash",
    amount: 7000,
    reason: "cold",
    approved_by: "Max",
  });
  openDialog(store, order_id);
  await expect.element(page.getByRole("button", { name: /^Full/ })).toHaveTextContent("R30.00");
});

test("money on an order that another till voided can be given back, also on a later day", async () => {
  const store = testStore();
  const order_id = paidOrder(store, ["cash", 10_000]);
  // Recorded as an event and not run as a command, the way another till's void arrives. The R100
  // stays on the order, to be given back.
  store.till.record([draftEvent("OrderVoided", { order_id, reason: "Customer left", approved_by: "Max" })]);
  store.till.run("closeDay", { force: true });
  // The order now belongs to a day that is closed, and the orders sheet must still offer its
  // refund.
  store.till.run("openDay", { business_day: "2099-01-01" });
  const onRefund = vi.fn();
  const other = vi.fn();
  // The sheet requires these callbacks, but the test asserts only onRefund.
  const rest = { onVoid: other, onTender: other, onPick: other, onAccounts: other, onCatering: other };
  const sheet = store.render(() => <OrdersSheet {...rest} onRefund={onRefund} onClose={other} />);
  await press("Refund");
  expect(onRefund).toHaveBeenCalledOnce();
  sheet.unmount();

  openDialog(store, order_id);
  await press("Wrong order");
  await press("Refund R100.00 cash");
  // Besides the money being gone, the order must carry no flags any more once the refund is
  // recorded.
  await expect.poll(() => store.till.order(order_id)).toMatchObject({ paid: 0, flags: [] });
});

test("each account charge is refunded by itself, and a lost answer ends as a success", async () => {
  const store = testStore({ catalog: { hq: { accounts } } });
  const order_id = paidOrder(store, ["account", 1000], ["cash", 5000], ["account", 4000]);
  const { onClose } = openDialog(store, order_id);
  // The command is carried out and only its answer is lost, so the dialog has to learn from the
  // order that the refund was given.
  store.loseNextAnswer("refundPayment");
  await press("Wrong order");
  // The account was charged R10 and R40. The button names R40, one charge, and not the R50 that
  // the account owes in all.
  await press("Refund R40.00 account");
  await expect.poll(() => onClose).toHaveBeenCalledOnce();
  const { payments, refunds } = store.till.order(order_id);
  // The refund names the payment it belongs to: index 2 is the second account charge, after the
  // cash.
  expect(refunds).toMatchObject([{ amount: 4000, payment_id: payments[2]?.payment_id }]);
  // One refundPayment only: the lost answer did not make the dialog send it again. The receipt is
  // printed all the same.
  expect(store.sent()).toEqual(["refundPayment", "printReceipt"]);
});

/** A burger that two guests have paid with R10 of a gift voucher each. */
function paidByVouchers(store: TestStore): string {
  // Both vouchers pay the same R10, so the amount cannot tell them apart. The code doubles as
  // redemption_id, which the order then bears as the payment_id.
  const order_id = store.till.open({}, "BURGER");
  for (const code of ["100000000016", "100000000024"])
    store.till.run("redeemVoucher", {
      order_id,
      code,
      redemption_id: code,
      kind: "gift",
      amount: 1000,
      verified: true,
    });
  return order_id;
}

test("a voucher gets back what it has paid, and not another guest's", async () => {
  const store = testStore();
  const order_id = paidByVouchers(store);
  const { onClose } = openDialog(store, order_id);
  await press("The voucher");
  // A voucher is offered by the last four digits of its code.
  await press(/^… 0016/);
  await press("Wrong order");
  await press("Refund R10.00 voucher");
  await expect.poll(() => onClose).toHaveBeenCalledOnce();
  expect(store.till.order(order_id).refunds).toMatchObject([{ payment_id: "100000000016", amount: 1000 }]);
});

test("a voucher's refund does not pass for another's that was never answered", async () => {
  const store = testStore();
  const order_id = paidByVouchers(store);
  openDialog(store, order_id);
  // A promise that never settles keeps the command pending until failPendingCommands ends it as
  // timed out, which leaves the refund unanswered: it may or may not have been given.
  store.handle("refundPayment", () => new Promise(() => {}));
  await press("The voucher");
  await press(/^… 0016/);
  await press("Wrong order");
  await press("Refund R10.00 voucher");
  failPendingCommands("refundPayment timed out");
  await expect.poll(() => refunds.of(order_id)?.state).toBe("unanswered");
  await press(/^… 0024/);
  await press("Refund R10.00 voucher");
  // The amount, method and reason are the same for both vouchers. The attempt kept for the order
  // must still be the first one's, neither settled nor replaced by the second.
  expect(refunds.of(order_id)?.args.payment_id).toBe("100000000016");
});

test("a refund without an answer is offered again as it was given, unless another till has given it", async () => {
  const store = testStore();
  const order_id = paidOrder(store, ["cash", 10_000]);
  // Leaves behind a refund of R50 that was sent but never answered. It unmounts its dialog, so
  // whatever is known of the attempt afterwards must have been kept outside it.
  async function giveInVain(): Promise<void> {
    store.handle("refundPayment", () => new Promise(() => {}));
    const dialog = openDialog(store, order_id);
    await press("Wrong order");
    await press(/R50.00$/);
    await press("Refund R50.00 cash");
    failPendingCommands("refundPayment timed out");
    await expect.poll(() => refunds.of(order_id)?.state).toBe("unanswered");
    dialog.unmount();
  }
  await giveInVain();
  // Nor does an agent that has yet to hear of the payment make it forgotten.
  const { state } = store.till;
  // The same order as seen by an agent that has heard of no payment yet. Nothing could be refunded
  // on it, but the unanswered refund must survive this state.
  const unpaid = { ...store.till.order(order_id), payments: [], paid: 0, due: 10_000 };
  handleAgentMessage({ t: "state", state: { ...state, orders: { [order_id]: unpaid } } });
  store.holdState()();

  // Without a function, the command is handled in the ordinary way again.
  store.handle("refundPayment");
  const again = openDialog(store, order_id);
  await expect.element(page.getByText("it cannot count twice")).toBeVisible();
  await press("Refund R50.00 cash");
  await expect.poll(() => again.onClose).toHaveBeenCalledOnce();
  // No reason was pressed in this dialog, so "Wrong order" comes from the first attempt, and the
  // order ends with a single refund of R50.
  expect(store.till.order(order_id).refunds).toMatchObject([{ amount: 5000, reason: "Wrong order" }]);
  again.unmount();

  await giveInVain();
  // Another till refunds R20 while the second attempt is still open. That ends the offer to repeat
  // it, and the dialog starts anew from what is left: 100 less 50 less 20 is R30.
  const given = { method: "cash", amount: 2000, reason: "Wrong order", approved_by: "Max" };
  store.till.run("refundPayment", { order_id, ...given });
  openDialog(store, order_id);
  await expect.element(page.getByRole("button", { name: "Refund R30.00 cash" })).toBeVisible();
  expect(page.getByText("it cannot count twice").query()).toBeNull();
});

test("of two managers who refund the same complaint, the second is told of the first", async () => {
  const store = testStore();
  const order_id = paidOrder(store, ["cash", 10_000]);
  const { onClose } = openDialog(store, order_id);
  await press("Wrong order");
  await press("R20.00");
  const given = { method: "cash", amount: 2000, reason: "Wrong order", approved_by: "Bea" };
  // Bea's refund arrives after this dialog has its reason and amount chosen, but before its button
  // is pressed.
  store.till.run("refundPayment", { order_id, ...given });
  // The first press only brings up the notice, and nothing has been sent by then. The second
  // press, made knowing of the other refund, goes through.
  await press("Refund R20.00 cash");
  await expect.element(page.getByText(/^A refund was given on this order meanwhile/)).toBeVisible();
  expect(store.sent()).toEqual([]);
  await press("Refund R20.00 cash");
  await expect.poll(() => onClose).toHaveBeenCalledOnce();
});

test("a refund that only a dead agent knew is recorded again before another is given, and counts once", async () => {
  const store = testStore();
  const order_id = paidOrder(store, ["cash", 10_000]);
  // Copied before the refund, this is the state in which the other tills were left when the agent
  // died.
  const heardByOthers = copyOfState(store.till.state);
  const first = openDialog(store, order_id);
  await press("Wrong order");
  await press(/^R50.00/);
  await press("Refund R50.00 cash");
  await expect.poll(() => first.onClose).toHaveBeenCalledOnce();
  first.unmount();

  // The answer to the printing brings the state along.
  store.holdState();
  // Sent again by itself, it comes with an approval that the next agent does not know.
  store.handle("refundPayment", (args) => {
    // Refuses whatever Max approved, so the repeat that goes out by itself fails, and only a
    // refund under Bea's name is recorded.
    if (args.approved_by === "Max") throw new Error(approvalForgotten);
    return runCommand(store.till.agent, { name: "refundPayment", args });
  });
  // The new agent's state lacks the refund although its answer had come. This is what sets off the
  // second command, with nobody pressing anything.
  handleAgentMessage({ t: "state", state: heardByOthers });
  await expect.poll(() => store.commands("refundPayment")).toHaveLength(2);
  const again = openDialog(store, order_id, "Bea");
  await expect.element(page.getByText("it cannot count twice")).toBeVisible();
  await press("Refund R50.00 cash");
  await expect.poll(() => again.onClose).toHaveBeenCalledOnce();
  expect(store.till.order(order_id)).toMatchObject({ refunded: 5000 });
  // However often it was sent, and by whichever manager, the refund keeps one refund_id. That is
  // why the order counts R50 once.
  expect(new Set(store.commands("refundPayment").map(({ refund_id }) => refund_id)).size).toBe(1);
});

test("a terminal refund of unknown outcome is not offered again, not even by a new dialog", async () => {
  const store = testStore({
    status: { card: [] },
    handlers: { startCardPayment: () => ({ reference: "C-1" }) },
  });
  const order_id = paidOrder(store, ["card", 6000], ["card", 4000]);
  // Sets the only transaction in the card status, always under C-1, the reference with which the
  // start is answered.
  const list = (state: CardTransaction["state"], message: string) =>
    store.setStatus({ card: [{ reference: "C-1", order_id, kind: "refund", amount: 4000, state, message }] });

  const first = openDialog(store, order_id);
  await press("Wrong order");
  // Two card payments of R60 and R40 are refunded one at a time, so the button names R40 and not
  // R100.
  await press("Refund R40.00 card");
  list("unknown", "No answer");
  await expect.element(page.getByText("Card refund unknown: No answer")).toBeVisible();
  first.unmount();

  // The new dialog started nothing itself, and still has to take up the open refund from the
  // status: it asks for the slip, bars cash and shows no refund button.
  const { onClose } = openDialog(store, order_id);
  await expect.element(page.getByRole("button", { name: "Slip says approved" })).toBeVisible();
  await expect.element(page.getByRole("button", { name: "Cash" })).toBeDisabled();
  await expect.element(refundButton()).not.toBeInTheDocument();
  // A late approval settles the matter without a press, and the dialog closes.
  list("approved", "Approved");
  await expect.poll(() => onClose).toHaveBeenCalledOnce();
  // Exactly one start was sent over both dialogs.
  expect(store.commands("startCardPayment")).toMatchObject([{ kind: "refund", amount: 4000 }]);
});

test("another screen's refund on the terminal is followed, also after this one's own was refused", async () => {
  const store = testStore({ status: { card: [] } });
  // This screen's own attempt comes to nothing, which must not keep it from following a later
  // transaction.
  store.refuse("startCardPayment", "The terminal is busy");
  const order_id = paidOrder(store, ["card", 10_000]);
  const { onClose } = openDialog(store, order_id);
  await press("Wrong order");
  await press("Refund R100.00 card");
  await expect.element(page.getByText("The terminal is busy")).toBeVisible();

  // The same order, but a transaction that this screen did not start. The dialog follows it from
  // waiting to approved and then closes.
  const refund = { reference: "C-1", order_id, kind: "refund", amount: 5000 } as const;
  store.setStatus({ card: [{ ...refund, state: "waiting" }] });
  await expect.element(page.getByRole("button", { name: "Cancel on terminal" })).toBeVisible();
  store.setStatus({ card: [{ ...refund, state: "approved" }] });
  await expect.poll(() => onClose).toHaveBeenCalledOnce();
});

test("a lost terminal refund is recorded by its slip on the screen that began it, not on one that followed it", async () => {
  const store = testStore();
  const order_id = paidOrder(store, ["card", 10_000]);
  const refund = { reference: "C-1", order_id, kind: "refund", amount: 2000 } as const;
  // Already on the terminal when the dialog opens, so this screen only follows it.
  store.setStatus({ card: [{ ...refund, state: "waiting" }] });
  openDialog(store, order_id);
  await expect.element(page.getByRole("button", { name: "Cancel on terminal" })).toBeVisible();
  // The terminal drops out of the status while the refund is waiting, so its outcome is unknown
  // here and the slip has to be entered by hand.
  store.setStatus({ card: undefined });
  await press("Wrong order");
  await press("R20.00");
  await page.getByPlaceholder("Slip reference").fill("T-99");
  await press("Refund R20.00 card");
  await expect.element(page.getByText("The card was refunded R20.00, but")).toBeVisible();
  const recorded = { method: "card", amount: 2000, reason: "Wrong order", approved_by: "Bea" };
  // The screen that began the refund records it, by the same slip. Before that, pressing the
  // button here only told of the money; afterwards it tells of the recorded refund. Neither press
  // sends a command, or R20 would count twice.
  store.till.run("refundPayment", { order_id, ...recorded, terminal_ref: "T-99" });
  await press("Refund R20.00 card");
  await expect.element(page.getByText(/^A refund was given on this order meanwhile/)).toBeVisible();
  expect(store.sent()).toEqual([]);
});

// An empty list means a terminal whose agent no longer knows the transaction; undefined means that
// no terminal is linked. Both must end in the same way.
test.each([
  ["that the terminal's agent has forgotten", []],
  ["whose terminal is out of reach", undefined],
])("a refund %s is recorded by its slip, under the same id", async (_, card) => {
  const store = testStore({
    status: { card: [] },
    handlers: { startCardPayment: () => ({ reference: "C-1" }) },
  });
  const order_id = paidOrder(store, ["card", 10_000]);
  const { onClose } = openDialog(store, order_id);
  await press("Wrong order");
  await press("Refund R100.00 card");
  // The waiting refund has to be seen once before it vanishes, so that the dialog knows what it
  // has lost.
  store.setStatus({
    card: [{ reference: "C-1", order_id, kind: "refund", amount: 10_000, state: "waiting" }],
  });
  await expect.element(page.getByRole("button", { name: "Cancel on terminal" })).toBeVisible();
  store.setStatus({ card });
  await page.getByPlaceholder("Slip reference").fill("T-99");
  await press("Refund R100.00 card");
  await expect.poll(() => onClose).toHaveBeenCalledOnce();
  // The id that went out with the start is used again for the record made by the slip, so both
  // stand for one refund.
  const [{ refund_id } = {}] = store.commands("startCardPayment");
  expect(store.till.order(order_id).refunds).toMatchObject([{ refund_id, amount: 10_000 }]);
  expect(store.sent()).toEqual(["startCardPayment", "refundPayment", "printReceipt"]);
});

// Each row gives the final state, the terminal's message and the words to expect. The last shows
// that "approved" alone is no success: if the refund was not recorded, the notice says so.
test.each<[CardTransaction["state"], string, string]>([
  ["approved", "Approved", "Refunded R100.00 card on #1"],
  ["declined", "No funds", "Order #1 · Card refund declined: No funds"],
  ["approved", "Approved but not recorded", "Order #1 · The card was refunded R100.00, but"],
])(
  "a terminal refund that ends %s (%s) after its dialog was closed is told",
  async (state, message, told) => {
    const store = testStore();
    const order_id = paidOrder(store, ["card", 10_000]);
    const refund = { reference: "C-1", order_id, kind: "refund", amount: 10_000 } as const;
    store.setStatus({ card: [{ ...refund, state: "waiting" }] });
    const dialog = openDialog(store, order_id);
    await expect.element(page.getByRole("button", { name: "Cancel on terminal" })).toBeVisible();
    dialog.unmount();
    // With an empty view in the dialog's place, the notice can come only from outside the dialog.
    store.render(() => null);
    // The toast is there until it was seen, however busy the machine is.
    vi.useFakeTimers({ toFake: ["setTimeout"] });
    store.setStatus({ card: [{ ...refund, state, message }] });
    await expect.element(page.getByText(told)).toBeVisible();
    // Lets the held timeouts run out before real timers return, so that none is left over for the
    // next test.
    vi.runAllTimers();
    vi.useRealTimers();
  },
);

test("what the terminal paid out without recording it cannot be refunded again", async () => {
  const store = testStore();
  const order_id = paidOrder(store, ["card", 6000], ["cash", 4000]);
  const message = "Approved but not recorded";
  // The card got its R60 back, but the order still has the whole card payment on record. The
  // dialog must subtract the unrecorded amount: it starts with the R40 in cash, and choosing the
  // card leaves R0.00.
  store.setStatus({
    card: [{ reference: "C-1", order_id, kind: "refund", amount: 6000, state: "approved", message }],
  });
  openDialog(store, order_id);
  await expect.element(refundButton()).toHaveTextContent("Refund R40.00 cash");
  await press("Card");
  await expect.element(refundButton()).toHaveTextContent("Refund R0.00 card");
});
