/*
 * Taps, removals and checks run here against small hand-made groups, and the questions about
 * products against the shared test catalogue. `group` supplies an optional group of up to 2 picks,
 * and each case overrides just the rule it is about. Every working list that a step returns is fed
 * into the next one, as a sheet would do it, so the cases also cover the marker that an emptied
 * group leaves behind.
 */
import { expect, test } from "vitest";
import type { ModifierGroup } from "../catalog/catalog.ts";
import { testCatalog } from "../testing/catalog.ts";
import type { CountedPick } from "./modifiers.ts";
import {
  checkModifierGroup,
  hasChoices,
  hasOptions,
  hasValidDefaults,
  normalisePicks,
  productOptionGroups,
  removePick,
  toggleModifierPick,
} from "./option-picks.ts";

/**
 * A pick of a foreign group: it must come through every tap untouched, and its quantity must not
 * count towards the limit of "g".
 */
const other = { group: "other", option: "x", qty: 1 };

function group(rule: Partial<ModifierGroup>): ModifierGroup {
  return { id: "g", name: "Dips", min: 0, max: 2, options: [], ...rule };
}

// Each letter is one tap. In "aab" the second tap takes `a` off and leaves the marker, which `b`
// then replaces. In "abaa" the picks stand at a 2 and b 1 when the last tap is refused, as 3 is
// the limit.
test.each<[Partial<ModifierGroup>, string, Record<string, number>, string?]>([
  [{ min: 1, max: 1 }, "abb", { b: 1 }],
  [{ max: 1 }, "aa", { "": 0 }],
  [{}, "aba", { b: 1 }],
  [{}, "aab", { b: 1 }],
  [{}, "abc", { a: 1, b: 1 }, "Dips: up to 2"],
  [{ max: 3, repeat: true }, "abaa", { a: 2, b: 1 }, "Dips: up to 3"],
])("in a group %j the taps %s leave %j", (rule, taps, left, message) => {
  let result: { picks: CountedPick[]; message?: string } = { picks: [other] };
  for (const option of taps) result = toggleModifierPick(group(rule), result.picks, option);
  const mine = Object.entries(left).map(([option, qty]) => ({ group: "g", option, qty }));
  expect(result).toEqual({ picks: [other, ...mine], message });
});

test("a group taken down to nothing is sent as emptied", () => {
  const dips = group({ repeat: true });
  const one = removePick(dips, [{ group: "g", option: "a", qty: 2 }], "a");
  // Strict equality, because `toEqual` would also pass a `qty` key that is present but undefined.
  // A quantity of 1 must be sent without the key.
  expect(normalisePicks([dips], one)).toStrictEqual([{ group: "g", option: "a" }]);
  expect(normalisePicks([dips], removePick(dips, one, "a"))).toEqual([{ group: "g", option: "", qty: 0 }]);
});

test.each([
  [1, 1, 0, "Choose 1", "Choose dips"],
  [2, 2, 1, "Choose 2", "Choose at least 2 for Dips"],
  [1, 3, 3, "Choose 1 to 3", undefined],
  [0, 1, 0, "Optional, choose 1", undefined],
  [0, 2, 3, "Optional, up to 2", "Dips: up to 2"],
])("%i to %i with %i picked reads %s", (min, max, total, hint, message) => {
  // The row with a total of 0 keeps a pick of quantity 0 in the list, which must count as nothing
  // picked.
  const picks = [other, { group: "g", option: "a", qty: total }];
  expect(checkModifierGroup(group({ min, max }), picks)).toEqual({ total, ok: !message, hint, message });
});

test.each([
  [{ B7: 12_800 }, false],
  [{ B4: 4800, B7: 8900 }, true],
])("a bottle sold as %j has sizes to choose from: %s", (price, asks) => {
  const catalog = testCatalog();
  const bottle = { sku: "WINE", name: "Chablis", category: "drinks", kind: "item", price } as const;
  expect([hasChoices(catalog, bottle), hasValidDefaults(catalog, bottle)]).toEqual([asks, !asks]);
});

test("which products have options to show, and which go on with one tap", () => {
  const catalog = testCatalog();
  const skusWhere = (holds: typeof hasValidDefaults) =>
    catalog.products.filter((product) => holds(catalog, product)).map(({ sku }) => sku);

  // Having options does not rule out one tap: the burger and the coffee are in both lists, while
  // the steak's defaults do not satisfy its groups.
  expect(skusWhere(hasOptions)).toEqual(["BURGER", "STEAK", "COFFEE"]);
  expect(skusWhere(hasValidDefaults)).toEqual(["BURGER", "COLA", "COFFEE", "MISC"]);
  expect(productOptionGroups(catalog, "STEAK")[0]?.options.map(({ id }) => id)).toEqual([
    "pepper",
    "mushroom",
  ]);
});
