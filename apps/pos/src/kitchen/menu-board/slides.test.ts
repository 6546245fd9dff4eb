/*
 * Follows a menu board's content from catalogue to screen: which slides a plan or the default menu
 * gives, how dishes fill pages, which deals run, what prices and size marks show, and how long a
 * slide stays. Most cases share one catalogue whose counts are chosen to sit at the edges of a
 * page. The helpers build plan blocks and slide sources from it, and the tables state the expected
 * slide keys or seconds.
 */
import { expect, test } from "vitest";
import { type BoardBlock, type BoardPlan, type Product, productBySku } from "#core";
import { testCatalog } from "#core/testing";
import { slideDwellMs } from "./dwell.ts";
import { boardPrices, sizeMarks } from "./prices.ts";
import {
  boardSlides,
  categorySlides,
  currentDeals,
  gridRows,
  type MediaBlock,
  type SlideSource,
} from "./slides.ts";

/**
 * `first` changes only the dish at place 0; for the others `false` is spread, which adds nothing.
 */
function products(category: string, count: number, first: Partial<Product> = {}): Product[] {
  return Array.from({ length: count }, (_, place) => ({
    sku: `${category}${place}`,
    name: "Dish",
    category,
    kind: "item",
    price: 100,
    ...(place === 0 && first),
  }));
}

/**
 * Of the 15 text dishes one is hidden, so 14 fill a page of nine and one of five. A single picture
 * gives the whole photo category the grid for photos. The late dish needs the daypart "night", and
 * the lunch deal has no image, so it gives no hero slide.
 */
const catalog = testCatalog({
  categories: [
    { id: "text", name: "Text" },
    { id: "photo", name: "Photo" },
    { id: "sub", name: "Sub", parent: "photo" },
    { id: "late", name: "Late" },
  ],
  products: [
    ...products("text", 15, { board_hidden: true }),
    ...products("photo", 4, { image: "a.png" }),
    ...products("sub", 5),
    ...products("late", 1, { dayparts: ["night"] }),
  ],
  deals: [
    { id: "one", name: "One", price: 1, slots: [], image: "1.png" },
    { id: "two", name: "Two", price: 1, slots: [], image: "2.png" },
    { id: "lunch", name: "Lunch", price: 1, slots: [], when: { from: "11:00", to: "14:00" } },
  ],
});

function planOf(blocks: BoardBlock[], more: Partial<BoardPlan> = {}): BoardPlan {
  return { layout: "l", blocks, orientation: "auto", fit: "cover", subcat_headings: false, ...more };
}
const source = (more: Partial<SlideSource> = {}) => ({
  catalog,
  deals: catalog.deals ?? [],
  portrait: false,
  ...more,
});
const category = (id: string, dwell_s?: number): BoardBlock => ({
  region: id,
  kind: "category",
  category: id,
  dwell_s,
});
const promo: BoardBlock = { region: "p", kind: "promo", promo: { id: "p", title: "Promo" } };
/**
 * Four pages with a deal after the second and the fourth. "late" is missing because its one dish
 * is not listed without its daypart.
 */
const wholeMenu = "text:0 text:9 deal:one photo:0 sub:0 deal:two";

// The second plan falls back to the whole menu because its category has nothing to list now and
// its promotion belongs at the side without the promo template. The sold-out case compares text:
// "text1" to "text4" and "text10" to "text14" sort before "text5", and these nine fill exactly one
// page. A single page is followed by both deals.
test.each<[string, Partial<SlideSource>, string]>([
  ["no plan", {}, wholeMenu],
  ["a plan that gives no slide", { plan: planOf([category("late"), promo]) }, wholeMenu],
  ["one page of the default menu", { categories: ["sub"] }, "sub:0 deal:one deal:two"],
  [
    "what is sold out hidden",
    { categories: ["text"], onlyAvailable: (sku) => sku < "text5" },
    "text:0 deal:one deal:two",
  ],
  ["headings", { plan: planOf([category("photo")], { subcat_headings: true }) }, "photo:s0 photo:s1"],
  [
    "promotions as slides",
    {
      plan: planOf([promo, category("late"), { region: "d", kind: "deal", deal: "two" }], {
        template: "promo",
      }),
      daypart: "night",
    },
    "promo:p late:0 deal:two",
  ],
])("the slides with %s", (_, more, keys) => {
  expect(boardSlides(source(more)).map(({ key }) => key)).toEqual(keys.split(" "));
});

test("pages hold nine dishes, or six with photos, and a heading takes no row of theirs", () => {
  // With headings, the photo category also takes in the dishes of its subcategory. Its own four
  // need two rows of three, which fills a page of two rows, so the five of "sub" go on the next.
  const counts = (id: string, headed = false) =>
    categorySlides(source(), id, headed).map(({ items }) => items.length);
  expect([counts("text"), counts("photo", true)]).toEqual([
    [9, 5],
    [4, 5],
  ]);
  // Two dishes take one of the two rows; the heading adds its "auto" track and the row left empty
  // keeps its share.
  const rows = gridRows([{ category: "sub", heading: "Sub", items: products("sub", 2) }], 3, 2);
  expect(rows).toBe("auto minmax(0, 1fr) minmax(0, 1fr)");
});

