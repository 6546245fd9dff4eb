/*
 * Lets a lasting effect fail at 1 and a wait at 2, and checks that a rendered count still follows
 * each step up to 3.
 */
import { createEffect, createSignal } from "solid-js";
import { expect, onTestFinished, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { createLasting } from "./lasting.ts";
import { until } from "./until.ts";

test("an effect or a wait that fails is reported, and stops nothing else from being updated", () => {
  // The failure is thrown again from a timer. With fake timers it surfaces inside
  // `advanceTimersByTime`, where it can be expected, and after the paragraph was checked.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const [count, setCount] = createSignal(0);
  const failAt = (bad: number) => {
    if (count() === bad) throw new Error(`broken at ${bad}`);
    return false;
  };
  createLasting(() => createEffect(() => failAt(1)));
  void until(() => failAt(2));
  const { container } = render(() => <p>{count()}</p>);
  for (const next of [1, 2, 3]) {
    setCount(next);
    expect(container.textContent).toBe(`${next}`);
    if (next < 3) expect(() => vi.advanceTimersByTime(0)).toThrow(`broken at ${next}`);
  }
});
