/*
 * Renders the offers panel in a real browser with two fixed suggestions, then presses the meal
 * button and looks at two results. The sheet that opens must carry the price and sku of the second
 * burger, and the chips must read word for word as expected. The suggestions are mocked, while the
 * order and the catalog come from a test till.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import type { UpsellSuggestion } from "#core";
import { till } from "#core/testing";
import { introduceAgent } from "#frame/agent/mirrors.ts";
import { createSheets } from "../sheets/till-sheet.ts";
import { upsellSuggestions } from "../upsell/suggestions.ts";
import { Offers } from "./offers.tsx";

// With `spy`, the module keeps its real functions, so only the one given a return value below is
// replaced.
vi.mock("../upsell/suggestions.ts", { spy: true });

const common = { source: "prompt", rule: "", score: 1, input: { sku: "" } } as const;
const suggestions: UpsellSuggestion[] = [
  {
    ...common,
    key: "sku:CHIPS",
    kind: "add",
    sku: "CHIPS",
    name: "Chips",
    price: 2500,
    text: "With chips?",
    allergens: [],
  },
  {
    ...common,
    key: "deal:MEAL",
    kind: "meal",
    deal: "MEAL",
    replaces: "BURGER",
    name: "Burger meal",
    price: 1400,
    text: "With a drink",
    allergens: ["milk", "gluten"],
  },
];

test("suggestions are put in words, and a meal replaces the latest unsent line", async () => {
  const shop = till();
  const orderId = shop.open({}, "BURGER", "BURGER");
  const order = shop.order(orderId);
  introduceAgent({ device: "till-1", role: "till", catalog: shop.agent.catalog });
  vi.mocked(upsellSuggestions).mockReturnValue(() => suggestions);
  const sheets = createSheets();
  const { container } = render(() => <Offers order={order} sheets={sheets} />);

  await page.getByRole("button", { name: "Make meal" }).click();
  const { unit_price: was, sku: was_sku } = order.lines[1]?.item ?? {};
  expect(sheets.sheet()).toMatchObject({ k: "deal", extra: { upsell: { was, was_sku } } });
  // `textContent` puts no space between the price and the small print, hence "R14.00With". The
  // first chip's own text is only in its `title`.
  expect([...container.querySelectorAll(".suggestion > span")].map((words) => words.textContent)).toEqual([
    "Offer: Chips R25.00",
    "Offer: make it a meal (Burger meal) +R14.00With a drink · Contains milk, gluten",
  ]);
});
