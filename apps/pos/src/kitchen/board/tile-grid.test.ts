/*
 * Checks fitTileGrid on boxes worked out by hand, from no room at all to more entries than fit.
 */
import { expect, test } from "vitest";
import { fitTileGrid } from "./tile-grid.ts";

test.each([
  ["no room", 5, 0, 100, { cols: 3, w: 0, h: 0, show: 0 }],
  ["one tile keeps the least columns", 1, 320, 500, { cols: 3, w: 100, h: 100, show: 1 }],
  ["more columns when that makes tiles higher", 8, 430, 210, { cols: 4, w: 100, h: 100, show: 8 }],
  ["of equal heights the fewer columns", 4, 2010, 50, { cols: 4, w: 495, h: 50, show: 4 }],
  ["too many: as many as fit at the least height", 30, 190, 90, { cols: 4, w: 40, h: 40, show: 8 }],
])("%s", (_, count, width, height, grid) => {
  // Gap 10, aspect 1: eight in 430 by 210 get height 63.3 in three columns but 100 in four.
  expect(fitTileGrid(count, width, height, 10, 3, 1, 40)).toEqual(grid);
});