test("deals are those that the plan names, within their hours", () => {
  // The month counts from 0, so this is 2 March, at the hour of the machine's own time zone.
  const at = (hour: number, plan?: BoardPlan) =>
    currentDeals(catalog, plan, new Date(2026, 2, 2, hour).getTime(), () => true).map(({ id }) => id);
  // The end of the hours is excluded: lunch runs at 11 but no longer at 14.
  expect([at(11), at(14)]).toEqual([
    ["one", "two", "lunch"],
    ["one", "two"],
  ]);
  expect(at(11, planOf([{ region: "d", kind: "deal", deal: "lunch" }]))).toEqual(["lunch"]);
});

test("a deal is advertised while each of its slots has something left", () => {
  const slot = (...skus: string[]) => ({ name: "", choose_from: { skus } });
  const deals = [{ id: "meal", name: "Meal", price: 1, slots: [slot("text0", "text1"), slot("sub0")] }];
  const without = (...out: string[]) =>
    currentDeals({ ...catalog, deals }, undefined, 0, (sku) => !out.includes(sku)).length;
  // With "text0" gone the first slot still has "text1". With both gone, or with the only choice of
  // the second slot gone, the deal is dropped.
  expect([without("text0"), without("text0", "text1"), without("sub0")]).toEqual([1, 0, 0]);
});

test("a board shows what the till charges at the counter just then", () => {
  const happyHour = { id: "l", name: "Happy hour", from: "16:00", to: "18:00" };
  // Both lists run at the same hours, but the one that adds 20 per cent is for another channel and
  // must not touch the counter price. From 16:00 the cola halves from 2000 to 1000. The zone
  // matches the +02:00 in the times below.
  const menu = testCatalog({
    hq: { timezone: "Africa/Johannesburg" },
    price_lists: [
      { ...happyHour, channels: ["ubereats"], rules: [{ pct: 20 }] },
      { ...happyHour, rules: [{ pct: -50 }] },
    ],
  });
  const amounts = (sku: string, time: string) =>
    boardPrices(menu, productBySku(menu, sku), Date.parse(`2026-03-02T${time}+02:00`)).map(
      ({ amount }) => amount,
    );
  expect([amounts("COLA", "15:59"), amounts("COLA", "16:00"), amounts("CHIPS", "17:59")]).toEqual([
    [2000],
    [1000],
    [1250, 1750],
  ]);
});

test("first letters stand for a dish's sizes only where they tell them apart", () => {
  expect(sizeMarks(["Small", "Medium", "Large"])).toEqual(["S", "M", "L"]);
  // "Single" and "Small" share a first letter, and the weights begin with digits. In both cases
  // the very array passed in must come back, which toBe checks by identity.
  for (const names of [
    ["250 g", "500 g", "1 kg"],
    ["Single", "Small"],
  ])
    expect(sizeMarks(names)).toBe(names);
});

/**
 * `more` is spread last, so a case can turn the block into an image or let it loop.
 */
function video(duration_ms: number | undefined, more: Partial<MediaBlock> = {}): BoardBlock {
  const src = { file: "v", url: "v", mime: "video/webm", duration_ms };
  return { region: "v", kind: "media", type: "video", src, ...more };
}
const deal: BoardBlock = { region: "d", kind: "deal", deal: "one" };

// A block's own time goes before the plan's rotate_s, and that before `rotate`; a block time of 0
// gives the usual 12 s, and a `rotate` of 1 is raised to 3 s. A video that does not loop stays for
// its length, 20 s and not 45, or 30 s when the length is unknown. Images and the order-ready
// board ignore `rotate`.
test.each<[BoardBlock, { rotate_s?: number; rotate?: number }, number]>([
  [category("text"), {}, 12],
  [category("text"), { rotate: 1 }, 3],
  [category("text"), { rotate: 5, rotate_s: 7 }, 7],
  [category("text", 20), { rotate_s: 7 }, 20],
  [category("text", 0), { rotate_s: 7 }, 12],
  [deal, {}, 8],
  [deal, { rotate: 5 }, 5],
  [video(20_000, { loop: true, dwell_s: 45 }), {}, 45],
  [video(20_000, { dwell_s: 45 }), {}, 20],
  [video(undefined), {}, 30],
  [video(undefined, { type: "image" }), { rotate: 5 }, 8],
  [{ region: "o", kind: "orders" }, { rotate: 5 }, 12],
])("%j with %j stays %i s", (block, { rotate_s, rotate }, seconds) => {
  const plan = planOf([block], { rotate_s });
  // Only the first slide is timed, though the text category gives two.
  expect(slideDwellMs(boardSlides(source({ plan }))[0], plan, rotate)).toBe(seconds * 1000);
});
