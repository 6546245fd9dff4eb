/*
 * Checks the placing by heights alone, first with every lane free, then with the lanes of that
 * result kept.
 */
import { expect, test } from "vitest";
import { placeInLanes } from "./lanes.ts";

test("each ticket begins where a lane ends highest, and none that stands there changes its lane", () => {
  const heights = [900, 100, 300, 100, 100, 100];
  const placesOf = (tickets: { height: number; lane?: number }[]) =>
    placeInLanes(tickets, 3, 10).placed.map(({ lane, top }) => `${lane}:${top}`);
  const tickets = heights.map((height) => ({ height }));
  expect(placesOf(tickets)).toEqual(["0:0", "1:0", "2:0", "1:110", "1:220", "2:310"]);
  const { placed } = placeInLanes(tickets, 3, 10);
  const grown = placed.map(({ height, lane }, i) => ({ height: i === 1 ? 250 : height, lane }));
  // The second ticket now ends at 260 with its gap. Placed anew, the fifth would go to lane 2 at
  // 310; keeping lane 1, it stands at 370.
  expect(placesOf([...grown, { height: 50 }])).toEqual([
    "0:0",
    "1:0",
    "2:0",
    "1:260",
    "1:370",
    "2:310",
    "2:420",
  ]);
});
