// The web till on a long log, in Chromium on the real database: a press must not cost more than on a short one,
// and a start not much more than reading the log.
import { setTimeout as sleep } from "node:timers/promises";
import { type Browser, chromium, type Page } from "playwright-core";
import type { EventEnvelope } from "#core";
import { restaurantLog, testCatalog } from "#core/testing";
import { findChromium } from "../../scripts/chromium.js";
import { buttonRestMs, key, middleOf, press } from "../e2e/cashier.ts";
import { serveRestaurant } from "../e2e/served-restaurant.ts";
import { signInToWebTill } from "../e2e/web-till-hands.ts";
import { type Benchmark, compare, selfTimed } from "./measure.ts";

const eventsAtStart = 100_000;

// As text, so that it reaches the page as it is written.
const instruments = `{
  const painted = () => new Promise((resolve) => requestAnimationFrame(() => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => resolve(performance.now());
    port2.postMessage(0);
  }));
  const paintedOnce = (holds) => new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!holds()) return;
      observer.disconnect();
      resolve(painted());
    });
    observer.observe(document, { subtree: true, childList: true, characterData: true });
  });
  const answerTo = (request) => new Promise((resolve, reject) => {
    request.onsuccess = request.oncomplete = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  const database = () => answerTo(indexedDB.open("korvu-webtill-till"));

  let pressedAt, readAt;
  addEventListener("pointerdown", (event) => { pressedAt = event.timeStamp; }, true);
  const { getAll } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.getAll = function () {
    if (this.name === "events") readAt = performance.now();
    return getAll.call(this);
  };
  const started = paintedOnce(() => document.querySelector("aside") && document.body.textContent.includes("Margherita"));

  window.startTime = async () => (await started) - readAt;
  window.readTime = async () => {
    await answerTo((await database()).transaction("events").objectStore("events").getAll());
    return performance.now() - readAt;
  };
  window.nextLineDelay = async () => {
    const lines = () => document.querySelector("aside .rows")?.textContent ?? "";
    const before = lines();
    return (await paintedOnce(() => lines() !== before)) - pressedAt;
  };
  window.store = async (json) => {
    const transaction = (await database()).transaction("events", "readwrite");
    for (const event of JSON.parse(json)) transaction.objectStore("events").put(event);
    await answerTo(transaction);
  };
}`;

async function tillWith(browser: Browser, baseURL: string, log: readonly EventEnvelope[]): Promise<Page> {
  const page = await browser.newPage({ baseURL, viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(120_000);
  await page.addInitScript(instruments);
  await page.goto("/till/?store=store-1");
  await signInToWebTill(page);
  for (let from = 0; from < log.length; from += 10_000) {
    await page.evaluate(`store(${JSON.stringify(JSON.stringify(log.slice(from, from + 10_000)))})`);
  }
  await page.reload();
  await press(page, "Start shift");
  await press(page, /^Drinks/);
  return page;
}

function pressing(name: string, page: Page) {
  return selfTimed(name, async () => {
    await page.bringToFront();
    const { x, y } = await middleOf(key(page, /^Cola/));
    await sleep(buttonRestMs);
    const delay = page.evaluate<number>("nextLineDelay()");
    await page.mouse.click(x, y);
    return delay;
  });
}

const webTill: Benchmark = async function* () {
  const restaurant = await serveRestaurant({ morning: false });
  restaurant.headOffice.edit(() => testCatalog());
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const longLog = restaurantLog({ days: 101, ordersPerDay: 100 });
    if (longLog.length < eventsAtStart) throw new Error(`The log has only ${longLog.length} events`);
    const short = await tillWith(browser, restaurant.origin, restaurantLog({ days: 1, ordersPerDay: 100 }));
    const long = await tillWith(browser, restaurant.origin, longLog);
    yield await compare(
      pressing("from press to painted line with 10,100 orders", long),
      pressing("with 100", short),
      { atMost: 2, runs: 1 },
    );

    const timeOf = (path: string, stopwatch: string) => async () => {
      await long.goto(path);
      return long.evaluate<number>(stopwatch);
    };
    yield await compare(
      selfTimed(
        `from the first read to the painted till on ${longLog.length} events`,
        timeOf("/till/", "startTime()"),
      ),
      selfTimed("reading them", timeOf("/time", "readTime()")),
      { atMost: 4, runs: 1, rounds: 5 },
    );
  } finally {
    await browser.close();
    restaurant.close();
  }
};

export default webTill;
