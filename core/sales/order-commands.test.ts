/*
 * Runs whole-order commands through a test till, from opening to closing or voiding, and checks
 * the resulting order, the drafted data or the refusal. The tests build their own tills with just
 * the catalog settings they need, so order numbers start afresh in each. One test asks
 * `servicesOffered` directly, without a till.
 */
import { describe, expect, it } from "vitest";
import type { CommandArgs } from "../commands/context.ts";
import { testCatalog } from "../testing/catalog.ts";
import { till } from "../testing/till.ts";
import { servicesOffered } from "./services.ts";

/**
 * Rows below spread this and replace `customer` to take the address away again.
 */
const delivery = { channel: "phone", service: "delivery", customer: { address: { line: "1 Main Rd" } } };

describe("openOrder", () => {
  it("opens a counter order by default, numbered in this till's sequence", () => {
    const t = till({}, { tillIndex: 2, tillCount: 3 });
    t.open();
    const order_id = t.open();
    // With three tills, numbers advance by three: till 2 gives 2 first and 5 to this second order.
    expect(t.order(order_id).opened).toEqual({
      order_id,
      number: 5,
      channel: "counter",
      service: "collection",
      payment_flow: "pay_first",
      server: "Ann",
    });
  });

  it("adds the delivery fee and the large party's service charge", () => {
    // COLA costs 2000. Five guests stay under the minimum of six and pay just that; six add 10%,
    // which makes 2200. The count may also arrive as text.
    const t = till({ delivery_fee: 3500, hq: { service_charge: { pct: 10, auto: true, min_covers: 6 } } });
    expect(t.order(t.open(delivery)).total).toBe(3500);
    expect(t.order(t.open({ channel: "table", table: 1, guests: 5 }, "COLA")).total).toBe(2000);
    expect(t.order(t.open({ channel: "table", table: 2, guests: "6" }, "COLA")).total).toBe(2200);
  });

  it.each<[CommandArgs, string]>([
    [{ channel: "constructor" }, "Unknown channel constructor"],
    [{ ...delivery, customer: {} }, "Delivery needs an address"],
    [delivery, "This store doesn't do delivery"],
    [{ lane: "drive_thru" }, "This store doesn't do drive-thru"],
    [{ channel: "table", table: " " }, "Pick a table"],
    [{ channel: "bar", table: "T4 " }, "Tab T4 already has order #1"],
    [{ guests: 2.5 }, "guests must be a whole number"],
  ])("refuses %j", (args, refusal) => {
    // Delivery is switched off, yet the row without an address is refused for the address, because
    // the placement is read before the store's services are checked.
    const t = till({ hq: { services: { bar: true, delivery: false } } });
    // This tab is order #1, the one the "T4 " row runs into once its trailing space is trimmed.
    t.open({ channel: "bar", table: "T4" });
    expect(() => t.open(args)).toThrow(refusal);
  });

  it("wants an open day, and staff on the clock where the store asks for it", () => {
    expect(() => till({}, { dayOpen: false }).open()).toThrow("No trading day is open");
    const t = till({ hq: { labour: { require_clock_in: true } } });
    expect(() => t.open()).toThrow("Clock in first");
    t.run("clockIn", { staff_id: "s1", staff_name: "Ann" });
    const order_id = t.open();
    // The break starts after the order was opened, which shows that adding a line checks the clock
    // again.
    t.run("startBreak", { staff_id: "s1" });
    expect(() => t.add(order_id, "COLA")).toThrow("Ann is on a break. End the break to sell.");
  });
});

it("offers only the order modes whose channel is open", () => {
  // Drive-thru is switched on but comes out false, as it depends on the counter channel, which is
  // closed here.
  const catalog = testCatalog({
    hq: { services: { drive_thru: true }, channels: { counter: false }, collection: true },
  });
  expect(servicesOffered(catalog)).toEqual({
    counter: false,
    table: true,
    bar: false,
    drive_thru: false,
    delivery: false,
    collection: true,
  });
});

it("closes an order only when nothing is due", () => {
  const t = till();
  const order_id = t.open({}, "COLA");
  // The dot in the pattern matches any character, so the decimal separator does not matter.
  expect(() => t.run("closeOrder", { order_id })).toThrow(/20.00 still due/);
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  expect(() => t.run("closeOrder", { order_id })).toThrow("Order #1 is closed");
});

describe("voidOrder", () => {
  it("is free until something was sent", () => {
    const t = till();
    // With nothing sent, the staff member stands in as approver and the reason defaults to
    // "voided".
    expect(t.run("voidOrder", { order_id: t.open({}, "COLA") })[0]?.data).toMatchObject({
      reason: "voided",
      approved_by: "Ann",
    });
    const order_id = t.open({ channel: "web" }, "BURGER");
    t.run("sendOrder", { order_id });
    expect(() => t.run("voidOrder", { order_id })).toThrow("Manager approval needed to void an order");
    // A reason of spaces counts as none.
    expect(() => t.run("voidOrder", { order_id, approved_by: "Max", reason: " " })).toThrow(
      "Pick a reason for the void",
    );
    t.run("voidOrder", { order_id, approved_by: "Max", reason: "Not collected" });
    expect(t.order(order_id).status).toBe("voided");
  });

  it("waits for the refund, also of a closed order", () => {
    const t = till();
    const order_id = t.open({}, "COLA");
    t.run("addPayment", { order_id, method: "cash" });
    expect(() => t.run("voidOrder", { order_id })).toThrow("Refund the payments before voiding");
    t.run("closeOrder", { order_id });
    // The refund brings the paid amount back to zero, which lets a closed order be voided with
    // approval and no stated reason.
    t.run("refundPayment", { order_id, approved_by: "Max", reason: "Flat" });
    expect(t.run("voidOrder", { order_id, approved_by: "Max" })[0]?.data).toMatchObject({
      reason: "refunded",
    });
  });
});
