/*
 * Checks how untrusted screen settings are brought into shape, and which of two saved copies is
 * used.
 */
import { expect, test } from "vitest";
import { defaultScreenSettings, newerScreenSettings, sanitizeScreenSettings } from "./screen-settings.ts";

const codes = Array.from({ length: 13 }, (_, n) => `s${n}`);
const chosen = { bump: "complete", sound: false, size: "L", updated_at: 5 };

// Codes are filtered before the list is cut to 12, so the bad `?` takes no place and s0 to s11
// remain. Only `false` turns the sound off; 0 does not.
test.each([
  [{ stations: ["grill_2", "a b", "", "x".repeat(33), 7, "pass-1"] }, { stations: ["grill_2", "pass-1"] }],
  [{ stations: ["?", ...codes] }, { stations: codes.slice(0, 12) }],
  [{ stations: [], name: " ", bump: "Complete", size: "XL", sound: 0, updated_at: "5", by: 1 }, {}],
  [
    { ...chosen, stations: [], name: ` ${"n".repeat(50)}`, by: "b".repeat(90), show_upcoming: 1 },
    { ...chosen, name: "n".repeat(40), by: "b".repeat(80), show_upcoming: true },
  ],
])("sanitises %j", (input, expected) => {
  // The strict comparison also fails on keys that are present but undefined, so a dropped name
  // must be absent.
  expect(sanitizeScreenSettings(input)).toStrictEqual({
    ...defaultScreenSettings,
    updated_at: 0,
    ...expected,
  });
});

test("settings without a list of stations are rejected", () => {
  expect([null, [], { stations: "grill" }].map(sanitizeScreenSettings)).toEqual([null, null, null]);
});

test("head office's copy wins only when it is strictly later, or the only one", () => {
  const saved = (by: string, updated_at: number) => ({ ...defaultScreenSettings, by, updated_at });
  expect(newerScreenSettings(saved("cook", 5), saved("hq", 5))?.by).toBe("cook");
  expect(newerScreenSettings(saved("cook", 5), saved("hq", 6))?.by).toBe("hq");
  // The only copy wins even with a time of 0.
  expect(newerScreenSettings(null, saved("hq", 0))?.by).toBe("hq");
});
