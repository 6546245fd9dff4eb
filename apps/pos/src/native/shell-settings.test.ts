/*
 * Feeds stored values to `settingsFrom` and compares the complete settings, so a damaged field
 * must not disturb its neighbours. Rows name only what differs from `defaults`.
 */
import { expect, test } from "vitest";
import { defaultCloud } from "./build-settings.ts";
import { settingsFrom } from "./shell-settings.ts";

const defaults = {
  mode: "agent",
  cloud: defaultCloud,
  store: "",
  adopted: false,
  agents: [],
  screen: "/",
  query: "",
  kiosk: true,
  autostart: false,
};

// An empty `cloud` is kept, being text; a list of agents loses just its faulty entries.
test.each([
  [null, {}],
  [
    { mode: "till", kiosk: false, cloud: "", unknown: 1 },
    { mode: "till", kiosk: false, cloud: "" },
  ],
  [{ agents: "a:1", screen: "//elsewhere", query: 7, store: "s1" }, { store: "s1" }],
  [{ agents: ["a:1", null] }, { agents: ["a:1"] }],
])("%j is read field by field", (stored, expected) => {
  expect(settingsFrom(stored, false)).toEqual({ ...defaults, ...expected });
});

test("the order-ready build is always a board, and starts on boot unless told not to", () => {
  const board = { ...defaults, screen: "/board", query: "pickup=1" };
  // Mode and screen are overwritten after reading, whereas a stored `autostart` of false holds.
  expect(settingsFrom({ mode: "till", screen: "/kds" }, true)).toEqual({ ...board, autostart: true });
  expect(settingsFrom({ autostart: false }, true)).toEqual(board);
});
