// A bundle's whole life on a device: offered, downloaded, switched to, and found good or rolled back.
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { hourMs } from "#core";
import { newOfficeKey } from "../../../../../demo/head-office/devices.ts";
import { BundleReleases } from "../../../../../demo/head-office/releases.ts";
import { FakeNativeApp } from "../../../../../demo/native-app.ts";
import { checkForUpdate, type OtaCheck } from "./check-for-update.ts";
import { applyPendingUpdate, type OtaSwitch, otaStartupCheck } from "./switch-bundle.ts";

/**
 * The releases are made with this key, and the device gets its x as the one entry in its list of
 * keys.
 */
const key = newOfficeKey();
const api = "https://cloud.test";

// The date stands still unless a test moves it, so hours between checks and long waits for the
// agent cost no real time.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * A new device and an empty head office for each test. What the device remembers is in kept, so it
 * lasts through the start-ups within one test. startUp begins the check first and then moves the
 * timers, so that waits inside the check can run out.
 */
function tablet() {
  const native = new FakeNativeApp();
  const { bundles } = native;
  const releases = new BundleReleases({ reach: async (work) => work() }, key);
  const kept = new Map<string, string>();
  // The offer alone comes from here, or a 204 while nothing is published. The bundle file is
  // fetched separately, through bundles.fetch.
  const fetch = vi.fn(async (_url: string) =>
    releases.newest ? Response.json(releases.newest.offer) : new Response(null, { status: 204 }),
  );
  bundles.fetch = async () => new Response(String(releases.newest?.file));
  const device: OtaCheck & OtaSwitch = {
    app: "till",
    api,
    keys: [String(key.x)],
    bundles: bundles.plugin,
    agent: native.agentPlugin,
    store: { get: (name) => kept.get(name) ?? "", set: (name, value) => kept.set(name, value) },
    log() {},
    fetch,
    extraQuery: () => ({ store: "store 1" }),
    isIdle: async () => true,
  };
  // The clock is set before the check begins, and no timers fire by it. A negative number turns
  // the clock back.
  const checkAfter = (hours: number) => {
    vi.setSystemTime(Date.now() + hours * hourMs);
    return checkForUpdate(device);
  };
  // Four hours is the rest after an answer, so the check that follows really asks the server.
  // Fields in more replace those of the release, such as its hash.
  const offer = (version: string, more = {}) => {
    releases.publish({ version, api, ...more });
    return checkAfter(4);
  };
  /** Longer than it waits for an agent. */
  const startUp = async () =>
    (await Promise.all([otaStartupCheck(device), vi.advanceTimersByTimeAsync(100_000)]))[0];
  return { native, bundles, device, fetch, checkAfter, offer, startUp };
}

test("the server is asked once an hour at most, and rests four hours after an answer", async () => {
  const { fetch, checkAfter } = tablet();
  // Both checks start at the same instant. The second is put off though the first has no answer
  // yet, so the attempt itself must be noted before the request returns.
  expect(await Promise.all([checkAfter(0), checkAfter(0)])).toEqual(["up to date", "later"]);
  expect(await checkAfter(3.9)).toBe("later");
  fetch.mockResolvedValueOnce(new Response("", { status: 500 }));
  // 3.9 and 0.1 hours make up the four, so the server is asked again. After its error the wait is
  // one hour, made up of 0.9 and 0.1 below.
  expect(await checkAfter(0.1)).toBe("server answered 500");
  expect(await checkAfter(0.9)).toBe("later");
  expect(await checkAfter(0.1)).toBe("up to date");
  // The clock had stood a year ahead.
  expect(await checkAfter(-365 * 24)).toBe("up to date");

  // The set has one entry, so each request had the same address, with the same 24 hex digits in d.
  // The space in the extra query is sent as a plus sign.
  expect([...new Set(fetch.mock.calls.flat())]).toEqual([
    expect.stringMatching(/\/ota\/till\/latest\?native=1.4.0&v=1.4.0&d=[0-9a-f]{24}&store=store\+1$/),
  ]);
});

