// Configuring items in the built app. What counts is the line that ends up in the agent's books.
import { setTimeout as sleep } from "node:timers/promises";
import { expect, test } from "vitest";
import { liveLines } from "#core";
import { testCatalog } from "#core/testing";
import { drum, finger, key, openTill, press } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Presses its way through the item builder and judges the result by the lines the agent then
 * holds, not by what the screen says. `till` opens a till on the test catalog and hands back tools
 * that share it: `choose` presses inside the topmost dialog, `expectLines` waits for that dialog
 * to go and then reads the agent's orders. Slow, lost and refused answers are set on the agent
 * just before the press they are meant for.
 */
const app = useApp();

async function till() {
  const { agent, page } = await openTill(app, { catalog: testCatalog() });
  const sheet = page.getByRole("dialog").last();
  const lines = () =>
    Object.values(agent.store.state().orders)
      .flatMap((order) => liveLines(order))
      .map(({ item }) => [item.build, item.unit_price]);

  async function choose(...names: (string | RegExp)[]) {
    for (const name of names) await press(sheet, name);
  }
  async function expectLines(...expected: [string, number][]) {
    // The closed dialog is the sign that the change went through. The books are then read just
    // once, so without this wait they would be compared too early. Prices are in cents: R100.00 is
    // 10000.
    await sheet.waitFor({ state: "detached" });
    expect(lines()).toEqual(expected);
  }
  return { agent, page, sheet, choose, expectLines };
}

test("a half-and-half pizza is added once on a slow agent, and comes back as it was for a change", async () => {
  const { agent, page, choose, expectLines } = await till();
  await press(page, /^Margherita/);
  await choose(/^Medium/, /^Thin/, /^Half & half/, "Hawaiian", /^\+ Cheese/, "No ham");
  agent.delayMs = 700;
  // Drumming for 1000 ms at one tap per 60 ms makes 16 taps, the last at 900 ms. The answer takes
  // 700 ms, so taps come both while it is awaited and after it; one that got through would book a
  // second line.
  await drum(page, "Add · R100.00", 1000);
  await expectLines(["M THIN | ½ Margherita ½ Hawaiian | +CHS | -HAM", 10000]);

  agent.delayMs = 0;
  await press(page, /^1×.*Margherita/);
  // Pressed again, the half goes: Hawaiian and its `-HAM` leave the line, the cheese stays, and
  // 10000 becomes 8500.
  await choose(/^Half & half/, "Save · R85.00");
  await expectLines(["M THIN | Margherita | +CHS", 8500]);
});

test("an open builder shows the prices of a menu that arrives meanwhile", async () => {
  const { agent, page, sheet } = await till();
  await press(page, /^Margherita/);
  const { catalog } = agent.store;
  const products = catalog.products.map((each) =>
    each.sku === "MARG" ? { ...each, price: { M: 7500, L: 9000 } } : each,
  );
  agent.store.publish({ ...catalog, version: catalog.version + 1, products });
  await key(sheet, /^Medium.*75/).waitFor();
});

test("a pizza whose answer is lost is not offered for adding again", async () => {
  const { agent, page, choose, expectLines } = await till();
  await press(page, "Drinks");
  await press(page, /^Cola/);
  await press(page, /^Pizza/);
  await press(page, /^Margherita/);
  agent.loseNextAnswer();
  await choose(/^Add ·/);
  await expectLines(["Cola", 2000], ["L CLASSIC | Margherita", 9000]);
});

test("a declined default stays declined through a change, and a refused one keeps its choices", async () => {
  const { agent, page, sheet, choose, expectLines } = await till();
  await press(page, "Drinks");
  await press(page, /^Coffee/);
  await press(page, /^1×.*Coffee/);
  await choose("Dairy", "Save · R30.00");
  await expectLines(["Coffee", 3000]);

  await press(page, /^1×.*Coffee/);
  expect(await key(sheet, "Dairy").getAttribute("aria-pressed")).toBe("false");
  await choose("Save · R30.00");
  await expectLines(["Coffee", 3000]);

  agent.handle("addLine", () => Promise.reject(new Error("Not now")));
  await press(page, /^1×.*Coffee/);
  // Oat adds R6.00 to R30.00. The same price on the button after the refusal shows that the choice
  // was kept.
  await choose(/^Oat/, "Save · R36.00");
  await page.getByText("Not now").waitFor();
  await key(sheet, "Save · R36.00").waitFor();
  await choose("Remove");
  await expectLines();
});

test("a set menu whose usual choices lie in one place is filled by tapping on there", async () => {
  const slots = ["COLA", "CHIPS", "MISC"].map((sku) => ({ name: sku, choose_from: { skus: [sku] } }));
  const products = testCatalog().products.map((each) => ({ ...each, price: 2000, open_price: undefined }));
  const catalog = testCatalog({ products, deals: [{ id: "menu", name: "Set menu", price: 4000, slots }] });
  const { page } = await openTill(app, { catalog });
  for (const name of ["Deals", /^Set menu/]) await press(page, name);
  // The place is measured once, so later taps hit whatever button has come to lie there.
  const tap = await finger(page, key(page, "Cola"));
  let taps = 0;
  for (; await key(page, /^Add deal/).isDisabled(); taps++) {
    await sleep(400);
    await tap(Date.now());
  }
  // The first tap on each further step comes too soon. Did every tap begin the rest anew, there would be a dozen.
  expect(taps).toBeLessThanOrEqual(9);
});

test("a deal is filled slot by slot, with options, an undo and a product that is sold out", async () => {
  const { agent, page, sheet, choose, expectLines } = await till();
  await press(page, "Deals");
  await press(page, /^Burger meal/);
  // Three presses on Egg make three and one less leaves two, booked as `2x +Egg`.
  await choose("Burger", "No Onion", /^Egg/, /^Egg/, /^2× Egg/, "One less Egg", "Choose · +R10.00");
  await choose("Coffee", "Choose", "Undo");
  await agent.run("setAvailability", { code: "COFFEE", available: false });
  // This name exists only once the page has heard of the sell-out, so the check waits for the
  // news.
  expect(await key(sheet, "Coffee Sold out").isDisabled()).toBe(true);
  expect(await key(sheet, /^Add deal/).isDisabled()).toBe(true);

  await choose("Cola");
  agent.delayMs = 700;
  await drum(page, "Add deal · R89.00", 1000);
  await expectLines(["Burger | No Onion | 2x +Egg\nCola", 8900]);
});
