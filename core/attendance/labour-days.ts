// Worked shifts as paid minutes and cost, one row a person and day. A shift belongs whole to the day on
// which it began; weekly overtime knows only the shifts that it is given.
import type { LabourRules } from "../catalog/hq-settings.ts";
import { minuteMs, weekdayOf, weekStart } from "../formats/days.ts";
import { dayMinuteIn } from "../formats/store-time.ts";
import { groupBy } from "../values/collections.ts";
import { roundTo, sumBy } from "../values/numbers.ts";
import { omitAbsent } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import type { WorkedShift } from "./attendance-view.ts";
import { type HourBuckets, hourBuckets } from "./hour-buckets.ts";

/**
 * Limits are in hours, and null for one means that it sets no overtime. Multipliers apply to the
 * normal hourly rate.
 */
const defaultLabourRules: Readonly<LabourRules> = {
  daily_ot_after_h: 9,
  weekly_ot_after_h: 45,
  ot_multiplier: 1.5,
  sunday_multiplier: 1.5,
  holiday_multiplier: 2,
  public_holidays: [],
  paid_breaks: false,
};

interface StaffRate {
  staff: string;
  /** The first day to which the rate applies. */
  from: string;
  /** Cents an hour. */
  rate: number;
}

type DayKind = "normal" | "sunday" | "holiday";

interface LabourDay {
  staff: string;
  name: string;
  day: string;
  minutes: number;
  /**
   * Regular and overtime together make up `minutes`.
   */
  regular: number;
  overtime: number;
  kind: DayKind;
  /**
   * Null when no rate had begun by that day; the cost is 0 then.
   */
  rate: number | null;
  cost: number;
  shifts: number;
  hours: HourBuckets;
  edited: boolean;
  /** A shift of the day is still running. */
  open: boolean;
}

/**
 * What the shifts alone tell about a day, before any rule of pay is applied.
 */
type WorkedDay = Omit<LabourDay, "regular" | "overtime" | "kind" | "rate" | "cost">;

function labourRules(published: Partial<LabourRules> = {}): LabourRules {
  return { ...defaultLabourRules, ...omitAbsent(published) };
}

/**
 * Picks the entry with the latest start that is not after the day, whatever the order of the list.
 * Days are compared as text, which works because YYYY-MM-DD sorts by date. Of two entries with the
 * same start the first one wins.
 */
function staffRateOn(rates: readonly StaffRate[], staff: string, day: string): number | null {
  let latest: StaffRate | undefined;
  for (const entry of rates) {
    if (entry.staff === staff && entry.from <= day && (!latest || entry.from > latest.from)) latest = entry;
  }
  return latest?.rate ?? null;
}

/** The shifts must have been built with the same `paid_breaks` as the rules have. */
export function labourDays(
  shifts: readonly WorkedShift[],
  published: Partial<LabourRules> | undefined,
  rates: readonly StaffRate[],
  zone: string | undefined,
  now?: number,
): LabourDay[] {
  const rules = labourRules(published);
  // Grouping by person comes first because the weekly limit is counted for each person apart; the
  // final sort then mixes everyone's days by date and name.
  return [...groupBy(shifts, ({ staff }) => staff)]
    .flatMap(([staff, own]) => paidDays(workedDays(staff, own, rules, zone, now), rules, rates))
    .sort((a, b) => compareText(a.day, b.day) || a.name.localeCompare(b.name));
}

/** One person's days, in order. */
function workedDays(
  staff: string,
  shifts: readonly WorkedShift[],
  rules: LabourRules,
  zone: string | undefined,
  now: number | undefined,
): WorkedDay[] {
  const days = [...groupBy(shifts, (shift) => dayMinuteIn(shift.in, zone).day)].map(([day, ofDay]) => {
    // Rounded once, after adding: two shifts of 10.4 minutes give 21, where rounding each would
    // give 20.
    const minutes = Math.round(sumBy(ofDay, ({ worked_ms }) => worked_ms) / minuteMs);
    const buckets: HourBuckets = {};
    // All shifts of the day add to the same buckets, so two shifts that touch one hour share its
    // entry.
    for (const shift of ofDay) hourBuckets(shift, endOf(shift, now), zone, rules.paid_breaks, buckets);
    return {
      staff,
      name: ofDay[0]?.name ?? staff,
      day,
      minutes,
      shifts: ofDay.length,
      hours: sharesOf(minutes, buckets),
      edited: ofDay.some(({ edited }) => edited),
      open: ofDay.some(({ out }) => out === undefined),
    };
  });
  // paidDays uses up the weekly limit in the order it gets the days, so they must be sorted here
  // for the overtime to fall at the week's end.
  return days.sort((a, b) => compareText(a.day, b.day));
}

/**
 * A running shift ends at `now`, though never before its clock-in. Without `now` the end is worked
 * out from the time already worked and the breaks.
 */
function endOf(shift: WorkedShift, now: number | undefined): number {
  if (shift.out !== undefined) return shift.out;
  return now === undefined ? shift.in + shift.worked_ms + shift.break_ms : Math.max(now, shift.in);
}

/** The buckets scaled so that they add up to the minutes that are paid. */
function sharesOf(minutes: number, buckets: HourBuckets): HourBuckets {
  // Stretches are added only when longer than nothing, so without any there are no entries and
  // nothing is divided by a sum of 0. Buckets of 60 and 60 for 60 paid minutes become 30 and 30.
  const entries = Object.entries(buckets);
  const sum = sumBy(entries, ([, bucket]) => bucket);
  return Object.fromEntries(entries.map(([hour, bucket]) => [hour, roundTo((bucket / sum) * minutes, 1)]));
}

function paidDays(days: readonly WorkedDay[], rules: LabourRules, rates: readonly StaffRate[]): LabourDay[] {
  // Infinity stands in for a null limit, so the Math.min below never picks it.
  const dailyLimit = (rules.daily_ot_after_h ?? Infinity) * 60;
  const weeklyLimit = (rules.weekly_ot_after_h ?? Infinity) * 60;
  const factors = { normal: 1, sunday: rules.sunday_multiplier, holiday: rules.holiday_multiplier };
  const regularByWeek = new Map<string, number>();
  return days.map((worked) => {
    const week = weekStart(worked.day);
    const regularSoFar = regularByWeek.get(week) ?? 0;
    // Only regular minutes use up the week, so daily overtime is not counted against the weekly
    // limit as well. After five days of 540 minutes the 2700 are spent, and Saturday's 240 are all
    // overtime.
    const regular = Math.min(worked.minutes, dailyLimit, weeklyLimit - regularSoFar);
    regularByWeek.set(week, regularSoFar + regular);

    const overtime = worked.minutes - regular;
    const kind = dayKind(worked.day, rules);
    const rate = staffRateOn(rates, worked.staff, worked.day);
    // Multipliers don't stack: overtime gets the higher of its own and the day's. With the
    // defaults, 540 regular and 60 overtime minutes on a Sunday count as 900, and on a holiday as
    // 1200.
    const paidMinutes = regular * factors[kind] + overtime * Math.max(rules.ot_multiplier, factors[kind]);
    return { ...worked, regular, overtime, kind, rate, cost: Math.round(((rate ?? 0) * paidMinutes) / 60) };
  });
}

function dayKind(day: string, rules: LabourRules): DayKind {
  // Tested before the weekday, so a holiday that falls on a Sunday is paid as a holiday.
  if (rules.public_holidays.includes(day)) return "holiday";
  return weekdayOf(day) === 0 ? "sunday" : "normal";
}
