// The clock that every time of day, age and count-down on the screens reads. It is the store's, not the page's:
// whatever the screens compare with it was stamped by the store's agent.
import { createSignal } from "solid-js";
import { localHHMM, minuteMs, translate } from "#core";

/** How far the store's clock is ahead of this device's. */
let lead = 0;
/** The store's time when this page began to count its own, once the store has told. */
let pageBegan = -Infinity;

/**
 * To the millisecond; `now` and `thisMinute` are the same as signals. Anybody may set the device's clock back, but not
 * the page's count. That one stands still while the device sleeps.
 */
export function storeNow(): number {
  return Math.max(Date.now() + lead, Math.floor(pageBegan + performance.now()));
}

/** For an instant that this device's own system has named. */
export function fromDeviceClock(time: number): number {
  return time + lead;
}

/** Moves on every second. */
const [now, setNow] = createSignal(storeNow());
/** The start of this minute, for what is costly to work out and changes no more often. */
const [thisMinute, setThisMinute] = createSignal(startOfMinute(now()));

function tick(): void {
  setNow(storeNow());
  setThisMinute(startOfMinute(now()));
}
setInterval(tick, 1000);

export { localHHMM as hhmm, now, thisMinute };

export function setStoreClock(aheadMs: number): void {
  lead = aheadMs;
  pageBegan = Date.now() + aheadMs - performance.now();
  tick();
}

export function startOfMinute(time: number): number {
  return time - (time % minuteMs);
}

export function ago(time: number): string {
  const seconds = Math.max(0, Math.round((now() - time) / 1000));
  if (seconds < 60) return translate("{s}s ago", { s: seconds });
  if (seconds < 3600) return translate("{floor}m ago", { floor: Math.floor(seconds / 60) });
  return translate("{floor}h ago", { floor: Math.floor(seconds / 3600) });
}
