// How long a slow till is busy with each second of a floor plan with 80 seated tables.
import { chromium } from "playwright-core";
import { type FloorTable, minuteMs } from "#core";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import type { Benchmark } from "./measure.ts";
import { pageTools, tickOnOldTablet } from "./old-tablet.ts";

const frameMs = 1000 / 60;
/** The tables are seated this far apart, as on a real evening, so that their minutes turn at different ticks. */
const seatingGapMs = minuteMs + 750;

/**
 * Ten to a row, so the last table, `T80`, stands at x 9 and y 7.
 */
const tables: FloorTable[] = Array.from({ length: 80 }, (_, n) => ({
  id: `T${n + 1}`,
  seats: 4,
  x: n % 10,
  y: Math.floor(n / 10),
}));

const floor: Benchmark = async function* () {
  const app = await serveBuiltApp();
  // How far the agent's clock is behind when the first table is seated: 80 gaps of a minute and
  // 750 ms, which make 81 minutes.
  let behindMs = tables.length * seatingGapMs;
  const startedAt = Date.now();
  const agent = await new StandInAgent({
    // During the seating the clock stands still between two steps of `behindMs`. Once that has
    // come down to zero, the agent runs on real time, which the ticking page needs.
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
      // Lowered only after the table has its order and line, so both carry the same time. The last
      // table is seated one gap before `startedAt`.
      behindMs -= seatingGapMs;
    }

    const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
    await page.addInitScript(pageTools);
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await page.getByRole("button", { name: "Tables", exact: true }).click();
    // Waits for the eightieth seated table, so that the tick is not measured on a half-drawn
    // floor.
    await page
      .locator(".tbl-seated")
      .nth(tables.length - 1)
      .waitFor();
    yield {
      name: "a tick of the clock, which must fit into a frame",
      value: await tickOnOldTablet(page),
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
