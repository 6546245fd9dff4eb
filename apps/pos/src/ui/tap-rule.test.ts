/*
 * Runs restOf at the instant a rest ends and, mostly, one millisecond before it, so a limit that
 * shifts either way fails.
 */
import { expect, test } from "vitest";
import { restOf, type Tap } from "./tap-rule.ts";

const pressed = { at: 0, goneSince: 20 };

// A press at 1700 on a button there since 20 gives max(2000, 2020) = 2020, sooner than the pause
// at 2700.
test.each<[string, Omit<Tap, "at">, counts: number[], rests: number[]]>([
  ["a button that was always there", {}, [0], []],
  ["a ticket that has just closed up", { movedAt: 0 }, [500], [0, 499]],
  ["a payment whose amount has changed", { changedAt: 0 }, [1000], [0, 999]],
  ["what lay behind a closed dialog", { before: pressed }, [1000], [200, 999]],
  ["what a slow answer has brought up", { before: { ...pressed, goneSince: 3000 } }, [3500], [3100, 3499]],
  ["the step after a choice that was refused", { droppedAt: 0 }, [2000], [300, 1999]],
  ["a button that is tapped three times a second", { before: { ...pressed, at: 1700 } }, [2020], [2019]],
  ["a button under a finger that drums", { before: { ...pressed, at: 5000 } }, [5300], [5060, 5299]],
])("%s", (_, tap, counts, rests) => {
  const whatCounts = (instants: number[]) => instants.filter((at) => !restOf({ ...tap, at }));
  expect([whatCounts(counts), whatCounts(rests)]).toEqual([counts, []]);
});

test("a button says why it rests, and until when", () => {
  // The move's rest ended at 500. Two others last until 1000, and the change is pushed before the
  // press, so its reason wins.
  expect(restOf({ at: 700, movedAt: 0, changedAt: 0, before: pressed })).toEqual({
    why: "unlooked",
    until: 1000,
  });
});
