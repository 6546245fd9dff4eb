// How late the page's timers run, by which head office sees a till that is struggling.

const tickMs = 1000;
const keptSamples = 60;

/** Gives the worst lag of the last minute on show. A hidden page's timers are slowed on purpose, and do not count. */
export function watchLoopLag(): () => number | undefined {
  let samples: number[] = [];
  let lastTick = performance.now();
  let skipNext = document.hidden;

  document.addEventListener("visibilitychange", () => {
    skipNext = true;
  });
  setInterval(() => {
    const now = performance.now();
    if (!document.hidden && !skipNext) {
      samples = [...samples, Math.max(0, now - lastTick - tickMs)].slice(-keptSamples);
    }
    skipNext = document.hidden;
    lastTick = now;
  }, tickMs);

  return () => (samples.length > 0 ? Math.round(Math.max(...samples)) : undefined);
}
