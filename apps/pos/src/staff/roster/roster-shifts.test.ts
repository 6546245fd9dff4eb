/*
 * Checks which shifts today's board keeps and what state each has, around a night shift that runs
 * from Sunday into Monday.
 */
import { expect, test } from "vitest";
import type { RosterSync } from "#core";
import { todayRows } from "./roster-shifts.ts";

/**
 * The end, 06:00, is before the start, 22:00, which is what marks a shift as running past
 * midnight.
 */
const night = { id: "n", staff: "ann", name: "Ann", day: "2026-03-01", start: "22:00", end: "06:00" };
const morning = { id: "m", staff: "sam", name: "Sam", day: "2026-03-02", start: "09:00", end: "17:00" };
const sync: RosterSync = {
  tz: "UTC",
  weeks: [
    { week: "2026-02-23", shifts: [night, { ...morning, id: "sunday", day: "2026-03-01" }] },
    { week: "2026-03-02", shifts: [morning] },
  ],
};

// Ann's shift ends at 06:00. At 05:00 it is still running; at 06:30 only her being on the clock
// keeps it; at 09:12 it is gone. Sam's Sunday shift does not cross midnight, so it never shows.
test.each([
  ["05:00", [], "Ann late, Sam due"],
  ["06:30", ["ann"], "Ann on, Sam due"],
  ["09:12", [], "Sam late"],
])("on Monday at %s, with %j on the clock, the board reads: %s", (time, on, board) => {
  const rows = todayRows(sync, [], on, Date.parse(`2026-03-02T${time}Z`));
  expect(rows.map(({ shift, state }) => `${shift.name} ${state}`).join(", ")).toBe(board);
});
