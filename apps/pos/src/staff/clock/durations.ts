// How long somebody has worked, in words.
import { minuteMs, translate, twoDigits } from "#core";

/** "1 h 05". */
export function hoursText(minutes: number): string {
  // Rounding comes first so hours and minutes agree: 119.6 becomes 120, hence "2 h 00".
  const whole = Math.round(minutes);
  return `${Math.floor(whole / 60)} h ${twoDigits(whole % 60)}`;
}

export function durationSince(time: number, now: number): string {
  // A start later than now counts as 0 minutes.
  const minutes = Math.max(0, Math.round((now - time) / minuteMs));
  return minutes < 60 ? translate("{m} min", { m: minutes }) : hoursText(minutes);
}
