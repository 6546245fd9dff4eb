/*
 * Builds lines from a test menu and compares names, prices in cents, build texts and the exact
 * words of a refusal. The helpers make a changed copy of the menu for a single case, so the shared
 * `catalog` stays as it is for the others. The last tables follow a line out of the program and
 * back: `lineInputOf` turns the built item into input again, JSON carries it, `readLineInput`
 * checks it, and `buildItem` must arrive at the same item.
 */
import { describe, expect, test } from "vitest";
import type { Catalog, ModifierGroup, Product } from "../catalog/catalog.ts";
import { testCatalog } from "../testing/catalog.ts";
import { buildItem, tryBuildItem } from "./build-item.ts";
import { lineInputOf } from "./line-input-of.ts";
import type { LineInput } from "./line-item.ts";
import { MenuError } from "./menu-error.ts";
import { readLineInput } from "./read-line-input.ts";

const catalog = testCatalog();
const pick = (group: string, option: string, qty?: number) => ({ group, option, qty });
/**
 * A pick with quantity 0 still names the milk group, and that keeps the default out. Without it
 * the same coffee builds as "Coffee | +Dairy".
 */
const blackCoffee = { sku: "COFFEE", mods: [pick("milk", "", 0)] };

/**
 * An id that matches no group changes nothing and raises no error, so a misspelt one would quietly
 * test the plain menu.
 */
function withGroup(id: string, change: Partial<ModifierGroup>): Catalog {
  return testCatalog({
    modifier_groups: catalog.modifier_groups?.map((group) =>
      group.id === id ? { ...group, ...change } : group,
    ),
  });
}

/**
 * The change is laid over the product one level deep: a new `price` record replaces the old one
 * whole. `rest` is spread last, so a `products` in it would undo the change.
 */
function withProduct(sku: string, change: Partial<Product>, rest?: Partial<Catalog>): Catalog {
  return testCatalog({
    products: catalog.products.map((product) => (product.sku === sku ? { ...product, ...change } : product)),
    ...rest,
  });
}

