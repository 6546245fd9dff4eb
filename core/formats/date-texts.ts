// Dates and times in words. They are written the South African way on the 24-hour clock, whatever the
// till's language, so that they match the store's paperwork.
import { entryOf } from "../values/collections.ts";
import { localZone, type Moment } from "./store-time.ts";

const time = { hour: "2-digit", minute: "2-digit" } as const;
const dayMonth = { day: "numeric", month: "short" } as const;
const date = { year: "numeric", month: "numeric", day: "numeric" } as const;

const dateStyles = {
  /** 2026/10/09 */
  date,
  /** 15:42 */
  time,
  /** 2026/10/09, 15:42:07 */
  dateTime: { ...date, ...time, second: "2-digit" },
  /** 09 Oct */
  dayMonth,
  /** 09 Oct 2026 */
  dayMonthYear: { ...dayMonth, year: "numeric" },
  /** Fri, 09 Oct */
  weekdayDate: { weekday: "short", ...dayMonth },
  /** Friday, 09 Oct */
  longWeekdayDate: { weekday: "long", ...dayMonth },
  /** Fri 15:42 */
  weekdayTime: { weekday: "short", ...time },
  /** Fri, 09 Oct, 15:42 */
  weekdayDateTime: { weekday: "short", ...dayMonth, ...time },
} satisfies Record<string, Intl.DateTimeFormatOptions>;

type DateStyle = keyof typeof dateStyles;

const formatters = new Map<string, Intl.DateTimeFormat>();

function write(moment: Moment | undefined, style: DateStyle, timeZone?: string): string {
  const instant = new Date(moment ?? Number.NaN);
  // The platform throws for an invalid date, and one damaged record must not take a screen down.
  if (Number.isNaN(instant.getTime())) return "";
  const make = () => new Intl.DateTimeFormat("en-ZA", { ...dateStyles[style], hourCycle: "h23", timeZone });
  return entryOf(formatters, `${style}|${timeZone}`, make).format(instant);
}

/** On the device's clock. Empty for a moment that is missing or invalid. */
export function formatMoment(moment: Moment | undefined, style: DateStyle): string {
  return write(moment, style, localZone);
}

/** A "YYYY-MM-DD" day, which is the same day in every time zone. Empty for any other text. */
export function formatDay(day: string, style: DateStyle): string {
  return write(Date.parse(`${day}T12:00:00Z`), style, "UTC");
}
