/*
 * Checks when a schedule holds, above all at its bounds and past midnight. Each row lists moments
 * inside and outside one schedule; the rules are tried on `inTimeWindow`, because
 * `matchesSchedule` passes none.
 */
import { expect, test } from "vitest";
import { inTimeWindow, matchesSchedule, type Schedule } from "./daily-window.ts";

// 2024-03-08 is a Friday.
test.each<[Schedule, string[], string[]]>([
  [{ from: "22:00", to: "02:00", days: [5] }, ["08T22:00", "09T01:59"], ["09T02:00", "09T23:00", "08T01:30"]],
  [{ from: "22:00", to: "02:00", end: "2024-03-08" }, ["09T01:00"], ["09T22:00"]],
  [{ start: "2024-03-08", end: "2024-03-09", days: [] }, ["08T00:00", "09T23:59"], ["07T23:59", "10T00:00"]],
  [{ from: "17:00" }, ["08T17:00", "08T23:59"], ["08T16:59"]],
  [{ from: "00:00", to: "00:00" }, [], ["08T00:00", "08T12:00"]],
])("the schedule %j holds at %j and not at %j", (schedule, inside, outside) => {
  // The offset is Johannesburg's own, so the table's times are wall-clock times there, whatever
  // zone the machine is in.
  const holds = (at: string) =>
    matchesSchedule(schedule, Date.parse(`2024-03-${at}+02:00`), "Africa/Johannesburg");
  expect([...inside, ...outside].filter(holds)).toEqual(inside);
});

test("a rule decides the edges", () => {
  expect(inTimeWindow("12:00", "09:00", "09:00", { equalIsAllDay: true })).toBe(true);
  // 23:00 is past `from` and would hold by default.
  expect(inTimeWindow("23:00", "22:00", "02:00", { pastMidnight: false })).toBe(false);
});
