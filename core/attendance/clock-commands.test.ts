/*
 * Runs the clock commands on test tills whose time is set by hand, then checks the drafts they
 * return or the shifts and punches the attendance projector makes of them. Commands build on what
 * the same till ran before, so their order within a test matters. Where two tills take part,
 * events pass between them only when the test applies them to the other projector.
 */
import { expect, it } from "vitest";
import { minuteMs } from "../formats/days.ts";
import { testDay } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import type { RosterSync } from "./roster.ts";

const ben = { staff_id: "s2", staff_name: "Ben" };
/**
 * Johannesburg is two hours ahead of UTC, so this shift runs from 08:00 to 10:00 UTC.
 */
const roster: RosterSync = {
  tz: "Africa/Johannesburg",
  rules: { enforce_roster: true, auto_clock_out: "roster_end" },
  weeks: [
    {
      week: testDay,
      shifts: [{ id: "w1", staff: "s2", name: "Ben", day: testDay, start: "10:00", end: "12:00" }],
    },
  ],
};

it("clocks a shift under one clock id, ending a break on the way out", () => {
  const t = till();
  expect(() => t.run("clockOut", ben)).toThrow("Not clocked in");
  t.run("clockIn", ben);
  expect(() => t.run("clockIn", ben)).toThrow("Ben is already clocked in");
  expect(() => t.run("endBreak", ben)).toThrow("Not on a break");
  t.run("startBreak", ben);
  // Ben is still on his break and no name is sent, yet a break end must come before the out, and
  // both must carry his name.
  t.run("clockOut", { staff_id: "s2" });
  const punches = t.agent.projector.attendance.punches();
  // The id of the clock-in punch serves as the clock id of the whole shift.
  const clock_id = punches[0]?.punch_id;
  expect(punches).toMatchObject(
    ["in", "break_start", "break_end", "out"].map((kind) => ({ kind, clock_id, name: "Ben" })),
  );
});

// At 72 the first shift lies after the second, at 24 both cover the same hours, and at 5 it ends
// before the second starts. Shifts must therefore be told apart by more than their times.
it.each([72, 24, 5, -9000])(
  "counts all hours of two shifts where the first till's clock is %i h off",
  (offset) => {
    const hour = 3_600_000;
    const t = till();
    const monday = t.now;
    const work = (from: number) => {
      t.now = from;
      t.run("clockIn", ben);
      t.now = from + 8 * hour;
      t.run("clockOut", ben);
    };
    work(monday + offset * hour);
    work(monday + 24 * hour);
    // At an offset of 72 this clock-in is earlier than the first shift's end at hour 80, and Ben
    // must still show as on the clock.
    t.now = monday + 48 * hour;
    t.run("clockIn", ben);
    const { attendance } = t.agent.projector;
    expect(attendance.view().on).toMatchObject([{ staff: "s2", since: monday + 48 * hour }]);
    const worked = attendance.shifts().map((shift) => shift.worked_ms / hour);
    // Sorted because only the hours matter here. The 0 is the shift that has just begun.
    expect(worked.sort()).toEqual([0, 8, 8]);
  },
);

it("lets a manager clock somebody in off the roster, with a reason", () => {
  const t = till({}, { roster });
  // The swap hands Ben's only shift to s3, which leaves Ben off the roster.
  t.run("changeRoster", {
    ...ben,
    approved_by: "Max",
    reason: "Flu",
    kind: "swap",
    shift_id: "w1",
    day: testDay,
    to_staff: "s3",
  });
  t.run("clockIn", { staff_id: "s3" });
  expect(() => t.run("clockIn", ben)).toThrow("Not on the roster today. A manager can allow it.");
  expect(() => t.run("clockIn", { ...ben, approved_by: "Max", reason: "ok" })).toThrow(
    "Say why they clock in",
  );
  expect(t.run("clockIn", { ...ben, approved_by: "Max", reason: "Busy" })[0]?.data).toMatchObject({
    approved_by: "Max",
  });
});

// The last case would throw a bare TypeError if it were turned into text, so it must be refused
// before that.
it.each<{ staff_ids: unknown; refused: boolean }>([
  { staff_ids: ["s2"], refused: false },
  { staff_ids: "all", refused: true },
  { staff_ids: [{}], refused: true },
  { staff_ids: [JSON.parse('{"toString":1}')], refused: true },
])("reads a list of people, or refuses it in words: %j", ({ staff_ids, refused }) => {
  const t = till();
  t.run("clockIn", ben);
  // A second person on the clock shows that the list is obeyed: just one punch may come back.
  t.run("clockIn", { staff_id: "s3" });
  const clockOut = () => t.run("autoClockOut", { staff_ids });
  if (refused) expect(clockOut).toThrow("staff_ids must be a list");
  else expect(clockOut()).toHaveLength(1);
});

it("clocks out at the rostered end, once, on whichever till", () => {
  const [one, two] = [till({}, { roster }), till({}, { roster, device: "till-2" })];
  for (const event of [...one.run("clockIn", ben), ...one.run("startBreak", ben)])
    two.agent.projector.apply(event);
  expect(one.run("autoClockOut", { mode: "roster_end" })).toEqual([]);
  // This is 12:30 in Johannesburg, half an hour past the rostered end. Both punches must still
  // carry 10:00 UTC, the end itself.
  one.now = two.now = Date.UTC(2024, 2, 4, 10, 30);
  const events = one.run("autoClockOut", { mode: "roster_end" });
  const at = Date.UTC(2024, 2, 4, 10);
  expect(events).toMatchObject([
    { data: { kind: "break_end", at } },
    { data: { kind: "out", at, auto: true } },
  ]);
  // The second till has not seen the first one's punches and is given no mode, yet it must arrive
  // at the same ids, so that the two tills' events count as one.
  expect(two.run("autoClockOut").map(({ id }) => id)).toEqual(events.map(({ id }) => id));
});

// Without a roster the time of clocking out is each till's own, here a minute apart.
it("agrees on when two tills that were out of reach clocked somebody out", () => {
  const tills = [till(), till({}, { device: "till-2" })];
  const clockIn = tills[0]?.run("clockIn", ben) ?? [];
  const logs = tills.map((t, index) => {
    // The first till gets its own clock-in a second time, which must change nothing.
    for (const event of clockIn) t.agent.projector.apply(event);
    t.now += index * minuteMs;
    return t.run("autoClockOut");
  });
  const shifts = tills.map(({ agent }, index) => {
    // Each till takes the other's events after its own, so they arrive in opposite orders and must
    // still give equal shifts.
    for (const event of logs[1 - index] ?? []) agent.projector.apply(event);
    return agent.projector.attendance.shifts();
  });
  expect(shifts[0]).toEqual(shifts[1]);
});
