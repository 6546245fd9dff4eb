/*
 * Checks how far staff may change a price by discount, service charge or override, and where a
 * manager has to approve. Most cases start from a table with a bill of 10000, so that 10 percent
 * is a round 1000. Two kinds of limit recur: one that approval lifts, and one set by the money
 * already paid, below which the total may not fall.
 */
import { describe, expect, it } from "vitest";
import type { CommandArgs } from "../commands/context.ts";
import { till } from "../testing/till.ts";

/** A table with five colas at 2000. */
function table() {
  // The percentage is only the store's setting: a bill has no service charge until
  // setServiceCharge runs, so it starts at 10000.
  const t = till({ hq: { service_charge: { pct: 10, taxable: true } } });
  const order_id = t.open({ channel: "table", table: "1" });
  return { t, order_id, line_id: t.add(order_id, "COLA", { qty: 5 }) };
}

describe("applyDiscount", () => {
  // Each row changes a discount of 100 cents that would pass. The last is far below R50.00 but a
  // cent over 10 percent of 10000, so either limit is enough to call for a manager.
  it.each<[CommandArgs, string | RegExp]>([
    [{ value: "much" }, "Enter a discount above zero"],
    [{ kind: "percent", value: 101 }, "A percentage can be at most 100"],
    [{ value: 10.5 }, "Amount must be a whole number of cents"],
    [{ reason: "deal" }, "Pick a reason for the discount"],
    [{ scope: "line" }, "Line not found"],
    [{ kind: "percent", value: 10.5 }, /^Manager approval needed for a discount over 10% or R.?50.00$/],
    [{ value: 1001 }, "Manager approval needed"],
  ])("refuses %j", (args, refusal) => {
    const { t, order_id } = table();
    expect(() => t.run("applyDiscount", { order_id, value: 100, reason: "promo", ...args })).toThrow(refusal);
  });

  it("takes off what is left, and can be removed again", () => {
    const { t, order_id, line_id } = table();
    const free = {
      order_id,
      scope: "line",
      line_id,
      kind: "percent",
      value: 100,
      reason: "staff",
      approved_by: "Max",
    };
    t.run("applyDiscount", { ...free, discount_id: "d1" });
    // The first discount took the line to zero. This one has no discount_id, so it is a new
    // discount and not a repeat of "d1".
    expect(() => t.run("applyDiscount", free)).toThrow("Nothing left to discount");
    t.run("removeDiscount", { order_id, discount_id: "d1" });
    expect(t.order(order_id).total).toBe(10000);
  });

  it("stays on a prepaid order: without it, more would count as paid online than was", () => {
    const t = till();
    // The customer paid 2000 - 500 = 1500. Without the discount the total, and with it the payment
    // derived from it, would be 2000.
    const sold = { source: "web", ref: "1", lines: [{ sku: "COLA" }], discounts: [{ amount: 500 }] };
    t.run("ingestAggregatorOrder", sold);
    const [discount] = Object.values(t.state.orders).flatMap((order) => order.discounts);
    expect(() => t.run("removeDiscount", discount)).toThrow("discounted on their own channel");
  });

  it("goes down to what was paid, service charge counted, and no further", () => {
    const { t, order_id } = table();
    t.run("setServiceCharge", { order_id });
    t.run("addPayment", { order_id, method: "cash", amount: 9900 });
    // With the service charge the bill was 11000. The discount makes it 9000 + 900 = 9900, exactly
    // what was paid, so one more cent is refused. At 10 percent sharp no manager is needed.
    t.run("applyDiscount", { order_id, kind: "percent", value: 10, reason: "promo" });
    expect(t.order(order_id).due).toBe(0);
    expect(() => t.run("applyDiscount", { order_id, value: 1, reason: "promo" })).toThrow(
      "already paid past that discount",
    );
  });
});

describe("setServiceCharge", () => {
  it("needs a manager for anything but the store's percentage", () => {
    const { t, order_id } = table();
    t.run("setServiceCharge", { order_id });
    // The charge is at 10 percent already, so nothing is recorded.
    expect(t.run("setServiceCharge", { order_id, pct: 10 })).toEqual([]);
    expect(() => t.run("setServiceCharge", { order_id, pct: 0 })).toThrow(
      "approve removing the service charge",
    );
    expect(() => t.run("setServiceCharge", { order_id, pct: 5 })).toThrow("a service charge other than 10%");
    expect(() => t.run("setServiceCharge", { order_id, pct: 51 })).toThrow("A service charge is 0% to 50%");
  });

  it("does not leave an order with a gift voucher overpaid", () => {
    const { t, order_id } = table();
    t.run("addGiftVoucher", { order_id, amount: 50000 });
    t.run("setServiceCharge", { order_id });
    t.run("addPayment", { order_id, method: "cash" });
    // The bill is settled in full, so a lower percentage would leave it overpaid, and a manager's
    // approval does not help against that.
    expect(() => t.run("setServiceCharge", { order_id, pct: 5, approved_by: "Max" })).toThrow(
      "already paid past that",
    );
  });
});

describe("overridePrice", () => {
  it("measures every change from the line's first price", () => {
    const { t, order_id, line_id } = table();
    const change = (price: number, more = {}) =>
      t.run("overridePrice", { order_id, line_id, price, reason: "other", ...more });
    change(2100);
    // The limit is 10 percent of 2000, so 2200 passes and 2201 does not. Measured from the 2100
    // set just before, 2201 would pass, and a price could creep up in small steps.
    expect(change(2200)[0]?.data).toMatchObject({ from: 2000, to: 2200 });
    expect(() => change(2201)).toThrow("Manager approval needed for a price change over 10%");
    expect(() => change(2200)).toThrow("That is already the price");
    expect(() => change(2000, { reason: "mood" })).toThrow("Pick a reason for the price change");
    t.run("addPayment", { order_id, method: "cash" });
    // Five colas at 2200 were paid with 11000, and at 2000 they would come to 10000.
    expect(() => change(2000)).toThrow("already paid past that price");
  });

  it("leaves an open price free within its range", () => {
    const { t, order_id } = table();
    const line_id = t.add(order_id, "MISC", { line: { sku: "MISC", price: 1000 } });
    // This is fifty times the first price and needs no approval, so the 10 percent limit does not
    // hold here. One cent more does need it.
    t.run("overridePrice", { order_id, line_id, price: 50000, reason: "market_price" });
    expect(() => t.run("overridePrice", { order_id, line_id, price: 50001, reason: "market_price" })).toThrow(
      "Manager approval",
    );
  });
});
