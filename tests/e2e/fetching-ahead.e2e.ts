// What each screen fetches: a till all that it may need that day, the other screens nothing of the till.
import type { BrowserContext } from "playwright-core";
import { expect, test } from "vitest";
import { key, openTill, press } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();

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

test.each([
  ["/kds", "par-prompt-list-"],
  ["/board", "join-store-"],
  ["/customer-display", "page-"],
])("%s loads nothing of the till", async (path, lastToCome) => {
  const device = await app.device();
  const scripts = watchScripts(device);
  const page = await app.open(`${path}?agent=${(await app.agent()).port}`, device);
  await expect.poll(() => [...scripts.keys()].some((name) => name.startsWith(lastToCome))).toBe(true);
  await page.waitForLoadState("networkidle");
  expect(
    [...scripts.keys()].filter((name) => /^(till-screen|refund-dialog|back-office)-/.test(name)),
  ).toEqual([]);
});
