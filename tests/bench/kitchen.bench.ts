// The kitchen display with 200 tickets on its board, on a processor four times slower than this one.
// The limits are what a cook notices, so unlike most they are times. Other work on the machine only ever
// adds to a time, so each figure is the median of the better half of its runs.
import { type Browser, type CDPSession, chromium, type Page } from "playwright-core";
import { minuteMs } from "#core";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import { StandInAgent } from "../stand-ins/store-agent.ts";
import { type Benchmark, median } from "./measure.ts";

const ticketCount = 200;
const frameMs = 1000 / 60;
const quietSeconds = 5;

/** Each order has one ticket on the board, and more that wait behind it. */
async function fillKitchen(agent: StandInAgent): Promise<void> {
  await agent.run("openDay");
  for (let n = 0; n < ticketCount; n++) {
    const promised_at = Date.now() + (5 + n) * minuteMs;
    const { order_id } = await agent.run("openOrder", { channel: "table", table: `${n}`, promised_at });
    const lines =
      n % 4 === 3
        ? [{ sku: "SD-WINGS" }, { sku: "SD-CHIPS" }]
        : [{ sku: "PZ-REG", add: ["olives"], remove: ["ham"] }, { sku: "PZ-MARG" }];
    for (const line of lines) await agent.run("addLine", { order_id, line });
    await agent.run("sendOrder", { order_id });
    if (n % 4 === 2) await agent.run("bumpTicket", { order_id, station: "make" });
  }
}

/** From the release of the first ticket, through the agent, to the end of the frame that lacks it. */
async function bumpMs(page: Page): Promise<number> {
  await page.waitForTimeout(600);
  const ticket = page.locator(".kds-ticket").first();
  const watch = await ticket.evaluateHandle((key) => ({
    shown: new Promise<number>((done, fail) => {
      key.addEventListener("pointerup", ({ timeStamp }) => {
        new MutationObserver((_, observer) => {
          if (key.isConnected) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => done(performance.now() - timeStamp)));
        }).observe(document.body, { childList: true, subtree: true });
      });
      setTimeout(() => fail(new Error("The ticket stayed")), 5000);
    }),
  }));
  const box = await ticket.boundingBox();
  if (!box) throw new Error("No ticket is on the board");
  await page.touchscreen.tap(box.x + 20, box.y + 20);
  return watch.evaluate(({ shown }) => shown);
}

interface TraceEvent {
  args?: { name?: string };
  pid: number;
  tid: number;
  /** Microseconds on the processor. */
  tdur?: number;
}

/** The page's longest task over one tick of the clock. Only one that outlasts a frame holds the next up. */
async function longestTaskMs(browser: Browser, page: Page): Promise<number> {
  // A finer trace would itself lengthen the tasks.
  await browser.startTracing(page, { categories: ["toplevel"] });
  await page.waitForTimeout(1200);
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(String(await browser.stopTracing()));
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid}:${tid}`;
  const pageThreads = traceEvents.filter(({ args }) => args?.name === "CrRendererMain").map(threadOf);
  const tasks = traceEvents.filter((event) => event.tdur && pageThreads.includes(threadOf(event)));
  if (tasks.length === 0) throw new Error("The trace shows no task of the page");
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}

/** The built script has no names left, but only the simulation has a function that reads this field. */
async function simulationSteps(devtools: CDPSession, during: () => Promise<unknown>): Promise<number> {
  await devtools.send("Profiler.startPreciseCoverage", { callCount: true });
  await during();
  const { result } = await devtools.send("Profiler.takePreciseCoverage");
  let calls = 0;
  for (const { url, functions } of result.filter((script) => script.url.startsWith("http"))) {
    const source = await (await fetch(url)).text();
    for (const { startOffset, endOffset, count } of functions.flatMap(({ ranges }) => ranges)) {
      if (source.slice(startOffset, endOffset).includes(".pauseMs")) calls += count;
    }
  }
  return calls;
}

async function undisturbed(runs: number, once: () => Promise<number>): Promise<number> {
  const samples: number[] = [];
  while (samples.length < runs) samples.push(await once());
  return median(samples.sort((a, b) => a - b).slice(0, Math.ceil(runs / 2)));
}

const kitchen: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const agent = await new StandInAgent({ role: "kds" }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await fillKitchen(agent);
    const page = await browser.newPage({ viewport: { width: 1920, height: 1080 }, hasTouch: true });
    await page.goto(`${app.origin}/kds?agent=${agent.port}`);
    await page.locator(".kds-ticket").first().waitFor();
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });

    const bump = await undisturbed(21, () => bumpMs(page));
    yield { name: "from a tap to the board without that ticket", value: bump, unit: "ms", atMost: 100 };
    const second = await undisturbed(11, () => longestTaskMs(browser, page));
    yield { name: "the longest task in a second of the clock", value: second, unit: "ms", atMost: frameMs };

    await devtools.send("Profiler.enable");
    if ((await simulationSteps(devtools, () => bumpMs(page).then(() => page.waitForTimeout(1000)))) === 0)
      throw new Error("No simulation was seen");
    const steps = await simulationSteps(devtools, () => page.waitForTimeout(quietSeconds * 1000));
    yield { name: `simulated in ${quietSeconds} quiet seconds`, value: steps, unit: "steps", atMost: 0 };
  } finally {
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default kitchen;
