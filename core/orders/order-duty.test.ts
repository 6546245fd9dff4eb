/*
 * Plays till commands on a test store and checks what duty is read from the order they leave. One
 * table opens its orders at the till, the other takes them in from the web, already paid. Steps
 * run in their listed order, because a line added after the payment leaves something due again,
 * and the duty is read once, after the last step.
 */
import { expect, test } from "vitest";
import type { CommandName } from "../agent/till-commands.ts";
import type { CommandArgs } from "../commands/context.ts";
import { till } from "../testing/index.ts";
import { orderDuty } from "./order-duty.ts";

const cash = ["addPayment", { method: "cash" }] as const;
/**
 * No payment goes with it, so `isPaidFor` has to go by the voucher on the discount. The staff
 * discount below has no voucher and leaves no duty.
 */
const promo = { code: "1", redemption_id: "R-1", kind: "promo", promo_kind: "amount", verified: true };

test.each<[string, CommandArgs, (readonly [CommandName, CommandArgs?])[], string | undefined]>([
  ["nothing is paid", {}, [], undefined],
  ["a part is paid", {}, [["addPayment", { method: "cash", amount: 100 }]], undefined],
  ["a counter order is paid", {}, [cash], "send"],
  ["it was sent", {}, [cash, ["sendOrder"]], "close"],
  ["it was closed", {}, [cash, ["sendOrder"], ["closeOrder"]], undefined],
  ["a voucher covers all of it", {}, [["redeemVoucher", { ...promo, value: 99_900 }]], "send"],
  [
    "the staff eat for nothing",
    {},
    [["applyDiscount", { kind: "percent", value: 100, reason: "staff", approved_by: "Max" }]],
    undefined,
  ],
  ["a caller's order is paid", { channel: "phone" }, [["sendOrder"], cash], "close"],
  ["a table is paid", { channel: "table", table: "4" }, [cash], "send"],
  ["a table has its food", { channel: "table", table: "4" }, [["sendOrder"], cash], undefined],
  [
    "a table orders more after paying",
    { channel: "table", table: "4" },
    [cash, ["addLine", { line: { sku: "COLA" } }]],
    undefined,
  ],
])("%s", (_, opening, steps, duty) => {
  const store = till();
  const order_id = store.open(opening, "BURGER");
  for (const [name, args] of steps) store.run(name, { ...args, order_id });
  expect(orderDuty(store.order(order_id))).toBe(duty);
});

const online = { source: "web", ref: "W1", lines: [{ sku: "BURGER" }] };
const atHome = { customer: { address: "1 Oak Rd" }, delivery_fee: 1500 };
const refund = { method: "cash", amount: 100, reason: "cold", approved_by: "Max" };
const collected = ["markOrderCollected"] as const;

// `isPaidFor` is false for a prepaid order, so "close" can come here through `isHandedOver` alone.
// The refund of 100 does not prevent it, as the amount due is taken apart from refunds.
test.each<[string, CommandArgs, (readonly [CommandName, CommandArgs?])[], string | undefined]>([
  ["nobody has fetched it", {}, [["markOrderReady"]], undefined],
  ["its guest has it", {}, [collected], "close"],
  ["a part of it was given back", {}, [["refundPayment", refund], collected], "close"],
  ["its driver has it", atHome, [["setDeliveryStatus", { status: "out" }]], undefined],
  ["it was delivered", atHome, [["setDeliveryStatus", { status: "delivered" }]], "close"],
])("paid online, and %s", (_, intent, steps, duty) => {
  const store = till();
  const [opened] = store.run("ingestAggregatorOrder", { ...online, ...intent });
  // The command makes the id, so it is read from the event that it returns.
  const order_id = opened?.type === "OrderOpened" ? opened.data.order_id : "";
  for (const [name, args] of steps) store.run(name, { ...args, order_id });
  expect(orderDuty(store.order(order_id))).toBe(duty);
});
