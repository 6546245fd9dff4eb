/*
 * Takes table orders through whole sittings on a test till and checks the totals, covers and
 * events that result. Most tests start from the same two small parties, then move, merge, pay or
 * clear them; every step builds on the state that the one before it left, so the order of calls
 * matters. Running a command gives back its events, and an empty list means that nothing had to
 * change. Where another till has acted, events are recorded directly, past the checks that a
 * command would make. Amounts are in cents.
 */
import { expect, it } from "vitest";
import { dayFlash } from "../../day-end/day-flash.ts";
import { draftEvent } from "../../events/envelope.ts";
import { testDay } from "../../testing/events.ts";
import { till } from "../../testing/till.ts";
import { giftVoucherItem } from "../vouchers/voucher-lines.ts";

/** Tables T1 and T2 of four and three guests, with a cola each; six guests pay for service. */
function twoTables() {
  // Neither party reaches six alone, so each order comes to 2000 without a charge; only together,
  // as seven guests, do they owe the 10%.
  const t = till({ hq: { service_charge: { pct: 10, auto: true, min_covers: 6 } } });
  const order_id = t.open({ channel: "table", table: "T1", guests: 4 });
  t.add(order_id, "COLA", { seat: 4 });
  const other = t.open({ channel: "table", table: "T2", guests: 3 });
  t.add(other, "COLA", { seat: 1 });
  return { t, order_id, other };
}

it("moves to a free table and hands over to another waiter", () => {
  const { t, order_id, other } = twoTables();
  // A blank name counts as none, and the space after T1 below is trimmed before the tables are
  // compared.
  expect(() => t.run("moveTable", { order_id, to: "  " })).toThrow("Pick the table to move to");
  expect(() => t.run("moveTable", { order_id, to: "T1 " })).toThrow("Already at T1");
  expect(() => t.run("moveTable", { order_id, to: "T2" })).toThrow(
    "T2 has order #2. Use Merge to combine them.",
  );
  // Voiding its order frees T2, so the same move now goes through.
  t.run("voidOrder", { order_id: other });
  t.run("moveTable", { order_id, to: "T2" });
  // Ann is already the waiter, so handing over to her records nothing.
  expect(t.run("transferServer", { order_id, to: "Ann" })).toEqual([]);
  t.run("transferServer", { order_id, to: "Ben" });
  expect(t.order(order_id)).toMatchObject({ table: "T2", server: "Ben" });
});

// Seats of the joining table are shifted by the highest seat of the staying one: seat 1 becomes 4
// + 1 = 5. Seven guests bring the 10%, so 4000 becomes 4400.
it("merges seats and covers, and adds the service charge that the joint party is due", () => {
  const { t, order_id, other } = twoTables();
  t.run("mergeTables", { order_id, from_order_id: other });
  expect(t.order(order_id)).toMatchObject({
    covers: 7,
    lines: [{ seat: 4 }, { seat: 5 }],
    total: 4400,
  });
  expect(() => t.run("mergeTables", { order_id, from_order_id: other })).toThrow("Order #2 is closed");
});

// The hand-set charge is spread over the joint 4000. In the first row, 5% of 2000 is 100, or 2.5%
// of the whole, and the automatic 10% wins. In the second, T2 had six guests of its own, so the
// choice made for them stands at 2.5%. In the third, 600 is 15% of the whole, which is above 10%
// and stays.
it.each([
  ["less than the automatic one, which the party is due", 3, 5, { pct: 10, auto: true }],
  ["less than the automatic one, which its guests were due alone", 6, 5, { pct: 2.5, auto: false }],
  ["more than the automatic one", 3, 30, { pct: 15, auto: false }],
])("a charge set by hand at the table that joins: %s", (_, covers, pct, service_charge) => {
  const { t, order_id, other } = twoTables();
  t.run("setCovers", { order_id: other, covers });
  t.run("setServiceCharge", { order_id: other, pct, approved_by: "Max" });
  t.run("mergeTables", { order_id, from_order_id: other });
  expect(t.order(order_id)).toMatchObject({ service_charge });
});

