// A deal while it is being filled: one line for each slot, taken in slot order.
import { type Catalog, type Deal, type LineInput, tryBuildItem } from "#core";
import { buildText } from "./item-draft.ts";

/** Lines that the deal starts with, by the index of their slot. */
export type DealPreset = Readonly<Record<number, LineInput>>;

export type SlotLines = readonly (LineInput | undefined)[];

export function startingSlots(deal: Deal, preset: DealPreset = {}): SlotLines {
  return deal.slots.map((_, index) => preset[index]);
}

export function withSlot(slots: SlotLines, index: number, line: LineInput | undefined): SlotLines {
  return slots.map((held, place) => (place === index ? line : held));
}

/** The last slot that the cashier filled, or -1. */
export function undoableSlot(slots: SlotLines, preset: DealPreset = {}): number {
  return slots.map((line, index) => line !== undefined && !preset[index]).lastIndexOf(true);
}

export function slotText(catalog: Catalog, line: LineInput): string {
  const { item } = tryBuildItem(catalog, line);
  return item ? buildText(item.build) : line.sku;
}
