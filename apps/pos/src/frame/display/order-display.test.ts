/*
 * Checks how order lines merge into display rows, and how an item's choices are put into words. In
 * the table, each case gives only what is special about its lines; a helper fills in the rest,
 * groups them and flattens the rows into one string. The last test feeds a pizza, and then a deal
 * made of pizzas, to the same function with the same list of bases.
 */
import { expect, test } from "vitest";
import type { LineItem, OrderLine } from "#core";
import { testItem } from "#core/testing";
import { type GroupingOptions, groupLines, itemDetails } from "./order-display.ts";

const item = (name: string, rest: Partial<LineItem> = {}) => testItem(1000, [], { name, ...rest });
const [burger, chips] = [item("Burger"), item("Chips")];

/** The lines are named A, B, C; a row reads as its key, its quantity and its latest line. */
function rows(changes: Partial<OrderLine>[], options?: GroupingOptions): string {
  // The change is spread last, so a case can override any default. Ids come from three letters: a
  // fourth line would get an empty id, and so would a fifth.
  const lines = changes.map((change, index) => ({
    order_id: "o",
    line_id: "ABC".charAt(index),
    qty: 1,
    item: burger,
    voided: false,
    sent: false,
    fired: false,
    ...change,
  }));
  // No order is passed, so no line is kept alone here because of a discount or voucher.
  return groupLines(lines, undefined, options)
    .map(({ key, qty, line }) => `${key} ${qty} ${line.line_id}`)
    .join(", ");
}

/**
 * Putting `sku` back at the end gives an equal item whose keys stand in another order. The first
 * case needs this to show that key order does not split a group.
 */
const { sku, ...burgerLessSku } = burger;
const deal = item("Feast", { kind: "deal" });

// A key keeps the id of the group's first line, while the line shown is the latest. So burger,
// chips, burger reads "group:A 2 C, group:B 1 B": two burgers keyed by A, with C as their latest.
test.each<[string, Partial<OrderLine>[], GroupingOptions, string]>([
  ["equal items, in any key order", [{}, { qty: 2, item: { ...burgerLessSku, sku } }], {}, "group:A 3 B"],
  ["another price", [{}, { item: { ...burger, unit_price: 900 } }], {}, "group:A 1 A, group:B 1 B"],
  ["another seat", [{}, { seat: 2 }], {}, "group:A 1 A, group:B 1 B"],
  ["deals", [{ item: deal }, { item: deal }], {}, "line:A 1 A, line:B 1 B"],
  ["equal notes", [{ note: "Hot" }, { note: "Hot" }], {}, "group:A 2 B"],
  ["equal notes, plain only", [{ note: "Hot" }, { note: "Hot" }], { plain: true }, "line:A 1 A, line:B 1 B"],
  ["sent and unsent", [{ sent: true }, {}], {}, "group:A 2 B"],
  ["sent and unsent, by state", [{ sent: true }, {}], { state: true }, "group:A 1 A, group:B 1 B"],
  ["a group added to", [{}, { item: chips }, {}], {}, "group:A 2 C, group:B 1 B"],
  ["a group added to, at last", [{}, { item: chips }, {}], { at: "last" }, "group:B 1 B, group:A 2 C"],
])("rows of %s", (_, changes, options, expected) => {
  expect(rows(changes, options)).toBe(expected);
});

test("details name what differs from the menu's item", () => {
  // The first base counts as the usual one and gets no words. The last has "Base" in its name
  // already, so "base" is not added to it again.
  const bases = [
    { code: "TRAD", name: "Traditional" },
    { code: "THIN", name: "Thin" },
    { code: "GF", name: "Gluten-free Base" },
  ];
  // Picks are counted by group and option, in the order first seen: shot, oat, shot becomes "2×
  // Shot", then "Oat".
  const shot = { group: "extras", option: "shot", name: "Shot", qty: 1, price: 0 };
  const pizza = item("Regina", {
    base: "THIN",
    add: [{ code: "OLI", name: "Olives", price: 0 }],
    remove: [{ code: "HAM", name: "Ham" }],
    mods: [shot, { ...shot, option: "oat", name: "Oat" }, shot],
  });
  expect(itemDetails(pizza, bases)).toEqual(["Thin base", "+ Olives", "No Ham", "2× Shot", "Oat"]);

  const slots = [item("Garden", { base: "GF", mods: [shot] }), item("Marinara", { base: "TRAD" })];
  expect(itemDetails({ ...deal, slots }, bases)).toEqual(["Garden (Gluten-free Base, Shot)", "Marinara"]);
});
