/*
 * Runs both update banners against fakes of the native side and checks the words on the screen and
 * what got installed. The tablet tests mount the Android banner over a fake updater whose events
 * reach the banner through the plugin's listener, and the desktop tests mount the other one over
 * an object that stands for the app's status. Time is faked throughout, so a test moves the clock,
 * lets the timers and promises run, and then reads the screen. Sales, forms and the link to head
 * office come from the shared helper.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { hourMs, minuteMs } from "#core";
import { setLinkStatus } from "#frame/agent/link-state.ts";
import { introduceAgent } from "#frame/agent/mirrors.ts";
import type { AppUpdateOffer, UpdatePlugin } from "#native/plugins.ts";
import { FakeAppUpdater } from "../../../../../demo/app-updater.ts";
import {
  desktopApp,
  headOfficeLine,
  pressNow,
  shownText,
} from "../../../../../tests/component/head-office-line.ts";
import { DesktopUpdateBanner } from "./desktop-update-banner.tsx";
import { UpdateBanner } from "./update-banner.tsx";

// Noon on 9 October, as months count from zero. That is outside the night window of 2 to 5, so
// nothing installs unattended unless a test moves the clock.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 9, 9, 12) }));
afterEach(() => {
  vi.useRealTimers();
  delete window.__korvuNative;
});

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
/** Without running every timer of the hours between. */
async function later(ms: number): Promise<void> {
  // Setting the time fires no timers. The ten minutes that follow are run for real, so that
  // periodic checks see the new hour; they count towards the time gone by.
  vi.setSystemTime(Date.now() + ms);
  await pass(10 * minuteMs);
}

const words = () => shownText().replace(/\s+/g, " ").trim();

async function press(name: string) {
  pressNow(name);
  // Moves no time, but lets the promises that the press started settle.
  await pass(0);
}

/** Each step of its download takes a minute. */
async function tablet(offer: AppUpdateOffer) {
  // The offer is merged over a version 2.0 that is available, so a test names just what matters to
  // it.
  const line = headOfficeLine();
  const handlers = new Map<string, unknown>();
  const updater = new FakeAppUpdater(async (event, detail) => {
    const handler = handlers.get(event);
    if (typeof handler === "function") handler(detail);
    // The updater waits for this handler, which is what holds the download for a minute at each
    // progress event.
    if (event === "progress") await new Promise((resolve) => setTimeout(resolve, minuteMs));
  }, vi.fn());
  updater.offer = { available: true, versionName: "2.0", ...offer };
  const plugin: UpdatePlugin = {
    ...updater.plugin,
    addListener(event, handler) {
      handlers.set(event, handler);
      return { remove: () => handlers.delete(event) };
    },
  };
  // Has to be in place before the render, because the banner looks for its plugin once, at setup.
  window.__korvuNative = { platform: "android", plugins: { KorvuUpdate: plugin } };
  line.store.render(() => <UpdateBanner />);
  await pass(20_000);
  return { ...line, updater, plugin };
}

test("an app store's update rests after Later, downloads when asked, and restarts only between sales", async () => {
  const { updater, openSale, endSale } = await tablet({ source: "play" });
  await press("Later");
  // With the ten minutes inside later this makes 5 hours 58 minutes since the press, and the
  // banner still rests. The next step brings it to 6 hours 20, when it is back.
  await later(5.8 * hourMs);
  expect(words()).toBe("");
  await later(0.2 * hourMs);
  await press("Update now");
  expect(words()).toBe("Update available (2.0) · 40%");
  await pass(2 * minuteMs);
  openSale();
  await press("Restart to update");
  expect(words()).toBe("Update downloaded Finish the current sale first. Restart to update");
  expect(updater.installed).toBeUndefined();
  endSale();
  await press("Restart to update");
  expect(updater.installed).toBe("2.0");
});

test("a direct download, critical or not, installs when the sale that began meanwhile has ended", async () => {
  const { updater, openSale, endSale } = await tablet({ source: "direct", critical: true });
  await press("Update now");
  // The sale opens after the download was asked for, so the install must look for a sale when the
  // download ends, not just at the press.
  openSale();
  await pass(10 * minuteMs);
  expect(words()).toContain("Update downloaded. It installs when this sale is finished.");
  expect(updater.installed).toBeUndefined();
  endSale();
  await pass(5000);
  expect(updater.installed).toBe("2.0");
});

