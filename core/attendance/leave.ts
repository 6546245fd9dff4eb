// A request for leave, checked and counted in working days.
import { numericArg, typedArg } from "../commands/arguments.ts";
import { type LeaveKind, leaveKinds } from "../events/vocabulary.ts";
import { addDays, daysBetween, isCalendarDay, weekdayOf } from "../formats/days.ts";
import { DomainError } from "../values/domain-error.ts";
import { isOneOf, type UnknownRecord } from "../values/records.ts";

export class LeaveError extends DomainError {}

interface LeaveRequest {
  staff: string;
  kind: LeaveKind;
  from: string;
  to: string;
  /** Whole and half days. */
  days: number;
  reason: string;
}

interface WorkingWeek {
  daysWeek?: number;
  holidays?: ReadonlySet<string>;
}

/**
 * Bounds both the span from first to last day and the days that are asked for.
 */
const maxDays = 366;
const maxReasonLength = 300;

/**
 * Throws a LeaveError at the first check that fails, so the order of the checks decides which text
 * is seen.
 */
export function validateLeaveRequest(request: UnknownRecord, week: WorkingWeek = {}): LeaveRequest {
  const { kind, from } = request;
  const staff = typedArg(request, "staff");
  // An empty `to` falls back as well as an absent one, which makes the request a single day.
  const to = request.to || from;
  if (!staff) throw new LeaveError("Pick the staff member");
  if (!isOneOf(leaveKinds, kind)) throw new LeaveError("Pick the kind of leave");
  // Comparing as text is sound only once both are known to be calendar days.
  if (!isCalendarDay(from) || !isCalendarDay(to) || to < from) {
    throw new LeaveError("From and to as YYYY-MM-DD, from first");
  }
  // Comes before the counting, which builds a list with an entry for each day of the span.
  if (daysBetween(from, to) > maxDays) throw new LeaveError("At most a year at a time");
  const given = numericArg(request, "days");
  // Days that are given override the count and round to the nearest half: 1.3 gives 1.5, while 0.2
  // gives 0 and is refused below.
  const days =
    given === undefined ? workingDays(from, to, week.daysWeek, week.holidays) : Math.round(given * 2) / 2;
  // Put as a negation so that NaN, which fails both comparisons, is refused too. So is a span
  // without a working day, such as a weekend.
  if (!(days > 0 && days <= maxDays)) throw new LeaveError("Days: a half day or more");
  return { staff, kind, from, to, days, reason: typedArg(request, "reason", maxReasonLength) ?? "" };
}

/** Both ends count. Sunday never does, and Saturday not in a week of five days. */
function workingDays(from: string, to: string, daysWeek = 5, holidays?: ReadonlySet<string>): number {
  // Any number of days but five leaves only Sunday out.
  const weekend = daysWeek === 5 ? [0, 6] : [0];
  return Array.from({ length: daysBetween(from, to) + 1 }, (_, offset) => addDays(from, offset)).filter(
    (day) => !weekend.includes(weekdayOf(day)) && !holidays?.has(day),
  ).length;
}
