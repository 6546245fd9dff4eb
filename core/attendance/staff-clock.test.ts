/*
 * Feeds numbered clock events to a staff clock and compares the shifts, punches and view it works
 * out with millisecond sums small enough to check by hand. The helpers build clock-ins, breaks,
 * clock-outs and edits for one person on shift c1 unless a test says otherwise. An event's number
 * also gives the punch or edit its id, so tests can refer to an earlier punch as p2 or p4.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import type { EventEnvelope } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import type { PunchKind } from "../events/vocabulary.ts";
import { testEvent } from "../testing/events.ts";
import { onClockEntry, StaffClock } from "./staff-clock.ts";

const ann = { clock_id: "c1", staff: "ann", name: "Ann", by: "Ann" };

/**
 * `rest` is spread last, so a test can put the punch on another shift or give it the id of an
 * earlier punch.
 */
function punch(n: number, kind: PunchKind, at: number, rest: Partial<Payload<"StaffClocked">> = {}) {
  return testEvent(n, "StaffClocked", { ...ann, punch_id: `p${n}`, kind, at, ...rest });
}

function edit(n: number, action: "add" | "move" | "remove", punch_id: string, at?: number, kind?: PunchKind) {
  const approval = { reason: "Forgot", approved_by: "Max" };
  return testEvent(n, "PunchEdited", { ...ann, ...approval, edit_id: `e${n}`, action, punch_id, at, kind });
}

/**
 * Taking the view after each event fills the cache at every stage, so an `apply` that left an old
 * result standing would show in the later expectations.
 */
function clockOf(...events: EventEnvelope[]): StaffClock {
  const clock = new StaffClock();
  for (const event of events) {
    clock.apply(event);
    clock.view();
  }
  return clock;
}

test("a shift runs from its first clock-in to the next clock-out, less its breaks; strays are passed over", () => {
  const clock = clockOf(
    punch(1, "out", 5),
    punch(2, "in", 10),
    punch(3, "break_end", 15),
    punch(4, "break_start", 20),
    punch(5, "break_start", 25),
    punch(6, "break_end", 30),
    punch(7, "break_start", 90),
    punch(8, "out", 100, { auto: true }),
    punch(9, "break_end", 110),
    punch(10, "out", 120),
  );
  // The break_end at 15 has no open break and the break_start at 25 falls inside one, so neither
  // counts. The break from 90 stays open and is counted up to the clock-out: 90 on the clock, less
  // 10 and 10, leaves 70.
  const breaks = [{ from: 20, to: 30 }, { from: 90 }];
  expect(clock.shifts()).toMatchObject([
    { in: 10, out: 100, breaks, worked_ms: 70, break_ms: 20, auto_out: true },
  ]);
  expect(clock.shifts(undefined, true)).toMatchObject([{ worked_ms: 90 }]);
  expect(clock.view().on).toEqual([]);
});

test("somebody clocked in on two tills works once: the view shows the later shift, one clock-out ends both", () => {
  const later = { clock_id: "c2" };
  const clock = clockOf(punch(1, "in", 10), punch(2, "in", 50, later), punch(3, "break_start", 70, later));
  expect(clock.shifts().map((shift) => shift.worked_ms)).toEqual([0, 20]);
  // Up to 100 the later shift has 50 less a break of 30, which is 20. The earlier one has 90, less
  // the 50 that the later shift covers, which is 40.
  expect(clock.shifts(100).map((shift) => shift.worked_ms)).toEqual([40, 20]);
  expect(clock.view().on).toStrictEqual([
    { staff: "ann", name: "Ann", clock_id: "c2", since: 50, on_break: true, break_since: 70 },
  ]);
  expect(["c1", "c2", "c3"].map((id) => clock.isOpen(id))).toEqual([true, true, false]);

  // The break that one till knows of is a break from the other's shift too.
  for (const event of [
    punch(4, "break_end", 75),
    punch(5, "out", 90),
    punch(6, "in", 95, { clock_id: "c3" }),
  ])
    clock.apply(event);
  expect(clock.shifts(100).map((shift) => shift.worked_ms)).toEqual([40, 35, 5]);
  expect(clock.view().on).toMatchObject([{ clock_id: "c3", on_break: false }]);

  // The first till had not heard of the clock-out when it closed the day.
  clock.apply(punch(7, "out", 200, { auto: true }));
  // The clock-out at 90 remains the first of c1, and c3 was clocked into after it was recorded, so
  // the automatic one at 200 ends neither.
  expect(clock.shifts(100).map((shift) => shift.worked_ms)).toEqual([40, 35, 5]);
});

test("edits move, remove and add punches, in whatever order the events arrive", () => {
  const events = [
    edit(1, "move", "p2", 5),
    punch(2, "in", 10),
    punch(3, "in", 0, { punch_id: "p2" }),
    punch(4, "out", 100, { auto: true }),
    edit(5, "remove", "p4"),
    edit(6, "add", "x", 80, "out"),
    edit(7, "move", "x", 60),
  ];
  expect(clockOf(...events.slice(0, 5)).isOpen("c1")).toBe(true);
  fc.assert(
    fc.property(fc.shuffledSubarray([...events, ...events], { minLength: 14 }), (arrival) => {
      // All fourteen events arrive, each of the seven twice. Repeats are dropped by event id,
      // which is why four edits are counted and not eight.
      const clock = clockOf(...arrival);
      expect(clock.punches()).toMatchObject([
        { at: 5, edited: "moved" },
        { at: 60, edited: "added" },
      ]);
      expect(clock.shifts()).toMatchObject([{ worked_ms: 55, edited: true }]);
      expect(clock.view()).toEqual({ on: [], edits: 4 });
    }),
  );
});

test("someone is found by id before anyone is found by name", () => {
  const view = clockOf(
    punch(1, "in", 1),
    punch(2, "in", 2, { clock_id: "c2", staff: "Ann", name: "Anneke" }),
  ).view();
  expect(["Ann", "Anneke", "Ben"].map((who) => onClockEntry(view, who)?.clock_id)).toEqual([
    "c2",
    "c2",
    undefined,
  ]);
});
