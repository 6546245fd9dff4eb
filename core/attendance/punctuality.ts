// The roster held against the clock: which shift a punch belongs to, whether it was on time, and who
// is due or late now.
import { minuteMs } from "../formats/days.ts";
import { isWorking, type RosteredShift, type TimedShift, timedShift } from "./roster.ts";
import { defaultRosterRules, type RosterRules, rosterRules } from "./roster-rules.ts";

interface NearestShift extends TimedShift {
  /** Minutes after the shift's start; negative before it. */
  diff_min: number;
}

export type PunchFlag =
  | ({ flag: "late" | "early" | "on_time"; minutes: number } & TimedShift)
  | { flag: "not_rostered"; minutes: 0 };

export interface RosterBoardRow extends TimedShift {
  state: "off" | "on" | "done" | "late" | "due";
}

/**
 * Goes through the person's shifts and keeps the one whose start is closest to the punch. A shift
 * that was cancelled takes no punches.
 */
export function nearestShift(
  shifts: readonly RosteredShift[],
  staff: string,
  at: number,
  zone?: string,
  windowHours = defaultRosterRules.match_window_h,
): NearestShift | undefined {
  let nearest: NearestShift | undefined;
  for (const shift of shifts) {
    if (shift.staff !== staff || shift.status === "cancelled") continue;
    const timed = timedShift(shift, zone);
    const diff_min = Math.round((at - timed.from) / minuteMs);
    const distance = Math.abs(diff_min);
    // The second test catches punches late in a long shift: at 16:00 a shift from 09:00 to 17:00
    // is 420 minutes old, past the six-hour window, yet still running. At 02:00, as far from the
    // start, it doesn't match.
    const belongs = distance <= windowHours * 60 || (timed.from <= at && at <= timed.to);
    // The strict comparison keeps the shift listed first when two are equally near.
    if (belongs && (!nearest || distance < Math.abs(nearest.diff_min))) nearest = { ...timed, diff_min };
  }
  return nearest;
}

export function punchFlag(
  shifts: readonly RosteredShift[],
  staff: string,
  at: number,
  published?: Partial<RosterRules>,
  zone?: string,
): PunchFlag {
  const rules = rosterRules(published);
  const nearest = nearestShift(shifts, staff, at, zone, rules.match_window_h);
  if (!nearest) return { flag: "not_rostered", minutes: 0 };
  const { diff_min, ...timed } = nearest;
  // Both limits still count as on time: with the defaults, 5 minutes after the start or 30 before
  // it is "on_time", 6 after is "late" and 31 before is "early".
  const flag =
    diff_min > rules.late_grace_min ? "late" : diff_min < -rules.early_in_min ? "early" : "on_time";
  return { flag, minutes: Math.abs(diff_min), ...timed };
}

export function rosterBoard(
  shifts: readonly RosteredShift[],
  staffOnClock: Iterable<string>,
  now: number,
  zone?: string,
  graceMinutes = defaultRosterRules.late_grace_min,
): RosterBoardRow[] {
  const onClock = new Set(staffOnClock);
  // The order of the tests matters. A shift that isn't worked is "off" even if its person is
  // clocked in, and someone still clocked in after the end is "on" and not "done". What remains is
  // "due" until the grace has passed, also long before the start.
  const stateOf = ({ shift, from, to }: TimedShift): RosterBoardRow["state"] => {
    if (!isWorking(shift)) return "off";
    if (onClock.has(shift.staff)) return "on";
    if (now > to) return "done";
    return now > from + graceMinutes * minuteMs ? "late" : "due";
  };
  // The sort works on the new array from map, so the caller's list keeps its order.
  return shifts
    .map((shift) => timedShift(shift, zone))
    .map((timed) => ({ ...timed, state: stateOf(timed) }))
    .sort((a, b) => a.from - b.from);
}
