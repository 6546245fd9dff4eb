// The time that is left until an instant. Whatever reads one of these is redrawn every second.
import { elapsedText } from "#core";
import { now, storeNow } from "./clock.ts";

/** Never below 0. */
export function msLeft(until: number): number {
  // The clock's last tick may be a second old, and ten seconds would then begin at 11.
  return Math.max(0, until - Math.max(now(), storeNow()));
}

/** Rounded up: 0 only once the time is over. */
export function secondsLeft(until: number): number {
  return Math.ceil(msLeft(until) / 1000);
}

/** "1:05", to the nearest second. */
export function countdownText(until: number): string {
  return elapsedText(msLeft(until) + 500);
}
