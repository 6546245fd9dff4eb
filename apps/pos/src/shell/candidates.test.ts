/*
 * Pins the order in which candidates ranks agents, written as strings of addresses such as "d:1
 * b:1 c:1 a:1". The same five announced agents serve both tests: ranked lays a test's own facts
 * over a device that knows nothing, runs the ranking and joins the addresses. The table varies
 * stored settings and failures, the last test the home store, home till and own port.
 */
import { expect, test } from "vitest";
import { settingsFrom } from "#native/shell-settings.ts";
import { candidates, type KnownAgents } from "./candidates.ts";

/**
 * An unknown role, even one named like a built-in property, ranks after the known ones. a:1 names
 * no store, so any known store lets it in.
 */
const announced = [
  { hp: "a:1", role: "constructor", store: "" },
  { hp: "c:1", role: "till", store: "s1", device: "till-3" },
  { hp: "b:1", role: "till", store: "s1" },
  { hp: "d:1", role: "server", store: "s1" },
  { hp: "e:1", role: "kds", store: "s2" },
];
const found = new Map(announced.map((agent) => [agent.hp, { device: "", ...agent }]));

function ranked(known: Partial<KnownAgents>, failed = ""): string {
  const nothing = { settings: settingsFrom({}, false), found, homeStore: "", homeTill: "", ownPort: 0 };
  // An empty string splits into one empty name, which matches no agent, so nothing counts as
  // failed.
  const list = candidates({ ...nothing, ...known }, failed.split(" "));
  return list.map(({ hp }) => hp).join(" ");
}

test.each([
  ["none of a network on which it does not know its store", {}, "", ""],
  ["its store's by role, then by address", { store: "s1" }, "", "d:1 b:1 c:1 a:1"],
  ["the one that failed last", { store: "s1" }, "d:1", "b:1 c:1 a:1 d:1"],
  ["all that failed, in their order", { store: "s1" }, "d:1 b:1", "c:1 a:1 d:1 b:1"],
  ["a typed address first, and once", { store: "s2", agents: [" 0:1 ", "", "0:1"] }, "", "0:1 e:1 a:1"],
  ["a typed address alone until its store is known", { agents: ["b:1"] }, "", "b:1"],
])("ranks %s", (_, stored, failed, expected) => {
  expect(ranked({ settings: settingsFrom(stored, false) }, failed)).toBe(expected);
});

test("an agent's word for its store counts, its own till comes first, and a till takes its own agent alone", () => {
  const settings = settingsFrom({ store: "s2", agents: ["b:1"] }, false);
  expect(ranked({ settings, homeStore: "s1" })).toBe("b:1 d:1 c:1 a:1");
  expect(ranked({ settings, homeStore: "s1", homeTill: "till-3" })).toBe("c:1 b:1 d:1 a:1");
  expect(ranked({ settings, ownPort: 7101 })).toBe("127.0.0.1:7101 b:1 e:1 a:1");
  const till = settingsFrom({ mode: "till" }, false);
  expect(ranked({ settings: till, ownPort: 7101 }, "127.0.0.1:7101")).toBe("127.0.0.1:7101");
});
