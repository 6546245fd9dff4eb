/*
 * Runs trading days through a test till and compares the flash, its printed text and the stored
 * totals with fixed figures. The helpers build the input: orders go through the till, while shifts
 * and stock rows are handed in beside its state. The figures hang together, so a changed price or
 * discount in the shared day moves several expected lines.
 */
import { expect, it } from "vitest";
import type { WorkedShift } from "../attendance/attendance-view.ts";
import { draftEvent } from "../events/envelope.ts";
import type { StockRow } from "../stock/view/stock-view.ts";
import { testDay, testDayStart, testItem } from "../testing/events.ts";
import { type TestTill, till } from "../testing/till.ts";
import { dayFlash, flashAndTotals } from "./day-flash.ts";
import { flashReportLines } from "./flash-report.ts";
import { lowStockList } from "./low-stock.ts";

const approved_by = "Max";
const hour = 3_600_000;

/**
 * Pays the whole due amount, then closes the order. The tip is in what is tendered but not in the
 * amount, so the printed cash tender of 16000 cents leaves out the tip of 700.
 */
function settle(t: TestTill, order_id: string, tip = 0): void {
  t.run("addPayment", {
    order_id,
    method: "cash",
    amount: t.order(order_id).due,
    tendered: t.order(order_id).due + tip,
    tip,
  });
  t.run("closeOrder", { order_id });
}

function shift(staff: string, from: number): WorkedShift {
  const times = { in: from, out: from + 2 * hour, worked_ms: 2 * hour, break_ms: 0 };
  return { clock_id: `${staff}${from}`, staff, name: staff, ...times, breaks: [], edited: false };
}

function stockRow(name: string, unit: string, on_hand: number, levels: Partial<StockRow>): StockRow {
  return {
    code: name,
    name,
    unit,
    on_hand,
    avg_cost: null,
    value: null,
    low: false,
    essential: false,
    locked: false,
    ...levels,
  };
}

/**
 * The Burger at 6500 and three Colas at 1500 make 11000. Less the discount of 1000, plus a service
 * charge of 10% on the remaining 10000, the gross is 11000 again. The voucher of 5000 lies outside
 * it, so 16000 is paid.
 */
function tradedDay(): TestTill {
  const t = till({ hq: { timezone: "Africa/Johannesburg" } });
  const order_id = t.open({ channel: "table", table: "4" }, "BURGER");
  // Cola replaces this Coffee, which therefore must not count among the voided items.
  const replaces = { line_ids: [t.add(order_id, "COFFEE")], reason: "changed" };
  const line_id = t.add(order_id, "COLA", { line: { sku: "COLA", qty: 3 }, replaces });
  t.record([
    draftEvent("PriceOverridden", { order_id, line_id, from: 2000, to: 1500, reason: "goodwill", by: "Ann" }),
    draftEvent("DiscountApplied", {
      order_id,
      discount_id: "d",
      scope: "order",
      kind: "amount",
      value: 1000,
      reason: "promo",
      by: "Ann",
    }),
    draftEvent("ServiceChargeSet", { order_id, pct: 10, taxable: false, auto: false, by: "Ann" }),
  ]);
  t.run("addGiftVoucher", { order_id, amount: 5000 });
  settle(t, order_id, 700);
  t.run("refundPayment", {
    order_id,
    amount: 500,
    method: "card",
    terminal_ref: "T",
    reason: "Cold",
    approved_by,
  });

  // Nothing is paid here, so no tender moves. Its voided Cola, at 2000, is the one voided item of
  // the day.
  const cancelled = t.open({}, "COFFEE");
  t.run("voidLine", { order_id: cancelled, line_id: t.add(cancelled, "COLA") });
  t.run("voidOrder", { order_id: cancelled, reason: "Left", approved_by });
  return t;
}

