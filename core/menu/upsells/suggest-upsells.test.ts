/*
 * Runs the whole ranking on a small catalogue with one rule set, then checks the cache key and the
 * reordering that surround it. Most cases start from a basket of a burger and a Margherita at noon
 * and override single fields of the request. Comparing keys in order shows both which proposals
 * survive and which source came first.
 */
import { expect, test } from "vitest";
import type { UpsellContextRule, UpsellSettings } from "../../catalog/hq-settings.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { buildItem } from "../build-item.ts";
import { suggestUpsells, type UpsellRequest } from "./suggest-upsells.ts";
import { orderByKeys, upsellBasket, upsellCacheKey } from "./upsell-basket.ts";

const catalog = testCatalog({ dayparts: [{ id: "lunch", name: "Lunch", from: "11:00", to: "15:00" }] });
const sources = { prompt: true, assoc: true, context: true, history: true };

/**
 * COLA is the target of two associations: from BURGER it scores 0.25 * 2 = 0.5, from MARG 0.5 * 5
 * = 2.5 with the lift of 8 cut to 5. Only the better one is kept.
 */
const settings: UpsellSettings = {
  cfg: {
    enabled: true,
    sources,
    prompts: [
      { id: "meal", kind: "meal", on: { skus: ["BURGER"] }, offer: { deal: "MEAL" } },
      {
        id: "side",
        kind: "add",
        on: { categories: ["mains"] },
        offer: { skus: ["STEAK", "MISC", "CHIPS", "COLA"] },
      },
    ],
    context: [
      {
        id: "dry",
        kind: "missing",
        missing: ["drinks"],
        offer: { categories: ["drinks"] },
        text: "Thirsty?",
      },
    ],
  },
  rules: [
    { a: "BURGER", b: "COLA", confidence: 0.25, lift: 2 },
    { a: "MARG", b: "COLA", confidence: 0.5, lift: 8 },
  ],
};

function basketOf(...skus: string[]) {
  return upsellBasket(skus.map((sku) => ({ item: buildItem(catalog, { sku }) })));
}

/**
 * The request is spread last, so a case can replace any default, the basket and the settings
 * included.
 */
function suggest(request: Partial<UpsellRequest>) {
  const sale = { catalog, channel: "counter", minutes: 12 * 60, weekday: 5, unavailable: [] };
  return suggestUpsells({ ...sale, dev: settings, basket: basketOf("BURGER", "MARG"), ...request });
}

test("the four sources are ranked in order, and none repeats another or the basket", () => {
  const usual = [
    { sku: "MARG", count: 9 },
    { sku: "HAWAII", count: 2 },
  ];
  // The context rule offers drinks, but the association has already taken COLA, so it moves on to
  // COFFEE. MARG is the most frequent usual and is left out because it is in the basket.
  expect(suggest({ usual })).toMatchObject([
    { key: "deal:MEAL", score: 1000, price: 1400, replaces: "BURGER", text: "Make it a meal: Burger meal" },
    { key: "sku:CHIPS", score: 999, text: "Add Medium Chips?", input: { sku: "CHIPS", size: "M" } },
    { key: "sku:COLA", rule: "MARG>COLA", score: 2.5, text: "Cola goes well with Margherita" },
    { key: "sku:COFFEE", source: "context", text: "Thirsty?", allergens: ["milk"] },
    { key: "sku:HAWAII", rule: "usual", text: "Your usual Large Hawaiian?" },
  ]);
});

// With CHIPS already offered, the side prompt falls through to COLA. With COLA in the basket a
// drink is no longer missing, so the context rule stays silent as well.
test.each<[Partial<UpsellRequest>, string[]]>([
  [{ trigger: "MARG" }, ["sku:COLA", "sku:COFFEE"]],
  [{ offered: ["deal:MEAL", "sku:CHIPS"] }, ["sku:COLA", "sku:COFFEE"]],
  [{ unavailable: ["COLA", "ing:MILK"] }, ["sku:CHIPS"]],
  [{ meals: false, basket: basketOf("BURGER", "COLA") }, ["sku:CHIPS"]],
  [{ basket: [] }, []],
  [{ dev: { cfg: { ...settings.cfg, enabled: false } } }, []],
])("case %#: what is left to offer", (request, keys) => {
  expect(suggest(request).map(({ key }) => key)).toEqual(keys);
});

// The window from 22:00 to 12:00 shows that the end is exclusive. A time rule without any times
// never fires, and a group rule without min_covers asks for 99 guests.
test.each<[Partial<UpsellContextRule>, boolean]>([
  [{ kind: "time", dayparts: ["lunch"] }, true],
  [{ kind: "time", from: "22:00", to: "12:00" }, false],
  [{ kind: "time" }, false],
  [{ kind: "group", min_covers: 6 }, true],
  [{ kind: "group" }, false],
  [{ channels: ["bar"] }, false],
])("at noon, for six, the context rule %j fires: %s", (rule, fires) => {
  // The rule under test is spread over a base that would fire by itself, so a false result comes
  // from the fields it sets.
  const context = [{ id: "c", kind: "always", offer: { skus: ["COLA"] }, ...rule }];
  expect(suggest({ covers: 6, dev: { cfg: { enabled: true, sources, context } } })).toHaveLength(
    fires ? 1 : 0,
  );
});

test("at most twelve are suggested", () => {
  const skus = Array.from({ length: 20 }, (_, n) => `P${n}`);
  const products = skus.map((sku) => ({
    sku,
    name: sku,
    category: "sides",
    kind: "item" as const,
    price: 100,
  }));
  // With a lift of 1 the score equals n, so P19 leads and the twelfth place goes to P8.
  const rules = skus.map((b, n) => ({ a: "BURGER", b, confidence: n, lift: 1 }));
  const found = suggest({ catalog: testCatalog({ products }), dev: { ...settings, rules } });
  expect(found.map(({ name }) => name)).toEqual(skus.slice(8).reverse());
});

test("a ranking is cached by what it depends on, and may name keys twice or not at all", () => {
  const request = { channel: "bar", candidates: ["sku:b", "sku:a"] };
  // The second MARG adds nothing to the key, and both lists are sorted, so neither the order of
  // lines nor that of candidates matters. The blank part is the absent daypart, and the star
  // stands for no trigger.
  expect(upsellCacheKey(basketOf("MARG", "COLA", "MARG"), request)).toBe("bar||*|COLA,MARG|sku:a,sku:b");
  const [a, b, c] = [{ key: "a" }, { key: "b" }, { key: "c" }];
  expect(orderByKeys([a, b, c], ["c", "x", "c"])).toEqual([c, a, b]);
});
