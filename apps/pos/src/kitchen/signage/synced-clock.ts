// The clock that all signage goes by: the store agent's, or head office's in the web till. Televisions keep
// poor time, and the screens of a wall have nothing else to keep them in step.
import { createSignal, untrack } from "solid-js";
import { type BoardHealthReport, isRecord } from "#core";
import { agentUrl } from "#frame/agent/link-state.ts";
import { isWebTill } from "#frame/page/page.ts";
import { type ClockSample, estimateClockOffset } from "./clock-offset.ts";

const clockSampleCount = 6;
const sampleGapMs = 60;
const sampleTimeoutMs = 3000;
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

export { clockSync, syncedSecond };

let nextTick: ReturnType<typeof setTimeout> | undefined;

function tick(): void {
  clearTimeout(nextTick);
  const time = syncedNow();
  nextTick = setTimeout(tick, 1000 - (time % 1000));
  setSyncedSecond(time);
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
  const reference = agent?.replace(/^ws/, "http").replace(/\/ui$/, "") ?? location.origin;
  const samples: ClockSample[] = [];
  for (let asked = 0; asked < clockSampleCount; asked++) {
    const sample = await askTime(reference);
    if (sample) samples.push(sample);
    await new Promise((resume) => setTimeout(resume, sampleGapMs));
  }
  const estimate = estimateClockOffset(samples);
  if (!estimate) return;
  setClockSync({ ...estimate, source: isWebTill ? "cloud" : "till" });
  tick();
}

/** Nothing without a usable answer in time. */
async function askTime(reference: string): Promise<ClockSample | undefined> {
  const request = new AbortController();
  const timeout = setTimeout(() => request.abort(), sampleTimeoutMs);
  const t0 = Date.now();
  // The device's clock may be set while the request is under way; this one never jumps.
  const sentAt = performance.now();
  try {
    const response = await fetch(`${reference}/time`, { cache: "no-store", signal: request.signal });
    const t1 = t0 + (performance.now() - sentAt);
    const answer: unknown = await response.json();
    return isRecord(answer) && typeof answer.t === "number" ? { t0, ts: answer.t, t1 } : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timeout);
  }
}
