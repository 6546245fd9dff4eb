// The floor plan with 80 seated tables, on a processor four times slower than this one.
import { chromium } from "playwright-core";
import { type FloorTable, minuteMs } from "#core";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import { type Benchmark, median } from "./measure.ts";

const frameMs = 1000 / 60;
const ticks = 9;
/** The tables are seated this far apart, as on a real evening, so that their minutes turn at different ticks. */
const seatingGapMs = minuteMs + 750;

const tables: FloorTable[] = Array.from({ length: 80 }, (_, n) => ({
  id: `T${n + 1}`,
  seats: 4,
  x: n % 10,
  y: Math.floor(n / 10),
}));

// `nextTick` gives the script and the frame of the next tick that changes a table's minutes.
// As text, so that it reaches the page as it is written.
const stopwatch = `{
  let reportTick;
  const everyMs = setInterval;
  setInterval = (work, ms) => everyMs(() => {
    const plan = () => document.querySelector(".rooms")?.textContent;
    const before = plan();
    const start = performance.now();
    work();
    const script = performance.now() - start;
    if (plan() === before) return;
    requestAnimationFrame(() => {
      const frameStart = performance.now();
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => reportTick?.(script + performance.now() - frameStart);
      port2.postMessage(0);
    });
  }, ms);
  window.nextTick = () => new Promise((resolve, reject) => {
    reportTick = resolve;
    setTimeout(reject, 5000, new Error("No table's minutes changed"));
  });
}`;

const floor: Benchmark = async function* () {
  const app = await serveBuiltApp();
  let behindMs = tables.length * seatingGapMs;
  const startedAt = Date.now();
  const agent = await new StandInAgent({
    now: () => (behindMs > 0 ? startedAt - behindMs : Date.now()),
  }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const { catalog } = agent.store;
    agent.store.publish({ ...catalog, hq: { ...catalog.hq, floor: { tables } } });
    await agent.run("openDay");
    await agent.run("openShift", { float: 0 });
    for (const { id } of tables) {
      const { order_id } = await agent.run("openOrder", { channel: "table", table: id, guests: 3 });
      await agent.run("addLine", { order_id, line: { sku: "SD-CHIPS" } });
      behindMs -= seatingGapMs;
    }

    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    await page.addInitScript(stopwatch);
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await page.getByRole("button", { name: "Tables", exact: true }).click();
    await page
      .locator(".tbl-seated")
      .nth(tables.length - 1)
      .waitFor();
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });

    const samples: number[] = [];
    while (samples.length < ticks) samples.push(await page.evaluate<number>("nextTick()"));
    yield {
      name: "a tick of the clock, script and frame together",
      value: median(samples),
      unit: "ms",
      atMost: frameMs,
    };
  } finally {
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default floor;
