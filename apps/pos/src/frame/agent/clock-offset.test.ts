/*
 * Feeds made-up round trips to the estimate, out of order.
 */
import { expect, test } from "vitest";
import { estimateClockOffset } from "./clock-offset.ts";

test("the clock's offset is the median of the quickest third of the sound samples", () => {
  const sample = (rtt: number, offset: number) => ({ t0: 1000, t1: 1000 + rtt, ts: 1000 + rtt / 2 + offset });
  const slow = [40, 300, 25, 500].map((rtt) => sample(rtt, 9000));
  const unsound = [sample(-5, 0), sample(1, Number.NaN)];
  // Six sound trips remain, so the quickest third is two: 10 and 20 ms, whose offsets 2000 and
  // 2010 have the median 2005.
  expect(estimateClockOffset([...slow, sample(20, 2010), ...unsound, sample(10, 2000)])).toEqual({
    offset: 2005,
    rtt: 10,
  });
  expect(estimateClockOffset(unsound)).toBeUndefined();
});
