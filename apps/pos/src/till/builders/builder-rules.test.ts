/*
 * Checks the rules behind the item and deal sheets without rendering anything. Most tests open a
 * product as a draft, lay some changes over it, and compare the resulting line, preview or small
 * print with what is expected. Prices of deals are also compared with what buildItem charges, so
 * that sheet and order cannot drift apart. All of it rests on one shared test catalog, which
 * single tests copy instead of changing.
 */
import { describe, expect, test } from "vitest";
import {
  buildItem,
  type CountedPick,
  type LineInput,
  productBySku,
  productOptionGroups,
  slotProducts,
} from "#core";
import { testCatalog } from "#core/testing";
import { dealPrice, slotSoldOut, undoableSlot } from "./deal-slots.ts";
import {
  draftGroups,
  draftLine,
  type ItemDraft,
  previewDraft,
  startingDraft,
  withoutOtherHalf,
} from "./item-draft.ts";
import { groupStanding, optionNote } from "./option-texts.ts";

const catalog = testCatalog();
const product = (sku: string) => productBySku(catalog, sku);
/**
 * A pick with quantity zero is how a line records that an optional group was left without a
 * choice.
 */
const noExtras = { group: "extras", option: "", qty: 0 };

/**
 * Gives back the subject along with the draft, because the functions under test need both. A slot
 * size makes a deal slot that allows just that size.
 */
function open(sku: string, initial?: Omit<LineInput, "sku">, slotSize?: string) {
  const slot = slotSize === undefined ? undefined : { name: "Any", choose_from: { sizes: [slotSize] } };
  const subject = { product: product(sku), initial: initial && { sku, ...initial }, slot };
  return { subject, draft: startingDraft(catalog, subject) };
}

describe("the line of a sheet that nobody has touched", () => {
  const pizza = {
    size: "M",
    base: "thin",
    halves: ["MARG", "HAWAII"],
    add: ["HAM"],
    remove: ["CHS"],
    qty: 2,
  };
  // Declining the milk is stored as a pick of its own. Without it, opening the line again could
  // not tell "none" from "not chosen yet" and would bring the default back.
  const black = { mods: [{ group: "milk", option: "", qty: 0 }] };
  const dairy = { mods: [{ group: "milk", option: "dairy" }] };

  test.each([
    ["a product's second size", open("CHIPS"), { size: "L" }],
    ["a fixed size first", open("CHIPS", { size: "L" }, "M"), { size: "M" }],
    ["no size for one price", open("BURGER", undefined, "L"), { mods: [noExtras] }],
    ["a pizza's last size and first base", open("MARG"), { size: "L", base: "classic" }],
    ["an edited pizza", open("MARG", pizza), pizza],
    ["defaults", open("COFFEE"), dairy],
    ["a declined default", open("COFFEE", black), black],
    ["choices that no longer build", open("COFFEE", { mods: [{ group: "milk", option: "soy" }] }), dairy],
    ["a typed price", open("MISC", { price: 1234 }), { price: 1234 }],
  ])("%s", (_, { subject, draft }, line) => {
    // The strict comparison also fails on keys that are present but undefined, so a product
    // without sizes must give a line with no size key at all.
    expect(draftLine(catalog, subject, draft)).toStrictEqual({ sku: subject.product.sku, ...line });
  });
});

// The two coffee cases belong together: with milk sold out the default dairy is a problem, and
// taking that pick away clears it at the same price of 3000.
test.each<[ReturnType<typeof open>, Partial<ItemDraft>, string[], object]>([
  [open("BURGER", { qty: 2 }), { remove: ["ONION"] }, [], { text: "Burger · No Onion", price: 13000 }],
  [open("STEAK"), {}, [], { problem: "Choose sauce" }],
  [
    open("MARG"),
    { base: "thin", add: ["HAM"] },
    [],
    { text: "Large Margherita · Thin base · + Ham", price: 11600 },
  ],
  [open("MARG"), { otherHalf: "MARG" }, [], { problem: "Pick two different halves" }],
  [open("COFFEE"), {}, ["ing:MILK"], { problem: "No milk", text: "Coffee · Dairy", price: 3000 }],
  [open("COFFEE"), { picks: [] }, ["ing:MILK"], { text: "Coffee", price: 3000 }],
])("the preview %#", ({ subject, draft }, changes, unavailable, preview) => {
  // Unlike the strict comparison above, this one ignores undefined keys, so cases without a
  // problem need not mention one.
  expect(previewDraft(catalog, subject, { ...draft, ...changes }, unavailable)).toEqual(preview);
});

// The medium size is fixed by the slot, while the thin base and the ham come on top of the deal's
// 9000.
test("a deal and what it is given are charged as the order will have them", () => {
  const deal = { id: "D", name: "D", price: 9000, slots: [{ name: "Any", choose_from: {} }] };
  const { subject, draft } = open("MARG", undefined, "M");
  const thinWithHam = { ...draft, base: "thin", add: ["HAM"] };
  const line = draftLine(catalog, subject, thinWithHam);
  // buildItem finds a deal by its id in the catalog, so it gets a catalog that contains this one;
  // dealPrice is handed the deal itself.
  const charged = buildItem(testCatalog({ deals: [deal] }), {
    sku: "D",
    deal: { id: "D", slots: [line] },
  }).unit_price;
  expect(dealPrice(catalog, deal, [line])).toBe(charged);
  // Inside a slot the preview shows only what the choice adds to the deal, which is nothing for
  // the plain pizza on the next line.
  expect(previewDraft(catalog, subject, thinWithHam, []).price).toBe(charged - deal.price);
  expect(previewDraft(catalog, subject, draft, []).price).toBe(0);
});

