/*
 * Feeds `usableCatalog` a sound catalogue and spoiled variants of it, and checks what is left to
 * sell. Each row of the table gives the top-level keys to spoil and the same keys as they should
 * come out, both laid over one shared sound catalogue. A single body then checks the result, that
 * untouched parts are shared, and that the input was not changed.
 */
import { expect, test } from "vitest";
import { testCatalog } from "../../testing/catalog.ts";
import { usableCatalog } from "./usable-catalog.ts";

/**
 * The nulls are meaningful values, no limit, and stand here so that every case also proves they
 * survive the check.
 */
const sound = testCatalog({
  inventory: { waste_approval: null, count_approval: null },
  hq: { accounts: { list: [{ id: "a", name: "Acme", balance: 0, limit: null }] } },
});
const pie = { sku: "PIE", name: "Pie", category: "food", kind: "item", price: 3000 };
const slot = { name: "Pie", choose_from: { skus: ["PIE"] } };
/**
 * Two slots at 5000 against 3000 for one pie: with a slot lost, a guest would pay 5000 for a
 * single pie.
 */
const deal = { id: "D", name: "Two pies", price: 5000, slots: [slot, slot] };
/**
 * Has no price on purpose; the case below expects 0 to be filled in.
 */
const meal = { date: "2024-03-05", daypart: "lunch", option: "A", name: "Stew" };
const happyHour = { id: "h", name: "Happy hour", rules: [{ pct: -50 }] };

// `toBe` asks for the same object and not an equal copy. An empty array is in the list because it
// is an object to `typeof`, yet no record.
test("a sound catalogue comes back as the same object, and what is no record as nothing", () => {
  expect(usableCatalog(sound)).toBe(sound);
  for (const sent of [undefined, null, "menu", []]) expect(usableCatalog(sent)).toBeUndefined();
});

// The rows show how far a fault spreads. A bad size costs only that size, but unreadable `days`
// cost the whole price list, and unreadable `skus` the one rule, as the discount would otherwise
// apply to more than was meant.
test.each<[string, object, object]>([
  [
    "products that cannot be named or priced",
    { products: [null, { ...pie, name: null }, { ...pie, price: undefined }, { ...pie, price: "30" }, pie] },
    { products: [pie] },
  ],
  [
    "a size without a price",
    { products: [{ ...pie, price: { M: null, L: 1 } }] },
    { products: [{ ...pie, price: { L: 1 } }] },
  ],
  [
    "spoiled details cost no sale, and unknown fields stay",
    { products: [{ ...pie, image: 7, channels: null, barcodes: [{ code: null }], vegan: true }] },
    { products: [{ ...pie, barcodes: [], vegan: true }] },
  ],
  [
    "a deal is never sold with fewer slots",
    {
      deals: [{ ...deal, slots: undefined }, { ...deal, slots: [] }, { ...deal, slots: [slot, null] }, deal],
    },
    { deals: [deal] },
  ],
  [
    "a restriction that cannot be read is not lifted",
    {
      price_lists: [
        { ...happyHour, days: "fri" },
        { ...happyHour, rules: [{ pct: -50, skus: [null] }] },
      ],
    },
    { price_lists: [{ ...happyHour, rules: [] }] },
  ],
  [
    "a meal without a price is free, and one whose price cannot be read is not",
    { hq: { meals: { menus: [meal, { ...meal, price: "45" }], cutoffs: [] } } },
    { hq: { meals: { menus: [{ ...meal, price: 0 }], cutoffs: [] } } },
  ],
  ["lists that are none", { sizes: null, stations: {} }, { sizes: [], stations: [] }],
  ["a VAT rate as text", { vat_rate: "0.19" }, { vat_rate: 0.19 }],
  ["no VAT rate", { vat_rate: undefined }, { vat_rate: 0.15 }],
  [
    "no VAT rate but the region's",
    { vat_rate: "standard", hq: { regional: { vat_rate: 0.2 } } },
    { vat_rate: 0.2, hq: { regional: { vat_rate: 0.2 } } },
  ],
  [
    "spoiled settings",
    {
      hq: {
        boards: null,
        zones: "none",
        till_roles: [null],
        floor: { tables: [{}, { id: "T1" }], decor: [{ kind: "ufo" }] },
      },
    },
    { hq: { till_roles: [], floor: { tables: [{ id: "T1" }], decor: [] } } },
  ],
  [
    "an account whose limit cannot be read",
    { hq: { accounts: { list: [{ id: "a", name: "Acme", balance: 0, limit: "500" }] } } },
    { hq: { accounts: { list: [] } } },
  ],
  ["a spoiled limit gives way to its default", { inventory: { waste_approval: "none" } }, { inventory: {} }],
])("%s", (_what, spoiled, left) => {
  // The spread is shallow: a row that gives `hq` replaces all of the sound `hq`, so its expected
  // value must be written out whole as well.
  const sent = { ...sound, ...spoiled };
  const before = JSON.stringify(sent);
  const usable = usableCatalog(sent);
  // Strict equality tells a missing key from one set to undefined, so a dropped field must really
  // be gone.
  expect(usable).toStrictEqual({ ...sound, ...left });
  // No row touches the ingredients, so the same array must come back even when its neighbours were
  // rebuilt.
  expect(usable.ingredients).toBe(sound.ingredients);
  expect(JSON.stringify(sent)).toBe(before);
});
