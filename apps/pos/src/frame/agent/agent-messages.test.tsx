/*
 * Plays `hello` messages into the message handler and checks which till the page then counts as
 * its home, which role it keeps, and what it shows. The page remembers between calls, so within a
 * test each `hello` builds on the ones before it and the order of the lines matters. The agent's
 * address is set separately and must be in place first, as the handler reads it while it takes the
 * `hello`.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { dayMs, emptyTillState, type HelloMessage } from "#core";
import { testCatalog } from "#core/testing";
import { handleAgentMessage } from "./agent-messages.ts";
import { agentStore } from "./agent-store.ts";
import { setAgentUrl } from "./link-state.ts";
import { homeTill, isAtHome, ownTills } from "./screen-home.ts";

function hello(changes: object = {}): void {
  const state = { ...emptyTillState(), business_day: "2026-03-02" };
  const usual: HelloMessage = {
    t: "hello",
    device: "front",
    role: "till",
    catalog: testCatalog(),
    state,
    status: {},
  };
  handleAgentMessage({ ...usual, ...changes });
}

test("a till stays one, whichever agent it fails over to; any other screen becomes one once a till answers", () => {
  hello({ device: "new", role: "board", paired: false });
  hello({ device: "grill", role: "kds" });
  expect(agentStore.homeRole).toBe("kds");
  hello();
  expect([agentStore.homeRole, homeTill()]).toEqual(["till", "front"]);
  hello({ device: "grill", role: "kds" });
  expect([agentStore.role, agentStore.homeRole]).toEqual(["kds", "till"]);
  // Here the home device itself reports another role, so the home role follows; `grill` was
  // another device and left it alone.
  hello({ role: "board" });
  expect(agentStore.homeRole).toBe("board");
});

test("a till that stays away for more than a week gives its place to another, until it is back", () => {
  const start = Date.parse("2026-03-02");
  const homeAfterDays = (days: number, device: string, role = "till", place = device) => {
    setAgentUrl(`ws://${place}/ui`);
    const business_day = new Date(start + days * dayMs).toISOString().slice(0, 10);
    hello({ device, role, state: { ...emptyTillState(), business_day } });
    return [homeTill(), isAtHome()];
  };
  expect(homeAfterDays(0, "front")).toEqual(["front", true]);
  // With the page's clock at 0, `bar` first answers at a moment long before the next calls.
  const clock = vi.spyOn(Date, "now").mockReturnValue(0);
  expect(homeAfterDays(20, "bar")).toEqual(["front", false]);
  clock.mockRestore();
  // The page's clock has now leapt far ahead, but the business day only from 20 to 26, so `front`
  // stays home. On day 28 it is eight days, and `bar` takes over.
  expect(homeAfterDays(26, "bar")).toEqual(["front", false]);
  expect(homeAfterDays(28, "grill", "kds")).toEqual(["front", false]);
  expect(homeAfterDays(28, "bar")).toEqual(["bar", true]);

  expect(ownTills().map(({ till }) => till)).toEqual(["front", "bar"]);
  expect(homeAfterDays(29, "bar")).toEqual(["bar", true]);
  expect(homeAfterDays(29, "front")).toEqual(["front", true]);

  // Its last evening and the first morning after a holiday are no week.
  expect(homeAfterDays(30, "bar")).toEqual(["front", false]);
  // The business day moves on by 20, yet hardly any time passes on the page's own clock, which is
  // no longer mocked.
  expect(homeAfterDays(50, "bar")).toEqual(["front", false]);

  // A till that answers where it stood has taken its place at once.
  expect(homeAfterDays(50, "front")).toEqual(["front", true]);
  expect(homeAfterDays(50, "grill", "kds", "front")).toEqual(["front", false]);
  expect(homeAfterDays(50, "terrace", "till", "front")).toEqual(["terrace", true]);
  expect(homeAfterDays(50, "bar")).toEqual(["terrace", false]);
  expect(homeAfterDays(50, "front")).toEqual(["front", true]);
});

test("a till that was given the address of this screen's own does not take its place, and its own is looked for", () => {
  const found = new Map([["bar", { device: "bar", store: "s1" }]]);
  window.__korvuShell = {
    settings: { mode: "agent", agents: ["front", "side"] },
    found,
    openPanel() {},
    openFirstRun() {},
  };
  onTestFinished(() => void delete window.__korvuShell);
  setAgentUrl("ws://front/ui");
  hello();
  // The address is still that of `front`, where `terrace` took the place at once in the test
  // before. Here the shell's `found` lists `bar` under a key of its own.
  hello({ device: "bar" });
  expect([homeTill(), isAtHome()]).toEqual(["front", false]);
  expect(ownTills().map(({ address }) => address)).toEqual(["ws://front/ui", "ws://side/ui"]);
});

test.each([
  ["no state", { state: null }, "other, no day"],
  ["no status", { status: undefined }, "other, 2026-03-02"],
  ["a spoiled state", { state: { orders: {}, tickets: [null] } }, "other, 2026-03-02"],
])("a hello with %s is shown, and so is the good one after it", (_, changes, shown) => {
  vi.spyOn(console, "error").mockImplementation(() => undefined);
  hello();
  // Stays mounted through both later hellos, as only a live rendering shows whether its updates
  // still arrive after a bad message.
  const { container } = render(() => (
    <p>{`${agentStore.device}, ${agentStore.state?.business_day ?? "no day"}`}</p>
  ));
  // The agent is introduced before its state is replaced, so `other` appears even where a spoiled
  // state leaves the earlier day standing.
  hello({ device: "other", ...changes });
  expect(container.textContent).toBe(shown);
  hello();
  expect(container.textContent).toBe("front, 2026-03-02");
});
