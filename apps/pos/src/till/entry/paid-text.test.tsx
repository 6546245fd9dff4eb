/*
 * Follows one order through paidText: with 1 gift line out of 1 the kitchen goes unmentioned, with
 * 1 out of 2 it is named.
 */
import { expect, test } from "vitest";
import { till } from "#core/testing";
import { paidText } from "./paid-text.ts";

test("a gift voucher alone is not said to be with the kitchen", () => {
  const store = till();
  const order_id = store.open();
  store.run("addGiftVoucher", { order_id, amount: 10_000 });
  expect(paidText(store.order(order_id), false)).toBe("Order #1 paid");
  store.add(order_id, "COLA");
  expect(paidText(store.order(order_id), false)).toBe("Order #1 paid and sent to the kitchen");
});
