/*
 * Checks the arithmetic of the wall with plain numbers and fixed instants, without drawing
 * anything. The geometry and motion tests go through screenOf, which turns a wall and a screen's
 * name into the geometry and box that the functions take. The last two tests follow the scene
 * clock instead: which scene an instant falls in, and which scenes are active at all.
 */
import { expect, test } from "vitest";
import type { VideoWall, VideoWallScene } from "#core";
import { activeScenes, sceneAt } from "./scene-clock.ts";
import { letterboxRect, placeMedia, wallGeometry } from "./wall-geometry.ts";
import { easeTravel, wallTransitionStyle } from "./wall-motion.ts";

/**
 * Four columns by two rows, listed backwards, so that reading order can only come from sorting.
 */
const cells = [3, 2, 1, 0].flatMap((col) => [1, 0].map((row) => ({ screen: `${col}/${row}`, col, row })));

function screenOf(wall: Omit<VideoWall, "id">, screen: string) {
  const geometry = wallGeometry({ id: "wall", cells, ...wall });
  const box = geometry.rect(screen);
  if (!box) throw new Error(`${screen} is not on the wall`);
  return { geometry, box };
}

test("bezels count as wall, and a cell outside the grid is no part of it", () => {
  // 2.9 columns count as 2. The horizontal gap is 0.02 of a screen's width, 0.0356 units, so W is
  // 2 × 1.7778 + 0.0356 = 3.5911.
  const { geometry, box } = screenOf({ cols: 2.9, rows: 2, gap: { x: 0.02, y: 0.03 } }, "1/1");
  expect([geometry.W, geometry.H, box.x, box.y]).toEqual(
    [3.5911, 2.03, 1.8133, 1.03].map((n) => expect.closeTo(n, 3)),
  );
  expect(geometry.positions).toEqual(["0/0", "1/0", "0/1", "1/1"]);
  expect(geometry.rect("2/0")).toBeUndefined();
});

test("a picture is spread over the wall, and the wall's screen is fitted into the window", () => {
  const { geometry, box } = screenOf({ cols: 3 }, "2/0");
  const media = { w: 1920, h: 1080 };
  // The wall is 5.333 by 1. To cover it the picture becomes 3 high, so one unit is cut off above
  // and below, and it begins two screens to the left.
  expect(placeMedia(geometry, box, media)).toEqual({ left: -200, top: -100, width: 300, height: 300 });
  // Contained, the picture fills just the middle screen and lies wholly to the left of this one.
  expect(placeMedia(geometry, box, media, "contain")).toEqual({
    left: -100,
    top: 0,
    width: 100,
    height: 100,
  });
  expect(letterboxRect({ w: 1600, h: 1000 }, 2)).toEqual({ left: 0, top: 10, width: 100, height: 80 });
  // 1366 by 768 is 1.7786, within 0.01 of 16:9, so no thin bars appear.
  expect(letterboxRect({ w: 1366, h: 768 }, 16 / 9)).toEqual({ left: 0, top: 0, width: 100, height: 100 });
});

test("transitions and flights cross the whole wall, not each screen", () => {
  const halfway = (kind: "wipe" | "slide", screen: string) => {
    const { geometry, box } = screenOf({ cols: 2, aspect: 2 }, screen);
    return wallTransitionStyle(kind, 0.5, box, geometry.W);
  };
  // The wall is 4 wide and each screen 2. Halfway, the wipe has crossed the first screen and only
  // reached the second.
  expect(halfway("wipe", "0/0")).toEqual({ "clip-path": "inset(0 0% 0 0)" });
  expect(halfway("wipe", "1/0")).toEqual({ "clip-path": "inset(0 100% 0 0)" });
  // 0.5 cubed is 0.125 of the wall, or 0.5 units: a quarter of a screen.
  expect(halfway("slide", "0/0")).toEqual({ transform: "translateX(25%)" });
  // The way is 8 long, from -1 to 7. At a quarter of the time an eighth is done, and past the end
  // the item stays at 7.
  expect([0, 250, 500, 2000].map((elapsed) => easeTravel(elapsed, 1000, 7, 1))).toEqual([-1, 0, 3, 7]);
});

/**
 * The scene of no length is never picked. The expected cycle of 5000 shows that the 500 ms scene
 * lasts 1000, and a cut is complete at once in spite of its 900 ms.
 */
const scenes: VideoWallScene[] = [
  { id: "never", duration_ms: 0 },
  { id: "short", duration_ms: 500 },
  { id: "long", duration_ms: 4000, transition: { kind: "cut", ms: 900 } },
];

test.each([
  [10_250, { scene: { id: "short" }, prev: { id: "long" }, start: 10_000, cycle: 5000, progress: 0.5 }],
  [11_000, { scene: { id: "long" }, prev: { id: "short" }, offset: 0, progress: 1 }],
  [-1, { scene: { id: "long" }, start: -4000 }],
])("the scene at %i", (instant, current) => {
  expect(sceneAt(scenes, instant)).toMatchObject(current);
});

test("a scene is in the cycle by its schedule in the store's zone, and by its dayparts", () => {
  // Noon in Johannesburg, so "from 12:00" holds at this very instant but not a millisecond before.
  const noon = Date.parse("2026-03-02T12:00:00+02:00");
  const design = {
    id: "design",
    scenes: [
      { id: "afternoon", duration_ms: 1, schedule: { from: "12:00" } },
      { id: "dinner", duration_ms: 1, dayparts: ["dinner"] },
    ],
  };
  const active = (instant: number) => activeScenes(design, instant, "Africa/Johannesburg", "lunch");
  expect(active(noon).map(({ id }) => id)).toEqual(["afternoon"]);
  expect(sceneAt(active(noon - 1), noon)).toBeUndefined();
});
