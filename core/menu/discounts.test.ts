/*
 * Checks how discounts are shared out over an order and when one needs a manager. Short request
 * tuples become full discount events, which allocateDiscounts applies to lines built from one
 * catalogue item. A table pins exact amounts, then random orders test the bounds and the
 * independence from arrival order. The limits are tested apart, with plain numbers.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import type { Payload } from "../events/payloads.ts";
import { testCatalog } from "../testing/catalog.ts";
import { sumBy } from "../values/numbers.ts";
import { buildItem } from "./build-item.ts";
import {
  allocateDiscounts,
  defaultDiscountPolicy,
  discountApprovalText,
  discountPolicy,
  overDiscountLimit,
} from "./discounts.ts";
import type { LineItem, MenuLine } from "./line-item.ts";

/**
 * Without a line_id the request is for the whole order.
 */
type Request = [kind: "amount" | "percent", value: number, line_id?: string];

const cola = buildItem(testCatalog(), { sku: "COLA" });

function line(line_id: string, unit_price: number, item?: Partial<LineItem>): MenuLine {
  return { line_id, qty: 1, item: { ...cola, unit_price, ...item } };
}

/**
 * The position becomes the discount_id, which allocateDiscounts sorts by, so a short list is
 * applied in the order written.
 */
function discountsOf(requests: Request[]): Payload<"DiscountApplied">[] {
  return requests.map(([kind, value, line_id], at) => ({
    order_id: "o",
    discount_id: `d${at}`,
    scope: line_id ? "line" : "order",
    line_id,
    kind,
    value,
    reason: "promo",
    by: "Ann",
  }));
}

/**
 * Only a and b can be discounted, so the order is worth 1000 here.
 */
const order = [
  line("a", 999),
  line("b", 1),
  line("fee", 500, { kind: "fee" }),
  line("gift", 5000, { sku: "GIFT-VOUCHER" }),
  { ...line("void", 700), voided: true },
];

test.each<[string, Request[], number[]]>([
  [
    "lines come first, and halves round up",
    [
      ["percent", 10],
      ["percent", 50, "a"],
    ],
    [500, 50],
  ],
  [
    "each takes from what the last left",
    [
      ["percent", 50],
      ["percent", 50],
    ],
    [500, 250],
  ],
  [
    "no cent is taken twice",
    [
      ["amount", 100],
      ["percent", 100],
      ["amount", 1],
    ],
    [100, 900, 0],
  ],
  [
    "some lines give nothing",
    [
      ["amount", 9, "void"],
      ["amount", 9, "fee"],
      ["amount", 9, "gift"],
    ],
    [0, 0, 0],
  ],
])("%s", (_, requests, amounts) => {
  // Amounts come in the order applied, not requested. In the first case 50% of 999 is 499.5, taken
  // as 500, and 10% of the 500 left is 50.
  expect(allocateDiscounts(order, discountsOf(requests)).views.map(({ amount }) => amount)).toEqual(amounts);
});

test("discounts never exceed what they are taken from, in whatever order they arrive", () => {
  // No generated order has a line "9", and short ones lack others too; such a discount must take
  // 0.
  const lineId = fc.option(fc.constantFrom("0", "1", "2", "9"), { nil: undefined, freq: 2 });
  const anyRequest = fc.oneof(
    fc.tuple(fc.constant("percent" as const), fc.double({ min: 0.01, max: 100, noNaN: true }), lineId),
    fc.tuple(fc.constant("amount" as const), fc.integer({ min: 1, max: 3000 }), lineId),
  );
  const anyLine = fc.record({
    price: fc.nat(1000),
    qty: fc.integer({ min: 1, max: 3 }),
    voided: fc.boolean(),
  });

  fc.assert(
    fc.property(fc.array(anyLine, { maxLength: 5 }), fc.array(anyRequest), (rows, requests) => {
      const lines = rows.map(({ price, ...rest }, at) => ({ ...line(`${at}`, price), ...rest }));
      const worth = ({ item, qty, voided }: MenuLine) => (voided ? 0 : item.unit_price * qty);
      const discounts = discountsOf(requests);
      const { views, total } = allocateDiscounts(lines, discounts);

      expect(views.every(({ amount }) => Number.isInteger(amount) && amount >= 0)).toBe(true);
      expect(total).toBeLessThanOrEqual(sumBy(lines, worth));
      // Order discounts carry no line_id, so only the check on the total covers them.
      for (const each of lines) {
        const taken = sumBy(views, (view) => (view.line_id === each.line_id ? view.amount : 0));
        expect(taken).toBeLessThanOrEqual(worth(each));
      }
      // Reverses a copy; the ids stay with their discounts, so sorting restores the same sequence.
      expect(allocateDiscounts(lines, [...discounts].reverse())).toEqual({ views, total });
    }),
  );
});

test("either limit calls a manager, and a published policy that lacks one does not set it", () => {
  expect(overDiscountLimit(defaultDiscountPolicy, "percent", 20, 20, 100)).toBe(true);
  // 10 off 100 is exactly 10%, and a limit must be passed, not just reached.
  expect(overDiscountLimit(defaultDiscountPolicy, "amount", 10, 10, 100)).toBe(false);
  // Under 1% of the base, but one cent over the 5000 limit.
  expect(overDiscountLimit(defaultDiscountPolicy, "amount", 5001, 5001, 900000)).toBe(true);
  expect(discountApprovalText(defaultDiscountPolicy)).toBe(
    "Manager approval needed for a discount over 10% or R50.00",
  );

  // 7000 would break the default amount limit of 5000, yet it passes as exactly 7%.
  const published = discountPolicy(testCatalog({ hq: { discount_policy: { max_pct: 7 } } }));
  expect(overDiscountLimit(published, "amount", 7000, 7000, 100000)).toBe(false);
  expect(discountApprovalText(published)).toBe("Manager approval needed for a discount over 7%");
});
