// The clock that all signage goes by: the store agent's, or head office's in the web till. Televisions keep
// poor time, and the screens of a wall have nothing else to keep them in step.
import { createSignal, untrack } from "solid-js";
import type { BoardHealthReport } from "#core";
import { httpAddressOf, measureClock } from "#frame/agent/clock-offset.ts";
import { agentUrl } from "#frame/agent/link-state.ts";
import { isWebTill } from "#frame/page/page.ts";
import { startOfMinute } from "#ui/clock.ts";

const clockSyncPeriodMs = 30_000;

const [clockSync, setClockSync] = createSignal<BoardHealthReport["clock"]>({
  offset: 0,
  rtt: 0,
  source: "none",
});

export function syncedNow(): number {
  return Date.now() + untrack(clockSync).offset;
}

/** `syncedNow` as a signal. It moves on the full second, so that all screens follow a schedule at once. */
const [syncedSecond, setSyncedSecond] = createSignal(syncedNow());
/** The start of this minute, for what changes on the minute only. */
const [syncedMinute, setSyncedMinute] = createSignal(startOfMinute(syncedNow()));

export { clockSync, syncedMinute, syncedSecond };

let nextTick: ReturnType<typeof setTimeout> | undefined;

function tick(): void {
  clearTimeout(nextTick);
  const time = syncedNow();
  nextTick = setTimeout(tick, 1000 - (time % 1000));
  setSyncedSecond(time);
  setSyncedMinute(startOfMinute(time));
}
tick();

let started = false;

/** Runs for the life of the page. */
export function startClockSync(skip = false): void {
  if (skip || started) return;
  started = true;
  void syncClock();
  setInterval(syncClock, clockSyncPeriodMs);
}

async function syncClock(): Promise<void> {
  const agent = isWebTill ? undefined : untrack(agentUrl);
  const reference = agent ? httpAddressOf(agent) : location.origin;
  const estimate = await measureClock(reference);
  if (!estimate) return;
  setClockSync({ ...estimate, source: isWebTill ? "cloud" : "till" });
  tick();
}
