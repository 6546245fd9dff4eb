import { expect, test } from "vitest";
import { settingsFrom } from "#native/shell-settings.ts";
import { candidates } from "./candidates.ts";

const announced = [
  { hp: "a:1", role: "constructor", store: "" },
  { hp: "c:1", role: "till", store: "s1" },
  { hp: "b:1", role: "till", store: "s1" },
  { hp: "d:1", role: "server", store: "s1" },
  { hp: "e:1", role: "kds", store: "s2" },
];
const found = new Map(announced.map((agent) => [agent.hp, { ...agent, device: "" }]));

test.each([
  ["by role, then by address", {}, 0, "", "d:1 b:1 c:1 e:1 a:1"],
  ["without other stores' agents", { store: "s1" }, 0, "", "d:1 b:1 c:1 a:1"],
  ["the one that failed last", { store: "s1" }, 0, "d:1", "b:1 c:1 a:1 d:1"],
  ["a typed address once", { store: "s2", agents: [" 0:1 ", "", "e:1", "0:1"] }, 0, "", "e:1 0:1 a:1"],
  ["its own agent first", { store: "s2" }, 7101, "", "127.0.0.1:7101 e:1 a:1"],
  ["for a till its own agent alone", { mode: "till" }, 7101, "127.0.0.1:7101", "127.0.0.1:7101"],
])("ranks %s", (_, stored, ownPort, failed, expected) => {
  const ranked = candidates({ settings: settingsFrom(stored, false), found, ownPort }, failed);
  expect(ranked.map(({ hp }) => hp).join(" ")).toBe(expected);
});
