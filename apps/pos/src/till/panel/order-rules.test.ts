/*
 * Checks the rules behind the order panel: subtitle, totals, grouped rows, held courses, next step
 * and offered buttons. Most tests ring up an order in a test till, run commands on it and give the
 * resulting order to the panel's functions, without drawing anything. The order is read again
 * after each command, since its state comes from the commands run so far. Where a state is easier
 * to set than to reach, a test spreads changes over a copy of the order. Amounts are whole cents,
 * so 2000 shows as R20.00.
 */
import { describe, expect, test } from "vitest";
import { aggregatorOrderId, type CommandArgs, type DerivedOrder, liveLines } from "#core";
import { till } from "#core/testing";
import { flagsNotice, orderSubtitle } from "../entry/order-labels.ts";
import { paidOnlineWarning } from "../entry/paid-online.ts";
import { coursesToHold, heldCourses, seatChoices } from "./courses.ts";
import { groupPanelLines, lineTags } from "./line-rows.ts";
import { nextStep, offeredButtons } from "./order-steps.ts";
import { orderTotals } from "./order-totals.ts";

/**
 * The four guests matter to the seat test, which expects five choices before any line has a seat.
 */
const table = { channel: "table", table: "4", guests: 4 };
/**
 * Any flow but "pay_first" sends before paying, which is what brings Send and Bill into the
 * offered buttons.
 */
const phone = { channel: "phone", payment_flow: "pay_last" };

/**
 * Opens one order with the given items and returns helpers bound to its id. The service charge is
 * 10%, is not added by itself and bears no VAT, so it shows in the totals only after a test runs
 * setServiceCharge.
 */
function ringUp(opening: CommandArgs, ...skus: string[]) {
  const shop = till({ hq: { service_charge: { pct: 10, auto: false, taxable: false, min_covers: 0 } } });
  const order_id = shop.open(opening, ...skus);
  return {
    catalog: shop.agent.catalog,
    order: () => shop.order(order_id),
    add: (sku: string, args?: CommandArgs) => shop.add(order_id, sku, args),
    run: (name: Parameters<typeof shop.run>[0], args?: CommandArgs) => shop.run(name, { order_id, ...args }),
  };
}

/**
 * Lays the changes over the opening of an empty counter order. What a row does not name stays as
 * it was, which is where "Ann" in the table row comes from.
 */
function opened(changes: Partial<DerivedOrder["opened"]>): DerivedOrder {
  const order = ringUp({}).order();
  return { ...order, opened: { ...order.opened, ...changes } };
}

// The table and bar rows change no payment flow, yet expect "pay at the end": there the channel
// decides the wording.
test.each<[Partial<DerivedOrder["opened"]>, string]>([
  [{}, "Counter · pay first"],
  [{ lane: "drive_thru" }, "Drive-thru · pay first"],
  [{ channel: "table", table: "4" }, "Table 4 · ? guests · Ann · pay at the end"],
  [{ channel: "bar", table: "Sam" }, "Tab Sam · pay at the end"],
  [{ channel: "phone", customer: { name: "Sam" } }, "Collection · Sam"],
  [{ channel: "phone", service: "delivery", customer: { address: "1 Main Rd" } }, "Delivery · 1 Main Rd"],
  [{ channel: "web", payment_flow: "prepaid" }, "Online · paid online"],
  [{ external: { source: "mrd", ref: "A7" }, customer: { name: "Sam" } }, "Mr D A7 · Collection · Sam"],
])("the subtitle of %j", (opening, subtitle) => {
  expect(orderSubtitle(opened(opening))).toBe(subtitle);
});

test("flags are told in words", () => {
  const flagged: DerivedOrder = { ...opened({}), flags: ["over_refunded", "double_close"] };
  expect(flagsNotice(flagged)).toBe("Needs a manager: over refunded, double close");
});

// 5000 with VAT included holds 5000 × 15 / 115 = 652 of VAT. After the discount 4600 is left, with
// 600 of VAT and a charge of 460. The charge joins the sum without VAT, 4000 + 460 = 4460, and
// 5060 less the 1000 paid leaves 4060 due.
test("the totals leave an untaxed service charge out of the VAT, and end on what is still due", () => {
  const sale = ringUp(table, "COLA", "COFFEE");
  const rows = () => orderTotals(sale.order(), sale.catalog).map(({ label, amount }) => `${label} ${amount}`);
  expect(rows()).toEqual(["Excl. VAT 4348", "VAT 15% (incl.) 652", "Total 5000"]);

  sale.run("applyDiscount", { kind: "amount", value: 400, reason: "promo" });
  sale.run("setServiceCharge");
  sale.run("addPayment", { method: "cash", amount: 1000 });
  expect(rows()).toEqual([
    "Subtotal 5000",
    "Discounts 400",
    "Service charge 10% (no VAT) 460",
    "Excl. VAT 4460",
    "VAT 15% (incl.) 600",
    "Paid 1000",
    "Due 4060",
  ]);
  // An order paid beyond its total shows nothing due, not a negative amount.
  expect(orderTotals({ ...sale.order(), due: -100 }, sale.catalog).pop()?.amount).toBe(0);
});

// The third cola matches the first two but was added after they were sent, so it starts a row of
// its own.
test("like lines share a row until seat, kitchen or price sets them apart", () => {
  const sale = ringUp(table, "COLA", "COLA");
  sale.run("sendOrder");
  sale.add("COLA");
  sale.add("COLA", { seat: 2, course: 2 });
  sale.add("COLA", { note: "No ice", seat: 3 });
  sale.run("overridePrice", { line_id: sale.add("COLA"), price: 1900, reason: "goodwill" });
  const rows = groupPanelLines(liveLines(sale.order()), sale.order()).map(({ qty, line }) => [
    qty,
    ...lineTags(line).map(({ text }) => text),
  ]);
  expect(rows).toEqual([
    [2, "Sent"],
    [1],
    [1, "Seat 2", "Mains"],
    [1, "Seat 3", "Note: No ice"],
    [1, "Price changed"],
  ]);
});

