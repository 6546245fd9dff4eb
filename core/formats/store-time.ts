// Instants and wall clocks. A store keeps the time of its own zone while a device may be set to any, so
// everything here takes a zone; without one it reads the device's clock.
import { entryOf } from "../values/collections.ts";
import { dayText, minuteMs, twoDigits, weekdayOf } from "./days.ts";

/** Milliseconds since the epoch, or a date. */
export type Moment = number | Date;

interface DayMinute {
  day: string;
  /** Since midnight, 0 to 1439. */
  minute: number;
}

export interface StoreClock {
  /** The weekday, from 0 for Sunday. */
  day: number;
  hm: string;
  date: string;
}

interface WallClock extends DayMinute {
  second: number;
}

const zoneFormatters = new Map<string, Intl.DateTimeFormat>();

/** What counts as the device's zone, where that is not its own. */
export let localZone: string | undefined;

/** For a device in a wrong zone. Its clock is often wrong by as much, set by hand until it showed the right time. */
export function setLocalZone(zone: string | undefined): void {
  const own = Intl.DateTimeFormat().resolvedOptions().timeZone;
  localZone = zone === own ? undefined : knownZone(zone);
}

/** Throws for a zone that the platform does not know. */
export function dayMinuteIn(moment: Moment, zone?: string): DayMinute {
  const { day, minute } = zone ? wallClockIn(moment, zone) : deviceClock(moment);
  return { day, minute };
}

/** Falls back to the device's clock for a zone that the platform does not know. */
export function storeClock(moment: Moment, zone?: string): StoreClock {
  const { day, minute } = dayMinuteIn(moment, knownZone(zone));
  return { day: weekdayOf(day), hm: hhmmOf(minute), date: day };
}

/** The zone, when the platform knows it. */
export function knownZone(zone: string | undefined): string | undefined {
  if (!zone) return undefined;
  try {
    zoneFormatter(zone);
    return zone;
  } catch {
    return undefined;
  }
}

export function localDay(moment: Moment): string {
  return deviceClock(moment).day;
}

export function localHHMM(moment: Moment): string {
  return hhmmOf(deviceClock(moment).minute);
}

/** A minute of the day as "HH:MM"; 1440 and more start the next day. */
export function hhmmOf(minute: number): string {
  return `${twoDigits(Math.floor(minute / 60) % 24)}:${twoDigits(minute % 60)}`;
}

/** The minute of the day that "HH:MM" names. */
export function minuteOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return hours * 60 + minutes;
}

/** How many milliseconds the zone's clock is ahead of UTC. */
function zoneOffsetAt(instant: number, zone: string): number {
  const { day, minute, second } = wallClockIn(instant, zone);
  return Date.parse(day) + (minute * 60 + second) * 1000 - Math.floor(instant / 1000) * 1000;
}

/**
 * The instant at which the zone's clock shows `time` ("HH:MM", optionally ":SS" and a fraction) on `day`.
 * A time that daylight saving skips or repeats gets one of the neighbouring instants.
 */
export function zonedTimeToEpoch(day: string, time: string, zone = localZone): number {
  const asUtc = Date.parse(day) + msSinceMidnight(time);
  const offsetAt = (instant: number) =>
    zone ? zoneOffsetAt(instant, zone) : new Date(instant).getTimezoneOffset() * -minuteMs;
  // Near a change of offset the first guess may lie on the wrong side of it.
  return asUtc - offsetAt(asUtc - offsetAt(asUtc));
}

function msSinceMidnight(time: string): number {
  const [, , seconds = "0", fraction = ""] = time.split(/[:.]/);
  return (minuteOf(time) * 60 + Number(seconds)) * 1000 + Number(fraction.slice(0, 3).padEnd(3, "0"));
}

function deviceClock(moment: Moment): DayMinute {
  if (localZone) return wallClockIn(moment, localZone);
  const date = new Date(moment);
  return {
    day: dayText(date.getFullYear(), date.getMonth() + 1, date.getDate()),
    minute: date.getHours() * 60 + date.getMinutes(),
  };
}

function wallClockIn(moment: Moment, zone: string): WallClock {
  const parts = zoneFormatter(zone).formatToParts(moment);
  const part = (type: Intl.DateTimeFormatPartTypes) => Number(parts.find((p) => p.type === type)?.value);
  return {
    day: dayText(part("year"), part("month"), part("day")),
    // Some engines write midnight as hour 24.
    minute: (part("hour") % 24) * 60 + part("minute"),
    second: part("second"),
  };
}

function zoneFormatter(timeZone: string): Intl.DateTimeFormat {
  return entryOf(
    zoneFormatters,
    timeZone,
    () =>
      new Intl.DateTimeFormat("en-US", {
        timeZone,
        hourCycle: "h23",
        year: "numeric",
        month: "2-digit",
        day: "2-digit",
        hour: "2-digit",
        minute: "2-digit",
        second: "2-digit",
      }),
  );
}
