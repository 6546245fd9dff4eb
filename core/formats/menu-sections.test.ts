/*
 * Checks how a category is cut into sections and how those fill pages. The first test uses real
 * products; the second needs only the number of items in each section.
 */
import { expect, test } from "vitest";
import type { Product } from "../catalog/catalog.ts";
import { menuSections, pageSections } from "./menu-sections.ts";

test("child categories follow under their names, and empty sections are dropped", () => {
  const product = (sku: string, category: string): Product => ({
    sku,
    name: sku,
    category,
    kind: "item",
    price: 1,
  });
  const [tea, water, beer] = [product("TEA", "hot"), product("WATER", "drinks"), product("BEER", "bar")];
  // "drinks" is its own parent here, so its products would be listed twice if a category could
  // count as its own child.
  const categories = ["drinks", "bar", "hot"].map((id) => ({ id, name: id.toUpperCase(), parent: "drinks" }));
  const sections = (withChildren: boolean) =>
    menuSections({ categories, products: [tea, water, beer] }, "drinks", (p) => p !== beer, withChildren);
  const own = { category: "drinks", items: [water] };
  // The strict comparison also fails on a `heading` that is present but undefined.
  expect(sections(false)).toStrictEqual([own]);
  expect(sections(true)).toStrictEqual([own, { category: "hot", heading: "HOT", items: [tea] }]);
});

test.each([
  { sizes: [7], rows: 2, pages: [[6], [1]] },
  { sizes: [4, 2], rows: 3, pages: [[4, 2]] },
  {
    sizes: [4, 5, 1],
    rows: 3,
    pages: [
      [4, 3],
      [2, 1],
    ],
  },
  { sizes: [], rows: 3, pages: [] },
])("sections of $sizes in $rows rows of three make the pages $pages", ({ sizes, rows, pages }) => {
  const sections = sizes.map((size) => ({ category: "c", items: Array(size).fill("item") }));
  // Sizes 4, 5, 1 in three rows: the 4 take two rows, 3 of the 5 fill the last, and the other 2
  // and the 1 go to the next page.
  expect(pageSections(sections, 3, rows).map((page) => page.map(({ items }) => items.length))).toEqual(pages);
});
