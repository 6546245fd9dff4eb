/*
 * Checks the conversion between instants and wall clocks both ways, for named zones and for the
 * device's own. The expectations without a zone hold only where the test process runs seven hours
 * behind UTC on that day.
 */
import { expect, onTestFinished, test } from "vitest";
import { formatMoment } from "./date-texts.ts";
import { dayMinuteIn, localDay, setLocalZone, storeClock, zonedTimeToEpoch } from "./store-time.ts";

const instant = Date.parse("2024-03-10T22:30:00Z");

test("the store's clock is its zone's, whatever the device shows", () => {
  expect(dayMinuteIn(instant, "Africa/Johannesburg")).toEqual({ day: "2024-03-11", minute: 30 });
  expect(storeClock(instant, "Africa/Johannesburg")).toEqual({ day: 1, hm: "00:30", date: "2024-03-11" });
  // Five hours on it is 03:30 UTC on the 11th, but still 20:30 on the 10th for the device.
  expect(localDay(instant + 5 * 3_600_000)).toBe("2024-03-10");
});

test("a device in a wrong zone reads and writes local times as it is told to", () => {
  // The zone is module state, so it is reset even when an expectation fails.
  onTestFinished(() => setLocalZone(undefined));
  setLocalZone("Africa/Johannesburg");
  expect([localDay(instant), formatMoment(instant, "time")]).toEqual(["2024-03-11", "00:30"]);
  expect(zonedTimeToEpoch("2024-03-11", "00:30")).toBe(instant);
});

test("for an unknown zone the store clock falls back to the device, and the others throw", () => {
  expect(storeClock(instant, "Mars/Olympus")).toEqual({ day: 0, hm: "15:30", date: "2024-03-10" });
  expect(() => dayMinuteIn(instant, "Mars/Olympus")).toThrow(RangeError);
  expect(() => zonedTimeToEpoch("2024-03-10", "12:00", "Mars/Olympus")).toThrow(RangeError);
});

// London skips 01:30 on 31 March: 01:30 UTC is an hour ahead, the second look at 00:30 UTC finds
// no offset, and 01:30 UTC results. In October the later of the two is taken.
test.each([
  ["2024-03-10", "12:00", "Africa/Johannesburg", "2024-03-10T10:00:00Z"],
  ["2024-03-10", "12:00:07.5", "Asia/Kolkata", "2024-03-10T06:30:07.500Z"],
  ["2024-03-10", "03:30", "America/New_York", "2024-03-10T07:30:00Z"],
  ["2024-03-10", "03:30", undefined, "2024-03-10T10:30:00Z"],
  ["2024-03-31", "01:30", "Europe/London", "2024-03-31T01:30:00Z"],
  ["2024-10-27", "01:30", "Europe/London", "2024-10-27T01:30:00Z"],
])("%s %s in %s is %s", (day, time, zone, utc) => {
  expect(zonedTimeToEpoch(day, time, zone)).toBe(Date.parse(utc));
});
