// The web till after two years of a busy store against one after a month, in Chromium on the real database: a
// start and a press must cost nearly the same, in time and in memory.
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";
import { type BrowserContext, chromium, type Page } from "playwright-core";
import { dayMs, type EventEnvelope } from "#core";
import { restaurantLog, testCatalog } from "#core/testing";
import { findChromium } from "../../scripts/chromium.js";
import { buttonRestMs, key, middleOf, press } from "../e2e/cashier.ts";
import { serveRestaurant } from "../e2e/served-restaurant.ts";
import { signInToWebTill } from "../e2e/web-till-hands.ts";
import { type Benchmark, compare, selfTimed } from "./measure.ts";

const monthDays = 30;
const months = 24;
const ordersPerDay = 190;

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

  let pressedAt, openedAt;
  addEventListener("pointerdown", (event) => { pressedAt = event.timeStamp; }, true);
  const { get } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.get = function (key) {
    if (key === "catalog") openedAt ??= performance.now();
    return get.call(this, key);
  };
  const started = paintedOnce(() => document.querySelector("aside") && document.body.textContent.includes("Margherita"));

  window.startTime = async () => (await started) - openedAt;
  window.nextLineDelay = async () => {
    const lines = () => document.querySelector("aside .rows")?.textContent ?? "";
    const before = lines();
    return (await paintedOnce(() => lines() !== before)) - pressedAt;
  };
  const digits = (number) => String(number).padStart(13, "0");
  const monthLater = (json, months) => json
    .replace(/"(G?)0{12,13}(\\d{13})/g, (_, mark, id) => '"' + mark + digits(months).slice(mark.length) + id)
    .replace(/2024-\\d\\d-\\d\\d/g, (day) =>
      new Date(Date.parse(day) + months * ${monthDays * dayMs}).toISOString().slice(0, 10))
    .replace(/\\b17\\d{11}\\b/g, (time) => Number(time) + months * ${monthDays * dayMs})
    .replace(/"seq":(\\d+)/g, (_, seq) => '"seq":' + (Number(seq) + months * 1e6));
  window.parts = [];
  window.store = async (months) => {
    for (const json of parts) {
      const transaction = (await database()).transaction("events", "readwrite", { durability: "relaxed" });
      for (const event of JSON.parse(monthLater(json, months))) transaction.objectStore("events").put(event);
      await answerTo(transaction);
    }
  };
}`;

/** One month, and its last day open; the months before it are the same month again, each day closed. */
const month = restaurantLog({ days: monthDays + 1, ordersPerDay, office: true }).filter(
  // Kept until head office has counted them, and this one counts none.
  ({ type }) => type !== "AccountPosted",
);
const lastDay = month[month.length - 1]?.business_day;

async function store(page: Page, events: readonly EventEnvelope[], months: readonly number[]): Promise<void> {
  await page.evaluate("parts.length = 0");
  for (let from = 0; from < events.length; from += 10_000) {
    await page.evaluate(`parts.push(${JSON.stringify(JSON.stringify(events.slice(from, from + 10_000)))})`);
  }
  for (const month of months) await page.evaluate(`store(${month})`);
}

async function tillAfter(months: number, context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  page.setDefaultTimeout(600_000);
  await page.addInitScript(instruments);
  await page.goto("/till/?store=store-1");
  await signInToWebTill(page);
  const closed = month.filter(({ business_day }) => business_day !== lastDay);
  await store(page, closed, [...Array(months - 1).keys()]);
  await store(page, month, [months - 1]);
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

function starting(name: string, page: Page) {
  return selfTimed(name, async () => {
    await page.bringToFront();
    await page.goto("/till/");
    return page.evaluate<number>("startTime()");
  });
}

async function heapMegabytes(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize / 2 ** 20;
}

const webTill: Benchmark = async function* () {
  const restaurant = await serveRestaurant({ morning: false });
  restaurant.headOffice.edit(() => testCatalog());
  const folders: string[] = [];
  // Only a browser with a folder of its own keeps its databases on the disk.
  const browse = () => {
    const folder = mkdtempSync(join(tmpdir(), "korvu-bench-"));
    folders.push(folder);
    return chromium.launchPersistentContext(folder, {
      executablePath: findChromium(),
      baseURL: restaurant.origin,
      viewport: { width: 1280, height: 800 },
    });
  };
  const browsers = [await browse(), await browse()] as const;
  try {
    const [novice, veteran] = [await tillAfter(1, browsers[0]), await tillAfter(months, browsers[1])];
    yield await compare(
      pressing("from press to painted line after two years", veteran),
      pressing("after a month", novice),
      { atMost: 2, runs: 1 },
    );
    yield await compare(
      starting("from opening the store to the painted till after two years", veteran),
      starting("after a month", novice),
      { atMost: 1.5, runs: 1, rounds: 7 },
    );
    const [less, more] = [await heapMegabytes(novice), await heapMegabytes(veteran)];
    yield {
      name: `memory after two years (${Math.round(more)} MB) against a month (${Math.round(less)} MB)`,
      value: more / less,
      unit: "×",
      atMost: 1.5,
    };
  } finally {
    for (const browser of browsers) await browser.close();
    for (const folder of folders) rmSync(folder, { recursive: true });
    restaurant.close();
  }
};

export default webTill;
