/*
 * Pins which correction a lag or lead gets: none, a changed rate, or a seek.
 */
import { expect, test } from "vitest";
import { type MediaTimeOptions, syncMediaTime } from "./media-time.ts";

// Across the loop's end, 0.1 - 9.9 = -9.8 becomes +0.2, which a rate of 1.1 makes up without a
// seek.
test.each<[number, number, MediaTimeOptions, object]>([
  [10.02, 10, {}, { rate: 1 }],
  [10.3, 10, {}, { rate: 1.1 }],
  [10, 10.125, {}, { rate: 0.9375 }],
  [10.6, 10, {}, { seek: 10.6, rate: 1 }],
  [0.1, 9.9, { duration: 10, loop: true }, { rate: expect.closeTo(1.1) }],
  [-3, 5, { duration: 10, loop: true }, { seek: 7, rate: 1 }],
  [25, 2, { duration: 10 }, { seek: 10, rate: 1 }],
])("a video due at %d s that stands at %d s, %j", (target, current, options, correction) => {
  expect(syncMediaTime(target, current, options)).toEqual(correction);
});
