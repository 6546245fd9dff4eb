// How long a slow kitchen display with 200 tickets on its board is busy with what a cook does and sees.
import { setTimeout as sleep } from "node:timers/promises";
import { type CDPSession, chromium, type Page } from "playwright-core";
import { minuteMs } from "#core";
import { StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { serveBuiltApp } from "../e2e/built-app.ts";
import type { Benchmark } from "./measure.ts";
import { msOnOldTablet, pageTools, tickOnOldTablet } from "./old-tablet.ts";

const ticketCount = 200;
/**
 * One frame at 60 a second, about 16.7 ms, which is the limit for a tick.
 */
const frameMs = 1000 / 60;
const fingerDownMs = 80;
const quietSeconds = 5;

// As text, so that it reaches the page as it is written.
const finger = `{
  let ticket;
  const middleOf = (each) => {
    const { left, top, width, height } = each.getBoundingClientRect();
    return { x: left + width / 2, y: top + height / 2 };
  };
  const isInSight = (each) => {
    const { x, y } = middleOf(each);
    return each.contains(document.elementFromPoint(x, y));
  };
  // With none left in sight, the columns close up, and then rest for half a second.
  let place;
  let restsSince;
  window.chooseTicket = () => {
    ticket = [...document.querySelectorAll(".kds-ticket:not(.gone)")].find(isInSight);
    const { x, y } = ticket ? middleOf(ticket) : {};
    if (place !== x + "," + y) restsSince = performance.now();
    place = x + "," + y;
    return ticket !== undefined && performance.now() - restsSince > 700;
  };
  window.ticketPlace = () => middleOf(ticket);

  window.nextBump = () => new Promise((resolve, reject) => {
    new MutationObserver((_, observer) => {
      if (!ticket.matches(".gone")) return;
      observer.disconnect();
      painted().then(resolve);
    }).observe(ticket, { attributeFilter: ["class"] });
    setTimeout(reject, 5000, new Error("The ticket stayed"));
  });
}`;

/** Each order has one ticket on the board, and more that wait behind it. */
async function fillKitchen(agent: StandInAgent): Promise<void> {
  await agent.run("openDay");
  for (let n = 0; n < ticketCount; n++) {
    // Each order is due a minute after the one before: order 0 in 5 minutes, order 199 in 204.
    const promised_at = Date.now() + (5 + n) * minuteMs;
    const { order_id } = await agent.run("openOrder", { channel: "table", table: `${n}`, promised_at });
    // Orders 3, 7, 11 and so on hold two sides; the other three in four hold two pizzas, one of
    // them changed.
    const lines =
      n % 4 === 3
        ? [{ sku: "SD-WINGS" }, { sku: "SD-CHIPS" }]
        : [{ sku: "PZ-REG", add: ["olives"], remove: ["ham"] }, { sku: "PZ-MARG" }];
    for (const line of lines) await agent.run("addLine", { order_id, line });
    await agent.run("sendOrder", { order_id });
    // Orders 2, 6, 10 and so on, 50 of the 200, have already been bumped at this station.
    if (n % 4 === 2) await agent.run("bumpTicket", { order_id, station: "make" });
  }
}

/**
 * Leaves the finger down on the ticket that the page chose, so each call needs a releaseTicket
 * after it. The board must have come to rest first, or the point read here could belong to another
 * ticket by the time of the touch.
 */
async function touchTicket(page: Page, devtools: CDPSession): Promise<void> {
  await page.waitForFunction("chooseTicket()");
  const finger = await page.evaluate<{ x: number; y: number }>("ticketPlace()");
  // Must come before the touch, so that the observer is there when the ticket's class changes. The
  // `void` keeps evaluate from waiting for the promise, which stays on the window for
  // releaseTicket.
  await page.evaluate("void (window.bumped = nextBump())");
  await devtools.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [finger] });
  await sleep(fingerDownMs);
}

/** Through the agent, to the end of the frame that lacks the ticket. */
async function releaseTicket(page: Page, devtools: CDPSession): Promise<void> {
  await devtools.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  // Evaluating the stored promise waits for it. If the ticket has not gone within 5 seconds of
  // nextBump, this throws and ends the benchmark.
  await page.evaluate("bumped");
}

/** The built script has no names left, but only the simulation has a function that reads this field. */
async function simulationSteps(devtools: CDPSession, during: () => Promise<unknown>): Promise<number> {
  // Starting resets the counters, so calls from before `during` do not count. Needs
  // Profiler.enable to have been sent.
  await devtools.send("Profiler.startPreciseCoverage", { callCount: true });
  await during();
  const { result } = await devtools.send("Profiler.takePreciseCoverage");
  let calls = 0;
  // Scripts put in by the benchmark itself have no http address, and could not be fetched below.
  for (const { url, functions } of result.filter((script) => script.url.startsWith("http"))) {
    const source = await (await fetch(url)).text();
    for (const { startOffset, endOffset, count } of functions.flatMap(({ ranges }) => ranges)) {
      // The offsets point into the served text. A function around the one that reads the field
      // matches too, so one step can count more than once; both callers only compare the sum with
      // zero.
      if (source.slice(startOffset, endOffset).includes(".pauseMs")) calls += count;
    }
  }
  return calls;
}

const kitchen: Benchmark = async function* () {
  const app = await serveBuiltApp();
  const agent = await new StandInAgent({ role: "kds" }).start();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await fillKitchen(agent);
    const page = await browser.newPage({ viewport: { width: 1920, height: 1080 }, hasTouch: true });
    // Both must be in place before the page's own scripts run, as pageTools replaces setInterval
    // and the clocks that those use. nextBump in turn calls painted from pageTools.
    for (const script of [pageTools, finger]) await page.addInitScript(script);
    await page.goto(`${app.origin}/kds?agent=${agent.port}`);
    await page.locator(".kds-ticket").first().waitFor();
    const devtools = await page.context().newCDPSession(page);

    // Only releaseTicket is timed; the wait for a resting board and the 80 ms of the finger belong
    // to the preparation. Of 21 samples the lower quartile is the sixth quickest. Every run uses
    // up a ticket, so the board must hold more than 21.
    const bump = await msOnOldTablet(
      page,
      21,
      () => touchTicket(page, devtools),
      () => releaseTicket(page, devtools),
    );
    yield {
      name: "bumping a ticket, from the tap to the board without it",
      value: bump,
      unit: "ms",
      atMost: 100,
    };

    await devtools.send("Profiler.enable");
    // Proves that the search by field name still finds the simulation in the built script. Without
    // it, a renamed field would give 0 steps below and pass unnoticed.
    if (
      (await simulationSteps(devtools, async () => {
        await touchTicket(page, devtools);
        await releaseTicket(page, devtools);
        // Steps that follow the bump within this second fall into this count and not into the
        // quiet one.
        await sleep(1000);
      })) === 0
    )
      throw new Error("No simulation was seen");
    const steps = await simulationSteps(devtools, () => page.waitForTimeout(quietSeconds * 1000));
    yield { name: `simulated in ${quietSeconds} quiet seconds`, value: steps, unit: "steps", atMost: 0 };

    // Last: it puts the page's clock ahead, by which taps are judged.
    const tick = await tickOnOldTablet(page);
    yield {
      name: "a tick of the clock, which must fit into a frame",
      value: tick,
      unit: "ms",
      atMost: frameMs,
    };
  } finally {
    // Runs also when a step above throws or the consumer stops reading early, so no browser or
    // server outlives the benchmark.
    await browser.close();
    agent.goAway();
    app.stop();
  }
};

export default kitchen;