describe("a built line", () => {
  // Expected are name, unit price and build. The burger shows how quantities are cleaned up: ONION
  // given twice is left out once, and 2.7 eggs count as 2, so 6500 + 2 × 500 = 7500. A quantity of
  // 0.4 still counts as one mushroom sauce. Margherita without a size or base takes the last size
  // and the first base of the menu.
  test.each<[LineInput, string, number, string]>([
    [{ sku: "CHIPS" }, "Medium Chips", 2500, "M Chips"],
    [{ sku: "COFFEE" }, "Coffee", 3000, "Coffee | +Dairy"],
    [blackCoffee, "Coffee", 3000, "Coffee"],
    [{ sku: "STEAK", mods: [pick("sauce", "mushroom", 0.4)] }, "Steak", 15800, "Steak | Mushroom"],
    [
      {
        sku: "BURGER",
        remove: ["ONION", "ONION"],
        mods: [pick("extras", "egg", 2.7), pick("extras", "plain")],
      },
      "Burger",
      7500,
      "Burger | No Onion | 2x +Egg | No cheese",
    ],
    [{ sku: "MISC", price: 1234 }, "Special", 1234, "Special"],
    [{ sku: "MARG" }, "Large Margherita", 9000, "L CLASSIC | Margherita"],
  ])("%j", (input, name, unit_price, build) => {
    expect(buildItem(catalog, input)).toMatchObject({ name, unit_price, build });
  });

  test("a half-and-half pizza holds all that the kitchen and the reports need, and no empty field", () => {
    // Only the second half is given a commission here, so the expected `comm` proves the fallback
    // from the first half to the second. Its stations overlap with Margherita's: those of the
    // first half come first, then "grill", and "oven" is not repeated.
    const earning = withProduct("HAWAII", {
      commission: { kind: "pct", rate: 5 },
      stations: ["grill", "oven"],
    });
    const input = {
      sku: "",
      halves: ["MARG", "HAWAII"],
      size: "M",
      base: "thin",
      add: ["CHS"],
      remove: ["HAM"],
    };
    // `toStrictEqual` also fails on a key that holds undefined, so `mods`, which this pizza lacks,
    // must be missing altogether. The price is the sum of the halves, the thin base and the
    // cheese. Leaving off the ham, which is on one half only, takes nothing off.
    expect(buildItem(earning, input)).toStrictEqual({
      sku: "HALF:MARG+HAWAII",
      name: "Medium ½ Margherita ½ Hawaiian",
      kind: "pizza",
      size: "M",
      base: "thin",
      halves: [
        { sku: "MARG", name: "Margherita" },
        { sku: "HAWAII", name: "Hawaiian" },
      ],
      add: [{ code: "CHS", name: "Cheese", price: 1000 }],
      remove: [{ code: "HAM", name: "Ham" }],
      comm: { kind: "pct", rate: 5 },
      unit_price: 8500 + 500 + 1000,
      vat_rate: 0.15,
      recipe_version: 1,
      stations: ["make", "oven", "grill"],
      build: "M THIN | ½ Margherita ½ Hawaiian | +CHS | -HAM",
    });
  });

  test("a price list is named only where it changed the line, and never reaches into a deal", () => {
    const price_lists = [
      { id: "h", name: "Happy", from: "00:00", to: "00:00", rules: [{ skus: ["MARG"], price: 5001 }] },
    ];
    const halves = { sku: "", halves: ["MARG", "HAWAII"], base: "thin" };
    // The test menu charges for the dearer half. `average` replaces `half_half` with a record
    // without `pricing`, which makes `buildPizza` take the mean.
    const dearerHalf = testCatalog({ price_lists });
    const average = testCatalog({ price_lists, half_half: { enabled: true } });

    // The list lowers Margherita from 9000 to 5001, and Hawaiian stays at 11000. The mean is
    // 8000.5, rounded to 8001, and the thin base adds 800: 8801. Before the list it was 10000 +
    // 800 = 10800. The empty object matters, because without a context no list would apply.
    expect(buildItem(average, halves, {})).toMatchObject({
      unit_price: 8801,
      price_list: { id: "h", was: 10800 },
    });
    // Hawaiian is the dearer half at 11000 with or without the list, so the cheaper Margherita
    // changes nothing and no list may be named.
    expect(buildItem(dearerHalf, halves, {})).not.toHaveProperty("price_list");
    const deal = { id: "TWO-LARGE", slots: [{ sku: "MARG" }, { sku: "MARG" }] };
    // The context is given for the deal, but `buildItem` does not hand it on to the slots, so the
    // Margherita keeps its 9000.
    expect(buildItem(average, { sku: "", deal }, {}).slots?.[0]?.unit_price).toBe(9000);
  });

  // The ham takes the first free pick and one egg the second, which leaves two eggs at 500: 6500 +
  // 1000 = 7500. The stored picks are split by price, yet the kitchen's text joins the eggs again
  // as 3x.
  test("free picks are used up in pick order and may split a pick", () => {
    const mods = [pick("extras", "ham"), pick("extras", "egg", 3)];
    expect(buildItem(withGroup("extras", { free: 2 }), { sku: "BURGER", mods })).toMatchObject({
      mods: [
        { option: "ham", qty: 1, price: 0 },
        { option: "egg", qty: 1, price: 0 },
        { option: "egg", qty: 2, price: 500 },
      ],
      unit_price: 7500,
      build: "Burger | +Ham | 3x +Egg",
    });
  });

  test("an odd menu still gives a line that can be sold and stored", () => {
    // The rebate is larger than the coffee's price: 3000 - 5000 would be below zero, and the line
    // must stop at 0.
    const rebate = withGroup("milk", {
      options: [{ id: "cup", name: "Own cup", price: -5000, default: true }],
    });
    expect(buildItem(rebate, { sku: "COFFEE" }).unit_price).toBe(0);

    // Steak normally refuses to be built without a sauce. When the group has no visible option
    // there is nothing to choose, so it must not block the sale.
    const allHidden = withGroup("sauce", { options: [{ id: "x", name: "X", hidden: true }] });
    expect(buildItem(allHidden, { sku: "STEAK" }).build).toBe("Steak");

    // JavaScript lists number-like keys in ascending order, so the price record itself would put
    // 330 first. The default has to come from the order of `sizes`, where 500 leads.
    const sizes = ["500", "330"].map((code) => ({ code, name: `${code} ml` }));
    const byVolume = withProduct("COLA", { price: { 500: 2500, 330: 2000 } }, { sizes });
    expect(buildItem(byVolume, { sku: "COLA" }).name).toBe("500 ml Cola");

    const openPizza = withProduct("MARG", { open_price: {} });
    // The typed 100 replaces the menu price and the ham adds 1800. `lineInputOf` must give back
    // the 100, not the 1900, or building the line again would charge for the ham twice.
    const pizza = buildItem(openPizza, { sku: "MARG", price: 100, add: ["HAM"] });
    expect([pizza.unit_price, lineInputOf(openPizza, pizza).price]).toEqual([1900, 100]);
  });
});

