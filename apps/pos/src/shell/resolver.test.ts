/*
 * Checks which agent the resolver names and how long it takes to do so. `device` joins the real
 * shell, discovery, local agent and resolver to a stubbed `fetch`, a fake native app and a map of
 * network listeners. Its `resolve` runs one search on fake time and gives the outcome with its
 * milliseconds, so an expected time shows which waits were gone through. Patience, settings and
 * found agents live on between the searches of one test, so the order of the calls matters.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Announcement } from "#native/plugins.ts";
import { FakeNativeApp } from "../../../../demo/native-app.ts";
import { startDiscovery } from "./discovery.ts";
import { createLocalAgent } from "./local-agent.ts";
import { createResolver } from "./resolver.ts";
import { loadShell } from "./shell.ts";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Each agent answers `/health` after its delay; any other never does. */
function device(delays: Record<string, number>, orderReady = false) {
  vi.stubGlobal("fetch", (url: string, { signal }: RequestInit) => {
    const delay = delays[new URL(url).host];
    return new Promise((resolve, reject) => {
      // Checked against undefined, so that a delay of 0 would still count as an answer.
      if (delay !== undefined) setTimeout(resolve, delay);
      // For a host without a delay, the abort is the one thing that settles its probe.
      signal?.addEventListener("abort", reject);
    });
  });
  const native = new FakeNativeApp();
  const listeners = new Map<string, (agent: Announcement) => void>();
  // The map's own `set` serves as `addListener`: it keeps one listener for each event name, which
  // `hear` then calls.
  const KorvuNsd = { addListener: listeners.set.bind(listeners), start: async () => {} };
  const shell = loadShell({ KorvuAgent: native.agentPlugin, KorvuNsd }, orderReady);
  const localAgent = createLocalAgent(shell);
  const needs = {
    listened: startDiscovery(shell, () => {}),
    isSetUpOpen: vi.fn(() => false),
    onState: vi.fn(),
    onUnconfigured: vi.fn(),
  };
  const resolver = createResolver(shell, localAgent, needs);

  async function resolve(failedUrl?: string) {
    const start = Date.now();
    const answered = (answer: string) => [answer, Date.now() - start];
    // A failure becomes a pair like an answer does, so both compare with `toEqual`. The time is
    // taken as the search settles, not after the minute below.
    const outcome = resolver(failedUrl).then(answered, (error) => answered(error.message));
    // Must outlast the longest search here, 12,005 ms. Every call moves the clock on by the whole
    // minute, so listening is over by a second search.
    await vi.advanceTimersByTimeAsync(60_000);
    return outcome;
  }
  // Port 1 stands unless the agent brings its own, hence "server:1" in the delays.
  const hear = (event: string, agent: Announcement) => listeners.get(event)?.({ port: 1, ...agent });
  return { native, shell, localAgent, needs, resolve, hear };
}

// The server ranks above the till, so it gets its 900 ms even when the till has answered after 5.
// An agent that failed goes behind the others: then the till wins at 5, or, if the till is dead,
// the server is taken when the 900 are over.
test.each([
  ["a slow server is waited for", { "server:1": 800, "till:1": 5 }, undefined, ["ws://server:1/ui", 800]],
  ["a dead server costs one probe", { "till:1": 5 }, undefined, ["ws://till:1/ui", 900]],
  ["the agent that failed costs nothing", { "till:1": 5 }, "ws://server:1/ui", ["ws://till:1/ui", 5]],
  ["but is taken when no other answers", { "server:1": 5 }, "ws://server:1/ui", ["ws://server:1/ui", 900]],
  ["none answers", {}, undefined, ["no agent reachable", 900]],
])("%s", async (_, delays, failedUrl, expected) => {
  const { shell, resolve, hear } = device(delays);
  shell.save({ store: "s1" });
  for (const role of ["till", "server"]) hear("found", { host: role, role });
  expect(await resolve(failedUrl)).toEqual(expected);
});

// Patience goes 900, 1800, 3600, so an answer at 3000 first fits into the third search. Success
// does not reset it, so the fourth finds the server too.
test("agents that are slow, and not dead, are found by longer and longer patience", async () => {
  const { shell, resolve, hear } = device({ "server:1": 3000 });
  shell.save({ store: "s1" });
  hear("found", { host: "server" });
  const missed = (ms: number) => ["no agent reachable", ms];
  const found = ["ws://server:1/ui", 3000];
  for (const outcome of [missed(900), missed(1800), found, found]) {
    expect(await resolve()).toEqual(outcome);
  }
});

