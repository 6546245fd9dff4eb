import { expect, test } from "vitest";
import { displayView } from "./display-view.ts";

test.each([
  [500, [9999, 10_000, 13_999, 14_000], ["change", "thanks", "thanks", "idle"]],
  // Set back by an hour, the clock no longer tells how long ago that was.
  [500, [-3_600_000], ["idle"]],
  [0, [0, 3999, 4000], ["thanks", "thanks", "idle"]],
])("after a payment with a change of %i", (change, elapsed, views) => {
  expect(elapsed.map((ms) => displayView({ state: "paid", change, paid_at: 77 }, false, 77 + ms))).toEqual(
    views,
  );
});
