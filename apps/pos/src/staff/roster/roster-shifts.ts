// The published roster with the store's changes laid over it, cut to what a sheet shows: a day or a week.
import {
  addDays,
  applyRosterChanges,
  compareText,
  dayMinuteIn,
  groupBy,
  isWorking,
  type Payload,
  previousDay,
  type Roster,
  type RosterBoardRow,
  type RosteredShift,
  type RosterLogEntry,
  type RosterSync,
  rosterBoard,
  shiftWorkMinutes,
  sumBy,
} from "#core";

type Log = readonly RosterLogEntry[];

export function rosterContext(sync: RosterSync | null, log: Log): Roster {
  const changes = log.flatMap((entry) =>
    entry.type === "RosterChanged" ? [{ id: entry.id, device_time: entry.at, data: entry.data }] : [],
  );
  return { sync, changes };
}

/** Both days count. */
function rosterShifts(sync: RosterSync | null, log: Log, from: string, to: string): RosteredShift[] {
  const published = sync?.weeks.flatMap(({ shifts }) => shifts) ?? [];
  return applyRosterChanges(
    published.filter(({ day }) => from <= day && day <= to),
    rosterContext(sync, log).changes,
  ).sort(
    (a, b) => compareText(a.day, b.day) || compareText(a.start, b.start) || a.name.localeCompare(b.name),
  );
}

export function rosterToday(sync: RosterSync | null, now: number): string {
  return dayMinuteIn(now, sync?.tz).day;
}

export function hasRosterWeek(sync: RosterSync | null, monday: string): boolean {
  return sync?.weeks.some(({ week }) => week === monday) ?? false;
}

/** With those of last night that run past midnight. */
export function shiftsTouching(sync: RosterSync | null, log: Log, today: string): RosteredShift[] {
  return rosterShifts(sync, log, previousDay(today), today).filter(
    ({ day, start, end }) => day === today || end <= start,
  );
}

/** Last night's shift stays until its end, or for as long as its person is on the clock. */
export function todayRows(
  sync: RosterSync | null,
  log: Log,
  staffOnClock: readonly string[],
  now: number,
): RosterBoardRow[] {
  const today = rosterToday(sync, now);
  const shifts = shiftsTouching(sync, log, today);
  return rosterBoard(shifts, staffOnClock, now, sync?.tz, sync?.rules?.late_grace_min).filter(
    ({ shift, state, to }) => shift.day === today || state === "on" || now < to,
  );
}

export interface WeekRow {
  name: string;
  shifts: RosteredShift[];
  /** Of the shifts for which they are still expected. */
  minutes: number;
}

export function weekRows(sync: RosterSync | null, log: Log, monday: string): WeekRow[] {
  const byPerson = groupBy(rosterShifts(sync, log, monday, addDays(monday, 6)), ({ staff }) => staff);
  return [...byPerson]
    .map(([staff, shifts]) => ({
      name: shifts[0]?.name ?? staff,
      shifts,
      minutes: sumBy(shifts.filter(isWorking), shiftWorkMinutes),
    }))
    .sort((a, b) => a.name.localeCompare(b.name));
}

export function weekLeave(log: Log, monday: string): Payload<"LeaveRequested">[] {
  return log
    .flatMap((entry) => (entry.type === "LeaveRequested" ? [entry.data] : []))
    .filter(({ from, to }) => to >= monday && from <= addDays(monday, 6));
}
