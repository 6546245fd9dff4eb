// A window that opens and closes every day: `from` belongs to it, `to` does not. Price lists, deals,
// dayparts and schedules all have one and differ only at the edges, which `WindowRule` names.
import { previousDay, weekdayOf } from "./days.ts";
import { type Moment, storeClock } from "./store-time.ts";

/** Times of day as "HH:MM"; an absent bound is the day's own. */
interface DailyWindow {
  from?: string;
  to?: string;
}

interface WindowRule {
  /** False: a window whose `from` is later than its `to` never holds, as for deals. */
  pastMidnight?: boolean;
  /** True: a window whose `from` equals its `to` holds all day, as for price lists; else never. */
  equalIsAllDay?: boolean;
}

/** The weekdays and the dates, both ends included, are those on which the window may open. */
export interface Schedule extends DailyWindow {
  days?: readonly number[];
  start?: string;
  end?: string;
}

export function inTimeWindow(time: string, from?: string, to?: string, rule?: WindowRule): boolean {
  return windowOpened(time, { from, to }, rule) !== undefined;
}

/** The small hours of Saturday count as Friday night. */
export function scheduleHolds(schedule: Schedule, date: string, time: string, rule?: WindowRule): boolean {
  const opened = windowOpened(time, schedule, rule);
  if (!opened) return false;
  const day = opened === "today" ? date : previousDay(date);
  const { days, start, end } = schedule;
  return (!days?.length || days.includes(weekdayOf(day))) && !(start && day < start) && !(end && day > end);
}

export function matchesSchedule(schedule: Schedule | undefined, moment: Moment, zone?: string): boolean {
  if (!schedule) return true;
  const { date, hm } = storeClock(moment, zone);
  return scheduleHolds(schedule, date, hm);
}

/** On which day the window that holds `time` opened; undefined when it is closed. */
function windowOpened(
  time: string,
  window: DailyWindow,
  { pastMidnight = true, equalIsAllDay = false }: WindowRule = {},
): "today" | "yesterday" | undefined {
  const from = window.from || "00:00";
  const to = window.to || "24:00";
  if (from === to) return equalIsAllDay ? "today" : undefined;
  if (from < to) return from <= time && time < to ? "today" : undefined;
  if (!pastMidnight) return undefined;
  if (time >= from) return "today";
  return time < to ? "yesterday" : undefined;
}
