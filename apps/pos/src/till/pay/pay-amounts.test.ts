/*
 * Checks the sums behind the pay dialog: what a share or a seat owes, the summary rows, tips,
 * offered cash and the order of methods. The tests on an order build their own table, change it
 * through commands alone and then ask the pay functions, so each expected sum follows from the
 * lines, payments and refunds on that order. Amounts are whole cents. The tests that count on the
 * default region stand before the one that sets another, because nothing sets it back.
 */
import { expect, test } from "vitest";
import { type CommandArgs, defaultRegion, setRegionSource } from "#core";
import { till } from "#core/testing";
import { offeredPayMethods } from "./pay-methods.ts";
import { type PaySplit, paidShareText, payPart, seatBalances } from "./pay-part.ts";
import { payRows } from "./pay-rows.ts";
import { quickCash, tenderedCash, tipFor, tipPercentages, typedTip } from "./tender.ts";

/** A table with a line of each price, on seats 1, 2 and so on. */
function table(...prices: number[]) {
  // Its one product has an open price, so a test names the price of each line outright. The
  // service charge is not automatic: a test that wants it runs setServiceCharge. The negative
  // balance is money that the wallet holds, 350 cents.
  const shop = till({
    products: [
      {
        sku: "OPEN",
        name: "Open",
        category: "sides",
        kind: "item",
        price: 0,
        open_price: {},
        stations: [],
      },
    ],
    hq: {
      service_charge: { pct: 10, auto: false, taxable: false, min_covers: 0 },
      accounts: { list: [{ id: "wallet", name: "Mrs Dube", balance: -350 }] },
    },
  });
  const order_id = shop.open({ channel: "table", table: "4", guests: 4 });
  const run = (name: Parameters<typeof shop.run>[0], args?: CommandArgs) =>
    shop.run(name, { order_id, ...args });
  // Entries count from 0 and seats from 1, so the first price lands on seat 1.
  for (const [index, price] of prices.entries())
    run("addLine", { line: { sku: "OPEN", price }, seat: index + 1 });
  // The order is read through a function, so that each check sees it as the commands before it
  // left it.
  return { run, order: () => shop.order(order_id) };
}

// Each payment must be booked before the next share is asked for, since a share is worked out from
// what is still due: 10,001 over 3 rounds up to 3334, the 6667 left over 2 to 3334, and 3333
// remains.
test("even shares add up to the bill, the odd cents first", () => {
  const { run, order } = table(10_001);
  const shares = [1, 2, 3].map(() => {
    const amount = payPart(order(), { kind: "even", parts: 3 });
    run("addPayment", { method: "cash", amount });
    return amount;
  });
  expect(shares).toEqual([3334, 3334, 3333]);
});

// An even share of 1900 is 950. The wallet's 350 leaves 600 of it open, and no share is told as
// paid. The next 600 completes the share, so the second one is the full 950.
test("a wallet that holds less than an even share pays a part of it, and the next payment the rest", () => {
  const { run, order } = table(1900);
  const part = () => payPart(order(), { kind: "even", parts: 2 });
  run("chargeAccount", { account_id: "wallet", amount: 350, source: "retail" });
  expect([part(), paidShareText(order(), { kind: "even", parts: 2 })]).toEqual([600, undefined]);
  run("addPayment", { method: "cash", amount: 600 });
  expect(part()).toBe(950);
});

// The 1500 is less than an even share of 9000, yet it counts as one whole share: the 7500 left is
// spread over two guests, 3750 each.
test("who pays for their own coffee and leaves has paid one of the even shares", () => {
  const { run, order } = table(1500, 7500);
  run("addPayment", { method: "cash", amount: 1500, seat: 1 });
  expect(payPart(order(), { kind: "even", parts: 3 })).toBe(3750);
});

// The refund must take a paid share back as well as raise what is due. Then 6000 is spread over
// two shares, 3000 each; with both still counted as paid, one guest would be asked for all 6000.
test("who has an even share back is asked for the same again", () => {
  const { run, order } = table(9000);
  for (const _guest of [1, 2]) run("addPayment", { method: "cash", amount: 3000 });
  run("refundPayment", { amount: 3000, reason: "other", approved_by: "Thandi" });
  expect(payPart(order(), { kind: "even", parts: 3 })).toBe(3000);
});

// In the last row seat 1 pays while the split stands on seat 2, so the chosen seat has not paid
// and nothing is told.
test.each<[PaySplit, seat: number | undefined, told: string | undefined]>([
  [{ kind: "even", parts: 3 }, undefined, "Share 1 of 3 is paid. Next: share 2."],
  [{ kind: "seat", seat: 1 }, 1, "Seat 1 is paid. Next: seat 2."],
  [{ kind: "seat", seat: 2 }, 1, undefined],
])("split as %j, a share paid for seat %s is told as %s", (split, seat, told) => {
  const { run, order } = table(3000, 3000);
  expect(paidShareText(order(), split)).toBeUndefined();
  run("addPayment", { method: "cash", amount: 3300, seat });
  expect(paidShareText(order(), split)).toBe(told);
});

