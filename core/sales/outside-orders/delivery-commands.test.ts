/*
 * Runs the commands for outside orders on a test till and checks both the events they record and
 * the order that follows from them. Most tests ingest an order under reference R1, find it again
 * by the id made from source and reference, and then pay, cancel, refund or dispatch it. Sending
 * something twice or late is part of many tests, where an empty list of events means that nothing
 * was recorded. The sums rest on the test catalog, in which a BURGER is 6500 and a COLA 2000.
 */
import { describe, expect, it } from "vitest";
import type { CommandArgs } from "../../commands/context.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { type TestTill, till } from "../../testing/till.ts";
import { tableBill } from "../tables/table-bill.ts";
import { aggregatorOrderId, offerExpiry, rejectReasonText } from "./platform-offers.ts";

const customer = { name: "Zoe", address: { line: "1 Main Rd" } };

/**
 * The args come last in the spread, so a test can replace the reference or the lines, and even the
 * source.
 */
function ingest(t: TestTill, source: string, args: CommandArgs = {}) {
  return t.run("ingestAggregatorOrder", { source, ref: "R1", lines: [{ sku: "BURGER" }], ...args });
}

/**
 * Sends the same order twice and expects nothing from the second, so each test that reads its
 * order through here also proves that a repeat is harmless.
 */
function ingested(source: string, args: CommandArgs = {}) {
  const t = till();
  ingest(t, source, args);
  expect(ingest(t, source, args)).toEqual([]);
  return t.order(aggregatorOrderId(source, "R1"));
}

describe("ingestAggregatorOrder", () => {
  it("records a platform's order whole", () => {
    // The fee of 1999.6 rounds to 2000, so the total is 2 × 6500 + 2000 − 500 = 14500. The
    // platform's 7000 is 500 above the menu for each burger, which gives a platform_fee of 1000
    // outside that total.
    const order = ingested("ubereats", {
      via: "direct",
      display_id: " 7F ",
      customer,
      note: "Ring twice",
      lines: [{ sku: "BURGER", qty: "2", platform_price: 7000, note: " no onion " }],
      delivery_fee: 1999.6,
      discounts: [{ amount: 0 }, { amount: 500, reason: "staff" }],
      vouchers: ["till:0", "online:1", "online:2", "online:3"].map((id) => ({
        amount: 100,
        redemption_id: id,
        code: "C",
      })),
    });
    // The discount of 0 is dropped but keeps its place, so the other one is D2, and its unknown
    // reason becomes promo. Of the vouchers, till:0 is no online id and online:3 is beyond the
    // limit of two; an aggregator payment settles the rest.
    expect(order).toMatchObject({
      status: "sent",
      total: 14500,
      due: 0,
      platform_fee: 1000,
      opened: {
        service: "delivery",
        customer: { notes: "Ring twice" },
        external: { display: "7F", auto: true },
      },
      lines: [
        { qty: 2, note: "no onion", sent: true },
        { line_id: `${order.id}-FEE`, sent: false },
      ],
      discounts: [{ discount_id: `${order.id}-D2`, reason: "promo", by: "ubereats" }],
      payments: [{ payment_id: "online:1" }, { payment_id: "online:2" }, { method: "aggregator" }],
    });
  });

  // A kiosk order without a payment_flow is pay_first and stays open, while a prepaid one goes
  // straight to the kitchen. The caterer's deposit of 9000 is cut to the agreed 5000, so the order
  // is not overpaid from the start.
  it("holds an unpaid kiosk order back, and caps a deposit at the agreed prices", () => {
    expect(ingested("kiosk").status).toBe("open");
    expect(ingested("kiosk", { payment_flow: "prepaid" }).status).toBe("sent");
    const catering = ingested("catering", {
      lines: [{ sku: "BURGER", agreed_price: 5000 }],
      deposit: { amount: 9000 },
    });
    expect(catering).toMatchObject({
      opened: { channel: "phone", payment_flow: "pay_last" },
      total: 5000,
      paid: 5000,
    });
  });

  // MISC has no menu price. Platform and prepaid orders may carry it at 0, which leaves just the
  // COLA's 2000, while the QR, kiosk and catering orders here are refused until a price comes with
  // the line.
  it("takes a dish that staff price only with a price, or when it was paid for on its own channel", () => {
    const unpriced = { table: "7", lines: [{ sku: "COLA" }, { sku: "MISC" }] };
    for (const source of ["qr", "kiosk", "catering"])
      expect(() => ingest(till(), source, unpriced)).toThrow("Enter the price for Special");
    expect(ingested("catering", { lines: [{ sku: "MISC", agreed_price: 4500 }] }).total).toBe(4500);
    expect(ingested("qr", { table: "7", lines: [{ sku: "MISC", price: 4500 }] }).total).toBe(4500);
    expect(ingested("ubereats", { ...unpriced, payment_flow: "pay_last" }).total).toBe(2000);
    expect(ingested("web", unpriced).total).toBe(2000);

    // The menu's price is one, but that of an extra is none for the dish.
    const lines = [{ sku: "COLA" }, { sku: "MISC", mods: [{ group: "extras", option: "egg" }] }];
    // Gives the open-price dish a menu price and an extra. At 2800 the third event holds 2800 +
    // 500 for the egg = 3300; at 0 the order is refused, although the egg alone would make the
    // line cost something.
    const sell = (price: number) => {
      const special = { price, modifier_groups: ["extras"] };
      const products = testCatalog().products.map((each) =>
        each.open_price ? { ...each, ...special } : each,
      );
      return ingest(till({ products }), "qr", { table: "7", lines });
    };
    expect(sell(2800)).toMatchObject([{}, {}, { data: { item: { unit_price: 3300 } } }, {}]);
    expect(() => sell(0)).toThrow("Enter the price for Special");
  });

  it.each<[CommandArgs, string]>([
    [{ source: "fax" }, "Unknown source fax"],
    [{ lines: [] }, "Order has no lines"],
    [{ lines: [{ sku: "COLA" }, { sku: "NOPE" }] }, "Unknown product NOPE"],
    [{ lines: [{ sku: "COLA", qty: 0 }] }, "Cola: quantity must be a whole number above 0"],
    [{ source: "qr" }, "Which table?"],
  ])("refuses %j", (args, refusal) => {
    expect(() => ingest(till(), "web", args)).toThrow(refusal);
  });

  // R2 has no order of its own, as its lines went onto the order that R1 opened. The repeat after
  // the table was cleared must still find it there, or the food would be ordered again. The 200
  // guests are cut to 99.
  it("joins a QR order to its table once, also when the table has left since", () => {
    const t = till();
    const order_id = aggregatorOrderId("qr", "R1");
    ingest(t, "qr", { table: "7", guests: 200 });
    ingest(t, "qr", { table: "7", ref: "R2", note: "No nuts" });
    expect(t.order(order_id)).toMatchObject({
      covers: 99,
      lines: [{ sent: true }, { sent: true, note: "No nuts" }],
    });
    t.run("addPayment", { order_id, method: "cash" });
    t.run("clearTable", { order_id });
    expect(ingest(t, "qr", { table: "7", ref: "R2" })).toEqual([]);
  });
});