it("prints a day's figures in 42 columns", () => {
  const t = tradedDay();
  const rows = [
    stockRow("Buns", "ea", 3, { par: 12 }),
    stockRow("Mozzarella, grated, full cream", "kg", 0.5, { reorder_at: 10, par: 20 }),
  ];
  const stock = { rows, counts: [], essential_done_today: false, full_last_at: null, low: 2 };
  // Ann clocks in on the day before by the device's clock; Bo on the day after by the store's.
  const shifts = [shift("ann", testDayStart - hour), shift("bo", testDayStart + 15 * hour)];
  // The store's zone puts only the first shift on the trading day: two hours at 1000 make a cost
  // of 2000. Were the second counted, its missing rate would leave no cost.
  const flash = dayFlash({ ...t.state, stock }, t.agent.catalog, testDay, { shifts, rates: { ann: 1000 } });
  // VAT leaves out the refund of 500 and the untaxed service charge of 1000: 15/115 of 9500 is
  // 1239. Labour is 2000 of 10500 - 1239 = 9261, or 21.6%. Mozzarella comes first because it lacks
  // 95% of its level, Buns 75%.
  expect(flashReportLines(flash, "Rosebank").join("\n")).toBe(`DAY-END FLASH
Rosebank
Trading day 2024-03-04
------------------------------------------
Orders                                   1
Gross sales                        R110.00
Refunds                              R5.00
Net sales                          R105.00
VAT in net                          R12.39
Service charge                      R10.00
Tips                                 R7.00
Gift vouchers sold (1)              R50.00
  (not sales: in the tenders, no VAT)
------------------------------------------
TENDERS
Card                                -R5.00
Cash                               R160.00
------------------------------------------
EXCEPTIONS
Voided items (1)                    R20.00
Voided orders                            1
Discounts (1)                       R10.00
Price overrides (1)                 R15.00
Tender corrections                       0
------------------------------------------
LABOUR
Hours                                  2.0
Labour cost                         R20.00
Labour % of sales                    21.6%
------------------------------------------
TOP ITEMS
1 x Burger                          R65.00
3 x Cola                            R45.00
------------------------------------------
SLOWEST ITEMS
6 menu items on sale sold none
------------------------------------------
LOW STOCK (at or below reorder level)
Mozzarella, grated, fu      0.5 kg / 10 kg
Buns                                3 / 12`);
  // The reorder level of 10 goes before the par of 20, and the limit cuts off Buns.
  expect(lowStockList({ stock }, 1)).toMatchObject([{ level: 10, short: 9.5 }]);
});

it("knows no labour cost while somebody has no rate", () => {
  const t = till();
  const shifts = [shift("ann", testDayStart), shift("bo", testDayStart)];
  const flash = dayFlash(t.state, t.agent.catalog, testDay, { shifts, rates: { ann: 1000 }, tz: "UTC" });
  expect(flash.labour).toEqual({ minutes: 240, cost: null, pct: null });
  // Nineteen lines come before: four of heading, six of sales, two for the tenders and seven of
  // exceptions. Nothing may follow the hours, as the remaining sections are empty.
  expect(flashReportLines(flash, "Rosebank").slice(19)).toEqual([
    "-".repeat(42),
    "LABOUR",
    `Hours${"4.0".padStart(37)}`,
  ]);
});

it("reports of a reopened day only what is new, and keeps the whole day's totals", () => {
  const t = tradedDay();
  const report = () => flashAndTotals(t.state, t.agent.catalog, testDay);
  const first = report();
  t.run("closeDay");
  t.run("openDay", { business_day: testDay, new_day: true });
  const { flash, totals } = report();
  expect(totals).toEqual(first.totals);
  // The first close has reported everything. A tender that comes to zero drops out, and unsold is
  // withheld while there is no new order.
  expect([
    flash.z,
    flash.orders,
    flash.vat,
    flash.tenders,
    flash.top,
    flash.unsold,
    flash.gift_vouchers,
  ]).toEqual([2, 0, 0, {}, [], undefined, undefined]);

  settle(t, t.open({}, "COLA"));
  // The day now has four Colas for 6500; less the three for 4500 already reported, one for 2000 is
  // left. Unsold still covers the whole day, so the earlier Burger is not among the six.
  expect(report().flash).toMatchObject({
    gross: 2000,
    tenders: { cash: 2000 },
    top: [{ name: "Cola", qty: 1, sales: 2000 }],
    unsold: 6,
  });
});

it("counts neither what ran out as slow nor what sold inside a deal as unsold", () => {
  const t = till();
  const order_id = t.open({}, "COLA", "COFFEE");
  t.add(order_id, "MEAL", {
    line: { sku: "MEAL", deal: { id: "MEAL", slots: [{ sku: "BURGER" }, { sku: "COLA" }] } },
  });
  // Four dear items and the deal fill the top five, which leaves Cola and Coffee as candidates for
  // the slowest.
  t.record(
    ["A", "B", "C", "D"].map((name) =>
      draftEvent("LineAdded", { order_id, line_id: name, qty: 1, item: testItem(9000, [], { name }) }),
    ),
  );
  const flash = dayFlash({ ...t.state, unavailable: ["COLA", "STEAK"] }, t.agent.catalog, testDay);
  expect(flash.top.map(({ name }) => name)).toEqual(["A", "B", "C", "D", "Burger meal"]);
  // Cola sold for less than Coffee but ran out, so Coffee stands alone. Burger sold only inside
  // the deal, yet that keeps it out of the unsold; Steak is unavailable and not counted either.
  expect([flash.bottom, flash.unsold]).toEqual([[{ name: "Coffee", qty: 1, sales: 3000 }], 4]);
});
