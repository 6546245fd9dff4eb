/*
 * Plays out how money goes missing between this screen and an agent: a command that is never
 * answered, or a state from before the payment that replaces the one showing it. The tests then
 * follow the money through unbookedText and payLost until an order shows it again or an agent
 * refuses it.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { copyOfState } from "#core";
import { failPendingCommands } from "#frame/agent/agent-command.ts";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { testStore } from "#test-store";
import { askedOrders, unbookedText } from "./attempts.ts";
import { payLost } from "./lost-money.ts";
import { payments, takenArgs } from "./payments.ts";

test("a payment late on a busy evening is remembered without writing down all earlier ones again", () => {
  const { till } = testStore({ agent: { role: "handheld" } });
  const sell = () => {
    const order_id = till.open({}, "BURGER");
    // The payments below are run on the till directly and not sent from this screen, so the order
    // is marked as asked by hand; only such orders have their payments remembered.
    askedOrders.set(order_id, true);
    for (const amount of [1000, 500]) till.run("addPayment", { order_id, method: "cash", amount });
  };
  for (let sold = 0; sold < 150; sold++) sell();
  // Watched only from here on: 300 payments are remembered by now, and the two of the next sale
  // may cost fewer than five writes.
  const write = vi.spyOn(Storage.prototype, "setItem");
  onTestFinished(() => write.mockRestore());
  sell();
  expect(write.mock.calls.length).toBeLessThan(5);
});

// The burger costs 6500. With a cola of 2000 added, the late cash still fits and leaves 2000 due.
// Cash after another till's card stays unbooked and is told, whereas a card already charged is
// booked on top: 6500 + 6500 = 13000, overpaid.
test.each([
  ["cash", "a colleague adds a dish", {}, { due: 2000, paid: 6500 }, undefined],
  [
    "cash",
    "another till takes card",
    { method: "card", terminal_ref: "1" },
    { paid: 6500 },
    /Taken, but not recorded: R65.00 cash$/,
  ],
  ["card", "another till takes cash", { method: "cash" }, { paid: 13_000, flags: ["overpaid"] }, undefined],
] as const)(
  "%s taken while the agent is deaf is booked by itself, or said not to be, though %s",
  async (method, _, other, books, told) => {
    const store = testStore();
    store.render(() => null);
    const order_id = store.till.open({ channel: "table", table: "4" }, "BURGER");
    const taken = { method, amount: 6500, terminal_ref: "T-1" };
    store.handle("addPayment", () => new Promise(() => {}));
    const sending = payments.send(takenArgs(order_id, taken));
    failPendingCommands("Lost connection to this till");
    await sending;
    expect(unbookedText(order_id)).toBe(`Taken, but not recorded: R65.00 ${method}`);

    if ("method" in other) store.till.run("addPayment", { order_id, ...other });
    else store.till.add(order_id, "COLA");
    // An automatic retry may already hang on the silent handler, and its id rests until that try
    // ends. Failing it lets the next one go out after the pause.
    store.handle("addPayment");
    failPendingCommands("Lost connection to this till");
    await expect.poll(() => unbookedText(order_id)).toBeUndefined();
    expect(store.till.order(order_id)).toMatchObject(books);
    if (told) await expect.element(page.getByText(told)).toBeVisible();
    else expect(document.body.textContent).not.toContain(`Taken, but not recorded: R65.00 ${method}`);
  },
);

test("a payment that no agent takes any more does not stand in the way of another", async () => {
  const store = testStore({
    catalog: { hq: { accounts: { list: [{ id: "acme", name: "Acme", balance: 0 }] } } },
  });
  const order_id = store.till.open({}, "BURGER");
  store.till.add(order_id, "COLA");
  askedOrders.set(order_id, true);
  const heardByOthers = copyOfState(store.till.state);
  store.till.run("chargeAccount", { order_id, account_id: "acme" });

  // Of the agent that took it nothing is left, and a colleague has taken the burger off since.
  store.holdState();
  const order = heardByOthers.orders[order_id];
  // Still above zero, or the payment would count as settled in another way and never be recovered.
  if (order) order.due = 2000;
  handleAgentMessage({ t: "state", state: heardByOthers });
  const payAgain = payLost(order_id);
  expect(payAgain).toBeDefined();
  store.refuse("chargeAccount", "That is more than the R20.00 due");
  await payAgain?.();
  expect(payLost(order_id)).toBeUndefined();
});

test.each<[string, "chargeAccount" | "redeemVoucher", object, () => unknown]>([
  [
    "an account over its limit",
    "chargeAccount",
    { account_id: "acme" },
    () => {
      // A call for a manager does not settle lost money, so the attempt is kept and tried again
      // after a longer pause.
      throw new Error("Over the credit limit by R65.00. A manager must approve.");
    },
  ],
  [
    "a voucher that head office cannot be asked about",
    "redeemVoucher",
    { code: "100000000016", redemption_id: "R-1", kind: "gift", amount: 6500, verified: true },
    () => ({ offline: true, code: "100000000016" }),
  ],
])("what %s had paid stays in sight until an agent books it again", async (_, command, args, undecided) => {
  const store = testStore({
    catalog: { hq: { accounts: { list: [{ id: "acme", name: "Acme", balance: 0 }] } } },
  });
  const order_id = store.till.open({}, "BURGER");
  askedOrders.set(order_id, true);
  const heardByOthers = copyOfState(store.till.state);
  store.till.run(command, { order_id, ...args });

  const showState = store.holdState();
  store.handle(command, undecided);
  handleAgentMessage({ t: "state", state: heardByOthers });
  await expect.poll(() => store.commands(command).length).toBeGreaterThan(1);
  expect(unbookedText(order_id)).toMatch(/^Taken, but not recorded: R65.00/);
  // The handler still decides nothing, so it is the order showing the payment again that ends the
  // attempt.
  showState();
  await expect.poll(() => unbookedText(order_id)).toBeUndefined();
});