// Some rows have two faults, to pin which is reported: the missing box before the size, and the
// unknown size before the base. The prices 99 and 50001 lie one cent outside the allowed range.
// "constructor" is a name that plain objects inherit, and it must not pass for a size. A third
// entry in a row replaces the menu.
test.each<[LineInput, string, Catalog?]>([
  [{ sku: "NOPE" }, "Unknown product NOPE"],
  [{ sku: "", deal: { id: "NOPE", slots: [] } }, "Unknown deal NOPE"],
  [{ sku: "CHIPS", size: "constructor" }, "Chips has no size constructor"],
  [{ sku: "COLA", size: "L" }, "Cola has no options"],
  [{ sku: "COLA", add: ["HAM"] }, "Cola has no options"],
  [{ sku: "BURGER", remove: ["BOX"], size: "L" }, "Burger can't be made without Box"],
  [{ sku: "CHIPS", remove: ["POTATO"] }, "Chips can't be made without Potato"],
  [{ sku: "MISC", price: 150.5 }, "The price must be a whole number of cents"],
  [{ sku: "MISC", price: 99 }, "Special: the price must be at least R1.00"],
  [{ sku: "MISC", price: 50001 }, "Special: the price can be at most R500.00"],
  [{ sku: "COLA", price: null }, "Cola has a fixed price"],
  [{ sku: "MARG", size: "XL", base: "x" }, "Unknown size XL"],
  [{ sku: "MARG", base: "x" }, "Unknown base x"],
  [
    { sku: "", halves: ["MARG", "HAWAII"] },
    "Half & half is not offered",
    testCatalog({ half_half: undefined }),
  ],
  [{ sku: "", halves: ["MARG", "COLA"] }, "Both halves must be pizzas"],
  [{ sku: "", halves: ["MARG", "MARG"] }, "Pick two different halves"],
  [{ sku: "", halves: ["MARG"] }, "Pick two different halves"],
  [{ sku: "MARG", add: ["EGG"] }, "Unknown topping EGG"],
  [{ sku: "MARG", remove: ["HAM"] }, "HAM is not on this pizza"],
  [{ sku: "STEAK", mods: [pick("milk", "oat")] }, 'Steak has no "Milk" options'],
  [{ sku: "STEAK", mods: [pick("sauce", "pepper", -1)] }, "Choose sauce"],
  [blackCoffee, "Choose a extra", withGroup("milk", { min: 1, name: "Choose an extra" })],
  [{ sku: "BURGER" }, "Choose at least 2 for Extras", withGroup("extras", { min: 2 })],
  [{ sku: "BURGER", mods: [pick("extras", "egg", 5)] }, "Extras: pick up to 4"],
  [{ sku: "STEAK", mods: [pick("sauce", "truffle")] }, "truffle is not an option for Sauce"],
  [
    { sku: "BURGER", mods: [pick("extras", "egg"), pick("extras", "egg")] },
    "Egg can only be picked once",
    withGroup("extras", { repeat: false }),
  ],
  [{ sku: "", deal: { id: "MEAL", slots: [{ sku: "BURGER" }] } }, "Burger meal needs 2 items"],
  [
    { sku: "", deal: { id: "TWO-LARGE", slots: [{ sku: "MARG" }, { sku: "MARG", size: "M" }] } },
    'Medium Margherita doesn\'t fit "Second pizza"',
  ],
])("%j is refused: %s", (input, refusal, menu = catalog) => {
  // `tryBuildItem` returns the message of a `MenuError` alone and throws other errors on, so a
  // crash inside the builder fails the row.
  expect(tryBuildItem(menu, input)).toEqual({ refusal });
});

test.each<LineInput>([
  blackCoffee,
  { sku: "MISC", price: 700 },
  { sku: "BURGER", remove: ["ONION"], mods: [pick("extras", "egg", 3)] },
  { sku: "", halves: ["HAWAII", "MARG"], size: "M", base: "thin", add: ["HAM", "HAM"], remove: ["CHS"] },
  { sku: "", deal: { id: "MEAL", slots: [{ sku: "BURGER" }, blackCoffee] } },
])("a stored line, sent back over the wire, builds the same line: %j", (input) => {
  // With one free extra the three eggs are stored as two entries, one free and two paid. They have
  // to go back as picks that split the same way again.
  const menu = withGroup("extras", { free: 1 });
  const item = buildItem(menu, input);
  // JSON drops keys that hold undefined, as a real transfer would. The type `unknown` makes
  // `readLineInput` check the shape before `buildItem` sees it.
  const sent: unknown = JSON.parse(JSON.stringify(lineInputOf(menu, item)));
  expect(buildItem(menu, readLineInput(sent))).toStrictEqual(item);
});

test.each([
  "COLA",
  { sku: 7 },
  { sku: "MARG", add: "HAM" },
  { sku: "BURGER", mods: [null] },
  { sku: "MISC", price: "100" },
  { deal: { id: "MEAL", slots: [{ deal: { id: "MEAL" } }] } },
])("a malformed line from outside is refused, not crashed on: %j", (line) => {
  // Naming the class matters: a `TypeError` from reading a field of the null option would also be
  // a throw, but fails here.
  expect(() => readLineInput(line)).toThrow(MenuError);
});