test("a bundle waits until the till is idle, and is good once the agent runs it too", async () => {
  const { native, bundles, device, offer, startUp } = tablet();
  expect(await offer("1.4.1")).toBe("downloaded 1.4.1");
  expect(await offer("1.4.1")).toBe("already waiting");
  // A busy till refuses the switch but keeps the bundle waiting: the start-up on the next line
  // switches to it.
  expect(await applyPendingUpdate({ ...device, isIdle: async () => false })).toBe(false);
  expect(await startUp()).toBe(true);

  // The agent still runs 1.4.0 while the screen runs 1.4.1. The second start-up has the agent
  // brought to the same bundle, once, and only then does the new one count as a success.
  native.agent = { till: true, running: true, bundle: { ui: "1.4.1", agent: "1.4.0" } };
  expect(await startUp()).toBe(false);
  expect(native.callsOf("KorvuAgent.matchBundle")).toHaveLength(1);
  expect(bundles.running).toMatchObject({ version: "1.4.1", status: "success" });
  // After the switch a release is measured against the running bundle, so the same version is no
  // longer an update.
  expect(await offer("1.4.1")).toBe("refused: not newer than 1.4.1");
});

test("a file with the wrong hash leaves the pending bundle in place, and the next try replaces it", async () => {
  const { bundles, offer } = tablet();
  await offer("1.4.1");
  // The hash is checked before the new file takes the place of the pending one, so a failed
  // download costs nothing.
  await expect(offer("1.4.2", { sha256: "0".repeat(64) })).rejects.toThrow("checksum");
  expect(bundles.pending?.version).toBe("1.4.1");
  expect(bundles.downloaded).toContain(bundles.pending);

  expect(await offer("1.4.2")).toBe("downloaded 1.4.2");
  // Only one file is left: the bundle that was waiting is removed once its successor is in place.
  expect(bundles.downloaded).toEqual([bundles.pending]);
});

test.each(["at night", "by a start of the app"])(
  "a bad release that is started %s is tried once",
  async (how) => {
    // Either path makes 1.4.1 the running bundle before the agent is asked: the app's own switch,
    // or a native start that picks up what is pending.
    const { native, bundles, device, offer, startUp } = tablet();
    await offer("1.4.1");
    if (how === "at night") await applyPendingUpdate(device);
    else bundles.start();
    native.agent = { till: true, running: true, bundle: { ui: "1.4.1", agent: "1.4.0" } };
    native.failing["KorvuAgent.matchBundle"] = "The agent does not start";
    await startUp();
    // The agent is asked a second time before the start-up gives up.
    expect(native.callsOf("KorvuAgent.matchBundle")).toHaveLength(2);
    // The bundle was never confirmed as good, so the next native start returns to the built-in
    // one.
    bundles.start();
    expect(bundles.running.id).toBe("builtin");

    // The failure is remembered by version. The same release is refused from then on, while a
    // higher one gets its own chance.
    expect(await offer("1.4.1")).toBe("refused: 1.4.1 failed on this device");
    expect(await offer("1.4.2")).toBe("downloaded 1.4.2");
  },
);

test("a bundle that waited while the native app was updated is not gone back to", async () => {
  const { bundles, offer, startUp } = tablet();
  await offer("1.4.1");
  // The bundle was downloaded under the former native version. Start-up now does not switch to it,
  // and the next start leaves the built-in bundle with no downloads.
  bundles.native = "1.5.0";
  expect(await startUp()).toBe(false);
  bundles.start();
  expect([bundles.running.id, bundles.downloaded]).toEqual(["builtin", []]);
  expect(await offer("1.5.1")).toBe("downloaded 1.5.1");
});

test("an agent that never answers holds up neither the start nor a good bundle", async () => {
  const { bundles, device, offer, startUp } = tablet();
  const never = () => new Promise<never>(() => {});
  // The status call neither resolves nor rejects, so only a time limit in the start-up check can
  // end the wait. startUp moves the timers far enough for that.
  device.agent = { ...device.agent, status: never };
  await offer("1.4.1");
  expect(await startUp()).toBe(true);
  // The new one cannot be shown to work, so it is left to be rolled back.
  expect(await startUp()).toBe(false);
  // Left unconfirmed by the start-up before, the bundle gives way to the built-in one here.
  bundles.start();
  expect(bundles.running.id).toBe("builtin");
});

test("a switch that does not take is not repeated, and none is begun where that cannot be remembered", async () => {
  const { device, offer } = tablet();
  await offer("1.4.1");
  // The switch returns without doing anything, so the bundle is still pending at the next attempt,
  // as if the app had restarted unchanged.
  const stuck = { ...device, bundles: { ...device.bundles, switchToPending: async () => {} } };
  // This store forgets whatever it is given. Without a record of the attempt a stuck switch would
  // be repeated at each start, so none is begun.
  expect(await applyPendingUpdate({ ...stuck, store: { get: () => "", set() {} } })).toBe(false);
  // The first call tries and leaves its mark in the store; the second finds the mark and lets the
  // bundle be.
  expect([await applyPendingUpdate(stuck), await applyPendingUpdate(stuck)]).toEqual([true, false]);
});
