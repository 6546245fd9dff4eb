/*
 * Builds orders from events and checks the record that `customerDisplaySnapshot` derives from
 * them. `sale` returns an event log and a `snapshot` function that replays the whole log into a
 * new `Projector` at each call, so events added later show in the next snapshot. Amounts are in
 * cents.
 */
import { expect, test } from "vitest";
import { type Payload, Projector } from "#core";
import { TestLog, testCatalog, testItem, testOpening } from "#core/testing";
import { customerDisplaySnapshot, type SnapshotInput } from "./customer-display-snapshot.ts";

const order_id = "o1";

/** Two coffees, and a muffin between them: 8000 cents. */
function sale(opening?: Partial<Payload<"OrderOpened">>) {
  const log = new TestLog();
  log.add("OrderOpened", testOpening(order_id, opening));
  for (const [line_id, name, price] of [
    ["a", "Coffee", 3000],
    ["b", "Muffin", 2000],
    ["c", "Coffee", 3000],
  ] as const) {
    log.add("LineAdded", { order_id, line_id, qty: 1, item: testItem(price, ["kitchen"], { name }) });
  }
  function snapshot(input: Partial<SnapshotInput> = {}) {
    const projector = new Projector(testCatalog());
    for (const event of log.events) projector.apply(event);
    return customerDisplaySnapshot({
      order: projector.state().orders[order_id],
      catalog: testCatalog(),
      ...input,
    });
  }
  return { log, snapshot };
}

test("without an order the display welcomes", () => {
  expect(customerDisplaySnapshot({ catalog: null })).toMatchObject({
    state: "idle",
    welcome: "Welcome",
    vat_pct: 15,
  });
  // The branding's name wins over the catalog's brand.
  expect(customerDisplaySnapshot({ catalog: { brand: "Chain" }, branding: { name: "Luigi" } }).welcome).toBe(
    "Welcome to Luigi",
  );
});

test("a sale from the order to the change", () => {
  const { log, snapshot } = sale();
  // The coffees "a" and "c" fold into one line of 6000 that stands where the last of them was,
  // hence after the muffin and with id "c".
  expect(snapshot()).toMatchObject({
    state: "order",
    count: 3,
    due: 8000,
    lines: [
      { id: "b", qty: 1, amount: 2000 },
      { id: "c", qty: 2, amount: 6000 },
    ],
  });
  expect(snapshot({ paying: true }).state).toBe("paying");
  expect(snapshot({ card_waiting: true })).toMatchObject({ state: "paying", card_waiting: true });

  log.add("PaymentAdded", {
    order_id,
    payment_id: "p",
    method: "cash",
    amount: 8000,
    tendered: 10000,
    change: 2000,
  });
  // Nothing is due any more, and that is checked before `card_waiting`, which is therefore left
  // out.
  const paid = snapshot({ card_waiting: true, paid_at: 5 });
  expect(paid).toMatchObject({
    state: "paid",
    paid_at: 5,
    change: 2000,
    payments: [{ label: "Cash", amount: 8000, tendered: 10000 }],
  });
  expect(paid).not.toHaveProperty("card_waiting");
});

test("what a wallet leaves to pay is paid in cash, with a tip and change", () => {
  const { log, snapshot } = sale();
  const wallet = { account: "w12", name: "Mrs Dube", kind: "charge", by: "Ben" } as const;
  log.add("AccountPosted", { ...wallet, order_id, posting_id: "c", amount: 3000 });
  // The wallet leaves 8000 - 3000 = 5000 to pay. Of the 10000 tendered, 5000 and the tip of 500
  // are kept, so 4500 is change.
  const cash = { method: "cash", amount: 5000, tip: 500, tendered: 10_000, change: 4500 } as const;
  log.add("PaymentAdded", { ...cash, order_id, payment_id: "p" });
  expect(snapshot()).toMatchObject({
    change: 4500,
    payments: [
      { label: "On account", amount: 3000 },
      { label: "Cash", amount: 5000, tip: 500, tendered: 10_000 },
    ],
  });
});

test("an untaxed service charge carries no VAT, and a discounted line stands alone", () => {
  const { log, snapshot } = sale();
  log.add("ServiceChargeSet", { order_id, pct: 10, taxable: false, auto: false, by: "Thandi" });
  // Prices include VAT: 8000 × 15 / 115 = 1043. Were the charge of 800 taxed as well, it would be
  // 8800 × 15 / 115 = 1148.
  expect(snapshot()).toMatchObject({
    total: 8800,
    vat: 1043,
    service: { label: "Service charge 10%", amount: 800 },
  });

  log.add("DiscountApplied", {
    order_id,
    discount_id: "d",
    scope: "line",
    line_id: "a",
    kind: "amount",
    value: 500,
    reason: "promo",
    by: "Thandi",
  });
  // The discount on "a" sets it apart from "c", so the two coffees no longer share a line.
  expect(snapshot().lines).toHaveLength(3);
});

test("a blind counter order gives no amount away until something is paid", () => {
  const catalog = testCatalog({ hq: { blind_order: true } });
  const { log, snapshot } = sale();
  const blind = snapshot({ catalog, paying: true });
  expect(blind).toMatchObject({ state: "order", blind: true, count: 3 });
  // Each price in this sale ends in 000, so the text of the whole record shows whether one slipped
  // through.
  expect(JSON.stringify(blind)).not.toMatch(/000|"number"/);

  // A payment of only 100 ends the blindness.
  log.add("PaymentAdded", { order_id, payment_id: "p", method: "card", amount: 100 });
  expect(snapshot({ catalog })).toMatchObject({ state: "paying", total: 8000 });
  // The same setting does not blind a table order.
  expect(sale({ channel: "table" }).snapshot({ catalog }).total).toBe(8000);
});
