/*
 * Checks how an invoice becomes line costs, VAT, credits and a comparison with the printed totals.
 * The splitting of whole amounts is tested on its own first, by table and by random input, and
 * then through the freight.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import { sumBy } from "../../values/numbers.ts";
import { largestRemainderSplit } from "./largest-remainder.ts";
import { type Invoice, reconcileInvoice } from "./reconcile-invoice.ts";

// In the third case the shares start as 1, 0 and 0 with equal remainders of 2, so the first
// position gets the odd unit. Unusable weights fall back to an even split of the rounded 10.
test.each<[total: number, weights: number[], shares: number[]]>([
  [100, [1000, 2000], [33, 67]],
  [100, [1, 1, 1], [34, 33, 33]],
  [2, [4, 1, 1], [2, 0, 0]],
  [10.4, [0, NaN, -1], [4, 3, 3]],
  [5, [], []],
])("%d over %j is %j", (total, weights, shares) => {
  expect(largestRemainderSplit(total, weights)).toEqual(shares);
});

test("a split loses no cent", () => {
  const weights = fc.array(
    fc.nat(1e9).map((n) => n / 997),
    { minLength: 1 },
  );
  fc.assert(
    fc.property(fc.nat(1e7), weights, (total, w) => sumBy(largestRemainderSplit(total, w), Number) === total),
  );
});

// Freight of 100 falls evenly on two lines that each arrived worth 800, hence 850. VAT is 15% of
// 1000 and of the freight, 165 in all, and the free line bears no freight.
test("a short delivery is valued at what arrived and credited for the rest", () => {
  const lines = [
    { code: "A", qty: 8, rejected: 2, price: 1000 },
    { code: "B", qty: 8, invoiced: 10, cost: 800, vat: 0 },
    { code: "C", qty: 3, rejected: 0, price: 500, free: true },
  ];
  const sums = reconcileInvoice({ lines, freight: { ex: 100 } }, 0.15);
  expect(sums.lines).toEqual([
    {
      code: "A",
      qty: 8,
      invoiced: 10,
      price: 1000,
      vat: 0.15,
      rejected: 2,
      cost: 850,
      freight: 50,
      credit: 200,
    },
    { code: "B", qty: 8, invoiced: 10, price: 1000, vat: 0, cost: 850, freight: 50, credit: 200 },
    { code: "C", qty: 3, invoiced: 3, price: 0, vat: 0.15, free: true, cost: 0 },
  ]);
  expect(sums).toMatchObject({
    vat: 165,
    total_ex: 2100,
    total_inc: 2265,
    credit_ex: 400,
    credit_inc: 430,
    ok: true,
  });
});

// In the first case 3 packs weigh against 6 single units, so 90 splits into 30 and 60 on top of
// each price.
test.each<[string, Invoice["lines"], by: string, costs: number[]]>([
  [
    "packs before units",
    [
      { qty: 36, packs: 3, price: 100 },
      { qty: 6, price: 100 },
    ],
    "qty",
    [130, 160],
  ],
  ["quantity when nothing has a value", [{ qty: 1 }, { qty: 2 }, { qty: 0, packs: 5 }], "value", [30, 60, 0]],
  ["evenly when nothing arrived", [{ qty: "x", invoiced: 1 }, { qty: -1 }], "value", [45, 45]],
])("freight is spread by %s", (_, lines, by, costs) => {
  expect(reconcileInvoice({ lines, freight: { ex: 90, by } }, 0.15).lines.map(({ cost }) => cost)).toEqual(
    costs,
  );
});

// The invoice comes to 1100 without VAT and 1265 with it. A difference of 100 passes, 135 and -101
// do not, and a total that is no number isn't compared.
test.each<[Invoice["totals"], number | null, number | null, boolean]>([
  [{ inc: 1365 }, null, 100, true],
  [{ inc: 1400 }, null, 135, false],
  [{ ex: 999, inc: 1265 }, -101, 0, false],
  [{ ex: "", inc: NaN }, null, null, true],
])("the totals %j", (totals, diff_ex, diff_inc, ok) => {
  const invoice = { lines: [{ qty: 1, price: 1000 }], freight: { ex: 100 }, totals };
  expect(reconcileInvoice(invoice, 0.15)).toMatchObject({ diff_ex, diff_inc, ok });
});
