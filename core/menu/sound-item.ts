// The schema of a line tests its price, name and route, but not its lists of choices. A line with a damaged
// list was sold all the same, so it is kept without that list.
import { type Kind, listOf, optional, recordOf, text0 } from "../events/field-kinds.ts";
import type { LineItem } from "./line-item.ts";

const ingredients = optional(listOf(recordOf({ code: text0, name: text0 })));

const choiceLists: [field: "halves" | "add" | "remove" | "mods", isSound: Kind<unknown>][] = [
  ["halves", optional(listOf(recordOf({ sku: text0, name: text0 })))],
  ["add", ingredients],
  ["remove", ingredients],
  ["mods", optional(listOf(recordOf({ group: text0, option: text0, name: text0 })))],
];

function isSoundItem(item: LineItem): boolean {
  return (
    choiceLists.every(([field, isSound]) => isSound(item[field])) && (item.slots?.every(isSoundItem) ?? true)
  );
}

/** The item itself where nothing is damaged. */
export function soundItem(item: LineItem): LineItem {
  if (isSoundItem(item)) return item;
  const sound = { ...item };
  for (const [field, isSound] of choiceLists) if (!isSound(item[field])) delete sound[field];
  if (item.slots) sound.slots = item.slots.map(soundItem);
  return sound;
}
