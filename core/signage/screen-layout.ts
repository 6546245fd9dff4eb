// Which screen entry a device plays, and which layout that entry has at an instant.
import type { BoardLayout, BoardScreen, SignageConfig, SignageContent } from "../catalog/signage.ts";
import { scheduledContent } from "../formats/scheduled-content.ts";

/** The first preferred id that the store or any wall knows; else the store's "board1", else its first screen. */
export function pickSignageScreen(
  config: SignageConfig | undefined,
  store: string,
  preferred: readonly (string | null | undefined)[],
): string | undefined {
  const ofStore = (config?.screens ?? [])
    .filter((entry) => entry.store === store)
    .map(({ screen }) => screen);
  const ofWalls = (config?.walls ?? []).flatMap((wall) => wall.cells ?? []).map(({ screen }) => screen);
  const known = preferred.find((id) => id && (ofStore.includes(id) || ofWalls.includes(id)));
  return known ?? (ofStore.includes("board1") ? "board1" : ofStore[0]);
}

export function layoutOf(entry: BoardScreen, content: SignageContent | undefined): BoardLayout | undefined {
  return content?.layouts?.find(({ id }) => id === entry.layout) ?? entry.layout_def;
}

/** Looks at the screens of every store: a full-screen pickup board first, else a menu that shows orders. */
export function pickupLayout(config: SignageConfig | undefined, instant: number): BoardLayout | undefined {
  if (!config?.screens) return undefined;
  const { content } = scheduledContent(config, instant);
  const layouts = config.screens.flatMap((entry) => layoutOf(entry, content) ?? []);
  return (
    layouts.find(({ template }) => template === "pickup") ??
    layouts.find(({ regions }) => regions?.some(({ kind }) => kind === "orders"))
  );
}

export function hasPickupBoard(config: SignageConfig | undefined, instant: number): boolean {
  return pickupLayout(config, instant) !== undefined;
}
