// A deal while it is being filled: one line for each slot, taken in slot order.
import {
  type Catalog,
  type Deal,
  type DealSlot,
  type LineInput,
  productAvailability,
  slotExtras,
  slotProducts,
  sumBy,
  tryBuildItem,
} from "#core";
import { itemText } from "./item-draft.ts";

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

/** What the order will charge, with the extras of what is chosen so far. */
export function dealPrice(catalog: Catalog, deal: Deal, slots: SlotLines): number {
  const extras = sumBy(slots, (line) => {
    const item = line && tryBuildItem(catalog, line).item;
    return item ? slotExtras(catalog, item) : 0;
  });
  return Math.max(0, deal.price + extras);
}

export function slotText(catalog: Catalog, line: LineInput): string {
  const { item } = tryBuildItem(catalog, line);
  return item ? itemText(catalog, item) : line.sku;
}

export function slotSoldOut(catalog: Catalog, slot: DealSlot, unavailable: readonly string[]): boolean {
  return slotProducts(catalog, slot).every(
    (product) => !productAvailability(catalog, product, unavailable).available,
  );
}
