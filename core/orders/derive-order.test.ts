/*
 * Records small runs of events on an order log and checks the orders, tickets and conflicts
 * derived from them. Each test builds a fresh log, so no state passes between tests, but within
 * one the order of the calls matters: first or latest wins depending on the kind of event, and a
 * merge depends on what came before it. Many tests record the same id twice on purpose, since a
 * repeated event must not count twice. Orders are read again after further events, which shows
 * that earlier results are derived anew.
 */
import { describe, expect, it } from "vitest";
import { foldEvents, testDay, testItem, testOpening } from "../testing/events.ts";
import { OrderLog } from "../testing/order-log.ts";
import { lineShares } from "./order-lines.ts";

const order_id = "A";
const signed = { order_id, reason: "Mistake", by: "Ben", approved_by: "Ann" };
const bill = (price: number) => new OrderLog().open().line("L1", testItem(price));

describe("lines and totals", () => {
  // The strict comparison also fails on a key that is present but undefined, so an optional field
  // has to be left out altogether, not set to undefined.
  it("writes no optional field on a plain order", () => {
    expect(new OrderLog().open().order()).toStrictEqual({
      ...{ id: "A", number: 1, business_day: testDay, opened: testOpening("A"), opened_by_device: "till-1" },
      ...{ lines: [], payments: [], refunds: [], discounts: [], flags: [], status: "open" },
      ...{ subtotal: 0, discount_total: 0, deal_savings: 0, total: 0, paid: 0, refunded: 0, due: 0 },
    });
  });

  it("prices a line by its latest override and keeps a voided line at no charge", () => {
    // The second L1 at 9 repeats a line id and is dropped. With the override to 4000, the subtotal
    // is 4000 + 2 × 1200 = 6400, and the platform fee of 100 counts per unit, giving 200.
    const log = bill(4500).line("L2", testItem(1200), { qty: 2, platform_fee: 100 }).line("L1", testItem(9));
    for (const to of [4200, 4000]) log.add("PriceOverridden", { ...signed, line_id: "L1", from: 4500, to });
    expect(log.order()).toMatchObject({ subtotal: 6400, total: 6400, platform_fee: 200 });
    log.add("LineVoided", { ...signed, line_id: "L2" });
    const { lines, total, platform_fee } = log.order();
    expect([total, platform_fee]).toEqual([4000, undefined]);
    expect(lines).toMatchObject([{ item: { unit_price: 4000 }, voided: false }, { voided: true }]);
    expect(lines[0]?.override).toEqual({
      from: 4500,
      to: 4000,
      reason: "Mistake",
      by: "Ben",
      approved_by: "Ann",
    });
  });

  it("charges service on the discounted food alone, until it is set to 0", () => {
    // The fee and the gift line are sold but carry neither discount nor service charge, which the
    // shares below confirm: they stay at 3000 and 50000.
    const log = bill(11005).line("fee", testItem(3000, [], { kind: "fee" }));
    log.line("gift", testItem(50000, [], { gift: true }));
    const discount = {
      order_id,
      scope: "order",
      kind: "amount",
      value: 1000,
      reason: "promo",
      by: "Ben",
    } as const;
    // D1 is applied twice under one id and counts once; D2 is removed again. That leaves 1000 off,
    // so the charge is 10% of 11005 - 1000 = 10005, or 1000.5, rounded to 1001. The total is 64005
    // - 1000 + 1001 = 64006.
    for (const discount_id of ["D1", "D1", "D2"]) log.add("DiscountApplied", { ...discount, discount_id });
    log.add("DiscountRemoved", { order_id, discount_id: "D2", by: "Ben" });
    const charge = { order_id, taxable: true, auto: false, by: "Ben" };
    log.add("ServiceChargeSet", { ...charge, pct: 10 });
    expect(log.order()).toMatchObject({
      discount_total: 1000,
      service_charge: { amount: 1001 },
      total: 64006,
    });
    // Shares are not rounded: 10005 of food plus its 1000.5 of service makes 11005.5. Their sum is
    // therefore half a unit below the order's rounded total.
    expect(log.order().lines.map(lineShares(log.order()))).toEqual([11005.5, 3000, 50000]);
    log.add("ServiceChargeSet", { ...charge, pct: 0 });
    expect(log.order()).not.toHaveProperty("service_charge");
  });
});

