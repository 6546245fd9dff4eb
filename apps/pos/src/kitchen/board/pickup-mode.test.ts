/*
 * Runs pickupMode over one menu screen and two pickup screens, and tells by the message which
 * layout's settings came back.
 */
import { expect, test } from "vitest";
import { testCatalog } from "#core/testing";
import { pickupMode, type SignageDevice } from "./pickup-mode.ts";

const pickupScreen = (screen: string, message: string) => ({
  screen,
  store: "s1",
  layout_def: { id: screen, template: "pickup", pickup: { message } },
});
const menuScreen = { screen: "board1", store: "s1", layout_def: { id: "menu" } };
const screens = [menuScreen, pickupScreen("door", "Door"), pickupScreen("hatch", "Hatch")];
const catalog = testCatalog({ hq: { boards: { screens } } });

// No screen is called "tv", so with pickup set the second row expects the settings of "Door". In
// the last row the given store wins over "tv" from the name.
test.each<[Partial<SignageDevice>, string | undefined]>([
  [{ name: "s1-tv" }, undefined],
  [{ name: "s1-tv", pickup: true }, "Door"],
  [{ name: "s1-hatch", pickup: true }, "Hatch"],
  [{ name: "s1-door", screen: "hatch" }, "Hatch"],
  [{ name: "tv-door", store: "s1" }, "Door"],
])("%j shows the settings of %s", (device, message) => {
  expect(pickupMode(catalog, { name: "", pickup: false, ...device }, 0)?.settings.message).toBe(message);
});
