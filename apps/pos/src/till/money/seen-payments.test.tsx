import { expect, onTestFinished, test, vi } from "vitest";
import { testStore } from "#test-store";
import { askedOrders } from "./attempts.ts";
import "./seen-payments.ts";

test("a payment late on a busy evening is remembered without writing down all earlier ones again", () => {
  const { till } = testStore({ agent: { role: "handheld" } });
  const sell = () => {
    const order_id = till.open({}, "BURGER");
    askedOrders.set(order_id, true);
    for (const amount of [1000, 500]) till.run("addPayment", { order_id, method: "cash", amount });
  };
  for (let sold = 0; sold < 150; sold++) sell();
  const write = vi.spyOn(Storage.prototype, "setItem");
  onTestFinished(() => write.mockRestore());
  sell();
  expect(write.mock.calls.length).toBeLessThan(5);
});
