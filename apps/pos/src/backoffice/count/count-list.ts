// Which items a count lists, and which of them it cannot do without.
import type { CountAsk, CountKind, CountRequest, StockItem } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { itemsAtLocation } from "../forms/locations.ts";
import { scaledQuantity } from "../forms/scaled-quantity.ts";
import { stockedItems } from "../forms/stock-items.ts";
import type { CountEntries } from "./count-entries.ts";

export interface CountScope {
  kind: CountKind;
  /** The whole store when absent. */
  location?: string;
  preset?: CountAsk | CountRequest;
}

export function countQuantityText(qty: number, { unit }: StockItem): string {
  return Number.isNaN(qty) ? "?" : scaledQuantity(qty, unit, 3);
}

function codesOf(lines: readonly { code: string }[] = []): Set<string> {
  return new Set(lines.map(({ code }) => code));
}

export function requiredCodes(): Set<string> {
  return codesOf(requireCatalog().inventory?.essential?.filter(({ locked }) => locked));
}

/** What the count lists before anything is entered. */
export function usualItems({ kind, location, preset }: CountScope, showEvery: boolean): StockItem[] {
  const { ingredients, inventory } = requireCatalog();
  if (preset?.ask) {
    const asked = codesOf(preset.lines);
    return ingredients.filter(({ code }) => asked.has(code));
  }
  const essential = codesOf(inventory?.essential);
  const items = stockedItems().filter(({ code }) => kind === "full" || essential.has(code));
  return location && !showEvery ? itemsAtLocation(location, items) : items;
}

/** `entered` are the other codes with an entry: nothing that was counted may be left out of the count unseen. */
export function listedItems(
  { preset }: CountScope,
  usual: readonly StockItem[],
  entered: readonly string[],
): StockItem[] {
  const extra = new Set([...entered, ...codesOf(preset?.lines)]);
  const candidates = preset?.ask ? requireCatalog().ingredients : stockedItems();
  return [...new Set([...usual, ...candidates.filter(({ code }) => extra.has(code))])];
}

/** The items without which the count cannot be reviewed. */
export function stillToCount(
  { kind, location, preset }: CountScope,
  showEvery: boolean,
  items: readonly StockItem[],
  entries: CountEntries,
): StockItem[] {
  if (preset || (kind === "full" ? showEvery : location)) return [];
  const required = requiredCodes();
  return items.filter(({ code }) => !entries.has(code) && (kind === "full" || required.has(code)));
}
