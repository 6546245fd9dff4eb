/*
 * Checks the two pure functions that decide how long a screen waits before it tries an agent
 * again. Chance comes in as `random`, so every expected delay is exact.
 */
import { expect, test } from "vitest";
import { reconnectDelay, restMs } from "./agent-rest.ts";

test.each([
  ["denied", Infinity],
  ["expired", Infinity],
  ["locked", 60_000],
  ["busy", 15_000],
  ["waiting", 150],
  [undefined, 150],
] as const)("the wait for pairing %s outranks the resolver's quick retry: %s", (pairing, delay) => {
  expect(reconnectDelay({ pairing, hasResolver: true, tries: 3, random: 0 })).toBe(delay);
});

test("agents that answer nothing but probes are asked less often", () => {
  expect(reconnectDelay({ hasResolver: true, tries: 5, random: 0 })).toBe(1000);
});

test("without a resolver the wait doubles up to five seconds, less up to half by chance", () => {
  const delays = (random: number) =>
    [0, 1, 4, 5, 2000].map((tries) => reconnectDelay({ hasResolver: false, tries, random }));
  // With `random` at 1 the factor is 1, at 0 it is 0.5. Four tries give 250 * 16 = 4000; five
  // would give 8000 and are cut to 5000, as is the Infinity that 2 ** 2000 overflows to.
  expect(delays(1)).toEqual([250, 500, 4000, 5000, 5000]);
  expect(delays(0)).toEqual([125, 250, 2000, 2500, 2500]);
});

test("each look in vain doubles the pause, up to five minutes, and whom a person refused is not asked again", () => {
  const seconds = [0, 10, 20, 40, 80, 160, 300];
  const next = seconds.map((before) => restMs("behind", before * 1000) / 1000);
  expect(next).toEqual([...seconds.slice(1), 300]);
  expect(restMs("denied", restMs("denied"))).toBe(Infinity);
});
