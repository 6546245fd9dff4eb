/*
 * Runs the roster's rules on one small week: changes laid over shifts, shift times across midnight
 * and clock changes, the clock-in gate, the flags on punches, the board and the automatic
 * clock-outs. Most cases share the same three shifts and write their times through one helper, at
 * a fixed offset of two hours. The expected values pin the limits to the minute, so a changed
 * default for the lead, the grace or the window shows up here.
 */
import { describe, expect, test } from "vitest";
import type { RosterChangeKind } from "../events/vocabulary.ts";
import type { ClockEntry } from "./attendance-view.ts";
import { autoClockOutPlan } from "./auto-clock-out.ts";
import { punchFlag, rosterBoard } from "./punctuality.ts";
import { applyRosterChanges, type RosterSync, shiftWindow, shiftWorkMinutes } from "./roster.ts";
import { clockInRosterGate } from "./roster-gate.ts";

const tz = "Africa/Johannesburg";
/** In March 2024, whose 4th is a Monday. */
const at = (time: string) => Date.parse(`2024-03-${time}+02:00`);

function shift(staff: string, start: string, end: string, day = "05") {
  return { id: `${staff}-shift`, staff, name: staff.toUpperCase(), day: `2024-03-${day}`, start, end };
}

/**
 * Each change concerns ann's shift, whoever is named as staff. The fixed device_time reappears as
 * the `at` of the change in the expected result.
 */
function change(id: string, kind: RosterChangeKind, staff: string, to_staff?: string) {
  const who = { staff, name: staff.toUpperCase(), to_staff, by: "Max", approved_by: "Max" };
  const data = { change_id: id, shift_id: "ann-shift", day: "2024-03-05", kind, reason: "Asked", ...who };
  return { id, device_time: 7, data };
}

const dayShift = shift("ann", "09:00", "17:00");
/**
 * One shift by day, one that runs past midnight, and one that starts at midnight on the 6th and so
 * opens on the evening of the 5th.
 */
const shifts = [dayShift, shift("nia", "22:00", "06:00"), shift("zed", "00:00", "08:00", "06")];
const sync: RosterSync = {
  rules: { enforce_roster: true },
  casual: ["cas"],
  tz,
  weeks: [{ week: "2024-03-04", shifts }],
};
const roster = { sync, changes: [] };

// The order goes by id and not by place in the list: the cancel with id 2 is listed first and
// still wins over the swap with id 1, which leaves the shift with ann. A swap that names nobody to
// take over cancels the shift. The new person's name is their id, as the change holds no other.
test.each([
  [[], { status: "rostered", staff: "ann" }],
  [
    [change("1", "swap", "ann", "ben")],
    { status: "swapped", staff: "ben", name: "ben", was: { staff: "ann" } },
  ],
  [[change("1", "swap", "ann")], { status: "cancelled", change: { kind: "swap", at: 7 } }],
  [[change("2", "cancel", "ann"), change("1", "swap", "ann", "ben")], { status: "cancelled", staff: "ann" }],
  [[change("1", "swap", "ann", "ben"), change("2", "sick", "ben")], { status: "sick", staff: "ben" }],
])("the latest change of a shift counts (%#)", (changes, changed) => {
  expect(applyRosterChanges([dayShift], changes)).toMatchObject([changed]);
});

test("a shift that ends at or before its start ends on the next day", () => {
  expect(shiftWindow(shift("nia", "22:00", "06:00"), tz)).toEqual({
    from: at("05T22:00"),
    to: at("06T06:00"),
  });
  // Equal times mean a whole day: 24 hours less the 60 minutes' break.
  expect(shiftWorkMinutes({ start: "09:00", end: "09:00", break_min: 60 })).toBe(23 * 60);
});

// From 22:00 to 06:00 is seven hours in the March night and nine in the October one, so adding a
// fixed eight hours to the start would miss both ends.
test.each([
  ["2024-03-30", "2024-03-31T06:00+02:00"],
  ["2024-10-26", "2024-10-27T06:00+01:00"],
])("the night shift of %s, in which the clocks change, ends at six by them", (day, end) => {
  const night = { ...shift("nia", "22:00", "06:00"), day };
  expect(shiftWindow(night, "Europe/Berlin").to).toBe(Date.parse(end));
});

