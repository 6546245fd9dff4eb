/*
 * Renders the sheet against a test store and checks how it copes with long menus, quick presses
 * and items that are already out. The first two tests look at the page straight after a step,
 * before the rest of the list can be drawn, and then wait for the whole list. The last two follow
 * a press through to the store's state or back to the button's text.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { testCatalog } from "#core/testing";
import { key, press, testStore } from "#test-store";
import { WhatsOutSheet } from "./whats-out-sheet.tsx";

test("with 1,500 products the sheet opens on the first of them, and soon holds them all", async () => {
  const [dish] = testCatalog().products.slice(-1);
  if (!dish) throw new Error("The test's menu is empty");
  const products = Array.from({ length: 1500 }, (_, n) => ({ ...dish, sku: `D${n}`, name: `Dish ${n}` }));
  const store = testStore({ catalog: { products } });
  store.render(() => <WhatsOutSheet onClose={() => {}} />);
  // Read without waiting after the render, so later steps of drawing have not run. Drawing all
  // 1,500 at once would break the limit.
  expect(document.querySelectorAll("button").length).toBeLessThan(150);
  await expect.element(key("Dish 1499 available")).toBeInTheDocument();
  await press("Dish 1499 available");
  await expect.poll(() => store.till.state.unavailable).toEqual(["D1499"]);
});

test("a part of a long list is drawn as soon as it is gone to, and stays in sight", async () => {
  const { products, categories } = testCatalog();
  const [dish] = products;
  if (!dish) throw new Error("The test's menu is empty");
  const dishes = Array.from({ length: 900 }, (_, n) => ({ ...dish, sku: `D${n}`, name: `Dish ${n}` }));
  // Comes after 900 dishes in a category of its own, so going to it means passing nearly the whole
  // list.
  const bread = { ...dish, sku: "RYE", name: "Rye", category: "bakery" };
  const store = testStore({
    catalog: { products: [...dishes, bread], categories: [...categories, { id: "bakery", name: "Bakery" }] },
  });
  store.render(() => <WhatsOutSheet onClose={() => {}} />);
  await page.getByLabelText("Go to").selectOptions("Bakery");
  // Below 600 shows that the jump did not first draw every dish above the bread.
  expect(document.querySelectorAll("button").length).toBeLessThan(600);
  await expect.element(key("Dish 899 available")).toBeInTheDocument();
  // Checked once the last dish is there: the buttons added above Rye must not have pushed it out
  // of view.
  await expect.element(key("Rye available")).toBeInViewport();
});

test("what runs out together is marked as fast as it is tapped", async () => {
  const store = testStore();
  store.render(() => <WhatsOutSheet onClose={() => {}} />);
  const names = testCatalog()
    .ingredients.slice(0, 3)
    .map(({ name }) => `${name} in stock`);
  // Found before the first click, since a click changes the text by which a button is looked up.
  const buttons = names.map((name) => key(name).element());
  for (const button of buttons) button.dispatchEvent(new MouseEvent("click"));
  await expect.poll(() => store.till.state.unavailable).toHaveLength(3);
});

test("what is out comes first, and stays there once it is back on", async () => {
  const store = testStore();
  // Marked before the render, because the sheet settles what comes first when it opens.
  store.till.run("setAvailability", { code: "ing:PATTY", available: false });
  store.render(() => <WhatsOutSheet onClose={() => {}} />);
  // Looks the button up afresh on each call, so the last check is about whichever button is first
  // by then.
  const first = () => document.querySelector<HTMLElement>(".choice-buttons button");
  expect(first()?.textContent).toMatch(/^Patty OUT/);
  first()?.click();
  await expect.poll(() => first()?.textContent).toMatch(/^Patty in stock/);
});
