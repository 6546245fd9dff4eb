/*
 * Renders the whole menu in a browser and measures what is on screen, because whether a name fits
 * depends on real fonts, styles and line breaks. Each case sets the viewport before rendering,
 * then waits for a button to be visible before it reads any positions.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import type { Product } from "#core";
import { setCompactTill } from "#frame/page/compact-till.ts";
import { testStore } from "#test-store";
import { createTillControls } from "../screen/till-controls.ts";
import { createMenuPlace, Menu } from "./menu.tsx";

const roast = "Geschmorte Ochsenbacke in Spätburgunder mit Sellerie-Püree und gerösteten Haselnüssen";
/**
 * A very short name, two long ones that differ only at the end, a long word without a space, and a
 * right-to-left script: each strains the fitting differently.
 */
const names = [
  "Tea",
  `${roast} (klein)`,
  `${roast} (groß)`,
  "Rindfleischetikettierung",
  "مشاوي مشكلة مع الأرز",
];

/**
 * 1,200,000 cents are 12,000 rand, which makes the price a wide text too.
 */
const products = names.map((name, n): Product => {
  return { sku: `P${n}`, name, desc: "With bread", category: "all", kind: "item", price: 1_200_000 };
});

test.each([
  [1280, false],
  [1024, false],
  [1024, true],
  [390, false],
])(
  "%i px wide, small buttons: %s, names have one size, and each stands whole in its tile with its price",
  async (width, compact) => {
    await page.viewport(width, 600);
    // Set in every case, also to false, so that no case inherits the choice of the one before.
    setCompactTill(compact);
    const catalog = { products, categories: [{ id: "all", name: "All" }] };
    testStore({ catalog }).render(() => (
      <div style={{ display: "grid", height: "420px", width: `${Math.min(width, 680)}px` }}>
        <Menu place={createMenuPlace()} sheets={createTillControls()} />
      </div>
    ));
    // Tiles appear only after the grid has been measured; reading sooner would find none and check
    // nothing.
    await expect.element(page.getByRole("button", { name: "Tea" })).toBeVisible();

    const sizes = Array.from(document.querySelectorAll(".tile b"), (name) => getComputedStyle(name).fontSize);
    expect(new Set(sizes).size).toBe(1);
    for (const text of document.querySelectorAll(".tile b, .tile .price")) {
      const tile = text.closest(".tile")?.getBoundingClientRect() ?? new DOMRect();
      // A range gives the bounds of the written text itself; the element's own box could be larger
      // or smaller than its words.
      const written = document.createRange();
      written.selectNodeContents(text);
      const { top, bottom, left, right } = written.getBoundingClientRect();
      // The distances from the text to the tile's four edges. A negative one means that the text
      // sticks out, and the smallest must be at least 4 pixels.
      const room = [top - tile.top, tile.bottom - bottom, left - tile.left, tile.right - right];
      expect(Math.min(...room), `${text.textContent} at ${room}`).toBeGreaterThanOrEqual(4);
    }
  },
);

// The rail may take 0.3 of the menu's height, at most 168 of the 560 pixels here. Beyond that it
// becomes one scrolling row.
test.each([
  [5, true],
  [8, true],
  [20, false],
])("on a phone, %i categories stand in several rows, all in sight: %s", async (count, wraps) => {
  await page.viewport(390, 844);
  const categories = Array.from({ length: count }, (_, n) => ({ id: `${n}`, name: `Category ${n}` }));
  testStore({ catalog: { products, categories } }).render(() => (
    <div style={{ display: "grid", height: "560px", width: "366px" }}>
      <Menu place={createMenuPlace()} sheets={createTillControls()} />
    </div>
  ));
  await expect.element(page.getByRole("button", { name: "Category 0" })).toBeVisible();
  const places = Array.from(document.querySelectorAll(".rail .btn"), (key) => key.getBoundingClientRect());
  // Buttons that share one top edge stand in one row. With 20 categories that row must also run
  // past the right edge of the 390-pixel screen.
  const isOneRow = new Set(places.map(({ top }) => top)).size === 1;
  expect([places.every(({ right }) => right <= 390), isOneRow]).toEqual([wraps, !wraps]);
});
