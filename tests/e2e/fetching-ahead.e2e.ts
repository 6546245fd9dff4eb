// What each screen fetches: a till all that it may need that day, the other screens nothing of the till,
// the back office or training that they do not show.
import { existsSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";
import type { BrowserContext } from "playwright-core";
import { expect, test } from "vitest";
import { key, openTill, press, sees } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp({ production: true, fetchesAhead: true });

/** Lazy files of other screens, other kinds of device and other languages, by their names in the build. */
const notForThisTill = [
  /^(kitchen-display|make-batch-form|par-prompt-list|menu-board|pair-screen|start-customer-display|page)-/,
  /^(mock-link|open-web-till-link|web-till-gate|web-till-more|start-ota-updates|start-mirror)-/,
  /^(unlocked|update|desktop-update)-banner-/,
  /^[a-z]{2}-[\w-]{8}\.js/,
];

/** The text of each script that the device has fetched, by its file name. */
function watchScripts(device: BrowserContext): Map<string, string> {
  const scripts = new Map<string, string>();
  device.on("response", async (response) => {
    const name = /[^/]+\.js$/.exec(response.url())?.[0];
    if (name) scripts.set(name, await response.text().catch(() => ""));
  });
  return scripts;
}

function lazyFilesOf(scripts: Map<string, string>): string[] {
  const imports = [...scripts.values()].flatMap((text) => [...text.matchAll(/import\(["'`]\.\/([^"'`]+)/g)]);
  return imports.map(([, name = ""]) => name);
}

test("once a till has been idle, every sheet opens with the page's server gone", async () => {
  const device = await app.device();
  const scripts = watchScripts(device);
  const { page } = await openTill(app, {}, device);
  await key(page, /^Margherita/).waitFor();
  const needed = () => lazyFilesOf(scripts).filter((name) => !notForThisTill.some((each) => each.test(name)));
  await expect.poll(needed).toContainEqual(expect.stringMatching(/^refund-dialog-/));
  await expect.poll(() => needed().filter((name) => !scripts.has(name))).toEqual([]);

  const missed: string[] = [];
  await device.route("**/assets/**", (route) => {
    missed.push(route.request().url());
    return route.abort();
  });
  for (const name of [/^Margherita/, "Orders", "Stock", "Stock & cash", /^Clock/, "Roster", "Close day"]) {
    if (!(await key(page, name).isVisible())) await press(page.locator(".topbar"), "More");
    await press(page, name);
    await page.keyboard.press("Escape");
  }
  expect(missed).toEqual([]);
});

test("a sheet whose code is still on its way covers the till, and can be closed", async () => {
  const device = await app.device();
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await device.route("**/assets/pizza-builder-*", (route) => released.then(() => route.continue()));
  const { page } = await openTill(app, {}, device);
  const waiting = page.getByRole("dialog", { name: "Loading…" });

  await press(page, /^Margherita/);
  await press(waiting, "Close");
  await press(page, /^Regina/);
  await waiting.waitFor();
  release();
  await page.getByRole("dialog", { name: "Regina" }).waitFor();
  expect(await page.getByRole("dialog").count()).toBe(1);
});

/** What a script was made from, by its source map. The bundler's own few have none. */
function sourcesOf(script: string): string[] {
  const map = join(app.built().folder, "assets", `${script}.map`);
  return existsSync(map) ? JSON.parse(readFileSync(map, "utf8")).sources : [];
}

/** Opens the path on a device that is either always idle or never. */
async function openWatched(path: string, { idle = true } = {}) {
  const device = await app.device();
  await device.addInitScript(
    `window.requestIdleCallback = ${idle ? "(work) => setTimeout(work)" : "() => 0"}`,
  );
  const scripts = new Set<string>();
  device.on("request", (request) => request.url().endsWith(".js") && scripts.add(basename(request.url())));
  const modules = () =>
    [...scripts].flatMap(sourcesOf).map((source) => source.replace(/.*\/apps\/pos\/src\//, ""));

  /** Its modules of the till, the back office and training but for these, once it has stopped fetching. */
  async function modulesBeyond(allowed: RegExp[]): Promise<string[]> {
    for (let seen = 0; seen < scripts.size; await sleep(500)) seen = scripts.size;
    return modules()
      .filter((name) => /^(till|backoffice)\/|\/training\//.test(name))
      .filter((name) => !allowed.some((each) => each.test(name)))
      .sort();
  }
  return { page: await app.open(path, device), modules, modulesBeyond };
}

/** The till's door, and whether somebody is in training. */
const inEveryApp = [/^till\/index\./, /^staff\/training\/training-state\./];
/** The prompts to make a batch, their form, and what that is built of. */
const inKitchen = [
  ...inEveryApp,
  /^backoffice\/(index|whats-out\/marks)\./,
  /^backoffice\/prepare\/(par-prompts|par-prompt-list|make-batch-form|batch-words|prepare-sheet)\./,
  /^backoffice\/forms\/(locations|location-select|office-run|record-attempts|done-meanwhile|stock-items|view-sheet)\./,
];

test.each([
  ["/kds", "device/printers/printers-dialog.tsx", inKitchen],
  ["/till/kds?store=store-1", "backoffice/prepare/make-batch-form.tsx", inKitchen],
  ["/board?screen=board1", "device/join/join-store.tsx", inEveryApp],
  ["/till/board?store=store-1", "kitchen/menu-board/menu-board.tsx", inEveryApp],
  ["/customer-display", "kitchen/customer-display/page.tsx", []],
])("%s fetches %s, and nothing of the till that it does not show", async (path, needed, shown) => {
  await app.restaurant();
  const { modules, modulesBeyond } = await openWatched(path);
  await expect.poll(modules).toContain(needed);
  expect(await modulesBeyond(shown)).toEqual([]);
});

test("a kitchen display that starts at / has no more of the till than it showed while connecting", async () => {
  const agent = await app.agent({ role: "kds" });
  agent.goAway();
  const neverIdle = await openWatched(`/?agent=${agent.port}`, { idle: false });
  const kitchen = await openWatched(`/?agent=${agent.port}`);
  for (const { page } of [neverIdle, kitchen]) await sees(page, "Connecting to this till…");
  const whileConnecting = await neverIdle.modulesBeyond(inKitchen);
  expect(whileConnecting.filter((name) => !name.startsWith("till/"))).toEqual([]);

  await agent.start();
  await expect.poll(kitchen.modules).toContain("backoffice/prepare/make-batch-form.tsx");
  expect(await kitchen.modulesBeyond(inKitchen)).toEqual(whileConnecting);
});