// The unpaid burger at table 4 belongs to the day before, so the QR order opens a bill of its own
// with 2000 due. Table 5 counts as free for the move, although an old order is still there.
it("leaves what an earlier day has left at a table to the guests who had it", () => {
  const t = till();
  for (const table of ["4", "5"]) t.open({ channel: "table", table }, "BURGER");
  t.run("closeDay", { force: true });
  t.run("openDay", { business_day: "2024-03-05" });
  ingest(t, "qr", { table: "4", lines: [{ sku: "COLA" }] });
  expect(tableBill(t.state, "4")).toMatchObject({ order_id: aggregatorOrderId("qr", "R1"), due: 2000 });
  expect(tableBill(t.state, "5")).toBeUndefined();
  expect(() => t.open({ channel: "table", table: "4" })).toThrow("Table 4 already has order #");
  t.run("moveTable", { order_id: aggregatorOrderId("qr", "R1"), to: "5" });
  expect(t.state.conflicts).toEqual([]);
});

// A repeat for d1 records nothing, but a change to d2 does. After failed, out would go backwards
// and is dropped, while delivered still counts. The proof "nod" is not one of the known kinds and
// does not stop the update.
it("moves a paid delivery forwards only", () => {
  const t = till();
  ingest(t, "web", { customer });
  const order_id = aggregatorOrderId("web", "R1");
  const steps: [string, string?][] = [
    ["assigned", "d1"],
    ["assigned", "d1"],
    ["assigned", "d2"],
    ["failed"],
    ["out"],
    ["delivered"],
  ];
  const recorded = steps.map(
    ([status, driver]) => t.run("setDeliveryStatus", { order_id, status, driver, proof: "nod" }).length,
  );
  expect(recorded).toEqual([1, 0, 1, 1, 0, 1]);

  const unpaid = t.open({ channel: "phone", service: "delivery", customer }, "COLA");
  expect(() => t.run("setDeliveryStatus", { order_id: unpaid, status: "assigned", driver: "d1" })).toThrow(
    "paid before dispatch",
  );
});

