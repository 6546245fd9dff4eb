// The kitchen display with 200 tickets on its board, on a processor four times slower than this one.
// The limits are what a cook notices, so unlike most they are times, by the clock on the wall.
import { setTimeout as sleep } from "node:timers/promises";
import { type CDPSession, chromium, type Page } from "playwright-core";
import { minuteMs } from "#core";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import { type Benchmark, median } from "./measure.ts";

const ticketCount = 200;
const frameMs = 1000 / 60;
const fingerDownMs = 80;
const quietSeconds = 5;

// `nextFrame` resolves when the coming frame has been laid out and painted, with the time that this took.
// `nextTick` gives the clock's script and its frame together: if they fit into a frame, none is ever late.
// As text, so that it reaches the page as it is written.
const stopwatch = `{
  const nextFrame = () => new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    let start;
    port1.onmessage = () => resolve(performance.now() - start);
    requestAnimationFrame(() => {
      start = performance.now();
      port2.postMessage(0);
    });
  });

  let reportTick;
  const everyMs = setInterval;
  setInterval = (work, ms) => everyMs(() => {
    const age = () => document.querySelector(".kds-age")?.textContent;
    const before = age();
    const start = performance.now();
    work();
    const script = performance.now() - start;
    if (age() !== before) nextFrame().then((frame) => reportTick?.(script + frame));
  }, ms);
  window.nextTick = () => new Promise((resolve, reject) => {
    reportTick = resolve;
    setTimeout(reject, 5000, new Error("No age changed"));
  });

  let ticket;
  const middleOf = (each) => {
    const { left, top, width, height } = each.getBoundingClientRect();
    return { x: left + width / 2, y: top + height / 2 };
  };
  const isInSight = (each) => {
    const { x, y } = middleOf(each);
    return each.contains(document.elementFromPoint(x, y));
  };
  window.chooseTicket = () => {
    ticket = [...document.querySelectorAll(".kds-ticket:not(.gone)")].find(isInSight);
    return ticket !== undefined;
  };
  window.ticketPlace = () => middleOf(ticket);

  window.nextBump = () => new Promise((resolve, reject) => {
    ticket.addEventListener("pointerup", ({ timeStamp }) => {
      new MutationObserver((_, observer) => {
        if (!ticket.matches(".gone")) return;
        observer.disconnect();
        nextFrame().then(() => resolve(performance.now() - timeStamp));
      }).observe(ticket, { attributeFilter: ["class"] });
    });
    setTimeout(reject, 5000, new Error("The ticket stayed"));
  });
}`;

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
async function bumpMs(page: Page, devtools: CDPSession): Promise<number> {
  // With none left in sight, the columns close up, and then rest for half a second.
  await page.waitForFunction("chooseTicket()");
  await sleep(700);
  const finger = await page.evaluate<{ x: number; y: number }>("ticketPlace()");
  const shown = page.evaluate<number>("nextBump()");
  await devtools.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [finger] });
  await sleep(fingerDownMs);
  await devtools.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  return shown;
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

async function medianOf(runs: number, once: () => Promise<number>): Promise<number> {
  const samples: number[] = [];
  while (samples.length < runs) samples.push(await once());
  return median(samples);
}

const kitchen: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const agent = await new StandInAgent({ role: "kds" }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await fillKitchen(agent);
    const page = await browser.newPage({ viewport: { width: 1920, height: 1080 }, hasTouch: true });
    await page.addInitScript(stopwatch);
    await page.goto(`${app.origin}/kds?agent=${agent.port}`);
    await page.locator(".kds-ticket").first().waitFor();
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });

    const bump = await medianOf(21, () => bumpMs(page, devtools));
    yield { name: "from a tap to the board without that ticket", value: bump, unit: "ms", atMost: 100 };
    const tick = await medianOf(15, () => page.evaluate<number>("nextTick()"));
    yield {
      name: "a tick of the clock, script and frame together",
      value: tick,
      unit: "ms",
      atMost: frameMs,
    };

    await devtools.send("Profiler.enable");
    if (
      (await simulationSteps(devtools, () =>
        bumpMs(page, devtools).then(() => page.waitForTimeout(1000)),
      )) === 0
    )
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
