/*
 * Checks that a day left open counts as stale only from 06:00 the next morning, and by how many
 * days.
 */
import { expect, test } from "vitest";
import { staleTradingDay } from "./stale-trading-day.ts";

test.each([
  ["2026-03-02T23:59", undefined],
  ["2026-03-03T05:59", undefined],
  ["2026-03-03T06:00", 1],
  ["2026-03-04T00:10", 2],
  ["2026-03-01T12:00", undefined],
])("the 2nd of March, still open at %s on the device, is %s days stale", (time, days) => {
  expect(staleTradingDay("2026-03-02", new Date(time).getTime())?.days).toBe(days);
});
