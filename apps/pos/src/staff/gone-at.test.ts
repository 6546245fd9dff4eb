/*
 * Checks goneAt row by row: today's trading day and the store's set minutes go in, and the minutes
 * allowed after the last touch come out.
 */
import { expect, test } from "vitest";
import { minuteMs } from "#core";
import { goneAt } from "./gone-at.ts";

test.each([
  ["its day goes on", "2026-03-02", 0, Infinity],
  ["the day is closed", null, 0, 30],
  ["the next day is open", "2026-03-03", 0, 30],
  ["no agent has told the day", undefined, 0, Infinity],
  ["the store has set 5 minutes", "2026-03-02", 5, 5],
  ["it has, and the day is closed", null, 45, 45],
])("who left a till alone is gone from it, where %s", (_, day, minutes, after) => {
  const touch = { at: 1000, day: "2026-03-02" };
  // Thirty minutes from 1000 gives 1,801,000; Infinity stays Infinity.
  expect(goneAt(touch, day, minutes)).toBe(1000 + after * minuteMs);
});
