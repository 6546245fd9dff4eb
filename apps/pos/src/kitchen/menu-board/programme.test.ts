/*
 * Runs programmeAt on one small catalogue with two pickup screens, one menu screen and three
 * walls. The first table checks which order-ready settings a device gets from its flag, name,
 * store and screen id; the second checks which wall design plays just before and just after
 * scheduled content starts at 100. Both tables go through the `programme` helper, which fills in
 * what a case does not state.
 */
import { expect, test } from "vitest";
import { testCatalog } from "#core/testing";
import { programmeAt, type SignageDevice } from "./programme.ts";

const pickupScreen = (screen: string, message: string) => ({
  screen,
  store: "s1",
  layout_def: { id: screen, template: "pickup", pickup: { message } },
});
const menuScreen = { screen: "board1", store: "s1", layout_def: { id: "menu" } };
const wall = (screen: string, design: string) => ({
  id: screen,
  design,
  cells: [{ screen, col: 0, row: 0 }],
});
const designs = (scene: string, ...ids: string[]) => ({
  walls: ids.map((id) => ({ id, scenes: [{ id: scene }] })),
});
/**
 * "both" is in the standing and the scheduled content, "standing" only in the first, and "deleted"
 * in neither. So at 100 the left wall turns to "new", the right one falls back to "old", and the
 * lost one has no design, which leaves its screen unplaced.
 */
const boards = {
  screens: [menuScreen, pickupScreen("door", "Door"), pickupScreen("hatch", "Hatch")],
  walls: [wall("left", "both"), wall("right", "standing"), wall("lost", "deleted")],
  content: designs("old", "both", "standing"),
  scheduled: [{ id: "summer", from: 100, content: designs("new", "both") }],
};
const programme = (device: Partial<SignageDevice>, instant = 0) =>
  programmeAt(testCatalog({ hq: { boards } }), { name: "", screenId: "", pickup: false, ...device }, instant);

// With the flag but no known screen, the settings come from pickupLayout, here "Door". A screen id
// goes before the last part of the name, so "s1-door" with the id "hatch" shows "Hatch".
test.each<[Partial<SignageDevice>, string | undefined]>([
  [{ name: "s1-tv" }, undefined],
  [{ name: "s1-tv", pickup: true }, "Door"],
  [{ name: "s1-hatch", pickup: true }, "Hatch"],
  [{ name: "s1-door", screenId: "hatch" }, "Hatch"],
  [{ name: "tv-door", store: "s1" }, "Door"],
])("%j shows the pickup settings of %s", (device, message) => {
  expect(programme(device).pickup?.message).toBe(message);
});

test.each([
  ["left", 99, "old", true],
  ["left", 100, "new", true],
  ["right", 100, "old", true],
  ["lost", 100, undefined, false],
  ["board1", 100, undefined, true],
])("screen %s at %i plays the wall scene %s", (screenId, instant, scene, placed) => {
  const played = programme({ screenId }, instant);
  expect([played.wall?.design.scenes?.[0]?.id, played.placed]).toEqual([scene, placed]);
});
