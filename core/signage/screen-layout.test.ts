/*
 * Checks which screen a store's device should play and which layout serves as its pickup board,
 * both read from one shared configuration.
 */
import { expect, test } from "vitest";
import type { SignageConfig } from "../catalog/signage.ts";
import { pickSignageScreen, pickupLayout } from "./screen-layout.ts";

const config: SignageConfig = {
  screens: [
    { screen: "left", store: "s1", layout: "menu" },
    { screen: "board1", store: "s1", layout: "collect" },
    { screen: "right", store: "s2" },
  ],
  walls: [{ id: "w", cells: [{ screen: "wall-a", col: 0, row: 0 }] }],
  content: {
    layouts: [
      { id: "menu", regions: [{ id: "r", kind: "orders" }] },
      { id: "collect", template: "pickup" },
    ],
  },
  scheduled: [
    {
      id: "a",
      from: 10,
      to: 20,
      content: { layouts: [{ id: "menu", regions: [{ id: "r", kind: "orders" }] }] },
    },
    { id: "b", from: 20, content: {} },
  ],
};

// A preferred screen counts only if the store has it: s1 does not get "right", which belongs to
// s2. A wall's cell is accepted without an entry in `screens`, and a store without screens gets
// none.
test.each([
  ["s1", ["tv-abc123", "", "left"], "left"],
  ["s1", ["right"], "board1"],
  ["s2", ["wall-a"], "wall-a"],
  ["s2", [], "right"],
  ["s3", ["left"], undefined],
])("store %s preferring %j plays %s", (store, preferred, screen) => {
  expect(pickSignageScreen(config, store, preferred)).toBe(screen);
});

test("the pickup board is a pickup layout, else one that shows orders, of the content in force", () => {
  // At 10 the scheduled content replaces the standing one, leaving only the layout with orders. At
  // 20 the next window is in force, and its empty content does not fall back to "collect".
  expect([0, 10, 20].map((instant) => pickupLayout(config, instant)?.id)).toEqual([
    "collect",
    "menu",
    undefined,
  ]);
  expect(pickupLayout(undefined, 0)).toBeUndefined();
});
