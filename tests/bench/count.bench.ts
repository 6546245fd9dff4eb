// A full count of a thousand items on a slow till: how soon a typed digit shows, and what a sale on another
// till redraws.
import { setTimeout as sleep } from "node:timers/promises";
import { chromium, type Page } from "playwright-core";
import type { Catalog, StockItem } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import { press, pressUnfolding } from "../e2e/cashier.ts";
import type { Benchmark } from "./measure.ts";
import { msOnOldTablet, pageTools } from "./old-tablet.ts";

const items = 1000;
const digits = 21;

// As text, so that it reaches the page as it is written.
const probes = `{
  window.nextDigit = () => new Promise((resolve) => {
    addEventListener("input", () => painted().then(resolve), { once: true });
  });
  window.watchRows = () => {
    window.redrawn = new Set();
    new MutationObserver((changes) => {
      for (const { target, addedNodes } of changes) {
        const row = (target instanceof Element ? target : target.parentElement)?.closest("li, tr");
        for (const node of row ? [row] : addedNodes) redrawn.add(node);
      }
    }).observe(document.querySelector(".pane-list"), { subtree: true, childList: true, characterData: true, attributes: true });
  };
}`;

/**
 * The demo catalogue, filled up to 1000 items with made-up ones and given one full count request,
 * whose lines cover the first 500 items. Every twentieth made-up item also has a container weight.
 */
function largeStore(): Catalog {
  const more = Array.from(
    { length: items - demoCatalog.ingredients.length },
    (_, place): StockItem => ({
      code: `item-${place}`,
      name: `Item ${place}`,
      unit: "g",
      area: ["walkin", "freezer", "dry"][place % 3],
      packs: [{ name: "Bag", qty: 500 }],
      weigh: place % 20 === 0 ? { container_g: 200 } : undefined,
    }),
  );
  const ingredients = [...demoCatalog.ingredients, ...more];
  // Half filled in, so that a digit costs what it does in the middle of a count.
  const lines = ingredients.slice(0, items / 2).map(({ code }) => ({ code, qty: 1000 }));
  const count_requests = [{ id: "sheet", count_kind: "full", by: "Head office", lines }];
  return { ...demoCatalog, ingredients, inventory: { count_requests } };
}

/** Two digits a field, in fields all over the list. */
async function chooseField(page: Page, digit: number): Promise<void> {
  // An even digit moves to a new row, and an odd one goes into the field that is already chosen.
  // The rows are spread by share: digit 2 takes index 95, as 2 × 1000 / 21 is 95.2, and digit 20
  // takes index 952.
  if (digit % 2 === 0) {
    const row = page.locator(".tally > ul > li").nth(Math.floor((digit * items) / digits));
    await row.evaluate((blank) => blank.scrollIntoView({ block: "center" }));
    await row.locator(".tally-fields input").last().click();
  }
  await sleep(350);
  // The page must listen before the key is pressed, or the input event could be missed. `void`
  // keeps `evaluate` from waiting for a promise that only that key press can settle.
  await page.evaluate("void (window.shown = nextDigit())");
}

/** One can of cola, which is one stock item. */
async function rowsRedrawnBySale(page: Page, agent: StandInAgent): Promise<number> {
  // Starts from an empty set, in which a row counts once however often it changes. An observer
  // left from an earlier call adds to the same new set, so it counts no row twice.
  await page.evaluate("watchRows()");
  const { order_id } = await agent.run("openOrder");
  await agent.run("addLine", { order_id, line: { sku: "DR-COKE330" } });
  await agent.run("addPayment", { order_id, method: "cash" });
  await agent.run("sendOrder", { order_id });
  await agent.run("closeOrder", { order_id });
  // A fixed wait, because the right answer may be that nothing is redrawn, and no element shows
  // that.
  await sleep(3000);
  return page.evaluate<number>("redrawn.size");
}

const count: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const catalog = largeStore();
  const agent = await new StandInAgent({ catalog }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await agent.run("openDay");
    await agent.run("openShift");
    await agent.run("submitCount", {
      kind: "full",
      lines: catalog.ingredients.map(({ code }) => ({ code, qty: 1000 })),
    });
    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    // An init script runs only in documents that load after it was added, so both come before
    // `goto`.
    for (const script of [pageTools, probes]) await page.addInitScript(script);
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await pressUnfolding(page.locator(".topbar"), "Stock & cash");
    await press(page, /^Count sheet/);
    await page.locator(".tally").getByText("Mozzarella").waitFor();

    // Kept across calls, so that `chooseField` gets 0, 1, 2 and so on and can put two digits in a
    // field.
    let typed = 0;
    const typing = await msOnOldTablet(
      page,
      digits,
      () => chooseField(page, typed++),
      async () => {
        await page.keyboard.press("1");
        // The promise that `chooseField` left in the page. It settles after the input event, once
        // `painted()` has too.
        await page.evaluate("shown");
      },
    );
    yield { name: `typing a digit among ${items} items`, value: typing, unit: "ms", atMost: 50 };

    const counting = await rowsRedrawnBySale(page, agent);
    yield { name: "redrawn by a sale while counting", value: counting, unit: "rows", atMost: 0 };
    await page.getByText("Review count").click();
    await page.getByText("Submit to head office").waitFor();
    const reviewing = await rowsRedrawnBySale(page, agent);
    // One row is allowed here, so a sale that never arrived would pass with zero. While counting,
    // zero is the goal itself, and this check is what shows that sales reach the page.
    if (reviewing === 0) throw new Error("The sale did not reach the review");
    yield {
      name: "redrawn by the sale of one item in the review",
      value: reviewing,
      unit: "rows",
      atMost: 1,
    };
  } finally {
    // Reached also when a step throws or the caller stops taking results early.
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default count;