// The second cancellation and the late acceptance both record nothing. An order opened at the till
// has no outside source, so a platform's status leaves it alone.
it.each(["mrd", "web"])("takes a cancellation from %s as final", (source) => {
  const t = till();
  ingest(t, source);
  const order_id = aggregatorOrderId(source, "R1");
  const recorded = ["accepted", "cancelled", "cancelled", "accepted"].map(
    (status) => t.run("setAggregatorStatus", { order_id, status }).length,
  );
  expect(recorded).toEqual([1, 1, 0, 0]);
  expect(t.run("setAggregatorStatus", { order_id: t.open(), status: "cancelled" })).toEqual([]);
});

// The bill is 2000 + 6500 + 6500 = 15000, and cancelling R1 leaves 8500. No order exists under
// R1's id here, so the command has to find the lines on the bill that they joined.
it("takes a cancelled QR order off the bill that it joined, and leaves what others at the table ordered", () => {
  const t = till();
  const order_id = t.open({ channel: "table", table: "7" }, "COLA");
  for (const ref of ["R1", "R2"]) ingest(t, "qr", { table: "7", ref });
  const cancel = () =>
    t.run("setAggregatorStatus", { order_id: aggregatorOrderId("qr", "R1"), status: "cancelled" });
  expect([cancel(), cancel()].map(({ length }) => length)).toEqual([1, 0]);
  expect(t.order(order_id)).toMatchObject({ status: "sent", total: 8500 });
});

// Both burgers are paid with 13000, and cancelling one leaves a total of 6500 on a closed,
// overpaid order. R1's id is also the id of the whole order, so its cancellation must not take R2
// along.
it.each(["R1", "R2"])("takes no more than %s off the bill when its day is over by then", (cancelled) => {
  const t = till();
  for (const ref of ["R1", "R2"]) ingest(t, "qr", { table: "7", ref });
  const order_id = aggregatorOrderId("qr", "R1");
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  t.run("closeDay");
  t.run("setAggregatorStatus", { order_id: aggregatorOrderId("qr", cancelled), status: "cancelled" });
  expect(t.order(order_id)).toMatchObject({ status: "closed", total: 6500, flags: ["overpaid"] });
});

// A lifetime of 50 ms ends at 100 + 50 = 150. Given two times of the sender's clock, just their
// distance counts: 1030 − 1000 = 30, so 130 here. With expires_at alone there is nothing to
// measure from, and it stands as it is.
it("words a rejection on one line, and times an offer by this device's clock", () => {
  expect([rejectReasonText("rain", " "), rejectReasonText("busy", "Oven\n down")]).toEqual([
    "other",
    "busy: Oven down",
  ]);
  expect(offerExpiry({ expires_in_ms: 50 }, { received_at: 7 }, 100)).toMatchObject({
    received_at: 7,
    expires_at: 150,
  });
  expect(offerExpiry({ received_at: 1000, expires_at: 1030 }, undefined, 100).expires_at).toBe(130);
  expect(offerExpiry({ expires_at: 170 }, undefined, 100).expires_at).toBe(170);
});

// A bad display id is dropped and the order still comes in, since the food is sold; a quantity
// above 9999 refuses the whole order.
it("leaves out a display id that is no text, and refuses a quantity that no store can make", () => {
  expect(ingested("mrd", { via: "direct", display_id: {} }).opened.external).not.toHaveProperty("display");
  expect(() => ingested("web", { lines: [{ sku: "COLA", qty: 1_000_000 }] })).toThrow("at most 9999");
});

// A partial refund of 1000 must not read as money still due, or the driver could not leave. The
// second refund names no amount and gives back the rest. The last step needs another driver: d1
// again would be a repeat, which returns before the refund is looked at.
it.each(["prepaid", "pay_last"])(
  "dispatches a %s delivery that was paid and partly refunded",
  (payment_flow) => {
    const t = till();
    ingest(t, "web", { customer, payment_flow });
    const order_id = aggregatorOrderId("web", "R1");
    if (payment_flow === "pay_last") {
      t.run("addPayment", { order_id, method: "cash" });
      t.run("closeOrder", { order_id });
    }
    t.run("refundPayment", { order_id, amount: 1000, approved_by: "Max", reason: "Late" });
    t.run("setDeliveryStatus", { order_id, status: "assigned", driver: "d1" });
    expect(t.order(order_id).delivery?.status).toBe("assigned");

    t.run("refundPayment", { order_id, approved_by: "Max", reason: "Late" });
    expect(() => t.run("setDeliveryStatus", { order_id, status: "assigned", driver: "d2" })).toThrow(
      "was refunded",
    );
  },
);
