// What a signage device has to play at an instant: its plan of slides, the order-ready board, or its part of a wall.
import {
  type BoardPlan,
  boardBlocks,
  type Catalog,
  pickSignageScreen,
  pickupLayout,
  type ReadyBoardSettings,
  type SignageConfig,
  scheduledContent,
  type VideoWall,
  type WallDesign,
} from "#core";

export interface SignageDevice {
  /** Such as "store1-board2": its store first, its screen last. */
  name: string;
  store?: string;
  screenId: string;
  /** It was told to be the order-ready board, whatever head office says. */
  pickup: boolean;
}

export interface Programme {
  /** Without one, the default menu plays. */
  plan?: BoardPlan;
  /** The wall that it hangs in, which goes before the plan. */
  wall?: { wall: VideoWall; design: WallDesign };
  /** Set while the whole screen is the order-ready board. */
  pickup?: ReadyBoardSettings;
  /** Head office knows this screen id. */
  placed: boolean;
}

export function programmeAt(catalog: Catalog | null, device: SignageDevice, instant: number): Programme {
  const boards = catalog?.hq?.boards ?? {};
  const nameParts = device.name.split("-");
  const store = device.store || (nameParts[0] ?? "");
  const screen =
    pickSignageScreen(boards, store, [device.screenId, nameParts[nameParts.length - 1]]) ?? "board1";
  const plan = catalog ? boardBlocks(catalog, store, screen, instant) : undefined;
  const wall = wallOf(boards, device.screenId, instant);
  const placed = Boolean(wall ?? boards.screens?.some((entry) => entry.screen === device.screenId));

  if (plan?.template === "pickup") return { plan, wall, placed, pickup: plan.pickup ?? {} };
  if (device.pickup) return { plan, wall, placed, pickup: pickupLayout(boards, instant)?.pickup ?? {} };
  return { plan, wall, placed };
}

function wallOf(boards: SignageConfig, screenId: string, instant: number): Programme["wall"] {
  const wall = boards.walls?.find(({ cells }) => cells?.some(({ screen }) => screen === screenId));
  if (!wall?.design) return undefined;
  const designs = [
    ...(scheduledContent(boards, instant).content?.walls ?? []),
    ...(boards.content?.walls ?? []),
  ];
  const design = designs.find(({ id }) => id === wall.design);
  return design && { wall, design };
}
