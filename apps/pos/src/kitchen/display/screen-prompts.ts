// Which of the store's below-par prompts concern one kitchen screen.
import { type InventorySettings, ownEntry, type ParPrompt } from "#core";

/** Those of the screen's own stock locations; for a screen that has none, whatever is to be made. */
export function screenPromptFilter(
  inventory: InventorySettings | undefined,
  stations: readonly string[],
  device: string,
): (prompt: Pick<ParPrompt, "kind" | "location">) => boolean {
  const locations = [
    ...stations.map((station) => ownEntry(inventory?.station_locations, station)),
    ownEntry(inventory?.device_locations, device),
  ].filter(Boolean);
  return ({ kind, location }) => (locations.length > 0 ? locations.includes(location) : kind === "make");
}
