// The demo restaurant's boards with nobody near: for a week, without the internet, and as a wall whose clocks differ.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { type BoardHealthReport, type BoardRegion, type Catalog, dayMs, hourMs, minuteMs } from "#core";
import { useApp } from "./harness.ts";

const app = useApp();
const television = { viewport: { width: 960, height: 540 } };

/**
 * Gives undefined while the page has not set the function up yet, so callers can poll from the
 * first moment. Only the first report is read.
 */
const health = (page: Page) =>
  page.evaluate<BoardHealthReport | undefined>("window.__korvuBoardHealth?.()[0]");
/**
 * The list has to match in full, in this order. One more or one fewer entry keeps the poll
 * waiting.
 */
const allCached = (page: Page) =>
  expect.poll(() => health(page)).toMatchObject({ ready: ["standing", "feast-week"] });

/** Adds a screen "test" of its own regions to the store's boards. */
function withScreen(catalog: Catalog, regions: BoardRegion[]): Catalog {
  const { boards } = catalog.hq ?? {};
  const screen = { store: "store-1", screen: "test", layout_def: { id: "test", regions } };
  // Adds to the screens already there and does not look for an older "test". Whoever sets that
  // screen a second time has to empty the list first.
  return {
    ...catalog,
    hq: { ...catalog.hq, boards: { ...boards, screens: [...(boards?.screens ?? []), screen] } },
  };
}

/**
 * One name makes the id, the file and the address, so a test can catch the request for it by that
 * name.
 */
function image(name: string): BoardRegion {
  return {
    id: name,
    kind: "image",
    src: { file: `${name}.webp`, url: `/media/${name}.webp`, mime: "image/webp" },
  };
}

test("two screens of a wall whose clocks are minutes apart play in step, and report it", async () => {
  const restaurant = await app.restaurant();
  async function screen(id: string, aheadMs: number): Promise<Page> {
    const device = await app.device(television);
    // Runs before the page's own scripts, so the board never sees the real time. The true clock is
    // kept as trueNow, to compare both pages by later. The braces keep the helper constant out of
    // the page's globals.
    await device.addInitScript(
      `{ const now = Date.now; window.trueNow = now; Date.now = () => now() + ${aheadMs}; }`,
    );
    return app.open(`/board?screen=${id}`, device);
  }
  // One clock is 420,300 ms fast and the other 180,000 ms slow, so the two screens are a little
  // over ten minutes apart.
  const ahead = { "wall-left": 7 * minuteMs + 300, "wall-right": -3 * minuteMs };
  const pages = await Promise.all(Object.entries(ahead).map(([id, ms]) => screen(id, ms)));

  for (const [id, ms] of Object.entries(ahead)) {
    // The offset is what corrects the clock, so its sign is the opposite: about -420,300 for the
    // left screen and 180,000 for the right. A precision of -2 allows just under 50 ms either way.
    await expect
      .poll(() => restaurant.boardHealth.get(id), { timeout: 70_000 })
      .toMatchObject({
        wall: "dining-room",
        errors_1h: 0,
        clock: { source: "till", offset: expect.closeTo(-ms, -2) },
      });
  }
  // A busy machine may drop frames at any one change, so changes are watched until one was seen on time.
  const nextChange = `new Promise((resolve) => {
    const scene = () => __korvuBoardHealth()[0].scene, first = scene();
    const look = () => (scene() === first ? setTimeout(look) : resolve(trueNow()));
    look();
  })`;
  async function apart(): Promise<number> {
    // Both pages are watched at once, and each answers with the true time at which its scene
    // changed. The shifted clocks would put minutes between them.
    const [left = 0, right = 0] = await Promise.all(pages.map((page) => page.evaluate<number>(nextChange)));
    return Math.abs(left - right);
  }
  // A watch that starts between the two changes compares different ones and gives a large gap. The
  // poll then watches the next round.
  await expect.poll(apart, { timeout: 70_000 }).toBeLessThan(100);
});

test("the board marks what is sold out, and restarted days later without the internet or its till it plays its copies", async () => {
  const restaurant = await app.restaurant({ signedIn: false });
  restaurant.headOffice.edit((catalog) => withScreen(catalog, [image("poster")]));
  const device = await app.device(television);
  const page = await app.open("/board", device);
  await restaurant.agent.run("setAvailability", { code: "PZ-MARG", available: false });
  await page.getByRole("article").filter({ hasText: "Margherita" }).getByText("Sold out").waitFor();
  // The copies must be complete before the connection is cut, or there would be nothing to play
  // from.
  await allCached(page);

  restaurant.headOffice.internet = "gone";
  // With media refused, a picture can only come from what the device has kept, which is why the
  // checks below look for a blob: address.
  await device.route("**/media/*", (request) => request.abort());
  // Takes effect at the next navigation, not on the page now open, so the board wakes up five days
  // later.
  await device.addInitScript(`{ const now = Date.now; Date.now = () => now() + ${5 * dayMs}; }`);
  restaurant.agent.silent = true;
  await page.goto("/board?screen=test");
  await page.getByTitle("Showing the last menu received").waitFor();
  await page.locator("[data-state=shown] img[src^='blob:']").waitFor();
  restaurant.agent.silent = false;
  await page.reload();
  await page.locator("[data-state=shown] img[src^='blob:']").waitFor();
  // The till answers again but media is still refused, so a full list means that the restart did
  // not throw the copies away.
  await allCached(page);
});

