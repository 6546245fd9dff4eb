// How late the tills' tickets come, which tells whose clock is behind. One ticket tells nothing: it may be from an hour
// ago. But what an outage held up comes at once, so two that were sent apart and came equally late came in time.

const apartMs = 15_000;
const equallyMs = 5000;

export function createTillClocks() {
  const latest = new Map<string, { created_at: number; lag: number }>();
  const lags = new Map<string, number>();

  return {
    /** Once for each ticket, as it comes. */
    hear(till: string, created_at: number, seenAt: number): void {
      const before = latest.get(till);
      if (before && Math.abs(created_at - before.created_at) < apartMs) return;
      const lag = seenAt - created_at;
      latest.set(till, { created_at, lag });
      if (before && Math.abs(lag - before.lag) < equallyMs) lags.set(till, lag);
    },

    /** What is to be added to the till's times; undefined while no two tickets agree. */
    lagOf: (till: string): number | undefined => lags.get(till),
  };
}
