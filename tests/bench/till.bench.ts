// How long a slow till is busy with a product's line in a full day, from the press to the frame that shows it.
import { setTimeout as sleep } from "node:timers/promises";
import { chromium, type Page } from "playwright-core";
import type { CommandArgs, CommandName, StoreEvent } from "#core";
import { TestTill } from "#core/testing";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { upsell } from "../../demo/store/upsell.ts";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import { key, press } from "../e2e/cashier.ts";
import type { Benchmark } from "./measure.ts";
import { msOnOldTablet, pageTools } from "./old-tablet.ts";

const orders = 300;
const stillInKitchen = 20;
const presses = 21;
const products = [/^Garlic Bread/, /^Chips/, /^Wings/];

// Resolves when the order's next change of lines has been painted. As text, so that it reaches the page as it is written.
const nextLine = `
  window.nextLine = () => new Promise((resolve) => {
    const lines = () => document.querySelector("aside .rows")?.textContent ?? "";
    const before = lines();
    const observer = new MutationObserver(() => {
      if (lines() === before) return;
      observer.disconnect();
      painted().then(resolve);
    });
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
  });
`;

/** The log of a day that ends now, with its latest orders still in the kitchen. */
function busyDay(): StoreEvent[] {
  const log: StoreEvent[] = [];
  const counter = new TestTill(demoCatalog, {});
  const run = (name: CommandName, args?: CommandArgs) => log.push(...counter.run(name, args));
  const pizza = demoCatalog.products.find(({ kind }) => kind === "pizza");
  // Each command takes a second of its clock, and an order ten commands.
  counter.now = Date.now() - orders * 10_000;
  run("openDay");
  run("openShift");
  for (let left = orders; left > 0; left--) {
    run("openOrder");
    const order_id = Object.keys(counter.state.orders).pop();
    run("addLine", { order_id, line: { sku: pizza?.sku, size: "L" } });
    run("addLine", { order_id, line: { sku: "SD-CHIPS" } });
    run("addPayment", { order_id, method: "cash" });
    run("sendOrder", { order_id });
    run("closeOrder", { order_id });
    if (left <= stillInKitchen) continue;
    const open = counter.state.tickets.filter(({ bumped }) => !bumped);
    for (const { station } of open) run("bumpTicket", { order_id, station });
  }
  return log;
}

async function aimAt(page: Page, product: RegExp) {
  const tile = await key(page, product).boundingBox();
  if (!tile) throw new Error(`No tile reads ${product}`);
  await sleep(350);
  await page.evaluate("void (window.shown = nextLine())");
  return tile;
}

const till: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const suggesting = { ...upsell, cfg: { ...upsell.cfg, holdout_pct: 0 } };
  const catalog = { ...demoCatalog, hq: { ...demoCatalog.hq, upsell: suggesting } };
  const agent = await new StandInAgent({ log: busyDay(), catalog }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    for (const script of [pageTools, nextLine]) await page.addInitScript(script);
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await press(page, "Sides");
    await page.getByLabel("Customer phone number or name").waitFor();

    let pressed = 0;
    const adding = await msOnOldTablet(
      page,
      presses,
      () => aimAt(page, products[pressed++ % products.length] ?? /^Chips/),
      async ({ x, y }) => {
        await page.mouse.click(x + 20, y + 20);
        await page.evaluate("shown");
      },
    );
    const name = `adding a line, ${orders} orders, suggestions on`;
    yield { name, value: adding, unit: "ms", atMost: 50 };
  } finally {
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default till;
