// Whether the roster lets someone clock in now. The time clock knows a refusal by its closing words,
// "A manager can allow it.", and offers the manager's approval then.
import { addDays, minuteMs, previousDay, weekStart } from "../formats/days.ts";
import { dayMinuteIn, hhmmOf } from "../formats/store-time.ts";
import { type Roster, type TimedShift, timedShift, workingShifts } from "./roster.ts";
import { rosterRules } from "./roster-rules.ts";

/**
 * A refusal carries the text to show, and the shift it speaks of if there is one.
 */
type RosterGate =
  | { ok: true; why: "not_enforced" | "not_held" }
  | ({ ok: true; why: "rostered" } & TimedShift)
  | ({ ok: false; why: "too_early" | "after_shift"; text: string } & TimedShift)
  | { ok: false; why: "no_shift"; text: string };

export function clockInRosterGate(roster: Roster | undefined, staff: string, now: number): RosterGate {
  const sync = roster?.sync;
  // Without a roster, or unless the rule is exactly true, nobody is held to it.
  if (sync?.rules?.enforce_roster !== true || !roster) return { ok: true, why: "not_enforced" };
  if (sync.casual?.includes(staff) || sync.salaried?.includes(staff)) return { ok: true, why: "not_held" };
  const today = dayMinuteIn(now, sync.tz).day;
  const monday = weekStart(today);
  // A week that was not published holds nobody; otherwise everyone would be refused for want of a
  // shift.
  if (!sync.weeks.some(({ week }) => week === monday)) return { ok: true, why: "not_enforced" };

  // How long before its start a shift opens. The opening instant is within it and the end is not:
  // a shift from 09:00 to 17:00 with 30 minutes' lead is open at 08:30 and closed at 17:00.
  const lead = rosterRules(sync.rules).early_in_min * minuteMs;
  const isOpen = ({ from, to }: TimedShift) => from - lead <= now && now < to;
  // Last night's shift may still be running, and one that starts at midnight opens today.
  const days = [previousDay(today), today, addDays(today, 1)];
  // Today's shifts stay even when closed, because the refusal names them. Yesterday's and
  // tomorrow's count only while open, so a shift that ended last night is not reported as today's.
  const shifts = workingShifts(roster)
    .filter((shift) => shift.staff === staff && days.includes(shift.day))
    .map((shift) => timedShift(shift, sync.tz))
    .filter((timed) => timed.shift.day === today || isOpen(timed))
    .sort((a, b) => a.from - b.from);

  const open = shifts.find(isOpen);
  return open ? { ok: true, why: "rostered", ...open } : refusal(shifts, now, lead, sync.tz);
}

/**
 * Expects shifts sorted by start, none of them open now. Each is therefore either still to open or
 * over, and one still to come is named before one that has ended.
 */
function refusal(shifts: readonly TimedShift[], now: number, lead: number, zone?: string): RosterGate {
  const next = shifts.find(({ from }) => from - lead > now);
  if (next) {
    // The hour told is when the shift opens, not when it starts: 08:30 for a start at 09:00 with
    // 30 minutes' lead.
    const time = hhmmOf(dayMinuteIn(next.from - lead, zone).minute);
    const text = `Not on the roster now: rostered from ${next.shift.start} (clock in from ${time}). A manager can allow it.`;
    return { ok: false, why: "too_early", ...next, text };
  }
  // Nothing is still to open at this point, so the last in order is a shift that has ended.
  const last = shifts[shifts.length - 1];
  if (last) {
    const text = `Not on the roster now: the shift ended at ${last.shift.end}. A manager can allow it.`;
    return { ok: false, why: "after_shift", ...last, text };
  }
  return { ok: false, why: "no_shift", text: "Not on the roster today. A manager can allow it." };
}
