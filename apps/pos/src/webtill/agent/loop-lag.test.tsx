/*
 * Drives the lag monitor with a faked interval and a hand-set clock, so that each tick can be late
 * by a chosen amount.
 */
import { afterEach, expect, test, vi } from "vitest";
import { watchLoopLag } from "./loop-lag.ts";

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("the worst lag is kept for a minute, and time spent hidden is no lag", () => {
  vi.useFakeTimers({ toFake: ["setInterval"] });
  let now = 0;
  vi.spyOn(performance, "now").mockImplementation(() => now);
  const hidden = vi.spyOn(document, "hidden", "get").mockReturnValue(false);
  const worstLag = watchLoopLag();

  function tick(lateMs = 0): number | undefined {
    // The clock moves first, so that the interval's callback sees the lateness.
    now += 1000 + lateMs;
    vi.advanceTimersByTime(1000);
    return worstLag();
  }
  function setHidden(value: boolean): void {
    hidden.mockReturnValue(value);
    document.dispatchEvent(new Event("visibilitychange"));
  }

  expect([worstLag(), tick(-5), tick(240.4), tick(30)]).toEqual([undefined, 0, 240, 240]);
  setHidden(true);
  tick(59_000);
  setHidden(false);
  expect(tick(20_000)).toBe(240);
  // The 240 goes at the 59th of these ticks, because the earlier tick(30) was the first of the
  // sixty after it.
  expect(Array.from({ length: 60 }, () => tick()).slice(-3)).toEqual([240, 30, 0]);
});
