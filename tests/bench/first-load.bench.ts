// What a till fetches before it can sell: all that a page bound to an agent asks for, but for what it fetches
// ahead while idle. On a slow line it waits for its requests, and for each wave of those that others ask for.
import { setTimeout as sleep } from "node:timers/promises";
import { gzipSync } from "node:zlib";
import { chromium } from "playwright-core";
import { sumBy } from "#core";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import type { Benchmark } from "./measure.ts";

/** The time of a request's way there and back. Far longer than the page takes to ask for what it knows of. */
const lineMs = 1500;

const firstLoad: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const agent = await new StandInAgent().start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await agent.run("openDay");
    const page = await browser.newPage();
    await page.addInitScript("window.requestIdleCallback = () => 0");
    const scripts: Promise<Buffer>[] = [];
    const requestedAt: number[] = [];
    page.on("response", (response) => {
      if (response.request().resourceType() === "script") scripts.push(response.body());
    });
    await page.route(`${app.origin}/**`, async (route) => {
      requestedAt.push(Date.now());
      await sleep(lineMs);
      await route.continue();
    });
    await page.goto(`${app.origin}/?agent=${agent.port}`);
    await page.locator(".tile").first().waitFor();
    // What the drawn till asks for in turn counts too.
    for (let seen = 0; seen < requestedAt.length; ) {
      seen = requestedAt.length;
      await page.waitForTimeout(2 * lineMs);
    }
    const bytes = sumBy(await Promise.all(scripts), (script) => gzipSync(script).length);
    yield {
      name: "compressed script in the till's first load",
      value: bytes / 1000,
      unit: "KB",
      atMost: 155,
    };
    yield { name: "requests for that", value: requestedAt.length, unit: "files", atMost: 20 };
    const waves = requestedAt.filter((at, place) => at - (requestedAt[place - 1] ?? 0) > lineMs / 2).length;
    yield { name: "one after another", value: waves, unit: "waves", atMost: 3 };
  } finally {
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default firstLoad;
