/*
 * Checks how lost payments are remembered and recorded again, through a test store whose agent
 * state can be swapped. Marking an order in `askedOrders` makes its payments get remembered, so
 * both tests do that before any money is taken.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { copyOfState } from "#core";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { testStore } from "#test-store";
import { askedOrders } from "./attempts.ts";
import { lacksPayment, recordAgain } from "./seen-payments.ts";

test("a payment late on a busy evening is remembered without writing down all earlier ones again", () => {
  const { till } = testStore({ agent: { role: "handheld" } });
  const sell = () => {
    const order_id = till.open({}, "BURGER");
    askedOrders.set(order_id, true);
    for (const amount of [1000, 500]) till.run("addPayment", { order_id, method: "cash", amount });
  };
  for (let sold = 0; sold < 150; sold++) sell();
  // Spied on only after 150 sales with two payments each, so the count covers the last sale alone:
  // rewriting 300 earlier entries one by one would far exceed the limit.
  const write = vi.spyOn(Storage.prototype, "setItem");
  onTestFinished(() => write.mockRestore());
  sell();
  expect(write.mock.calls.length).toBeLessThan(5);
});

test("a payment that no agent takes any more does not stand in the way of another", async () => {
  const store = testStore({
    catalog: { hq: { accounts: { list: [{ id: "acme", name: "Acme", balance: 0 }] } } },
  });
  const order_id = store.till.open({}, "BURGER");
  store.till.add(order_id, "COLA");
  askedOrders.set(order_id, true);
  // Copied before the charge, so this state lacks it.
  const heardByOthers = copyOfState(store.till.state);
  store.till.run("chargeAccount", { order_id, account_id: "acme" });

  // Of the agent that took it nothing is left, and a colleague has taken the burger off since.
  store.holdState();
  const order = heardByOthers.orders[order_id];
  // Above zero, so the charge counts as lost; below its amount, so it isn't resent unasked.
  if (order) order.due = 2000;
  handleAgentMessage({ t: "state", state: heardByOthers });
  expect(lacksPayment(order_id)).toBe(true);
  store.refuse("chargeAccount", "That is more than the R20.00 due");
  await recordAgain(order_id);
  expect(lacksPayment(order_id)).toBe(false);
});
