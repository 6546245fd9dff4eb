/*
 * Checks nextOrderNumber for two tills: a free number of the till's own comes first, and bad input
 * is refused.
 */
import { expect, it } from "vitest";
import { type NumberSequence, nextOrderNumber } from "./order-numbers.ts";

// Used 1, 3, 5, 2 with wrap 6: three are own, 3 % 3 is 0, so 1 again. A repeated 1 makes four,
// hence 3.
it.each<[Partial<NumberSequence>, number]>([
  [{ used: [2, 4, 6] }, 1],
  [{ tillIndex: 2, used: [1, 2, 6] }, 4],
  [{ start: 5, wrap: 6, used: [5] }, 1],
  [{ wrap: 6, used: [1, 3, 5, 2] }, 1],
  [{ wrap: 6, used: [1, 3, 5, 1] }, 3],
])("numbers one of two tills: %j", (sequence, next) => {
  expect(nextOrderNumber({ tillIndex: 1, tillCount: 2, used: [], ...sequence })).toBe(next);
});

it.each<[Partial<NumberSequence>, string]>([
  [{ tillIndex: 3 }, "tillIndex 3 not in 1..2"],
  [{ start: 2 }, "start is not in this till's sequence"],
  [{ wrap: 0 }, "wrap is below the first number"],
])("refuses %j", (sequence, refusal) => {
  expect(() => nextOrderNumber({ tillIndex: 1, tillCount: 2, used: [], ...sequence })).toThrow(refusal);
});