test("a slide whose file is broken or stalls is passed over, and when all are, the board does not spin", async () => {
  const restaurant = await app.restaurant();
  const sides: BoardRegion = { id: "sides", kind: "category", ref: "sides" };
  // Each would stay for ten minutes if it got its turn, so a board that waits on one of them would
  // keep the sides from showing for that long.
  const hopeless = ["missing", "garbled"].map((name) => ({ ...image(name), dwell_s: 600 }));
  restaurant.headOffice.edit((catalog) =>
    withScreen(catalog, [...hopeless, { ...image("stalled"), dwell_s: 600 }, sides]),
  );
  const device = await app.device(television);
  // The request succeeds and claims to be a picture, but the two letters in it cannot be decoded.
  await device.route("**/garbled.webp", (request) =>
    request.fulfill({ contentType: "image/webp", body: "no" }),
  );
  // Neither answers nor refuses, so the request hangs.
  await device.route("**/stalled.webp", () => {});
  const page = await app.open("/board?screen=test", device);
  await page.getByText("Garlic Bread").waitFor();

  restaurant.headOffice.edit((catalog) => {
    // Empties the screens so that "test" is not listed twice. This time no playable slide is left.
    const boards = { ...catalog.hq?.boards, screens: [] };
    return withScreen({ ...catalog, hq: { ...catalog.hq, boards } }, hopeless);
  });
  await page.locator("[data-state=failed]").getByText("Korvu Demo Pizza").waitFor();
  const [before, since] = [(await health(page))?.errors_1h ?? 0, Date.now()];
  await expect.poll(async () => (await health(page))?.errors_1h).toBeGreaterThan(before + 8);
  // At least nine more errors were counted, and they must have taken over three seconds, a third
  // of a second each on average. A board retrying without a pause would be done far sooner.
  expect(Date.now() - since).toBeGreaterThan(3000);
});

test("a tips slide by itself plays every tip in turn", async () => {
  const restaurant = await app.restaurant();
  const tips = ["First", "Second"].map((title) => ({ title, url: "/media/slicing.webm" }));
  restaurant.headOffice.edit((catalog) =>
    withScreen({ ...catalog, hq: { ...catalog.hq, training: { tips } } }, [{ id: "tips", kind: "tips" }]),
  );
  const page = await app.open("/board?screen=test", television);
  // The second "First" shows that the list starts over after its end.
  for (const title of ["First", "Second", "First"]) await page.getByText(title).waitFor();
});

test.each(["board1", "wall-left"])("after a week %s holds no more than after a day", async (screen) => {
  const restaurant = await app.restaurant();
  const device = await app.device(television);
  // Without a reference the page's own clock rules, and that one can be moved.
  await device.route("**/time", (request) => request.abort());
  await device.clock.install();
  // Wraps the functions before the board's scripts can call them, and keeps the ids of what is
  // still held. A timeout or animation frame leaves its set when it fires or is cancelled, an
  // interval only when cleared, and a blob address only when revoked.
  await device.addInitScript(`{
    const held = (window.held = { timers: new Set(), urls: new Set() });
    function count(owner, make, end, live, once) {
      const [start, stop] = [owner[make], owner[end]];
      owner[make] = (first, ...rest) => {
        const id = start(once ? (...args) => (live.delete(id), first(...args)) : first, ...rest);
        return live.add(id), id;
      };
      owner[end] = (id) => (live.delete(id), stop(id));
    }
    count(window, "setTimeout", "clearTimeout", held.timers, true);
    count(window, "requestAnimationFrame", "cancelAnimationFrame", held.timers, true);
    count(window, "setInterval", "clearInterval", held.timers);
    count(URL, "createObjectURL", "revokeObjectURL", held.urls);
  }`);
  const page = await app.open(`/board?screen=${screen}`, device);
  await allCached(page);
  restaurant.agent.goAway();
  const browser = await device.newCDPSession(page);

  /** Each jump ends one slide or scene. */
  async function pass(days: number): Promise<number[]> {
    // Twenty-four jumps of an hour and seven seconds make a day and 168 seconds.
    for (let jump = 0; jump < days * 24; jump++) await page.clock.fastForward(hourMs + 7000);
    // Nodes that are merely waiting to be collected would otherwise count as held.
    await browser.send("HeapProfiler.collectGarbage");
    const { nodes, jsEventListeners } = await browser.send("Memory.getDOMCounters");
    return [
      nodes,
      jsEventListeners,
      ...(await page.evaluate<number[]>("[held.timers.size, held.urls.size]")),
    ];
  }
  // The second pass carries on where the first ended, so its figures are those after seven days.
  const [first, last] = [await pass(1), await pass(6)];
  // As much as one slide may have more than another.
  for (const [place, slack] of [400, 30, 8, 0].entries()) {
    // The slack follows the order in which pass() returns its figures: nodes, listeners, timers,
    // blob addresses. With 1,000 nodes after a day, 1,400 would do after the week, but not one
    // more blob address is allowed.
    expect(last[place]).toBeLessThanOrEqual((first[place] ?? 0) + slack);
  }
  expect((await health(page))?.errors_1h).toBe(0);
});
