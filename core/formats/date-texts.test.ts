/*
 * Checks the texts of moments and days, and that unusable input gives an empty text. Moments are
 * built from local clock parts, so the results do not depend on the machine's zone.
 */
import { expect, test } from "vitest";
import { formatDay, formatMoment } from "./date-texts.ts";

test("a moment is written on the device's 24-hour clock, a day as it stands", () => {
  // Months count from 0 here: 9 is October.
  expect(formatMoment(new Date(2026, 9, 9, 0, 5, 7), "dateTime")).toBe("2026/10/09, 00:05:07");
  expect(formatMoment(new Date(2026, 9, 9, 23, 42), "weekdayTime")).toBe("Fri 23:42");
  expect(formatDay("2026-10-19", "longWeekdayDate")).toBe("Monday, 19 Oct");
});

test("what is no date gives no text", () => {
  // 1e20 milliseconds is beyond what a Date can hold.
  const texts = [formatMoment(undefined, "date"), formatMoment(1e20, "time"), formatDay("soon", "date")];
  expect(texts).toEqual(["", "", ""]);
});
