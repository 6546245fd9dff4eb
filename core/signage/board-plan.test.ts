/*
 * Checks which blocks a signage screen gets at a given instant, by running `boardBlocks` over a
 * small catalog. `planOf` builds that catalog around the layout under test and the shared
 * `promos`, and asks on behalf of store s1. The first test covers the choice of entry, layout and
 * automatic promotions; the table after it puts one region at a time into the layout and expects
 * its block or none.
 */
import { expect, test } from "vitest";
import type { BoardLayout, BoardPromo, BoardRegion } from "../catalog/signage.ts";
import { boardBlocks } from "./board-plan.ts";

/** Friday noon on the device, 22:00 in the store. */
const noon = new Date("2024-03-08T12:00").getTime();
const hour = 3_600_000;
const running = { from: noon, to: noon + 1 };
/**
 * Only P and Q run at noon: "endless" has no end, which counts as not running, and the last two
 * fail on store and daypart.
 */
const promos: BoardPromo[] = [
  { id: "P", title: "P", ...running },
  { id: "Q", title: "Q", ...running, stores: ["s1"], dayparts: ["lunch"] },
  { id: "endless", title: "", from: 0 },
  { id: "elsewhere", title: "", ...running, stores: ["s2"] },
  { id: "later", title: "", ...running, dayparts: ["dinner"] },
];

/**
 * The s2 entry for board1 stands before the s1 one, so taking simply the first match would give
 * the wrong store's entry.
 */
function planOf(layout: Partial<BoardLayout>, instant = noon, screen = "board1") {
  const boards = {
    screens: [
      { screen: "board1", store: "s2", layout_def: { id: "theirs" } },
      { screen: "board1", store: "s1", layout: "L", layout_def: { id: "own" }, overrides: { r: "Ours" } },
      { screen: "board2", store: "s2", layout: "gone", layout_def: { id: "theirs" } },
    ],
    content: { layouts: [{ id: "L", ...layout }] },
    release: { id: "R1" },
    promos,
  };
  const dayparts = [{ id: "lunch", name: "Lunch", from: "11:00", to: "14:00" }];
  return boardBlocks({ hq: { boards, timezone: "Africa/Johannesburg" }, dayparts }, "s1", screen, instant);
}

test("a screen plays its store's entry, with running promotions at the end, within its dayparts", () => {
  // `toStrictEqual` also fails on keys that hold undefined, so absent ones such as `name` must be
  // left out of the plan.
  expect(planOf({ dayparts: ["lunch"] })).toStrictEqual({
    layout: "L",
    blocks: promos.slice(0, 2).map((promo) => ({ kind: "promo", region: "auto", promo })),
    orientation: "auto",
    fit: "cover",
    subcat_headings: false,
    release: "R1",
  });
  // 15:00 on the device, past the end of lunch at 14:00.
  expect(planOf({ dayparts: ["lunch"] }, noon + 3 * hour)).toBeUndefined();
  // Store s1 has no board2, so the s2 entry serves. Its layout "gone" is not in the content, which
  // leaves the entry's own `layout_def`.
  expect(planOf({}, noon, "board2")?.layout).toBe("theirs");
  expect(planOf({}, noon, "board3")).toBeUndefined();
});

const src = { file: "a", url: "/a", mime: "video/mp4" };

// The two rows with hours tell the clocks apart: at 22:00 in the store the window from 22:00 is
// open and the one up to 22:00 is over. By the device's noon both results would be the other way
// round.
test.each<[Omit<BoardRegion, "id">, object | undefined]>([
  [
    { kind: "category", ref: "pizza", dwell_s: 5 },
    { kind: "category", category: "pizza", dwell_s: 5 },
  ],
  [{ kind: "deal" }, undefined],
  [
    { kind: "promo", ref: "P" },
    { kind: "promo", promo: promos[0] },
  ],
  [
    { kind: "text", text: "HQ's" },
    { kind: "text", text: "Ours" },
  ],
  [
    { kind: "text", text: "HQ's", locked: true },
    { kind: "text", text: "HQ's" },
  ],
  [
    { kind: "video", src, loop: true },
    { kind: "media", type: "video", src, loop: true },
  ],
  [{ kind: "orders", schedule: { days: [5], from: "22:00", to: "23:00" } }, { kind: "orders" }],
  [{ kind: "orders", schedule: { from: "11:00", to: "22:00" } }, undefined],
  [{ kind: "tips" }, undefined],
])("the block of %j", (region, block) => {
  // A promotion region keeps the automatic ones away even while it is itself out of its schedule.
  const dormant: BoardRegion = { id: "x", kind: "promo", schedule: { days: [0] } };
  const plan = planOf({ regions: [{ id: "r", ...region }, dormant] });
  expect(plan?.blocks).toStrictEqual(block ? [{ region: "r", ...block }] : []);
});