// The old item carries 1500 where the catalog now gives 3000. An untouched draft keeps 1500, and
// removing the milk is enough to have it priced afresh.
test("a line that is opened keeps the price that it was rung up at until something about it is changed", () => {
  const { subject, draft } = open("COFFEE", {});
  const old = { ...buildItem(catalog, { sku: "COFFEE" }), unit_price: 1500 };
  const price = (changes?: Partial<ItemDraft>) =>
    previewDraft(catalog, { ...subject, old }, { ...draft, ...changes }, []).price;
  expect([price(), price({ picks: [] })]).toEqual([1500, 3000]);
});

test("a choice that only the other half requires is asked for, and goes with that half", () => {
  // Hawaii is given both sauce and milk here, yet only sauce is expected among the groups of a
  // Margherita with that other half.
  const products = catalog.products.map((each) =>
    each.sku === "HAWAII" ? { ...each, modifier_groups: ["sauce", "milk"] } : each,
  );
  const menu = { ...catalog, products };
  const { subject, draft } = open("MARG");
  expect(draftGroups(menu, subject.product, "HAWAII").map(({ id }) => id)).toEqual(["sauce"]);

  const chosen = { ...draft, picks: [{ group: "sauce", option: "pepper", qty: 1 }] };
  // The sauce pick stays in the draft after the half is gone. It must then be passed over, not
  // reported as a choice that does not fit.
  for (const otherHalf of ["HAWAII", undefined])
    expect(previewDraft(menu, subject, { ...chosen, otherHalf }, []).problem).toBeUndefined();
});

test("undoing half and half forgets what was taken off the other half", () => {
  const { draft } = open("MARG", { halves: ["MARG", "HAWAII"], remove: ["CHS", "HAM"] });
  // The cheese stays off because the Margherita has it too, whereas the ham was only on the other
  // half. The result holds just the changes, not a whole draft.
  expect(withoutOtherHalf(product("MARG"), draft)).toEqual({ remove: ["CHS"] });
});

// Each row gives the picks, the hint above the group and one note for each option. An undefined
// note stands for an option with nothing to say, and three eggs count as three towards the limit
// of four, not as one choice.
test.each<[string, CountedPick[], object, (string | undefined)[]]>([
  ["STEAK", [], { text: "Required · choose 1", mark: "wanting" }, [undefined, "+R8.00"]],
  [
    "STEAK",
    [{ group: "sauce", option: "pepper", qty: 1 }],
    { text: "Choose 1", mark: "done" },
    [undefined, "+R8.00"],
  ],
  ["BURGER", [noExtras], { text: "Optional, up to 4" }, ["+R10.00", "+R5.00", "Hold"]],
  [
    "BURGER",
    [{ group: "extras", option: "egg", qty: 3 }],
    { text: "3 of 4", mark: "done" },
    ["+R10.00", "+R5.00", "Hold"],
  ],
])("the small print of %s, %#", (sku, picks, hint, notes) => {
  const texts = productOptionGroups(catalog, sku).map((group) => [
    groupStanding(group, picks),
    group.options.map((option) => optionNote(group, option)),
  ]);
  // The single entry also asserts that each of these products has exactly one option group.
  expect(texts).toEqual([[hint, notes]]);
});

test("a slot offers only what meets all of its conditions, until all of that is sold out, and a preset cannot be undone", () => {
  const slot = { name: "Drink", choose_from: { skus: ["BURGER", "COLA"], category: "drinks" } };
  // The burger is among the listed products but not in the drinks category, so only the cola
  // passes both conditions. A slot without conditions takes the whole menu.
  expect(slotProducts(catalog, slot)).toEqual([product("COLA")]);
  expect(slotProducts(catalog, { ...slot, choose_from: {} })).toEqual(catalog.products);
  const medium = { name: "Medium", choose_from: { sizes: ["S", "M"] } };
  expect(slotProducts(catalog, medium)).toEqual([product("MARG"), product("HAWAII"), product("CHIPS")]);
  // Missing cheese rules out both pizzas but leaves the chips, so the slot counts as sold out only
  // once the chips are gone as well.
  expect(slotSoldOut(catalog, medium, ["CHIPS", "ing:CHEESE"])).toBe(true);
  expect(slotSoldOut(catalog, medium, ["ing:CHEESE"])).toBe(false);

  const preset = { 1: { sku: "COLA" } };
  // Slot 1 came with the deal, so undo reaches past it to the burger in slot 0. With only the
  // preset filled there is nothing to undo, hence -1.
  expect(undoableSlot([{ sku: "BURGER" }, preset[1]], preset)).toBe(0);
  expect(undoableSlot([undefined, preset[1]], preset)).toBe(-1);
});
