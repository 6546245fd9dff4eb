/*
 * Runs labourDays on hand-made shifts in one zone and compares the resulting rows: regular and
 * overtime minutes, cost in cents, and the hours of the day. The shift helper sets worked_ms to
 * the full length, so a test with an unpaid break has to lower it itself, as the night shift does.
 */
import { expect, test } from "vitest";
import type { LabourRules } from "../catalog/hq-settings.ts";
import { hourMs } from "../formats/days.ts";
import type { WorkedShift } from "./attendance-view.ts";
import { labourDays } from "./labour-days.ts";

const zone = "Africa/Johannesburg";
/**
 * Only 6000 may apply in March 2024: the 2023 rate is superseded and the 2025 one has not begun.
 * It stands between neither end of the dates in the list, so picking by position fails.
 */
const rates = [
  { staff: "ann", from: "2024-01-01", rate: 6000 },
  { staff: "ann", from: "2023-01-01", rate: 1 },
  { staff: "ann", from: "2025-01-01", rate: 1 },
];

/** In March 2024, whose 4th is a Monday. */
function shift(start: string, hours: number): WorkedShift {
  const from = Date.parse(`2024-03-${start}+02:00`);
  const worked = { in: from, out: from + hours * hourMs, worked_ms: hours * hourMs };
  return { clock_id: start, staff: "ann", name: "Ann", ...worked, breaks: [], break_ms: 0, edited: false };
}

const fullWeek = ["04", "05", "06", "07", "08"].map((day) => shift(`${day}T08:00`, 9));
const noOvertime = { daily_ot_after_h: null, weekly_ot_after_h: null };

// Ten hours, for example: 540 regular minutes and 60 at 1.5 make 630 paid minutes, at 100 cents
// each 63000.
test.each<[string, WorkedShift[], Partial<LabourRules>, [regular: number, overtime: number, cost: number]]>([
  ["ten hours in two shifts", [shift("04T06:00", 4), shift("04T12:00", 6)], {}, [540, 60, 63000]],
  ["Saturday after a full week", [shift("09T08:00", 4), ...fullWeek], {}, [0, 240, 36000]],
  ["Monday after a full week", [...fullWeek, shift("11T08:00", 4)], {}, [240, 0, 24000]],
  ["no overtime rules", [...fullWeek, shift("09T08:00", 12)], noOvertime, [720, 0, 72000]],
  ["a Sunday", [shift("10T08:00", 10)], {}, [540, 60, 90000]],
  ["a holiday on a Sunday", [shift("10T08:00", 10)], { public_holidays: ["2024-03-10"] }, [540, 60, 120000]],
])("%s", (_case, shifts, rules, [regular, overtime, cost]) => {
  // The last row is the latest day, even where the Saturday shift is passed in first.
  expect(labourDays(shifts, rules, rates, zone).at(-1)).toMatchObject({
    regular,
    overtime,
    cost,
    rate: 6000,
  });
});

test("a night shift stays on its first day and fills the hours it touches, but for an unpaid break", () => {
  const night = shift("04T22:30", 3);
  const breaks = [{ from: night.in + hourMs, to: night.in + 1.75 * hourMs }];
  const withBreak = { ...night, breaks, worked_ms: 2.25 * hourMs, break_ms: 0.75 * hourMs };
  expect(labourDays([withBreak], {}, [], zone)).toMatchObject([
    { day: "2024-03-04", minutes: 135, rate: null, cost: 0, hours: { 22: 30, 23: 30, "00": 45, "01": 30 } },
  ]);
  // Here worked_ms keeps its three hours, as paid breaks require, so the buckets add up to 180
  // without scaling.
  const [paid] = labourDays([{ ...night, breaks }], { paid_breaks: true }, [], zone);
  expect(paid?.hours).toEqual({ 22: 30, 23: 60, "00": 60, "01": 30 });
});

test("the minutes of a running shift are spread over the hours up to now", () => {
  const running = { ...shift("04T08:00", 1), out: undefined };
  // Two hours have passed but one is worked, so each full hour is halved.
  const [day] = labourDays([running], {}, rates, zone, running.in + 2 * hourMs);
  expect(day).toMatchObject({ open: true, minutes: 60, hours: { "08": 30, "09": 30 } });
});