// Seat 2 owes 2005 plus 10%, 2205.5, rounded to 2206. Seat 3 has no live line left and so is not
// listed at all.
test("a seat owes its live lines with the service charge, less its payments, and never more than is due", () => {
  const { run, order } = table(10_000, 2005, 500);
  run("voidLine", { line_id: order().lines[2]?.line_id, reason: "removed" });
  run("setServiceCharge", { pct: 10 });
  run("addPayment", { method: "cash", amount: 5000, seat: 2 });

  expect(seatBalances(order())).toEqual([
    { seat: 1, balance: 11_000 },
    { seat: 2, balance: 2206 - 5000 },
  ]);
  // Seat 1's own 11,000 is more than the bill still asks, as seat 2 paid too much, so its part
  // stops at what is due. An overpaid seat and one without food are asked for 0, not for a
  // negative sum.
  expect([1, 2, 3].map((seat) => payPart(order(), { kind: "seat", seat }))).toEqual([order().due, 0, 0]);
});

test("each seat pays its own discounted food", () => {
  const { run, order } = table(1100, 1100, 3001);
  const { lines } = order();
  const reason = { reason: "staff", approved_by: "Thandi" };
  run("applyDiscount", { kind: "amount", value: 1000, scope: "line", line_id: lines[2]?.line_id, ...reason });
  run("applyDiscount", { kind: "percent", value: 50, ...reason });
  run("setServiceCharge", { pct: 10 });
  const shares = [1, 2, 3].map((seat) => {
    const amount = payPart(order(), { kind: "seat", seat });
    run("addPayment", { method: "cash", amount, seat });
    return amount;
  });
  expect([shares, order().due]).toEqual([[605, 605, 1100], 0]);
});

// A seat's exact share is 1406.25, and the bill of 2812.5 rounds to 2813. Two rounded shares of
// 1406 would leave a cent, so the seat that pays last takes it.
test("no cent is left on the bill once each seat has paid, with a charge that is no whole cent a seat", () => {
  const { run, order } = table(1250, 1250);
  run("setServiceCharge", { pct: 12.5, approved_by: "Thandi" });
  const shares = [1, 2].map((seat) => {
    const amount = payPart(order(), { kind: "seat", seat });
    run("addPayment", { method: "cash", amount, seat });
    return amount;
  });
  expect(shares).toEqual([1406, 1407]);
});

test.each([true, false])(
  "a seat whose payment was refunded owes again, the refund naming it: %s",
  (isNamed) => {
    const { run, order } = table(10_000, 2000);
    run("addPayment", { method: "cash", amount: 10_000, seat: 1 });
    // Without the id the refund says only how much went back, and the seat must be found from the
    // payments.
    const payment_id = isNamed ? order().payments[0]?.payment_id : undefined;
    run("refundPayment", { payment_id, amount: 10_000, reason: "other", approved_by: "Thandi" });
    expect(payPart(order(), { kind: "seat", seat: 1 })).toBe(10_000);
    run("addPayment", { method: "card", amount: 10_000, seat: 1, terminal_ref: "T1" });
    // The refund counts once: after the second payment seat 1 is even again, and seat 2 still owes
    // its own.
    expect(seatBalances(order()).map(({ balance }) => balance)).toEqual([0, 2000]);
  },
);

// One refund of 12,000 undoes two payments and names neither. Seat 2's new payment must then
// settle seat 2, and not be used up by the refund.
test("when a table has all of its cash back, each seat owes its own until it has paid again", () => {
  const { run, order } = table(10_000, 2000, 500);
  const balances = () => seatBalances(order()).map(({ balance }) => balance);
  for (const [seat, amount] of [10_000, 2000].entries())
    run("addPayment", { method: "cash", amount, seat: seat + 1 });
  run("refundPayment", { amount: 12_000, reason: "other", approved_by: "Thandi" });
  expect(balances()).toEqual([10_000, 2000, 500]);
  run("addPayment", { method: "cash", amount: 2000, seat: 2 });
  expect(balances()).toEqual([10_000, 0, 500]);
});

// Both seats paid 5000 in cash, so neither method nor amount tells whose money went back. Seat 1
// has no food left and was 5000 over, so the refund belongs there.
test("cash that is given back for food taken off leaves the other seats paid", () => {
  const { run, order } = table(5000, 5000, 2000);
  for (const seat of [1, 2]) run("addPayment", { method: "cash", amount: 5000, seat });
  const approved = { reason: "Kitchen mistake", approved_by: "Thandi" };
  run("voidLine", { line_id: order().lines[0]?.line_id, ...approved });
  run("refundPayment", { amount: 5000, ...approved });
  expect(seatBalances(order()).map(({ balance }) => balance)).toEqual([0, 0, 2000]);
});

