// How much script a till fetches before it can sell: all that a page bound to an agent asks for,
// but for what it fetches ahead while idle.
import { gzipSync } from "node:zlib";
import { chromium } from "playwright-core";
import { sumBy } from "#core";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import type { Benchmark } from "./measure.ts";

const quietMs = 1000;

const firstLoad: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const agent = await new StandInAgent().start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await agent.run("openDay");
    const page = await browser.newPage();
    await page.addInitScript("window.requestIdleCallback = () => 0");
    const scripts: Promise<Buffer>[] = [];
    page.on("response", (response) => {
      if (response.request().resourceType() === "script") scripts.push(response.body());
    });
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await page.locator(".tile").first().waitFor();
    // What the drawn till asks for in turn counts too.
    for (let seen = 0; seen < scripts.length; ) {
      seen = scripts.length;
      await page.waitForTimeout(quietMs);
    }
    const bytes = sumBy(await Promise.all(scripts), (script) => gzipSync(script).length);
    yield {
      name: "compressed script in the till's first load",
      value: bytes / 1000,
      unit: "KB",
      atMost: 160,
    };
  } finally {
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default firstLoad;
