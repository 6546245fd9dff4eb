/*
 * Rings up one pizza through the sheet router while a price list is on. The choice starting with M
 * and the button at the foot must both read R50.00, and the order's line must then carry the same
 * 5000 cents.
 */
import { afterEach, expect, test } from "vitest";
import { productBySku } from "#core";
import { testCatalog } from "#core/testing";
import { press, testStore } from "#test-store";
import { currentOrder, resetOrderEntry } from "../entry/order-entry.ts";
import { createTillControls } from "../screen/till-controls.ts";
import { SheetRouter } from "../sheets/sheet-router.tsx";

// The order being entered is held outside the test, so it would otherwise still be there
// afterwards.
afterEach(resetOrderEntry);

test("while a price list runs, a pizza's sheet asks what the order is charged", async () => {
  const happyHour = { id: "h", name: "Happy hour", from: "00:00", to: "00:00", rules: [{ price: 5000 }] };
  testStore({ catalog: { price_lists: [happyHour] } }).render(() => {
    const till = createTillControls();
    till.open({ k: "pizza", p: productBySku(testCatalog(), "MARG") });
    return <SheetRouter till={till} />;
  });
  await press(/^M.*R50\.00$/);
  await press("Add · R50.00");
  await expect.poll(() => currentOrder()?.lines).toMatchObject([{ item: { sku: "MARG", unit_price: 5000 } }]);
});
