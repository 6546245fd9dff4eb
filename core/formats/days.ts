// Arithmetic on "YYYY-MM-DD" texts. It is done at noon UTC, so no time zone has a say in it.
// Weekdays count from 0, Sunday; a week begins on Monday.

export const minuteMs = 60_000;
export const hourMs = 3_600_000;
export const dayMs = 86_400_000;

function noonOf(day: string): number {
  return Date.parse(`${day}T12:00:00Z`);
}

export function dayText(year: number, month: number, dayOfMonth: number): string {
  return `${String(year).padStart(4, "0")}-${twoDigits(month)}-${twoDigits(dayOfMonth)}`;
}

export function twoDigits(value: number): string {
  return String(value).padStart(2, "0");
}

export function addDays(day: string, days: number): string {
  const noon = new Date(noonOf(day) + days * dayMs);
  return dayText(noon.getUTCFullYear(), noon.getUTCMonth() + 1, noon.getUTCDate());
}

export function previousDay(day: string): string {
  return addDays(day, -1);
}

/** Negative when `to` is the earlier day. */
export function daysBetween(from: string, to: string): number {
  return (noonOf(to) - noonOf(from)) / dayMs;
}

/** True only for a day that the calendar has: "2024-02-31" is none. */
export function isCalendarDay(value: unknown): value is string {
  return typeof value === "string" && /^\d{4}-\d\d-\d\d$/.test(value) && addDays(value, 0) === value;
}

export function weekdayOf(day: string): number {
  return new Date(noonOf(day)).getUTCDay();
}

export function weekStart(day: string): string {
  return addDays(day, -((weekdayOf(day) + 6) % 7));
}

/** The seven days that begin with `day`. */
export function weekDays(day: string): string[] {
  return Array.from({ length: 7 }, (_, offset) => addDays(day, offset));
}
