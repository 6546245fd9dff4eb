/*
 * Checks that placeBubble puts a 340 by 140 bubble below, above or beside a hole in a window of
 * 1000 by 700.
 */
import { expect, test } from "vitest";
import { placeBubble } from "./spotlight.ts";

// Below the tall hole would be 694, past the lowest place, 552.
test.each([
  ["below a hole at the top", { top: 0, left: 0, height: 50 }, { top: 64, left: 8, side: "below" }],
  ["above a hole at the foot", { top: 640, left: 900, height: 50 }, { top: 486, left: 652, side: "above" }],
  ["beside a tall hole", { top: 20, left: 900, height: 660 }, { top: 552, left: 546, side: "below" }],
])("the bubble stands %s", (_, hole, place) => {
  expect(placeBubble({ ...hole, width: 100 }, { w: 1000, h: 700 }, { w: 340, h: 140 })).toEqual(place);
});