describe("at a table", () => {
  // Lines of course 1 or without a course go out and the later courses wait, listed in ascending
  // order. With neither among the lines, as in [2, 3], nothing is held.
  test.each([
    { courses: [3, 1, 2], held: [2, 3] },
    { courses: [undefined, 3], held: [3] },
    { courses: [2, 3], held: [] },
  ])("sending $courses holds $held", ({ courses, held }) => {
    const sale = ringUp(table);
    for (const course of courses) sale.add("COLA", { course });
    // coursesToHold must read the order before the command runs, while its lines are still unsent;
    // heldCourses reads the outcome.
    sale.run("sendOrder", { hold_courses: coursesToHold(sale.order()) });
    expect(heldCourses(sale.order())).toEqual(held);
  });

  test("there is always one seat more than are in use", () => {
    const sale = ringUp(table);
    expect(seatChoices(sale.order())).toHaveLength(5);
    sale.add("COLA", { seat: 6 });
    expect(seatChoices(sale.order())).toEqual([1, 2, 3, 4, 5, 6, 7]);
  });
});

test("the next step follows the order from its first line to its close", () => {
  const sale = ringUp(table);
  // Joins kind and label in the order in which nextStep writes them.
  const step = (foodComing?: boolean) => Object.values(nextStep(sale.order(), false, foodComing)).join(": ");
  expect(step()).toBe("idle: Pay");
  expect(step(true)).toBe("add: Add to table 4");
  sale.add("COLA");
  expect(step()).toBe("add: Add to table 4");
  sale.run("sendOrder");
  expect(step()).toBe("pay: Pay & close table · R20.00");
  expect(nextStep(sale.order(), true).label).toBe("Pay");
  sale.run("addPayment", { method: "cash", amount: 2000 });
  expect(step()).toBe("close: Close table 4");

  // A voided order with no payment left on it offers just the refund flag, and that is false.
  const cleared = ringUp(table, "COLA");
  cleared.run("voidOrder", { reason: "cleared at till" });
  expect(nextStep(cleared.order(), false).kind).toBe("idle");
  expect(offeredButtons(cleared.order(), cleared.catalog)).toEqual({ refund: false });
});

// The cola that was sent costs 2000 plus a 10% charge of 200, so R22.00. The second cola was never
// sent: it neither asks for the "add" step on a closed order nor counts towards the sum.
test("what was sent for a table that another till had closed is paid, and what was not is no longer sent", () => {
  const sale = ringUp(table, "COLA");
  sale.run("setServiceCharge");
  sale.run("sendOrder");
  sale.add("COLA");
  expect(nextStep({ ...sale.order(), status: "closed" }, false).label).toBe("Pay & close table · R22.00");
});

test("an order that was called off asks for no money", () => {
  const sale = ringUp({}, "COLA");
  sale.run("voidOrder");
  expect(nextStep(sale.order(), false).kind).toBe("idle");
});

// The burger was paid with 6500: a refund of 1500 leaves R50.00 to give back. A refund without an
// amount returns the rest, after which the warning goes.
test("what was paid online is given back once, and is not due again", () => {
  const shop = till();
  const lines = [{ sku: "BURGER" }];
  shop.run("ingestAggregatorOrder", { source: "web", ref: "R1", lines });
  const order_id = aggregatorOrderId("web", "R1");
  const refund = (amount?: number) =>
    shop.run("refundPayment", { order_id, amount, method: "cash", reason: "Late", approved_by: "Max" });
  const order = () => shop.order(order_id);
  expect(offeredButtons(order(), shop.agent.catalog)).toMatchObject({ clear: true, refund: true });
  refund(1500);
  expect(orderTotals(order(), shop.agent.catalog).pop()).toMatchObject({ label: "Due", amount: 0 });
  expect(paidOnlineWarning(order())).toContain("R50.00");
  expect(paidOnlineWarning(order(), order().lines[0])).toContain("Order #1 · already refunded R15.00");
  refund();
  expect(paidOnlineWarning(order())).toBeUndefined();
});

test.each<[CommandArgs, string]>([
  [{}, "clear discount gift serviceCharge"],
  [phone, "clear discount gift serviceCharge send bill"],
  [table, "clear discount gift serviceCharge bill"],
])("the keys of an order opened as %j", (opening, keys) => {
  const sale = ringUp(opening, "COLA");
  // Comparing with true drops `fire`, which is a list, as well as the flags that are off. The
  // expected text follows the order of the keys in offeredButtons.
  const offered = Object.entries(offeredButtons(sale.order(), sale.catalog)).filter(([, on]) => on === true);
  expect(offered.map(([key]) => key).join(" ")).toBe(keys);
});

// The buttons guessed before an order exists must agree with those of the real one. toMatchObject
// allows the real order its further keys, such as `clear`, which renames the first button but does
// not move it.
test.each([
  [{}, false],
  [phone, true],
])("no button changes place when the first dish of an order opened as %j arrives", (opening, paysLast) => {
  const sale = ringUp(opening, "COLA");
  expect(offeredButtons(sale.order(), sale.catalog)).toMatchObject(
    offeredButtons(undefined, sale.catalog, paysLast),
  );
});