describe("money", () => {
  it("counts a payment once, with its first late tip and its latest correction", () => {
    // The second P1 reuses the payment id, so its 9999 is ignored and the order is not overpaid.
    const log = bill(2000).pay("P1", 2000).pay("P1", 9999);
    for (const tip of [300, 500]) log.add("TipEntered", { order_id, payment_id: "P1", tip, by: "Ben" });
    for (const to of ["card", "qr"] as const) {
      log.add("TenderCorrected", {
        ...signed,
        correction_id: to,
        payment_id: "P1",
        from: "cash",
        to,
        amount: 2000,
      });
    }
    // The payment shows just the last method beside the original one, while the list of
    // corrections keeps both steps.
    expect(log.order()).toMatchObject({
      status: "paid",
      payments: [{ amount: 2000, method: "qr", corrected_from: "cash", tip: 300, tip_by: "Ben" }],
      corrections: [{ to: "card" }, { to: "qr" }],
    });
  });

  it("takes account charges and credits as payments and refunds, in the order of all money", () => {
    const log = bill(2000);
    const posting = { order_id, account: "ACME", name: "Acme", by: "Ben" };
    // The posting id C serves as the payment id, which is how the credit below refers back to it.
    // Charge and cash come to 2000; the credit of 500 leaves 1500 paid, since paid is net of
    // refunds, and 500 due.
    log.add("AccountPosted", { ...posting, posting_id: "C", kind: "charge", amount: 1500 });
    log.pay("P1", 500);
    log.add("AccountPosted", { ...posting, posting_id: "R", kind: "refund", amount: 500, payment_id: "C" });
    expect(log.order()).toMatchObject({
      ...{ paid: 1500, refunded: 500, due: 500 },
      payments: [{ payment_id: "C", method: "account", account: "ACME" }, { payment_id: "P1" }],
      refunds: [{ refund_id: "R", payment_id: "C", method: "account", reason: "refund", approved_by: "Ben" }],
    });
  });

  // The made-up payment covers what online payments leave open: 12000 - 5000 = 7000. A payment
  // taken at the till suppresses it, so there the 7000 stays due.
  it.each([
    ["nothing recorded", undefined, 12000, 0],
    ["part paid online", "online:1", 7000, 0],
    ["part paid at the till", "P1", undefined, 7000],
  ])("makes up a prepaid order's balance: %s", (_, paymentId, balance, due) => {
    const log = new OrderLog().open("A", { payment_flow: "prepaid" }).line("L1", testItem(12000));
    if (paymentId) log.pay(paymentId, 5000);
    const order = log.order();
    expect(order.payments.find(({ payment_id }) => payment_id === "A-PREPAID")?.amount).toBe(balance);
    expect(order).toMatchObject({ due, status: "open", flags: [] });
  });
});

describe("flags", () => {
  // The refund of 1500 is less than the 2000 paid in total but more than the 1000 of P1, so the
  // limit holds per payment, not per order.
  const refund = { ...signed, refund_id: "R1", payment_id: "P1", method: "cash", amount: 1500 } as const;
  const cases: [flag: string, status: string, steps: (log: OrderLog) => unknown][] = [
    ["over_refunded", "open", (log) => log.pay("P1", 1000).pay("P2", 1000).add("PaymentRefunded", refund)],
    ["duplicate_open", "open", (log) => log.open()],
    ["double_close", "closed", (log) => [1, 2].map(() => log.add("OrderClosed", { order_id }))],
    ["overpaid", "paid", (log) => log.pay("P1", 2001)],
    ["paid_after_void", "voided", (log) => log.pay("P1", 500).add("OrderVoided", signed)],
  ];
  it.each(cases)("shows %s as a flag and a conflict", (kind, status, steps) => {
    const log = bill(2000);
    steps(log);
    expect(log.order()).toMatchObject({ flags: [kind], status });
    expect(log.state().conflicts).toEqual([{ order_id, kind }]);
  });

  // Opening twice raises duplicate_open on a till order, but not here. The cancellation also
  // stands against the acceptance that is recorded after it.
  it("follows a platform's order: sent twice, accepted, cancelled, and never a conflict", () => {
    const opening = { channel: "ubereats", external: { source: "ubereats", ref: "U1" } } as const;
    const log = new OrderLog()
      .open("A", opening)
      .open("A", opening)
      .line("L1", testItem(100, ["grill"]));
    log.send(["L1"]);
    expect(log.order()).toMatchObject({ flags: [], ext_status: "unconfirmed", status: "sent" });
    log.add("AggregatorStatusSet", {
      order_id,
      source: "ubereats",
      status: "cancelled",
      reason: "No driver",
    });
    log.add("AggregatorStatusSet", { order_id, source: "ubereats", status: "accepted" });
    expect(log.state()).toMatchObject({
      orders: { A: { status: "voided", flags: ["cancelled_external"], ext_reason: "No driver" } },
      tickets: [{ ext_status: "cancelled" }, { ext_status: "cancelled" }],
      conflicts: [],
    });
  });
});

