// Tills that keep themselves up to date, against head office's releases and the fake mobile and desktop apps.
import { expect, test } from "vitest";
import { minuteMs } from "#core";
import { FakeDesktopApp } from "../../demo/desktop-app.ts";
import { FakeNativeApp } from "../../demo/native-app.ts";
import { testOfficeKey } from "./built-app.ts";
import { key, openTill, press, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { cloud, nativeDevice } from "./native-device.ts";

/**
 * Two kinds of till meet a newer version: a mobile one, which takes web bundles by itself and
 * offers the app's own update on a key, and a desktop one with a single update. The fakes record
 * what the till asks of them, so the tests can tell downloading, waiting and installing apart.
 * Time is moved by hand in the first test.
 */
const app = useApp({ fetchesAhead: true });

test("a signed bundle is downloaded by day and started at night; the app's own update waits for a press", async () => {
  const { agent, releases, origin, store } = await app.restaurant({ officeKey: testOfficeKey });
  releases.publish({ version: "1.5.0", api: cloud });
  const native = new FakeNativeApp();
  native.appUpdater.offer = { available: true, source: "play", versionName: "2.0" };
  // Releases name the cloud's address, which is swapped for the local server here and again in the
  // route below, as the fake app and the page fetch separately.
  native.bundles.fetch = (url) => fetch(url.replace(cloud, origin));
  const device = await nativeDevice(app, native, { mode: "agent", agents: [`127.0.0.1:${agent.port}`] });
  await device.route(`${cloud}/ota/**`, async (route) =>
    route.fulfill({ response: await route.fetch({ url: route.request().url().replace(cloud, origin) }) }),
  );
  // Months count from zero, so this is 9 October at 01:00. The bundle is fetched by 01:02, still
  // waits at 01:32, and runs at 02:02.
  await device.clock.install({ time: new Date(2026, 9, 9, 1, 0) });
  const till = await app.open("/", device);
  await sees(till, "Sign in to sell");
  await expect.poll(() => native.callsOf("KorvuBundles.pending")).toHaveLength(1);

  await till.clock.fastForward(2 * minuteMs);
  await expect.poll(() => native.bundles.pending?.version).toBe("1.5.0");
  // One question was asked, and it named this store.
  expect(releases.asked.map((query) => query.get("store"))).toEqual([store.id]);
  await till.clock.fastForward(30 * minuteMs);
  expect(native.callsOf("KorvuBundles.switchToPending")).toEqual([]);
  await till.clock.fastForward(30 * minuteMs);
  await expect.poll(() => native.bundles.running).toMatchObject({ version: "1.5.0", status: "success" });

  await signIn(till);
  await till.clock.fastForward(minuteMs);
  await press(till, "Update now");
  await press(till, "Restart to update");
  await expect.poll(() => native.appUpdater.installed).toBe("2.0");
});

test("a desktop till installs its update only between sales", async () => {
  const desktop = new FakeDesktopApp();
  desktop.update = { version: "2.1.0" };
  const device = await app.device();
  await desktop.installOn(device);
  const { page } = await openTill(app, {}, device);

  await press(page, "Sides");
  await press(page, /^Chips/);
  await key(page, "Pay R35.00").waitFor();
  await press(page, "Restart now");
  await sees(page, "Finish the current sale first.");
  // The refusal must come before the desktop app is called at all, as an install could not be
  // taken back.
  expect(desktop.calls).not.toContain("update_now");

  await press(page, "Clear");
  await sees(page, "Tap an item to start");
  // With the order cleared, the same key goes through.
  await key(page, "Restart now").click();
  await expect.poll(() => desktop.calls).toContain("update_now");
});
