/*
 * Checks how a build text is taken apart into the item's name and the chips that say what to
 * change. `read` flattens each chip to its kind and text, so a case can be compared as plain
 * strings. The first table runs against a menu without options, where signs and words alone
 * decide; the later ones put an option on the menu through `menuWith`, and its ingredients and the
 * menu's language then have a say.
 */
import { expect, test } from "vitest";
import type { ModifierOption, TicketLine } from "#core";
import { testCatalog } from "#core/testing";
import { readBuild } from "./read-build.ts";

function menuWith(options: Omit<ModifierOption, "id">[], language = "en") {
  const group = { id: "wishes", name: "Wishes", min: 0, max: 9 };
  return testCatalog({
    modifier_groups: [{ ...group, options: options.map((option, id) => ({ id: `${id}`, ...option })) }],
    hq: { regional: { language } },
  });
}

/**
 * Without a `kind` only the first part is sure to be the name; "pizza" guards the second as well.
 */
function read(menu: ReturnType<typeof menuWith>, build: string, qty = 1, kind?: TicketLine["kind"]) {
  const { main, chips } = readBuild(menu, build, { qty, kind });
  return [main, chips.map((chip) => `${chip.kind} ${chip.text}`)];
}

test.each([
  [
    "L THIN | ½ Margherita ½ Hawaiian | +OLV | -ONI | 2x +Extra cheese",
    1,
    "L THIN · ½ Margherita ½ Hawaiian",
    ["added + OLV", "removed − ONI", "added + 2× Extra cheese"],
  ],
  ["Burger |  | no Onion -rings | Rare", 3, "3× Burger · Rare", ["removed no Onion -rings"]],
  ["Regina | +OLV −ONI | 2X-Ham", 1, "Regina", ["added + OLV", "removed − ONI", "removed − 2× Ham"]],
  ["No Bake Cheesecake | +Chips - large", 1, "No Bake Cheesecake", ["added + Chips - large"]],
  ["Meal | +No Bake Cheesecake", 1, "Meal", ["added + No Bake Cheesecake"]],
  ["Crêpe | Sans sucre", 1, "Crêpe", ["removed Sans sucre"]],
])("%s", (build, qty, main, chips) => {
  expect(read(menuWith([]), build, qty)).toEqual([main, chips]);
});

test("a pizza's name is no change, whatever it says", () => {
  // "Senza Mozzarella" stands at place 1, which is still the name of a pizza. "Senza olive" at
  // place 2 is the first that may be a change.
  const build = "L THIN | Senza Mozzarella | Senza olive";
  expect(read(menuWith([]), build, 1, "pizza")).toEqual([
    "L THIN · Senza Mozzarella",
    ["removed Senza olive"],
  ]);
});

const takenAway = [{ ingredient: "ONION", per_size: { M: -20, L: -30 } }];

test.each([
  "No pickles",
  "Ohne Zwiebeln",
  "Pas d'oignons",
  "بدون بصل",
  "प्याज़ नहीं",
  "मिर्च न डालें",
  "लहसुन के बिना",
])("the option %s leaves something out, with a plus or without", (name) => {
  // Sign and count both go: "2x +No pickles" becomes the bare name, which its words then make a
  // removed chip.
  for (const menu of [menuWith([{ name }]), menuWith([{ name, ingredients: takenAway }])])
    for (const part of [name, `+${name}`, `2x +${name}`])
      expect(read(menu, `Burger | ${part}`)).toEqual(["Burger", [`removed ${name}`]]);
});

const cake = { name: "No Bake Cheesecake", ingredients: [{ ingredient: "CHEESE", qty: 80 }] };

test.each([
  [{ name: "नमकीन" }, "en"],
  [{ name: "Kartoffeln ohne Speck" }, "en"],
  [{ name: "Nori" }, "en"],
  [{ name: "No pão" }, "pt"],
  [cake, "en"],
])("the option %o adds something", (option, language) => {
  // The count has to survive here: "2x +Nori" gives "+ 2× Nori".
  const build = `Meal | 2x +${option.name}`;
  expect(read(menuWith([option], language), build)).toEqual(["Meal", [`added + 2× ${option.name}`]]);
});

test("a dessert that a meal comes with is not left out for its name", () => {
  // Nothing marks it in the build. The option adds cheese, so the part gets a plus before the
  // chips are made.
  expect(read(menuWith([cake]), "Meal | No Bake Cheesecake")).toEqual([
    "Meal",
    ["added + No Bake Cheesecake"],
  ]);
});