it("keeps each table's discount and service charge at what they were when the tables are merged", () => {
  const { t, order_id, other } = twoTables();
  const off = { kind: "percent", value: 10, reason: "loyalty", scope: "order" };
  t.run("applyDiscount", { ...off, order_id });
  t.run("applyDiscount", { ...off, order_id: other, value: 20, approved_by: "Max" });
  t.run("applyDiscount", {
    ...off,
    order_id,
    value: 5,
    scope: "line",
    line_id: t.order(order_id).lines[0]?.line_id,
  });
  // Without a percentage this sets the store's 10%, here 160 on the 1600 that T2 has left after
  // its discount.
  t.run("setServiceCharge", { order_id: other });
  // Makes the joint party five, below the minimum; with the three guests of before, the automatic
  // charge would replace the one under test.
  t.run("setCovers", { order_id: other, covers: 1 });
  t.run("mergeTables", { order_id, from_order_id: other });
  // Food added after the merge must not enlarge the discounts, which are fixed amounts by then.
  for (const sku of ["BURGER", "COLA"]) t.add(order_id, sku);
  const { discount_total, discounts, service_charge } = t.order(order_id);
  // The line discount is 5% of 2000, or 100; T1's 10% then takes 190 off the remaining 1900, and
  // T2's 20% takes 400 off 2000. Only the line's discount is still a percentage.
  expect([discount_total, discounts.map(({ kind, note }) => [kind, note])]).toEqual([
    100 + 190 + 400,
    [
      ["percent", undefined],
      ["amount", "Table T1: 10%"],
      ["amount", "Table T2: 20%"],
    ],
  ]);
  // The 160 from T2 over a joint base of 1710 + 1600 = 3310 is 4.83%, rounded to two places.
  expect(service_charge).toMatchObject({ pct: 4.83, auto: false });
});

it("does not merge a table that has begun to pay", () => {
  const { t, order_id, other } = twoTables();
  // A single cent is enough to block the merge.
  t.run("addPayment", { order_id: other, method: "cash", amount: 1 });
  expect(() => t.run("mergeTables", { order_id, from_order_id: other })).toThrow("T2 has payments");
});

it("lets the automatic service charge follow the covers until the first guest pays", () => {
  const { t, order_id, other } = twoTables();
  const totalWith = (order_id: string, covers: number) => {
    t.run("setCovers", { order_id, covers });
    return t.order(order_id).total;
  };
  // The charge comes at six, goes at five and comes back at eight, since a removal by the till
  // itself does not count as a decision.
  expect([6, 5, 8].map((covers) => totalWith(order_id, covers))).toEqual([2200, 2000, 2200]);
  t.run("addPayment", { order_id, method: "cash", amount: 1100 });
  // Two guests are below the minimum, but after a payment the charge stays.
  expect(totalWith(order_id, 2)).toBe(2200);
  // A locked order still takes new covers, but no charge comes with them.
  t.run("lockOrder", { order_id: other });
  expect(totalWith(other, 6)).toBe(2000);
  expect(() => totalWith(other, 100)).toThrow("Covers must be 1 to 99");
});

it("leaves the service charge off that somebody took off, whatever becomes of the party", () => {
  // The waived table is tried both as the one that stays and as the one that joins, because in the
  // second case the waiver has to be carried over to the other order.
  for (const isStaying of [true, false]) {
    const { t, order_id: waived, other } = twoTables();
    const coversOf = (order_id: string, covers: number) => t.run("setCovers", { order_id, covers });
    coversOf(waived, 6);
    t.run("setServiceCharge", { order_id: waived, pct: 0, approved_by: "Max" });
    for (const covers of [5, 6]) coversOf(waived, covers);
    expect(t.order(waived).total).toBe(2000);
    const [order_id, from_order_id] = isStaying ? [waived, other] : [other, waived];
    t.run("mergeTables", { order_id, from_order_id });
    // Going from five to six is what would bring the charge back if the waiver had been lost.
    for (const covers of [5, 6]) coversOf(order_id, covers);
    expect(t.order(order_id).total).toBe(4000);
  }
});

it("keeps the guests that a merge brought from a screen that had not seen them", () => {
  const { t, order_id, other } = twoTables();
  for (const id of [order_id, other]) t.run("setCovers", { order_id: id, covers: 4 });
  t.run("mergeTables", { order_id, from_order_id: other });
  // The screen still believes in four guests, while the merge has made it eight. Accepting five
  // would lose three guests and the charge with them.
  const oneMore = { order_id, covers: 5, seen: 4 };
  expect(() => t.run("setCovers", oneMore)).toThrow("There are 8 guests at this table by now");
  expect(t.order(order_id)).toMatchObject({ covers: 8, service_charge: { auto: true } });
});

it("bills a table and clears it once it is paid", () => {
  const { t, order_id } = twoTables();
  expect(() => t.run("printBill", { order_id: t.open() })).toThrow("Nothing to bill yet");
  expect(() => t.run("clearTable", { order_id })).toThrow(/20.00 still due on T1$/);
  t.run("addPayment", { order_id, method: "cash" });
  // Clearing an open, paid table closes its order first; clearing it again does nothing.
  expect(t.run("clearTable", { order_id }).map(({ type }) => type)).toEqual(["OrderClosed", "TableCleared"]);
  expect(t.run("clearTable", { order_id })).toEqual([]);
});

