// The one-second clock that every time of day, age and count-down on the screens reads.
import { createSignal } from "solid-js";
import { translate } from "#core";

const [now, setNow] = createSignal(Date.now());
setInterval(() => setNow(Date.now()), 1000);

export { now };

/** The device's time of day, such as 09:05. */
export function hhmm(time: number): string {
  const date = new Date(time);
  return [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, "0")).join(":");
}

export function ago(time: number): string {
  const s = Math.max(0, Math.round((now() - time) / 1000));
  if (s < 60) return translate("{s}s ago", { s });
  if (s < 3600) return translate("{floor}m ago", { floor: Math.floor(s / 60) });
  return translate("{floor}h ago", { floor: Math.floor(s / 3600) });
}
