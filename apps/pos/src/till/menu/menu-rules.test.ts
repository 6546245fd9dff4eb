/*
 * Checks the menu's rules on plain data, without rendering: how categories nest, how tiles fall
 * into pages, which sheet a tap opens, when a tile refuses, and which prices and times it shows.
 * The moment is passed in, so the results do not hang on the clock.
 */
import { expect, test } from "vitest";
import { type Deal, type PriceList, productBySku } from "#core";
import { testCatalog } from "#core/testing";
import { categoryProducts, categoryTree, type GridShape, shownCategory, tilePages } from "./menu-layout.ts";
import { dealWindowText, priceListWords, sheetBeforeAdding, tilePrice, tileRefusal } from "./tile-rules.ts";

/**
 * Shared by several tests, which spread it into changed copies and leave the original as it is.
 */
const catalog = testCatalog();

test("a category holds its subcategories' products, and one whose parent is gone stands at the top", () => {
  const nested = testCatalog({
    categories: [
      { id: "mains", name: "Mains" },
      { id: "sides", name: "Sides", parent: "mains" },
      { id: "drinks", name: "Drinks", parent: "gone" },
    ],
  });
  // “drinks” names a parent that the catalogue lacks; were it not moved to the top, nothing in the
  // rail would lead to it.
  expect(categoryTree(nested).top.map(({ id }) => id)).toEqual(["deals", "mains", "drinks"]);
  expect(categoryProducts(nested, "mains").map(({ sku }) => sku)).toEqual([
    "BURGER",
    "STEAK",
    "CHIPS",
    "MISC",
  ]);
  // An unknown id falls back to the first category, and a catalogue without categories to the
  // deals.
  expect(shownCategory(nested, "pizza").id).toBe("mains");
  expect(shownCategory(testCatalog({ categories: [] }), undefined).id).toBe("deals");
});

/**
 * Lower than the rows of the usual and the compact grid, so such a tile does not reduce their
 * number.
 */
const short = 40;

// Compact at 500 pixels first fits 5 rows of 6, one tile short of 31. A second page needs the
// 52-pixel pager, and the 448 left fit 4 rows: 24 and 7. In the last case the pager leaves 452:
// three rows would be about 145 high, too low for the tile of 150, so the first page has 2 rows,
// 12 tiles. The second has 5 rows again and takes the other 18.
test.each<[Partial<GridShape>, height: number, names: number[], pages: number[]]>([
  [{}, 648, Array(13).fill(short), [12, 1]],
  [{}, 648, Array(12).fill(short), [12]],
  [{ narrow: true }, 448, Array(13).fill(short), [9, 4]],
  [{ phone: true, narrow: true }, 500, Array(300).fill(short), [300]],
  [{ compact: true }, 500, Array(31).fill(short), [24, 7]],
  [{ compact: true, layout: "left2" }, 504, Array(25).fill(short), [25]],
  [{ compact: true, narrow: true }, 20, Array(5).fill(short), [4, 1]],
  // The fifth needs half the height, and the last more than there is.
  [{}, 648, [...Array(4).fill(short), 250, ...Array(12).fill(short), 900], [8, 8, 2]],
  [{ compact: true }, 504, [150, ...Array(29).fill(short)], [12, 18]],
])("the pages of %j, %i px high", (differing, height, names, sizes) => {
  const shape = { phone: false, narrow: false, compact: false, layout: undefined, ...differing };
  // Each item is its own least height, so the last argument hands it straight back.
  const pages = tilePages(names, shape, { height, space: 8 }, (name) => name);
  expect(pages.map(({ items }) => items.length)).toEqual(sizes);
  // Cutting must neither lose, repeat nor reorder a tile.
  expect(pages.flatMap(({ items }) => items)).toEqual(names);
});

// Undefined means that no sheet comes before the adding.
test.each([
  ["MARG", "pizza"],
  ["MISC", "price"],
  ["CHIPS", "options"],
  ["STEAK", "options"],
  ["COFFEE", undefined],
  ["COLA", undefined],
])("a tap on %s opens %s", (sku, sheet) => {
  expect(sheetBeforeAdding(catalog, productBySku(catalog, sku))).toBe(sheet);
});

