// A manager's day with stock and cash on the demo restaurant, by touch, checked against sums done by hand.
import { setTimeout as sleep } from "node:timers/promises";
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import { buttonRestMs, key, middleOf, press, pressUnfolding, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * A manager's day runs at three screen sizes, and the expected stock and cash are worked out from
 * values read before the till opens. Steps build on each other: the sale and the wastage decide
 * what the count must find, and the sale decides what the drawer must hold. The second test starts
 * from a count that leaves the kitchen short and follows the batch that fills it up.
 */
const app = useApp();

async function tap(within: Page | Locator, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    await key(within, name).tap();
    // A button rests after a tap, so the next one waits until the page takes taps again.
    await sleep(buttonRestMs);
  }
}

async function type(field: Locator, text: string): Promise<void> {
  await field.tap();
  await field.page().keyboard.type(text);
}

/** What a second tap there would hit. */
function buttonAt(page: Page, place: { x: number; y: number }): Promise<string | null | undefined> {
  // The point is looked up in the page as it is now. Where no button lies, the result is
  // undefined.
  return page.evaluate(({ x, y }) => document.elementFromPoint(x, y)?.closest("button")?.textContent, place);
}

test.each([
  { width: 1280, height: 800 },
  { width: 1024, height: 600 },
  { width: 390, height: 844 },
])("receive, sell, waste, count and cash up at $width×$height", async (viewport) => {
  const { agent, store, headOffice } = await app.restaurant();
  const onHand = (code: string, location: string) =>
    store
      .state()
      .stock?.rows.find((row) => row.code === code)
      ?.locs?.find((each) => each.location === location)?.on_hand ?? NaN;
  const before = {
    mozzarella: onHand("mozzarella", "main"),
    cola: onHand("cola330", "main"),
    cash: store.state().cash?.open[0]?.expected ?? NaN,
  };
  const till = await app.open("/", { viewport, touch: true });
  const sheet = till.getByRole("dialog");
  const openOffice = () => pressUnfolding(till.locator(".topbar"), "Stock & cash");
  await signIn(till, staff.manager);

  await openOffice();
  await tap(sheet, /^Receive stock/, /PO-1041/);
  // One carton of this order is 10 000 in stock units, as the check after it shows.
  await type(sheet.getByLabel("Carton"), "1");
  await tap(sheet, "Receive");
  await sees(till, "Delivery received");
  expect(onHand("mozzarella", "main")).toBe(before.mozzarella + 10_000);
  await tap(sheet, "Close");

  await tap(till, "Drinks", /^Coke 330/);
  // Of the three sizes only the 390 wide one needs this step to bring up the order.
  if (viewport.width < 640) await tap(till, /^View order/);
  // R50.00 for R22.00 leaves the R28.00 on the button, so a wrong sum would leave nothing to tap.
  await tap(till, "Pay R22.00", /^R50\.00/, "Take cash · change R28.00");
  await expect.poll(() => onHand("cola330", "main")).toBe(before.cola - 1);

  await openOffice();
  await tap(sheet, /^Record wastage/, "An ingredient");
  await sheet.getByLabel("Add an item").selectOption("cola330");
  await type(sheet.getByPlaceholder("ea"), "2");
  await tap(sheet, "Record wastage");

  // One can is missing. In the middle of the count the link drops and head office publishes.
  const cans = before.cola - 4;
  // The count has to come out 4 below the start: one can sold, two wasted and one missing.
  await tap(sheet, /^Essential count/, /^Store room/);
  const cola = sheet.getByRole("listitem").filter({ hasText: "Coke" });
  // The cans are entered as full cases of 24 and a loose rest: 100 would be 4 cases and 4 loose.
  await type(cola.getByLabel("Case"), String(Math.floor(cans / 24)));
  agent.dropLinks();
  headOffice.edit((catalog) => ({ ...catalog, brand: "Korvu Demo Pizzeria" }));
  // The till must be connected again before the count goes on. The case figure was typed before
  // the break, so the final stock is right only if it has survived.
  await expect.poll(() => agent.screens()).toHaveLength(1);
  await type(cola.getByLabel("Loose"), String(cans % 24));
  // The place is noted before the tap, because the button is gone afterwards. A hasty second tap
  // there must meet the way back and not the submit button.
  const review = await middleOf(key(sheet, "Review count"));
  await tap(sheet, "Review count");
  expect(await buttonAt(till, review)).toBe("Back to counting");
  await sheet.getByLabel(/^Reason: Coke/).selectOption("Not known");
  await tap(sheet, "Submit to head office");
  await key(sheet, "Essential count Done today").waitFor();
  expect(onHand("cola330", "main")).toBe(cans);

  // What the drawer held, and the can that was sold.
  let cash = before.cash + 2200;
  await tap(sheet, /^Cash drawer/, /^Cash up/);
  // Largest first, each taking what the one before left over: 152 250 cents become 15, then 22,
  // then 5. The drawer balances only if its sum is a multiple of 10 cents.
  for (const [label, cents] of [
    ["R100", 10_000],
    ["100c", 100],
    ["10c", 10],
  ] as const) {
    // Playwright matches names by substring unless told to be exact.
    await type(sheet.getByRole("textbox", { name: label, exact: true }), String(Math.floor(cash / cents)));
    cash %= cents;
  }
  const close = await middleOf(key(sheet, "Close the shift"));
  await tap(sheet, "Close the shift");
  await sees(till, "Last cash-up: balanced");
  // A second tap at the old place of the button must hit no other button.
  expect(await buttonAt(till, close)).toBeUndefined();
});

test("the kitchen display asks for a batch when the line runs short, and a cook records it there", async () => {
  const { agent, store } = await app.restaurant();
  const kitchen = await app.open("/kds");
  // The count sets the sauce to 500 while the display is already open, so the prompt has to appear
  // there without a reload.
  await agent.run("submitCount", {
    operator_id: staff.manager.id,
    location: "line",
    lines: [{ code: "sauce", qty: 500, reason: "Not known" }],
  });
  const prompt = kitchen.getByRole("listitem").filter({ hasText: "Make Tomato sauce" });
  await press(prompt, "Make a batch");
  await press(kitchen, "Make 1 batch");
  await sees(kitchen, "Tomato sauce: 4000 ml made");
  await prompt.waitFor({ state: "detached" });
  // The 500 counted and the 4000 made.
  expect(store.state().stock?.rows.find(({ code }) => code === "sauce")?.on_hand).toBe(4500);
});
