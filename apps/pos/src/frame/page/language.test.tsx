/*
 * Sets the stored and the loaded language apart, then checks what `switchLanguage` leaves in
 * storage and how often it calls the `reload` it is given.
 */
import { afterEach, expect, test, vi } from "vitest";
import { setLanguage } from "#core";
import { switchLanguage } from "./language.ts";

afterEach(() => {
  vi.restoreAllMocks();
  localStorage.removeItem("korvu.lang");
  setLanguage("en");
});

// An unknown "xx" reads as null and counts as "en", so wanting "en" writes nothing. In the last
// row "fr" is stored already while the page runs in "de": one reload, no write.
test.each([
  { stored: "xx", loaded: "en", wanted: "en", kept: "xx", reloads: 0 },
  { stored: "de", loaded: "de", wanted: "fr", kept: "fr", reloads: 1 },
  { stored: "fr", loaded: "fr", wanted: "fr", kept: "fr", reloads: 0 },
  { stored: "de", loaded: "de", wanted: "zz", kept: "de", reloads: 0 },
  { stored: "fr", loaded: "de", wanted: "fr", kept: "fr", reloads: 1 },
] as const)("$stored stored, $loaded loaded, $wanted wanted", ({ stored, loaded, wanted, kept, reloads }) => {
  localStorage.setItem("korvu.lang", stored);
  setLanguage(loaded);
  const reload = vi.fn();
  switchLanguage(wanted, reload);
  expect([localStorage.getItem("korvu.lang"), reload.mock.calls.length]).toEqual([kept, reloads]);
});

test("a device that cannot keep the language does not reload for ever", () => {
  // `write` turns this throw into false, and that holds the reload back.
  vi.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new Error("blocked");
  });
  const reload = vi.fn();
  switchLanguage("fr", reload);
  expect(reload).not.toHaveBeenCalled();
});
