// Who is clocked out without asking, and at what time. Someone whose rostered shift is over goes out at
// its end even when they worked on; the punch is marked automatic for a manager to check.
import { minuteMs } from "../formats/days.ts";
import { omitAbsent } from "../values/records.ts";
import type { ClockEntry } from "./attendance-view.ts";
import { nearestShift } from "./punctuality.ts";
import { type Roster, workingShifts } from "./roster.ts";
import { rosterRules } from "./roster-rules.ts";

type AutoClockOutMode = "close" | "roster_end";

export interface AutoClockOut extends Omit<ClockEntry, "since"> {
  at: number;
  reason: string;
}

export function autoClockOutPlan(
  entries: readonly ClockEntry[],
  roster: Roster | undefined,
  now: number,
  mode: AutoClockOutMode,
): AutoClockOut[] {
  const rules = rosterRules(roster?.sync?.rules);
  const shifts = roster ? workingShifts(roster) : [];
  return entries.flatMap(({ staff, name, clock_id, since, on_break, break_since }) => {
    const nearest = nearestShift(shifts, staff, since, roster?.sync?.tz, rules.match_window_h);
    const ended = nearest && since < nearest.to && nearest.to <= now ? nearest : undefined;
    const overdue = ended !== undefined && now >= ended.to + rules.auto_clock_out_min * minuteMs;
    if (mode === "roster_end" && !overdue) return [];
    const at = Math.max(ended?.to ?? now, since, break_since ?? since);
    const reason = ended
      ? `Clocked out automatically at the rostered end (${ended.shift.end})`
      : "Clocked out automatically when the day was closed";
    return omitAbsent({ staff, name, clock_id, on_break, break_since, at, reason });
  });
}
