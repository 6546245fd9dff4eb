/*
 * Follows orders that were paid elsewhere through refunds, voids and cancellation. What counts as
 * paid online is worked out from the order's total, so each line taken off lowers it, and the
 * tests check that no cent goes back twice or gets lost. Their steps build on each other: whether
 * a line or an order may go depends on what was refunded before.
 */
import { expect, it } from "vitest";
import { dayFlash } from "../day-end/day-flash.ts";
import { payableAmount } from "../orders/till-money.ts";
import { testDay } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import { aggregatorOrderId } from "./outside-orders/platform-offers.ts";
import { paidOnlineForVoided } from "./prepaid-orders.ts";

it("keeps a prepaid order's refunds within what was paid online", () => {
  const t = till({ hq: { service_charge: { pct: 10 } } });
  const table = t.open({ channel: "table", table: "1" });
  const lines = [{ sku: "COLA" }, { sku: "COLA" }, { sku: "COLA" }];
  t.run("ingestAggregatorOrder", { source: "web", ref: "R1", lines });
  // The till holds two orders by now, and the one that is not the table's came from the web.
  const order_id = Object.keys(t.state.orders).find((id) => id !== table) ?? "";
  const approved = { order_id, approved_by: "Max", reason: "Item missing" };

  // From here 2000 of the 6000 paid online has gone back. The order shows that as due, but no till
  // may collect it, neither in cash nor at the table.
  t.run("refundPayment", { ...approved, amount: 2000 });
  expect(() => t.run("addPayment", { order_id, method: "cash" })).toThrow("paid on their own channel");
  expect(payableAmount(t.order(order_id))).toBe(0);
  expect(() => t.run("applyTablePayment", { order_id, pay_id: "p", amount: 1 })).toThrow("already paid");
  expect(() => t.run("setServiceCharge", approved)).toThrow("keep the price paid online");
  // Two colas at 2000 are left, which is more than the 2000 refunded. Without the second one the
  // two would be equal, and the last cola would pass for refunded as well.
  t.run("voidLine", { ...approved, line_id: `${order_id}-L1` });
  // Its customer has the money for one cola back, and still gets the other.
  expect(() => t.run("voidLine", { ...approved, line_id: `${order_id}-L2` })).toThrow("already refunded");

  // No amount means all that still counts as paid: 4000 less the 2000 given back before.
  t.run("refundPayment", approved);
  expect(() => t.run("mergeTables", { order_id: table, from_order_id: order_id })).toThrow("Prepaid orders");

  t.run("voidOrder", approved);
  expect(t.order(order_id)).toMatchObject({ paid: 0, refunded: 4000, flags: [] });
});

it("takes nothing off an order paid online without a manager, and remembers what is owed for it", () => {
  const t = till();
  const [opened] = t.run("ingestAggregatorOrder", {
    source: "web",
    ref: "R1",
    lines: [{ sku: "COLA" }, { sku: "BURGER" }],
    customer: { address: "1 Oak Rd" },
    delivery_fee: 1500,
    discounts: [{ amount: 500 }],
    vouchers: [{ amount: 3000, redemption_id: "online:1", code: "C" }],
  });
  const order_id = opened?.type === "OrderOpened" ? opened.data.order_id : "";
  const fee = { order_id, line_id: `${order_id}-FEE` };
  expect(() => t.run("voidLine", fee)).toThrow("Manager approval needed");
  t.run("voidLine", { ...fee, approved_by: "Max" });
  // All lines came to 2000 + 6500 + 1500 - 500 = 9500. The cola that stays comes to 1500 after the
  // discount, but the voucher alone covers 3000. So 9500 - 3000 = 6500 is owed for what was taken
  // off, and the other 1500 shows as overpaid.
  t.run("voidLine", { ...fee, line_id: `${order_id}-L2`, approved_by: "Max", reason: "Sold out" });
  // The voucher is worth more than what is left, and each cent goes back once.
  expect([paidOnlineForVoided(t.order(order_id)), t.order(order_id).due]).toEqual([6500, -1500]);
});

it("gives a caterer's deposit back before the order is voided, unless head office called it off", () => {
  const t = till();
  const called = { approved_by: "Max", reason: "Party called off" };
  const [voided = "", cancelled = ""] = ["Q1", "Q2"].map((ref) => {
    const deposit = { amount: 2000 };
    t.run("ingestAggregatorOrder", { source: "catering", ref, lines: [{ sku: "BURGER" }], deposit });
    // The id follows from source and ref, so it can be had without reading the events.
    return aggregatorOrderId("catering", ref);
  });
  expect(() => t.run("voidOrder", { order_id: voided, ...called })).toThrow("Refund the payments");
  t.run("refundPayment", { order_id: voided, method: "cash", ...called });
  t.run("voidOrder", { order_id: voided, ...called });
  // A cancellation from outside voids the order with its deposit still on it, and the till can't
  // refund it after that.
  t.run("setAggregatorStatus", { order_id: cancelled, status: "cancelled" });
  expect(() => t.run("refundPayment", { order_id: cancelled, ...called })).toThrow("is voided");
  // Only one of the two deposits is counted, with the cash refund of 2000 against it.
  expect(dayFlash(t.state, t.agent.catalog, testDay)?.tenders).toEqual({ aggregator: 2000, cash: -2000 });
});
