import { expect, test } from "vitest";
import { estimateClockOffset } from "./clock-offset.ts";
import { type MediaTimeOptions, syncMediaTime } from "./media-time.ts";

test("the clock's offset is the median of the quickest third of the sound samples", () => {
  const sample = (rtt: number, offset: number) => ({ t0: 1000, t1: 1000 + rtt, ts: 1000 + rtt / 2 + offset });
  const slow = [40, 300, 25, 500].map((rtt) => sample(rtt, 9000));
  const unsound = [sample(-5, 0), sample(1, Number.NaN)];
  expect(estimateClockOffset([...slow, sample(20, 2010), ...unsound, sample(10, 2000)])).toEqual({
    offset: 2005,
    rtt: 10,
  });
  expect(estimateClockOffset(unsound)).toBeUndefined();
});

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