test("an unattended download that ends after five waits for the next night, and for an unsaved form", async () => {
  // Six minutes before the window closes. The download begins inside it, and ten minutes later the
  // clock stands past five.
  vi.setSystemTime(new Date(2026, 9, 9, 4, 54));
  const { updater, openForm } = await tablet({ source: "direct" });
  await pass(10 * minuteMs);
  expect(updater.offer.downloaded).toBe(true);
  expect(words()).toBe("Update available (2.0) Update now Later");
  vi.setSystemTime(new Date(2026, 9, 10, 1, 59));
  // Stops five seconds before two, so the form is open when the window begins. Fifteen minutes
  // later it is still night, and the form alone holds the install back.
  await pass(55_000);
  const closeForm = openForm();
  await pass(15 * minuteMs);
  expect(updater.installed).toBeUndefined();
  closeForm();
  await pass(5 * minuteMs);
  expect(updater.installed).toBe("2.0");
});

test.each(["direct", "play"] as const)(
  "over a guests' board no %s update asks anything: it installs at night",
  async (source) => {
    const { updater, store } = await tablet({ source });
    expect(words()).toContain("Update now");
    // Turns the mounted screen into a guests' board, so the banner has to go without being
    // rendered again.
    introduceAgent({ device: store.till.agent.device, role: "board" });
    expect(words()).toBe("");
    vi.setSystemTime(new Date(2026, 9, 10, 1, 59));
    await pass(15 * minuteMs);
    expect([updater.installed, words()]).toEqual(["2.0", ""]);
  },
);

test("an install that is refused says why, and gives the buttons back", async () => {
  const { plugin } = await tablet({ source: "direct" });
  // Replaced on the object that the banner already holds, so it takes effect at the next install.
  // The leading "Error: " of the message is not shown.
  plugin.installStaged = () => Promise.reject(new Error("Error: No room"));
  await press("Update now");
  await pass(2 * minuteMs);
  expect(words()).toBe("Update available (2.0) No room Update now Later");
});

/**
 * The time is in seconds here; being below 1e12 it is multiplied by 1000, so head office is told
 * 1.7e12.
 */
const failed = { version: "2.1.0", reason: "locked", at: 1_700_000_000 };

async function desktop(status: object, more = {}) {
  const line = headOfficeLine();
  // Answers with the same object at each poll, so a test changes what the app reports by changing
  // that object.
  const calls = desktopApp({ update_status: () => status, ...more });
  line.store.render(() => <DesktopUpdateBanner />);
  await pass(0);
  return { ...line, calls };
}

// In the first case the version is not a string and the failure has no reason, so both are dropped
// and nothing shows. The others are a newer version waiting, the failed version waiting again, and
// a failure with nothing left to install.
test.each([
  [{ version: 2, failed: { version: "2.1.0" } }, /^$/],
  [{ version: "2.1.1", failed }, /^Update 2.1.1 ready It installs .* Restart now Later$/],
  [{ version: "2.1.0", failed }, /^Update 2.1.0 couldn't install: locked. Try again b.* Try again Dismiss$/],
  [{ failed }, /^Update 2.1.0 couldn't install: locked. Call support if it keeps happening. Dismiss$/],
])("the desktop app reports %j", async (status, shown) => {
  await desktop(status);
  expect(words()).toMatch(shown);
});

test("head office hears at each poll and link; a dismissed version hides until the next", async () => {
  const status = { version: "2.1.1", failed };
  const { sent } = await desktop(status);
  setLinkStatus("closed");
  setLinkStatus("open");
  await press("Later");
  await pass(5 * minuteMs);
  const report = { t: "restart", op: "waiting", id: "", update: "2.1.1", failed: { ...failed, at: 1.7e12 } };
  // One report from the first poll, one from the link's reopening and one from the poll after five
  // minutes. Pressing Later sends none.
  expect(sent).toEqual([report, report, report]);
  expect(words()).toBe("");
  status.version = "2.1.2";
  await pass(5 * minuteMs);
  expect(words()).toContain("Update 2.1.2 ready");
});

test("the desktop app restarts only between sales, and a restart that does not come is explained", async () => {
  const status = { version: "2.1.0" };
  const { calls, openSale, endSale } = await desktop(status);
  openSale();
  await press("Restart now");
  expect(calls()).not.toContain("update_now");
  endSale();
  await press("Restart now");
  // One second short of the last look. The early look at 20 seconds found no new failure and
  // changed nothing; the pattern ends with the advice, which shows that no buttons follow it.
  await pass(89_000);
  expect(words()).toMatch(/^Restarting….*between sales\.$/);
  await pass(1000);
  expect(words()).toContain("The update did not start. It installs on its own overnight.");

  await press("Restart now");
  // Added after the press, so the time of the last failure goes from 0 to 1.7e12 and the early
  // look reports it at 20 seconds.
  Object.assign(status, { failed });
  await pass(20_000);
  expect(words()).toContain("couldn't install: locked.");
});
