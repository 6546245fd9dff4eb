/*
 * Three steps are tested apart and then together: whether a list is active at a moment and on a
 * channel, what one rule makes of a price, and which list decides for a product. The window cases
 * lay their changes over `allDay`, which is active by itself, so a false result comes from the
 * change or the context. The last test goes through `productPrice` with two competing lists.
 */
import { expect, test } from "vitest";
import type { PriceList, PriceRule } from "../catalog/catalog.ts";
import { testCatalog } from "../testing/catalog.ts";
import { type PricingContext, priceListActive, priceRulePrice, productPrice } from "./price-lists.ts";
import { productBySku } from "./products.ts";

/**
 * Equal times mean the whole day. The rule is needed even where no price is asked for, because a
 * list without rules is never active.
 */
const allDay: PriceList = { id: "l", name: "List", from: "00:00", to: "00:00", rules: [{ pct: -10 }] };
/**
 * The window runs past midnight and belongs to the day on which it opens, so Saturday at 01:30 is
 * still Friday's.
 */
const fridayNight = { from: "22:00", to: "02:00", days: [5] };

/** 8 March 2024 was a Friday. */
function inStore(day: number, time: string): PricingContext {
  // The offset matches the zone, so `time` is the store's wall clock wherever the test runs. The
  // day is a single digit.
  return { at: Date.parse(`2024-03-0${day}T${time}+02:00`), tz: "Africa/Johannesburg" };
}

// Rows without `at` read the real clock. They stay stable because `allDay` names no days or dates.
test.each<[string, Partial<PriceList>, PricingContext, boolean]>([
  ["Friday night", fridayNight, inStore(8, "23:30"), true],
  ["its small hours on Saturday", fridayNight, inStore(9, "01:30"), true],
  ["Saturday night", fridayNight, inStore(9, "23:30"), false],
  ["Thursday's small hours", fridayNight, inStore(8, "01:30"), false],
  ["past midnight of its last day", { ...fridayNight, ends: "2024-03-08" }, inStore(9, "01:30"), true],
  ["before its first day", { starts: "2024-03-09" }, inStore(8, "12:00"), false],
  ["another channel", { channels: ["bar"] }, { channel: "counter" }, false],
  ["no channel given", { channels: ["bar"] }, {}, true],
  ["switched off", { off: true }, {}, false],
  ["a malformed time", { to: "24:00" }, {}, false],
  ["a mistyped zone", {}, { tz: "Africa/Joburg" }, true],
])("a list's window: %s", (_, list, context, active) => {
  expect(priceListActive({ ...allDay, ...list }, context)).toBe(active);
});

// 450 less 10% is 405, plus 50 makes 455: the percentage goes first. A fixed price wins even at 0.
// With an ending of -1, 450 is 49 short of 499, and a step of 0 rounds to no ending.
test.each<[PriceRule, number]>([
  [{ pct: -10, amount: 50 }, 455],
  [{ amount: -900 }, 0],
  [{ price: 0, pct: 50 }, 0],
  [{ price: 0, round: { step: 100, end: 99 } }, 99],
  [{ price: 499, round: { step: 100, end: 99 } }, 499],
  [{ round: { step: 100, end: -1 } }, 499],
  [{ round: { step: 500 } }, 500],
  [{ round: { step: 0, end: 99 } }, 450],
])("the rule %j turns 450 into %i", (rule, price) => {
  expect(priceRulePrice(rule, 450)).toBe(price);
});

test("the first list with a matching rule decides, even when it changes nothing", () => {
  // Cola matches a rule that changes nothing, which still keeps the second list from adding 100.
  // The burger is asked for without a size, so the rule for L passes it by and the second list
  // makes 6500 into 6600.
  const first = { ...allDay, id: "first", rules: [{ skus: ["COLA"] }, { sizes: ["L"], price: 3000 }] };
  const catalog = testCatalog({ price_lists: [first, { ...allDay, rules: [{ amount: 100 }] }] });
  const priceOf = (sku: string, size?: string) => productPrice(catalog, productBySku(catalog, sku), size, {});

  expect(priceOf("COLA")).toEqual({ price: 2000 });
  expect(priceOf("CHIPS", "L")).toEqual({ price: 3000, list: { id: "first", name: "List", was: 3500 } });
  expect(priceOf("BURGER")).toEqual({ price: 6600, list: { id: "l", name: "List", was: 6500 } });
  expect(priceOf("MISC")).toEqual({ price: 0 });
});
