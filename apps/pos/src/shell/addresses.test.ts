/*
 * Turns stored fields into settings and checks where a page that starts at a given path is sent.
 */
import { expect, test } from "vitest";
import { defaultCloud } from "#native/build-settings.ts";
import { settingsFrom } from "#native/shell-settings.ts";
import { screenRedirect, webTillRedirect } from "./addresses.ts";

const kitchen = { screen: "/kds", query: "stations=make" };

test.each([
  [{ mode: "cloud", cloud: "" }, "/", `${defaultCloud}/till/`],
  [
    { mode: "cloud", cloud: "https://hq/", store: "main st", ...kitchen },
    "/",
    "https://hq/till/kds?store=main%20st&stations=make",
  ],
  [{ mode: "cloud", ...kitchen }, "/?korvu-settings=1", undefined],
  [{ mode: "cloud" }, "/board?korvu-setup=1", undefined],
  [{}, "/kds?agent=7102", "/"],
  [kitchen, "/", "/kds?stations=make"],
  [kitchen, "/kds", undefined],
])("with %j, %s goes to %s", (stored, path, expected) => {
  const [settings, page] = [settingsFrom(stored, false), new URL(path, "https://app")];
  // The web till is asked first, so `undefined` means that neither redirect applies.
  // "/kds?agent=7102" goes to "/" because the default screen differs and `agent` does not hold the
  // page.
  expect(webTillRedirect(settings, page) ?? screenRedirect(settings, page)).toBe(expected);
});
