/*
 * Runs the simulated day for 36 seeds, and one seed twice to compare the logs.
 */
import { expect, it } from "vitest";
import { simulateDay } from "./trading-day.ts";

it.each(Array.from({ length: 36 }, (_, day) => day + 1))(
  "loses nothing on the day of seed %i",
  async (seed) => {
    // A day without an accepted command would pass the audit and prove little.
    expect((await simulateDay(seed)).tally["commands ok"]).toBeGreaterThan(0);
  },
);

it("trades the same day again from the same seed", async () => {
  // Each run makes its own keys.
  const day = async () =>
    (await simulateDay(7)).log.filter(({ seq }) => seq > 1).map(({ sig: _sig, ...event }) => event);
  expect(await day()).toEqual(await day());
});
