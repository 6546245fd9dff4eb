import { expect, test } from "vitest";
import { page } from "vitest/browser";
import type { Product } from "#core";
import { setCompactTill } from "#frame/page/compact-till.ts";
import { testStore } from "#test-store";
import { createTillControls } from "../screen/till-controls.ts";
import { createMenuPlace, Menu } from "./menu.tsx";

const roast = "Geschmorte Ochsenbacke in Spätburgunder mit Sellerie-Püree und gerösteten Haselnüssen";
const names = [
  "Tea",
  `${roast} (klein)`,
  `${roast} (groß)`,
  "Rindfleischetikettierung",
  "مشاوي مشكلة مع الأرز",
];

const products = names.map((name, n): Product => {
  return { sku: `P${n}`, name, desc: "With bread", category: "all", kind: "item", price: 1_200_000 };
});

test.each([
  [1280, false],
  [1024, false],
  [1024, true],
  [390, false],
])("%i px wide, small buttons: %s, each name and price stands whole in its tile", async (width, compact) => {
  await page.viewport(width, 600);
  setCompactTill(compact);
  const catalog = { products, categories: [{ id: "all", name: "All" }] };
  testStore({ catalog }).render(() => (
    <div style={{ display: "grid", height: "420px", width: `${Math.min(width, 680)}px` }}>
      <Menu place={createMenuPlace()} sheets={createTillControls()} />
    </div>
  ));
  await expect.element(page.getByRole("button", { name: "Tea" })).toBeVisible();

  for (const text of document.querySelectorAll(".tile b, .tile .price")) {
    const tile = text.closest(".tile")?.getBoundingClientRect() ?? new DOMRect();
    const written = document.createRange();
    written.selectNodeContents(text);
    const { top, bottom, left, right } = written.getBoundingClientRect();
    const room = [top - tile.top, tile.bottom - bottom, left - tile.left, tile.right - right];
    expect(Math.min(...room), `${text.textContent} at ${room}`).toBeGreaterThanOrEqual(4);
  }
});
