/*
 * Checks the rounding of ages and the writing of midnight.
 */
import { expect, test } from "vitest";
import { ago, hhmm, now } from "./clock.ts";

test.each([
  [-5, "0s ago"],
  [59.4, "59s ago"],
  [59.6, "1m ago"],
  [7199, "1h ago"],
])("%d seconds old is %s", (seconds, text) => {
  expect(ago(now() - seconds * 1000)).toBe(text);
});

test("the time of day is the device's, and midnight is 00", () => {
  // Needs a device zone eight hours behind UTC.
  expect(hhmm(Date.UTC(2024, 2, 4, 8, 5))).toBe("00:05");
});
