// How far this device's clock is from a server's, judged from a few round trips.

export interface ClockSample {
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
