// How long a product's line takes to show once the agent has answered, on a slow till in a full day.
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
import { type Benchmark, median } from "./measure.ts";

const orders = 300;
const stillInKitchen = 20;
const presses = 21;

// From the last answer before the order's lines change, to the end of the frame that paints them.
// As text, so that it reaches the page as it is written.
const stopwatch = `{
  let answeredAt;
  WebSocket = class extends WebSocket {
    constructor(...args) {
      super(...args);
      this.addEventListener("message", (event) => {
        if (event.data.startsWith('{"t":"ack"')) answeredAt = event.timeStamp;
      });
    }
  };
  window.nextLineDelay = () => new Promise((resolve) => {
    const lines = () => document.querySelector("aside .rows")?.textContent ?? "";
    const before = lines();
    const observer = new MutationObserver(() => {
      if (lines() === before) return;
      observer.disconnect();
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => resolve(performance.now() - answeredAt);
        port2.postMessage(0);
      });
    });
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
  });
}`;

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

async function lineDelay(page: Page, product: RegExp): Promise<number> {
  const tile = await key(page, product).boundingBox();
  if (!tile) throw new Error(`No tile reads ${product}`);
  await sleep(350);
  const delay = page.evaluate<number>("nextLineDelay()");
  await page.mouse.click(tile.x + 20, tile.y + 20);
  return delay;
}

const till: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const suggesting = { ...upsell, cfg: { ...upsell.cfg, holdout_pct: 0 } };
  const catalog = { ...demoCatalog, hq: { ...demoCatalog.hq, upsell: suggesting } };
  const agent = await new StandInAgent({ log: busyDay(), catalog }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    await page.addInitScript(stopwatch);
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await press(page, "Sides");
    await page.getByLabel("Customer phone number or name").waitFor();
    await (await page.context().newCDPSession(page)).send("Emulation.setCPUThrottlingRate", { rate: 4 });

    const delays: number[] = [];
    while (delays.length < presses) {
      for (const product of [/^Garlic Bread/, /^Chips/, /^Wings/])
        delays.push(await lineDelay(page, product));
    }
    const name = `from the agent's answer to the painted line, ${orders} orders, suggestions on, a 4× slower processor`;
    yield { name, value: median(delays), unit: "ms", atMost: 50 };
  } finally {
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default till;
