// The one-second clock that every time of day, age and count-down on the screens reads.
import { createSignal } from "solid-js";
import { localHHMM, minuteMs, translate } from "#core";

const [now, setNow] = createSignal(Date.now());
/** The start of this minute, for what is costly to work out and changes no more often. */
const [thisMinute, setThisMinute] = createSignal(startOfMinute(now()));
setInterval(() => {
  setNow(Date.now());
  setThisMinute(startOfMinute(now()));
}, 1000);

export { localHHMM as hhmm, now, thisMinute };

function startOfMinute(time: number): number {
  return time - (time % minuteMs);
}

export function ago(time: number): string {
  const seconds = Math.max(0, Math.round((now() - time) / 1000));
  if (seconds < 60) return translate("{s}s ago", { s: seconds });
  if (seconds < 3600) return translate("{floor}m ago", { floor: Math.floor(seconds / 60) });
  return translate("{floor}h ago", { floor: Math.floor(seconds / 3600) });
}