test("a dead agent delays a healthy one by no more than a probe, however long none has answered", async () => {
  const delays: Record<string, number> = {};
  const { shell, resolve, hear } = device(delays);
  shell.save({ store: "s1" });
  for (const role of ["server", "till"]) hear("found", { host: role, role });
  for (let searches = 0; searches < 4; searches++) await resolve();
  // The stub looks into this object at each request, so a change counts from the next search on.
  delays["till:1"] = 5;
  expect(await resolve()).toEqual(["ws://till:1/ui", 900]);
  delays["till:1"] = 2000;
  // Patience has reached its cap of 7200 by now. Once the 900 for the better-ranked server are
  // over, the first to answer is taken, here at 2000.
  expect(await resolve()).toEqual(["ws://till:1/ui", 2000]);
});

test("a typed address that answers goes first; while none does, the only store on the network is adopted", async () => {
  const delays: Record<string, number> = { "a:1": 5, "typed:1": 5 };
  const { resolve, hear, shell } = device(delays);
  shell.save({ agents: ["typed:1"] });
  hear("found", { host: "a", store: "s1" });
  expect(await resolve()).toEqual(["ws://typed:1/ui", 5]);
  expect(shell.settings.store).toBe("");
  delete delays["typed:1"];
  // 900 for the silent typed address, then 5 for the second round of probes, which follows the
  // adoption.
  expect(await resolve()).toEqual(["ws://a:1/ui", 905]);
  expect(shell.settings.store).toBe("s1");
});

test("a device without a store listens first, and adopts the only one that it has heard of", async () => {
  const { resolve, hear, shell } = device({ "a:1": 5 });
  setTimeout(() => hear("found", { host: "a", store: "s1" }), 2000);
  // Listening ends at 3000, and the probe takes 5 more. With nothing to probe, the first round
  // costs no time.
  expect(await resolve()).toEqual(["ws://a:1/ui", 3005]);
  expect(shell.settings).toMatchObject({ store: "s1", adopted: true });
});

test("between two stores, and while somebody may be setting it up, a device joins none by itself", async () => {
  const { resolve, hear, needs, shell } = device({ "a:1": 5, "b:1": 5 });
  hear("found", { host: "a", store: "s1" });
  hear("found", { host: "b", store: "s2" });
  expect(await resolve()).toEqual(["no agents known", 3000]);
  expect(needs.onUnconfigured).toHaveBeenCalledOnce();

  hear("lost", { host: "a" });
  // Store s2 alone is left now, so it is the open set-up that prevents the adoption.
  needs.isSetUpOpen.mockReturnValue(true);
  expect(await resolve()).toEqual(["no agents known", 0]);
  expect(shell.settings.store).toBe("");
});

test("a till starts its agent once, takes no other, and starts it again after it died", async () => {
  const delays: Record<string, number> = { "127.0.0.1:7101": 5, "server:1": 5 };
  const { native, shell, localAgent, resolve, hear } = device(delays);
  native.agent = { till: true, running: false, port: 7101 };
  hear("found", { host: "server", role: "server" });
  void localAgent.check();
  // The probe takes 5; the other 500 pass inside `localAgent.check()`. Two checks overlap here,
  // yet the agent is started once.
  expect(await resolve()).toEqual(["ws://127.0.0.1:7101/ui", 505]);
  expect(shell.settings.mode).toBe("till");
  expect(native.callsOf("KorvuAgent.start")).toHaveLength(1);

  native.agent = { till: true, running: false, port: 7102 };
  delete delays["127.0.0.1:7101"];
  delays["127.0.0.1:7102"] = 5;
  // The old port is still remembered, so it is probed in vain. That failure makes the resolver
  // forget it, and the next search checks and starts the agent again.
  expect(await resolve()).toEqual(["no agent reachable", 900]);
  expect(await resolve()).toEqual(["ws://127.0.0.1:7102/ui", 505]);
});

test("a till waits for as long as its agent runs another bundle", async () => {
  const { native, needs, resolve } = device({ "127.0.0.1:7101": 5 });
  native.agent = { till: true, running: true, port: 7101, bundle: { ui: "2", agent: "1" } };
  setTimeout(() => delete native.agent.bundle, 11_000);
  expect(await resolve()).toEqual(["ws://127.0.0.1:7101/ui", 12_005]);
  // The resolver names "starting" once per round of its loop, so there was a single pause of 2000.
  // Of the rest, 10,000 pass in the local agent's checks and 5 in the probe.
  expect(needs.onState.mock.calls.map(([state]) => state.name)).toEqual(["searching", "starting", "bound"]);
});

// A device that the native app no longer calls a till becomes an agent's screen. A cloud screen
// stays one though the native app says till, and so does an order-ready agent's screen.
test.each([
  ["cloud", true, false, "cloud"],
  ["till", false, false, "agent"],
  ["agent", true, true, "agent"],
] as const)("mode %s, native till %s, order-ready %s: mode %s", async (mode, till, orderReady, expected) => {
  const { native, shell, localAgent } = device({}, orderReady);
  shell.save({ mode });
  native.agent = { till, running: true, port: 7101 };
  await localAgent.check();
  expect(shell.settings.mode).toBe(expected);
});