// Every seat paid the same sum, so only the method points to the seat. The second row gives the
// cash back in two steps, 3000 and 2000, which must add up on one seat.
test.each([
  [1, "qr", [5000]],
  [2, "cash", [3000, 2000]],
])("what seat %i has back by %s is owed by that seat, whoever else has paid", (seat, method, refunds) => {
  const { run, order } = table(5000, 5000, 5000);
  run("addPayment", { method: "qr", qr_app: "snapscan", terminal_ref: "SS-1", amount: 5000, seat: 1 });
  run("addPayment", { method: "cash", amount: 5000, seat: 2 });
  run("addPayment", { method: "card", terminal_ref: "T1", amount: 5000, seat: 3 });
  for (const amount of refunds)
    run("refundPayment", { method, amount, reason: "other", approved_by: "Thandi" });
  expect(seatBalances(order()).filter(({ balance }) => balance > 0)).toEqual([{ seat, balance: 5000 }]);
});

// Prices include VAT: 23,000 × 15 / 115 is 3000, and 1500 after the discount. Taxing the service
// charge too would make it 1650 of 12,650.
test("the summary grows rows only for what the order has; an untaxed service charge holds no VAT", () => {
  const { run, order } = table(23_000);
  const rows = () => payRows(order(), 0.15).map(({ label, amount }) => `${label} ${amount}`);
  expect(rows()).toEqual(["VAT 15% (incl.) 3000", "Total 23000"]);

  run("applyDiscount", { kind: "percent", value: 50, reason: "staff", approved_by: "Thandi" });
  run("setServiceCharge", { pct: 10 });
  run("addPayment", { method: "cash", amount: 650 });
  expect(rows()).toEqual([
    "Items 23000",
    "Discounts -11500",
    "Service charge 10% 1150",
    "VAT 15% (incl.) 1500",
    "Total 12650",
    "Paid -650",
    "Due 12000",
  ]);
});

// 10% of 12,345 is 1234.5, so R12; 15% is 1851.75, so R19; and 350 goes up to R4. Text that is
// negative or no number gives 0.
test("tips are picked in whole rand, and a typed one counts only when it is an amount", () => {
  expect([tipFor(12_345, 10), tipFor(12_345, 15), tipFor(3500, 10)]).toEqual([1200, 1900, 400]);
  expect(["7,5", "-3", "five", "Infinity", ""].map(typedTip)).toEqual([750, 0, 0, 0, 0]);
});

// Blank text counts as nothing typed, while unreadable text gives NaN and does not fall back to
// the charge.
test("cash is the charge until something is typed", () => {
  expect([" ", "12,5", "R20"].map((text) => tenderedCash(text, 900))).toEqual([900, 1250, Number.NaN]);
});

// A round charge is not offered itself: 5000 starts at 10,000. A large one may get fewer than four
// sums.
test.each([
  [12_345, [13_000, 15_000, 20_000, 50_000]],
  [5000, [10_000, 20_000, 50_000, 100_000]],
  [1_234_500, [1_235_000, 1_240_000]],
])("a charge of %i offers %j", (charge, amounts) => {
  expect(quickCash(charge)).toEqual(amounts);
});

test.each([
  [80, "EUR", [100, 200, 500, 1000], [10, 10]],
  [290, "EUR", [500, 1000, 2000, 5000], [30, 40]],
  [12_340, "EUR", [12_500, 13_000, 14_000, 20_000], [1230, 1850]],
  [104_000, "AED", [105_000, 110_000, 120_000, 150_000], [10_400, 15_600]],
  [890, "GBP", [1000, 2000, 5000], [90, 130]],
  [23_000, "INR", [24_000, 25_000, 30_000, 50_000], [2300, 3450]],
  [2900, "NAD", [3000, 4000, 5000, 10_000], [290, 440]],
])("%i cents of %s offer the notes and tips that its people have", (charge, currency, cash, tips) => {
  // Neither function is given a currency; both follow the region, so it must be set before they
  // are called. Tips here go to the nearest ten cents: 15% of 290 is 43.5, which gives 40.
  setRegionSource(() => ({ ...defaultRegion, currency }));
  expect(quickCash(charge)).toEqual(cash);
  expect(tipPercentages.map((percentage) => tipFor(charge, percentage))).toEqual(tips);
});

// The joined text checks the order too: the wallet comes first and the account last.
test.each([
  [true, true, "wallet cash card qr voucher account"],
  [false, false, "cash card qr voucher"],
])("resident %s, accounts %s: %s", (hasResident, hasAccounts, methods) => {
  expect(offeredPayMethods({ hasResident, hasAccounts }).join(" ")).toBe(methods);
});
