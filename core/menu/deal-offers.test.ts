/*
 * Checks which deals an order is offered, what applying one does to its lines, and when a deal is
 * active at all. Orders are built with the real `buildItem` on the test menu, so the savings
 * follow from its prices.
 */
import { expect, test } from "vitest";
import type { Deal } from "../catalog/catalog.ts";
import { testCatalog } from "../testing/catalog.ts";
import { buildItem } from "./build-item.ts";
import { applyDeal, bestDealFit, dealActiveAt, qualifyingDeals } from "./deal-offers.ts";
import { dealSavings } from "./deals.ts";
import type { LineInput, MenuLine } from "./line-item.ts";

const catalog = testCatalog();
/**
 * An empty `choose_from` sets no limit: colas and pizzas both fit.
 */
const anySlot = { name: "Any", choose_from: {} };
const anyTwo: Deal = { id: "ANY", name: "Any two", price: 15000, slots: [anySlot, anySlot] };

/**
 * A line's id is its position in the arguments, which is how to read the expected `line_ids`.
 */
function linesOf(...inputs: LineInput[]): MenuLine[] {
  return inputs.map((input, at) => ({
    line_id: `${at}`,
    qty: input.qty ?? 1,
    item: buildItem(catalog, input),
  }));
}

test("offers come best saving first, each over the dearest single lines that fit", () => {
  const lines = linesOf(
    { sku: "BURGER" },
    { sku: "COLA" },
    { sku: "MARG" },
    { sku: "HAWAII", qty: 2 },
    { sku: "HAWAII", size: "M" },
    { sku: "HAWAII", add: ["HAM"] },
    { sku: "MARG" },
  );
  expect(qualifyingDeals(catalog, lines, 0, "counter")).toMatchObject([
    { deal: { id: "TWO-LARGE" }, saving: 4000, line_ids: ["2", "5"] },
    { deal: { id: "MEAL" }, saving: 600, line_ids: ["0", "1"] },
  ]);
});

test("an applied deal keeps charging for extras, and its saving is the one that was offered", () => {
  const { remove, add } = applyDeal(
    catalog,
    anyTwo,
    linesOf({ sku: "MARG", base: "thin" }, { sku: "HAWAII" }),
  );
  expect(remove).toEqual(["0", "1"]);
  // The deal's 15000 plus 800 for the thin base.
  expect(add).toMatchObject({
    unit_price: 15800,
    stations: ["make", "oven"],
    build: "L THIN | Margherita\nL CLASSIC | Hawaiian",
  });
  // The pizzas cost 9000 + 11000 without extras, so one deal saves 5000 and two save 10000. The
  // voided line adds nothing.
  expect(
    dealSavings([
      { item: add, qty: 2 },
      { item: add, qty: 1, voided: true },
    ]),
  ).toBe(10000);
});

test("a gift voucher is never swapped into a deal", () => {
  const voucher: MenuLine = {
    line_id: "g",
    qty: 1,
    item: { ...buildItem(catalog, { sku: "COLA" }), gift: true },
  };
  // Without the voucher one line is left for two slots.
  const lines = [voucher, ...linesOf({ sku: "MARG" })];
  expect(() => applyDeal(catalog, anyTwo, lines)).toThrow("Order doesn't qualify for Any two");
});

test("a search too large to finish ends with the best that it found", () => {
  // Eight slots can be filled from 41 lines in over 95 million combinations. The dearest line
  // stands last, so a search cut short while going through the lines in order would miss it.
  const lines = linesOf(...Array.from({ length: 40 }, () => ({ sku: "COLA" })), { sku: "MARG" });
  const fit = bestDealFit(catalog, { ...anyTwo, slots: Array.from({ length: 8 }, () => anySlot) }, lines);
  expect(fit).toEqual({ line_ids: ["0", "1", "2", "3", "4", "5", "6", "40"], saving: 8000 });
});

// The start time is included and the end time is not. A window past midnight does not match at
// 23:00, and an empty list of days or channels means none, not no limit.
test.each<[Partial<Deal>, string, boolean]>([
  [{ when: { from: "11:00", to: "15:00", days: [5] } }, "11:00", true],
  [{ when: { from: "11:00", to: "15:00" } }, "15:00", false],
  [{ when: { from: "22:00", to: "02:00" } }, "23:00", false],
  [{ when: { days: [] } }, "12:00", false],
  [{ channels: [] }, "12:00", false],
])("%j on a Friday at %s on the device's clock: %s", (limits, time, active) => {
  // A time written without a zone is read as local, so the result does not depend on where the
  // test runs.
  expect(dealActiveAt({ ...anyTwo, ...limits }, new Date(`2024-03-08T${time}`), "counter")).toBe(active);
});