describe("the gate", () => {
  const refusal = (why: string, text: string) => ({
    ok: false,
    why,
    text: `${text} A manager can allow it.`,
  });
  const noShift = refusal("no_shift", "Not on the roster today.");

  // Both sides of each limit are tried. Zed's shift at midnight opens at 23:30 the evening before,
  // so 23:45 passes while 23:15 finds no shift at all. Nia at 01:00 is on yesterday's shift. Ann
  // on the 6th has only a finished shift of the day before, and on the 12th her week isn't
  // published.
  test.each([
    ["ann", "05T08:30", { ok: true, why: "rostered" }],
    [
      "ann",
      "05T08:29",
      refusal("too_early", "Not on the roster now: rostered from 09:00 (clock in from 08:30)."),
    ],
    ["ann", "05T17:00", refusal("after_shift", "Not on the roster now: the shift ended at 17:00.")],
    ["ann", "06T09:00", noShift],
    ["nia", "06T01:00", { ok: true, why: "rostered" }],
    ["zed", "05T23:45", { ok: true, why: "rostered" }],
    ["zed", "05T23:15", noShift],
    ["cas", "05T03:00", { ok: true, why: "not_held" }],
    ["ann", "12T03:00", { ok: true, why: "not_enforced" }],
  ])("%s at %s", (staff, time, answer) => {
    expect(clockInRosterGate(roster, staff, at(time))).toMatchObject(answer);
  });

  test("follows a swap, and holds nobody unless it is switched on", () => {
    // The swap moves the shift from ann to ben, so at nine ann is refused and ben let in.
    const swapped = { sync, changes: [change("1", "swap", "ann", "ben")] };
    expect(["ann", "ben"].map((staff) => clockInRosterGate(swapped, staff, at("05T09:00")).ok)).toEqual([
      false,
      true,
    ]);
    expect(clockInRosterGate({ ...roster, sync: { ...sync, rules: {} } }, "ann", at("05T03:00")).ok).toBe(
      true,
    );
  });
});

// The punches at 16:00 and 02:00 are both 420 minutes from the start, outside the six-hour window.
// Only the first falls within the shift itself and so belongs to it.
test.each([
  ["05T09:07", "late", 7],
  ["05T09:05", "on_time", 5],
  ["05T08:29", "early", 31],
  ["05T16:00", "late", 420],
  ["05T02:00", "not_rostered", 0],
])("a punch at %s is %s", (time, flag, minutes) => {
  expect(punchFlag(applyRosterChanges(shifts, []), "ann", at(time), {}, tz)).toMatchObject({ flag, minutes });
});

test("the board tells each shift's state, earliest first", () => {
  // At 12:00, with five minutes' grace, a start at 11:55 is still due and one at 11:54 is late.
  // The shift from 10:00 to 11:00 is over, but its person is on the clock, which counts first.
  const others = [
    shift("due", "11:55", "20:00"),
    shift("late", "11:54", "20:00"),
    shift("on", "10:00", "11:00"),
  ];
  // Ann's sick day turns her running shift to "off". The shifts go in out of order, so the sorting
  // is tested too.
  const all = applyRosterChanges(
    [...others, dayShift, shift("done", "06:00", "11:00")],
    [change("1", "sick", "ann")],
  );
  const states = rosterBoard(all, ["on"], at("05T12:00"), tz).map(({ state }) => state);
  expect(states).toEqual(["done", "off", "on", "late", "due"]);
});

describe("automatic clock-outs", () => {
  const entry: ClockEntry = {
    staff: "ann",
    name: "Ann",
    clock_id: "c",
    since: at("05T09:02"),
    on_break: false,
  };
  const atEnd = "Clocked out automatically at the rostered end (17:00)";
  const atClose = "Clocked out automatically when the day was closed";

  // A close after the rostered end goes back to that end, and one before it takes the time of the
  // close. Ben has no shift, so the close counts for him. A break begun at 17:20, after the end,
  // moves the clock-out to 17:20, so that it doesn't come before the break.
  test.each<[Partial<ClockEntry>, string, string, string]>([
    [{}, "05T18:00", "05T17:00", atEnd],
    [{}, "05T16:00", "05T16:00", atClose],
    [{ staff: "ben" }, "05T18:00", "05T18:00", atClose],
    [{ on_break: true, break_since: at("05T17:20") }, "05T18:00", "05T17:20", atEnd],
  ])("%j at a close at %s goes out at %s", (rest, now, out, reason) => {
    const plan = autoClockOutPlan([{ ...entry, ...rest }], roster, at(now), "close");
    expect(plan).toMatchObject([{ at: at(out), reason }]);
  });

  // Ben has no rostered end to be past, so he is in neither plan. Ann goes out from 17:30 on, 30
  // minutes after her end, but the time recorded is 17:00.
  test("before the close only those half an hour past their rostered end go out", () => {
    const plan = (now: string) =>
      autoClockOutPlan([entry, { ...entry, staff: "ben" }], roster, at(now), "roster_end");
    expect(plan("05T17:29")).toEqual([]);
    expect(plan("05T17:30")).toMatchObject([{ staff: "ann", at: at("05T17:00") }]);
  });
});
