import { expect, test } from "vitest";
import { reconnectDelay } from "./agent-rest.ts";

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
  expect(delays(1)).toEqual([250, 500, 4000, 5000, 5000]);
  expect(delays(0)).toEqual([125, 250, 2000, 2500, 2500]);
});
