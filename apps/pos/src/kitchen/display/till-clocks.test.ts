/*
 * Plays tickets, as pairs of creation and arrival in minutes, to new clocks and checks the lag
 * they settle on. A lag is learnt when two successive tickets, created at least 15 seconds apart,
 * come equally late, and it stays until another such pair replaces it.
 */
import { expect, test } from "vitest";
import { minuteMs } from "#core";
import { createTillClocks } from "./till-clocks.ts";

test.each<[string, [created: number, seen: number][], number | undefined]>([
  [
    "a clock that is right",
    [
      [1, 1],
      [3, 3],
    ],
    0,
  ],
  [
    "a clock that is behind",
    [
      [1, 61],
      [3, 63],
    ],
    60,
  ],
  [
    "one that was behind, and was set right",
    [
      [1, 61],
      [3, 63],
      [65, 65],
      [67, 67],
    ],
    0,
  ],
  [
    "what an outage held up",
    [
      [1, 1],
      [3, 3],
      [5, 15],
      [9, 15],
    ],
    0,
  ],
  [
    "what was sent before this screen was on",
    [
      [1, 15],
      [9, 15],
    ],
    undefined,
  ],
  [
    "one order's tickets",
    [
      [1, 15],
      [1, 15],
    ],
    undefined,
  ],
])("%s", (_, tickets, expected) => {
  const clocks = createTillClocks();
  for (const [created, seen] of tickets) clocks.hear("till-2", created * minuteMs, seen * minuteMs);
  // The && lets undefined and 0 through as they are.
  expect(clocks.lagOf("till-2")).toBe(expected && expected * minuteMs);
});
