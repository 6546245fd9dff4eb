/*
 * Walks an open-price product through its sheets in a browser, from the typed price to the order
 * line. The order entry outlives a rendered screen, so it is reset after each test.
 */
import { afterEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import type { Product } from "#core";
import { press, testStore } from "#test-store";
import { currentOrder, resetOrderEntry } from "../entry/order-entry.ts";
import { createTillControls } from "../screen/till-controls.ts";
import { SheetRouter } from "../sheets/sheet-router.tsx";

/**
 * An empty open_price sets no bounds, so 180 rand passes; the 0 in price must not reach the line.
 */
const fish: Product = {
  sku: "FISH",
  name: "Catch of the day",
  category: "mains",
  kind: "item",
  price: 0,
  open_price: {},
  modifier_groups: ["sauce"],
};

afterEach(resetOrderEntry);

test("an open-price product that requires a choice asks for it, and keeps the typed price", async () => {
  testStore({ catalog: { products: [fish] } }).render(() => {
    const till = createTillControls();
    till.open({ k: "price", p: fish });
    return <SheetRouter till={till} />;
  });
  // 180 rand is 18,000 cents. The first Add only hands that price on to the options; the line is
  // added by the second, after the choice.
  await page.getByLabelText("Price in rand").fill("180");
  await press("Add R180.00");
  await press(/Pepper/);
  await press(/^Add · /);
  await expect
    .poll(() => currentOrder()?.lines)
    .toMatchObject([{ item: { sku: "FISH", unit_price: 18_000 } }]);
});