it("frees a table that several parties have left uncleared at once, but for what one of them owes", () => {
  const t = till();
  // The second party on T1 is skipped here as it needs no name: it is cleared along with the
  // first.
  const [first, , owing, elsewhere] = ["T1", "T1", "T1", "T2"].map((table) => {
    const order_id = t.open({ channel: "table", table }, "COLA");
    t.run("addPayment", { order_id, method: "cash" });
    t.run("closeOrder", { order_id });
    return order_id;
  });
  const item = giftVoucherItem(5000);
  // Recorded on the closed order as if by another till, so that this party owes 5000 and must not
  // be cleared with the others.
  t.record([draftEvent("LineAdded", { order_id: owing ?? "", line_id: "late", qty: 1, item })]);
  t.run("clearTable", { order_id: first });
  const left = Object.values(t.state.orders).filter(({ cleared }) => !cleared);
  expect(left.map(({ id }) => id)).toEqual([owing, elsewhere]);
});

it("takes money for what another till has put on a closed order, whose table can be cleared meanwhile", () => {
  const { t, order_id } = twoTables();
  t.run("sendOrder", { order_id });
  t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  // Three copies of the cola arrive late: one sent to the kitchen, one never sent, and one sent
  // but held back with course 2.
  const late = t
    .order(order_id)
    .lines.flatMap((line) =>
      ["made", "never sent", "held"].map((line_id) =>
        draftEvent("LineAdded", { ...line, line_id, course: line_id === "held" ? 2 : undefined }),
      ),
    );
  const gift = draftEvent("LineAdded", { order_id, line_id: "gift", qty: 1, item: giftVoucherItem(5000) });
  const sent = draftEvent("OrderSent", { order_id, line_ids: ["made", "held"], hold_courses: [2] });
  t.record([...late, gift, sent]);
  // The order is already closed, so its table is cleared even though money is still owed.
  expect(t.run("clearTable", { order_id })).toMatchObject([{ type: "TableCleared" }]);
  t.run("addPayment", { order_id, method: "cash" });
  // The first 2000, then 2000 for the cola that was made and 5000 for the voucher. The colas never
  // sent or held are not charged, so a further payment finds nothing to take.
  expect(t.order(order_id)).toMatchObject({ status: "closed", paid: 9000 });
  expect(() => t.run("addPayment", { order_id, method: "cash" })).toThrow("Order #1 is closed");
});

const refund = { approved_by: "Max", reason: "Complaint" };

it("owes a refund again while the order is open, and not once it is closed", () => {
  const { t, order_id, other } = twoTables();
  for (const order_id of Object.keys(t.state.orders)) t.run("addPayment", { order_id, method: "cash" });
  t.run("closeOrder", { order_id });
  for (const order_id of Object.keys(t.state.orders))
    t.run("refundPayment", { order_id, amount: 1000, ...refund });
  // Both orders have had 1000 refunded. The closed one clears without a new debt, while the open
  // one owes the 10.00 again.
  expect(t.run("clearTable", { order_id })).toMatchObject([{ type: "TableCleared" }]);
  expect(() => t.run("clearTable", { order_id: other })).toThrow(/10.00 still due on T2$/);
});

it("leaves money that was paid and refunded before a merge out of the joint bill, but in the tenders", () => {
  const { t, order_id, other } = twoTables();
  t.run("addPayment", { order_id: other, method: "card", amount: 500, tip: 50, terminal_ref: "T" });
  // Given back in cash although it was paid by card, which is why the two tenders differ below.
  t.run("refundPayment", { order_id: other, method: "cash", ...refund });
  t.run("mergeTables", { order_id, from_order_id: other });
  t.run("addPayment", { order_id, method: "cash" });
  // The joint 4000 plus 10% is paid in full, and the 500 paid and refunded earlier does not show
  // on this bill.
  expect(t.order(order_id)).toMatchObject({ paid: 4400, refunded: 0 });
  // The day still counts the 500 taken by card, and cash is 4400 less the 500 handed back. The tip
  // of 50 was not refunded.
  expect(dayFlash(t.state, t.agent.catalog, testDay)).toMatchObject({
    orders: 1,
    net: 4400,
    tips: 50,
    tenders: { card: 500, cash: 3900 },
  });
  expect(() => t.run("voidOrder", { order_id: other, ...refund })).toThrow("Order #2 is closed");
});

it("refuses a table's name that no event can hold", () => {
  expect(() => till().open({ channel: "table", table: "x".repeat(2001) })).toThrow("That text is too long");
});

it("keeps a party's guests, discount and service charge when it joins guests who were never counted", () => {
  const { t, order_id } = twoTables();
  t.run("setCovers", { order_id, covers: 6 });
  const uncounted = t.open({ channel: "table", table: "T3" }, "COLA");
  // Worth far more than the 2000 of food it is given on, so it takes off only 2000.
  const voucher = { kind: "amount", value: 9900, reason: "promo", approved_by: "Max" };
  t.run("applyDiscount", { ...voucher, order_id: uncounted });
  t.run("mergeTables", { order_id: uncounted, from_order_id: order_id });
  // The voucher must stay at 2000 instead of growing to cover the joining cola. That leaves 2000
  // of the joint 4000, and 10% for six guests makes 2200.
  expect(t.order(uncounted)).toMatchObject({ covers: 6, total: 2200, service_charge: { auto: true } });
});
