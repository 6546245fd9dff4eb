// Whether this signage screen is the order-ready board now, and with which settings.
import {
  type BoardOrientation,
  boardBlocks,
  type Catalog,
  pickSignageScreen,
  pickupLayout,
  type ReadyBoardSettings,
} from "#core";

export interface SignageDevice {
  /** Such as "store1-board2": its store first, its screen last. */
  name: string;
  store?: string;
  /** The screen that it was told to be. */
  screen?: string;
  /** It was told to be the order-ready board, whatever its layout says. */
  pickup: boolean;
}

export interface PickupMode {
  settings: ReadyBoardSettings;
  orientation: BoardOrientation;
}

export function pickupMode(
  catalog: Catalog | null,
  device: SignageDevice,
  now: number,
): PickupMode | undefined {
  const boards = catalog?.hq?.boards;
  const nameParts = device.name.split("-");
  const store = device.store || (nameParts[0] ?? "");
  const screen =
    pickSignageScreen(boards, store, [device.screen, nameParts[nameParts.length - 1]]) ?? "board1";
  const plan = catalog ? boardBlocks(catalog, store, screen, now) : undefined;
  const layout = plan?.template === "pickup" ? plan : undefined;
  if (!layout && !device.pickup) return undefined;
  return {
    settings: (layout ?? pickupLayout(boards, now))?.pickup ?? {},
    orientation: plan?.orientation ?? "auto",
  };
}
