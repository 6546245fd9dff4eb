// In which hours of the day a shift's minutes were worked. The hours are counted on from the clock-in,
// so a change of the clocks during the shift moves nothing.
import { minuteMs, twoDigits } from "../formats/days.ts";
import { dayMinuteIn } from "../formats/store-time.ts";
import type { WorkedShift } from "./attendance-view.ts";

/** Minutes by the hour of the day, "00" to "23". */
export type HourBuckets = Record<string, number>;

/** Adds the shift's worked minutes up to `end` to `buckets`. */
export function hourBuckets(
  shift: WorkedShift,
  end: number,
  zone: string | undefined,
  paidBreaks: boolean,
  buckets: HourBuckets,
): void {
  const firstMinute = dayMinuteIn(shift.in, zone).minute;
  const minuteAt = (instant: number) => firstMinute + (Math.min(instant, end) - shift.in) / minuteMs;
  let resumed = shift.in;
  for (const { from, to = end } of paidBreaks ? [] : shift.breaks) {
    addStretch(buckets, minuteAt(resumed), minuteAt(from));
    resumed = to;
  }
  addStretch(buckets, minuteAt(resumed), minuteAt(end));
}

function addStretch(buckets: HourBuckets, from: number, to: number): void {
  for (let minute = from; minute < to; ) {
    const hour = Math.floor(minute / 60);
    const next = Math.min(to, (hour + 1) * 60);
    const name = twoDigits(hour % 24);
    buckets[name] = (buckets[name] ?? 0) + next - minute;
    minute = next;
  }
}
