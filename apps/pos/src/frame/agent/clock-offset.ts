// How far this device's clock is from a server's, judged from a few round trips.
import { isRecord } from "#core";
import { within } from "#native/within.ts";

const sampleGapMs = 60;
const usualPatienceMs = 3000;

interface ClockSample {
  /** Device time when the request went out. */
  t0: number;
  /** The server's time in the answer. */
  ts: number;
  /** `t0` plus the time that the answer took. */
  t1: number;
}

/** Only the quickest third counts: a slow trip is mostly slow in one direction, which skews its offset. */
export function estimateClockOffset(
  samples: readonly ClockSample[],
): { offset: number; rtt: number } | undefined {
  const trips = samples
    .filter(({ t0, ts, t1 }) => t1 >= t0 && Number.isFinite(ts))
    .map(({ t0, ts, t1 }) => ({ rtt: t1 - t0, offset: ts - (t0 + t1) / 2 }))
    .sort((a, b) => a.rtt - b.rtt);
  const [quickest] = trips;
  if (!quickest) return undefined;
  const offsets = trips.slice(0, Math.ceil(trips.length / 3)).map(({ offset }) => offset);
  return { offset: Math.round(median(offsets)), rtt: quickest.rtt };
}

function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle)] ?? 0)) / 2;
}

/** Where an agent, known by its socket address, answers plain requests. */
export function httpAddressOf(agentUrl: string): string {
  return agentUrl.replace(/^ws/, "http").replace(/\/ui$/, "");
}

/** `server` is an http address that answers `/time`. Undefined when it gave no usable answer. */
export async function measureClock(
  server: string,
  sampleCount = 6,
  sampleTimeoutMs = usualPatienceMs,
): Promise<{ offset: number; rtt: number } | undefined> {
  const samples: ClockSample[] = [];
  for (let asked = 0; asked < sampleCount; asked++) {
    const sample = await askTime(server, sampleTimeoutMs);
    if (sample) samples.push(sample);
    await new Promise((resume) => setTimeout(resume, sampleGapMs));
  }
  return estimateClockOffset(samples);
}

/** Nothing without a usable answer in time. */
async function askTime(reference: string, timeoutMs: number): Promise<ClockSample | undefined> {
  const t0 = Date.now();
  // The device's clock may be set while the request is under way; this one never jumps.
  const sentAt = performance.now();
  return within(timeoutMs, async (signal) => {
    const response = await fetch(`${reference}/time`, { cache: "no-store", signal });
    const t1 = t0 + (performance.now() - sentAt);
    const answer: unknown = await response.json();
    return isRecord(answer) && typeof answer.t === "number" ? { t0, ts: answer.t, t1 } : undefined;
  }).catch(() => undefined);
}