// The end of a daypart is exclusive: 14:59 still sells, 15:00 does not. When both reasons apply,
// sold out is the one shown.
test.each([
  ["14:59", [], undefined, undefined],
  ["15:00", [], "Lunch 11:00–15:00", "Burger is sold only at Lunch 11:00–15:00"],
  ["15:00", ["BURGER"], "Sold out", "Burger: Sold out"],
])("at %s with %j sold out, a lunch tile rests with %s", (time, marks, text, message) => {
  const dayparts = [{ id: "lunch", name: "Lunch", from: "11:00", to: "15:00" }];
  const burger = { ...productBySku(catalog, "BURGER"), dayparts: ["lunch"] };
  // A date and time without an offset is read as local time, so the case means the same hour on a
  // machine in any zone.
  const refusal = tileRefusal({ ...catalog, dayparts }, burger, marks, +new Date(`2026-03-02T${time}`));
  expect([refusal?.text, refusal?.message]).toEqual([text, message]);
});

// Neither a daypart that the catalogue lacks nor one that starts and ends at the same time may
// keep a dish from being sold.
test.each(["deleted", "never"])("a dish whose only daypart is %s can be sold", (id) => {
  const dayparts = [{ id: "never", name: "Never", from: "00:00", to: "00:00" }];
  const burger = { ...productBySku(catalog, "BURGER"), dayparts: [id] };
  expect(tileRefusal({ ...catalog, dayparts }, burger, [], 0)).toBeUndefined();
});

test("a tile's price is that of the size its sheet opens on, under the price list in force", () => {
  // The rule takes 10% off size L alone, so the cases below show which size the tile went by: 3500
  // becomes 3150 for L, while M keeps its 2500.
  const list: PriceList = {
    id: "h",
    name: "Happy",
    from: "17:00",
    to: "19:00",
    rules: [{ sizes: ["L"], pct: -10 }],
  };
  const happy = testCatalog({ price_lists: [list] });
  // Date.UTC counts months from 0. 18:00 lies within the list's 17:00 to 19:00.
  const six = { at: Date.UTC(2026, 2, 2, 18), channel: "counter", tz: "UTC" };
  const chips = productBySku(happy, "CHIPS");
  expect(tilePrice(happy, chips, six)).toMatchObject({ price: 3150, list: { was: 3500 } });
  expect(tilePrice(happy, { ...chips, price: { M: 2500 } }, six)).toEqual({ price: 2500 });
  // With all three sizes the tile shows M, not the cheapest.
  expect(tilePrice(happy, { ...chips, price: { S: 1500, M: 2500, L: 3500 } }, six)).toEqual({ price: 2500 });
  const pizza = productBySku(happy, "MARG");
  expect(tilePrice(happy, pizza, six)).toMatchObject({ price: 8100 });
  expect(tilePrice(happy, { ...pizza, price: { M: 7000 } }, six)).toEqual({ price: 7000 });
  // Without a price for any size there is nothing to show, not even a 0.
  expect(tilePrice(happy, { ...chips, price: {} }, six)).toBeUndefined();
  expect(priceListWords(happy, six)).toEqual(["Happy", " until 19:00"]);
  // With the same start and end there is no closing time to name, so the words say “today”.
  expect(priceListWords(testCatalog({ price_lists: [{ ...list, to: "17:00" }] }), six)).toEqual([
    "Happy",
    " today",
  ]);
});

// Days count from 0 for Sunday. A run of days is written as a range, while scattered ones such as
// 0, 2 and 6 become initials. An open end leaves the dash with nothing after it.
test.each<[Deal["when"], string]>([
  [{ days: [1, 2, 3, 4, 5], from: "11:00", to: "15:00" }, "Mon–Fri 11:00–15:00"],
  [{ days: [0, 2, 6] }, "STS"],
  [{ from: "21:00" }, "21:00–"],
  [undefined, ""],
])("a deal for %j reads %j", (when, text) => {
  expect(dealWindowText({ when })).toBe(text);
});
