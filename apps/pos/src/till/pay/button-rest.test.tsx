/*
 * Presses a resting button at set intervals on a fake clock and checks which presses count.
 */
import { createRoot } from "solid-js";
import { afterEach, expect, test, vi } from "vitest";
import { createButtonRest, unaskedMs } from "./button-rest.ts";

afterEach(() => vi.useRealTimers());

// Gaps are in milliseconds: the press at 400 is refused and rests the button until 1150, so that
// at 1400 counts.
test.each([
  ["a cashier who reads the amount first", [600], [true]],
  ["an early press, then one a second", [400, 1000], [false, true]],
  ["a drumming finger, until it pauses", [300, 580, 380, 380, 380, 800], [...Array(5).fill(false), true]],
])("a button that comes unasked, under %s", (_, gapsMs, counted) => {
  vi.useFakeTimers();
  const button = createRoot(() => createButtonRest([], unaskedMs));
  expect(gapsMs.map((ms) => vi.advanceTimersByTime(ms) && button.admit())).toEqual(counted);
});
