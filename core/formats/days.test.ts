/*
 * Pins the day arithmetic where the calendar turns.
 */
import { expect, test } from "vitest";
import { isCalendarDay, previousDay, weekDays, weekStart } from "./days.ts";

test("day arithmetic crosses months, years and changes of the clocks", () => {
  expect(previousDay("2024-03-01")).toBe("2024-02-29");
  // 10 March is a Sunday, weekday 0, so it goes back (0 + 6) % 7 = 6 days to the 4th.
  expect(["2024-03-10", "2024-03-11"].map(weekStart)).toEqual(["2024-03-04", "2024-03-11"]);
  expect(weekDays("2024-12-30").at(-1)).toBe("2025-01-05");
  expect(["2024-02-29", "2023-02-29", "2024-13-01", "2024-1-1"].filter(isCalendarDay)).toEqual([
    "2024-02-29",
  ]);
});
