/*
 * Runs commands by name on a test till and checks either the refusal they throw or the events they
 * return. Each refusal case gets a till of its own. The longer tests keep one till throughout, so
 * every command there is judged against what the earlier ones recorded, and the order of the calls
 * matters.
 */
import { expect, it } from "vitest";
import type { CommandName } from "../agent/till-commands.ts";
import type { CommandArgs } from "../commands/context.ts";
import { testDay, testDayStart } from "../testing/events.ts";
import { till } from "../testing/till.ts";

/**
 * Enough to get past the approval and reason checks, so that each refusal below comes from what
 * its own row adds or overrides.
 */
const approved = { staff_id: "s2", approved_by: "Max", reason: "Forgot" };
const lesson = { trainee: "s2", staff: "Ann", course: "c1", lesson: "l1", kind: "quiz" };

// The clock-in six minutes after `testDayStart` is one minute beyond the grace allowed for tills
// whose clocks differ. The texts need only be part of the message thrown.
it.each<[CommandName, CommandArgs, string]>([
  ["editPunch", { approved_by: null }, "A manager must approve a timesheet change"],
  ["editPunch", { action: "add", kind: "in", at: testDayStart + 6 * 60_000 }, "Pick a time that has passed"],
  [
    "editPunch",
    { action: "add", kind: "out", at: testDayStart, clock_id: "gone" },
    "That shift was not found",
  ],
  ["editPunch", { action: "remove", punch_id: "gone" }, "That punch was not found"],
  ["changeRoster", { kind: "sick", shift_id: "w1", day: "Monday" }, "Pick the shift"],
  ["changeRoster", { kind: "swap", shift_id: "w1", day: testDay, to_staff: "s2" }, "Pick someone else"],
  ["requestLeave", { kind: "sabbatical" }, "Pick the kind of leave"],
  ["recordTraining", { ...lesson, kind: "signoff" }, "A manager signs this off"],
])("%s refuses %j", (name, args, refusal) => {
  expect(() => till().run(name, { ...approved, ...args })).toThrow(refusal);
});

it("adds, moves and removes punches, but keeps the clock-out after the clock-in", () => {
  const t = till();
  const edit = (args: CommandArgs) => t.run("editPunch", { ...approved, ...args });
  // Read anew at each step, so that ids and times are those left by the edits before it.
  const punches = () => t.agent.projector.attendance.punches();
  edit({ action: "add", kind: "in", at: 5000 });
  const out = { action: "add", kind: "out", clock_id: punches()[0]?.clock_id };
  expect(() => edit({ ...out, at: 4000 })).toThrow("That time is before the clock-in");
  edit({ ...out, at: 9000 });
  const punch_id = punches()[1]?.punch_id;
  expect(() => edit({ action: "move", punch_id, at: 4000 })).toThrow("That time is before the clock-in");
  edit({ action: "move", punch_id, at: 8000 });
  // One millisecond past the clock-out at 8000 is enough to be refused; the same moment would
  // pass.
  const lateIn = { action: "move", punch_id: punches()[0]?.punch_id, at: 8001 };
  expect(() => edit(lateIn)).toThrow("That time is after the clock-out");
  expect(punches().map(({ at }) => at)).toEqual([5000, 8000]);
  edit({ action: "remove", punch_id });
  // With its clock-out removed the shift is open again, so its owner is back on the clock.
  expect(t.state.attendance?.on).toHaveLength(1);
});

it("keeps a shift with whom another manager has given it to, and makes a swap that is sent again once", () => {
  const shift = { id: "w1", staff: "s2", name: "Ben", day: testDay, start: "10:00", end: "12:00" };
  const t = till({}, { roster: { weeks: [{ week: testDay, shifts: [shift] }] } });
  const change = (args: CommandArgs) =>
    t.run("changeRoster", { ...approved, shift_id: "w1", day: testDay, ...args });
  const toCleo = { kind: "swap", to_staff: "s3", to_name: "Cleo" };
  // The calls run from left to right: the first hands Ben's shift to Cleo, and the second finds it
  // with her already and returns no event.
  expect([change(toCleo), change(toCleo)]).toMatchObject([[{ data: toCleo }], []]);
  for (const late of [{ kind: "swap", to_staff: "s4" }, { kind: "sick" }])
    expect(() => change(late)).toThrow("this shift is Cleo's now");
  // Cleo holds the shift now, so a change made in her name is accepted.
  expect(change({ staff_id: "s3", kind: "sick" })).toHaveLength(1);
});

it("logs leave in the manager's name, approved only when asked", () => {
  const leave = (approve: boolean) =>
    till().run("requestLeave", { ...approved, kind: "annual", from: testDay, approve })[0]?.data;
  expect(leave(true)).toMatchObject({ staff: "s2", days: 1, by: "Max", approved_by: "Max" });
  // The field has to be missing, so that a request still awaiting approval does not look approved.
  expect(leave(false)).not.toHaveProperty("approved_by");
});

it("records a lesson for the trainee with figures that make sense", () => {
  const record = (args: CommandArgs) => till().run("recordTraining", { ...lesson, ...args })[0]?.data;
  // The trainee is recorded and not Ann, who operates the till. A score of 130 is cut to 100, an
  // unreadable version becomes 1 and negative seconds become 0.
  expect(record({ score: 130, version: "new", secs: -4 })).toMatchObject({
    staff: "s2",
    score: 100,
    version: 1,
    secs: 0,
  });
  expect(record({ score: "abc" })).not.toHaveProperty("score");
});