describe("details", () => {
  it("takes the latest place, and the first collection and voucher", () => {
    const log = new OrderLog().open("A", { table: "4", guests: 2, server: "Ben" });
    for (const n of [1, 2]) {
      log.add("CoversSet", { order_id, covers: 4 + n, by: "Ben" });
      log.add("BillPrinted", { order_id, by: "Ben" }, { device_time: n });
      // The device times run 9, then 8, and 8 is expected: the earliest clock time counts for a
      // collection, even when it is recorded second. For the printed bill the later time, 2,
      // counts.
      log.add("OrderCollected", { order_id, by: "Ben" }, { device_time: 10 - n });
      log.add("VoucherIssued", {
        order_id,
        line_id: "L1",
        code: `${n}`.repeat(12),
        amount: n,
        source: "till",
        by: "",
      });
    }
    log.add("OrderLocked", { order_id, by: "Ben" });
    expect(log.order()).toMatchObject({
      ...{ table: "4", covers: 6, server: "Ben", bill_printed_at: 2, locked: true, collected_at: 8 },
      vouchers: [{ code: "111111111111", amount: 1 }],
    });
  });

  it("keeps a delivery delivered, and its driver", () => {
    const log = bill(100);
    log.add("DeliveryUpdated", { order_id, status: "out", driver: "D1", reason: "Late", by: "Ben" });
    const { device_time } = log.add("DeliveryUpdated", {
      order_id,
      status: "delivered",
      proof: "pin",
      by: "Ben",
    });
    log.add("DeliveryUpdated", { order_id, status: "failed", by: "Ben" });
    // The driver is carried over from the first update, but its reason is not, and the time is
    // that of the delivery, not of the failure recorded later.
    expect(log.order().delivery).toStrictEqual({
      status: "delivered",
      at: device_time,
      driver: "D1",
      proof: "pin",
    });
  });

  it("corrects a customer's phone, and keeps the name", () => {
    const customer = { id: "c1", phone: "082 555 0199", name: "Zoe", address: "1 Main Rd" };
    const log = new OrderLog().open("A", { customer });
    const corrected = { id: "c2", phone: "+27825550100" };
    log.add("OrderCustomerSet", { order_id, customer: corrected, by: "Ben" });
    // The correction is laid over the customer field by field: id and phone are replaced, while
    // name and address, which it lacks, remain. A null customer removes the whole field.
    expect(log.order().opened.customer).toEqual({ ...customer, ...corrected });
    log.add("OrderCustomerSet", { order_id, customer: null, by: "Ben" });
    expect(log.order().opened).not.toHaveProperty("customer");
  });
});

describe("merged tables", () => {
  const tables = () =>
    bill(1000).open("B", { table: "2" }).line("L2", testItem(500), { order_id: "B", seat: 2 });

  it("moves lines and money to the target and leaves a closed shell", () => {
    // The 4 is added to the seats of the lines that move, so seat 2 becomes 6. P1 is recorded on B
    // after the merge and still pays A's bill: 1500 - 500 = 1000 due.
    const log = tables().merge("B", "A", 4).pay("P1", 500, { order_id: "B" });
    expect(log.state().orders).toMatchObject({
      A: { merged_from: ["B"], lines: [{ line_id: "L1" }, { seat: 6 }], total: 1500, due: 1000 },
      B: { merged_into: "A", status: "closed", table: "2", lines: [], payments: [], total: 0 },
    });
  });

  it("lets the earlier of two opposite merges count, also when it arrives last", () => {
    const { events } = tables().merge("B", "A").merge("A", "B");
    // Leaves out the fifth event, the merge of B into A, so at first the opposite merge is the one
    // that counts. Applying the whole log afterwards repeats the other events, and the total of
    // 1500 shows that they do not count twice.
    const projector = foldEvents([...events.slice(0, 4), ...events.slice(5)]);
    expect(projector.finishedOrderIds()).toEqual(["A"]);
    for (const event of events) projector.apply(event);
    expect(projector.finishedOrderIds()).toEqual(["B"]);
    expect(projector.state().orders).toMatchObject({ A: { total: 1500, status: "open" }, B: { total: 0 } });
  });

  it("leaves a table its bill when another till had ended the one that it was merged into", () => {
    // A is paid and closed before the merge, so B keeps its 500. L3 and P2 then cancel out on A.
    const log = tables().pay("P1", 1000);
    log.add("OrderClosed", { order_id: "A" });
    log.merge("B", "A").line("L3", testItem(500)).pay("P2", 500);
    expect(log.state().orders).toMatchObject({
      A: { status: "closed", due: 0 },
      B: { status: "open", due: 500 },
    });
    // After a further 500 and a second close the merge does count: A then bills 1000 + 500 + 500,
    // which its three payments cover.
    log.pay("P3", 500).add("OrderClosed", { order_id: "A" });
    expect(log.state().orders).toMatchObject({ A: { due: 0 }, B: { merged_into: "A" } });
  });

  it("sells a line once while the opening of a merge's target is still missing", () => {
    const log = tables().merge("B", "X").merge("X", "A");
    expect(log.state().orders).toMatchObject({ A: { total: 1000 }, B: { total: 500 } });
    // Opening X completes the chain from B over X to A. The lines go to the end of it, but
    // merged_into names the direct target.
    expect(log.open("X").state().orders).toMatchObject({ A: { total: 1500 }, B: { merged_into: "X" } });
  });
});
