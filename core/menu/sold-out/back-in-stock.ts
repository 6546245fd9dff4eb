// Puts what was marked out for want of stock back on sale when enough arrives to make one of it.
// Every other mark is only ever lifted by a person: one made for another reason, and one that no delivery can
// end, such as that of a croissant of which no stock is kept.
import type { Catalog } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import { type DraftOf, draftEvent, type EventDraft } from "../../events/envelope.ts";
import type { TillState } from "../../orders/till-state.ts";
import { dust } from "../../stock/quantity.ts";
import { cachedPer } from "../../values/collections.ts";
import { ownEntry } from "../../values/records.ts";
import { compareText } from "../../values/text.ts";
import { markedIngredient } from "./availability.ts";
import { minimumNeed } from "./needed-ingredients.ts";
import { type StockArrival, stockArrival } from "./stock-arrival.ts";

/** By stock item, the least that any product needs of it. */
const smallestNeeds = cachedPer((catalog: Catalog) => {
  const smallest = new Map<string, number>();
  for (const product of catalog.products) {
    for (const [code, amount] of minimumNeed(catalog, product)) {
      smallest.set(code, Math.min(amount, smallest.get(code) ?? amount));
    }
  }
  return smallest;
});

function needsOf(catalog: Catalog, mark: string): [code: string, amount: number][] {
  const code = markedIngredient(mark);
  if (code !== undefined) return [[code, smallestNeeds(catalog).get(code) ?? 0]];
  const product = catalogIndex(catalog).products.get(mark);
  return product ? [...minimumNeed(catalog, product)] : [];
}

function isStocked(catalog: Catalog, code: string): boolean {
  const item = catalogIndex(catalog).stockItems.get(code);
  return item !== undefined && !item.not_stocked;
}

/** Whether a mark for want of stock can end by an arrival of stock. */
export function awaitsStock(catalog: Catalog, mark: string): boolean {
  return needsOf(catalog, mark).some(([code]) => isStocked(catalog, code));
}

function comesBack(catalog: Catalog, mark: string, { arrived, usable }: StockArrival): boolean {
  const isEnough = (code: string, amount: number) => {
    return !isStocked(catalog, code) || (usable(code) > 0 && usable(code) >= amount - dust);
  };
  const needs = needsOf(catalog, mark);
  return needs.some(([code]) => arrived.has(code)) && needs.every(([code, amount]) => isEnough(code, amount));
}

/** The marks to lift along with `drafts`, which are not yet part of `state`. */
export function autoBackInStock(
  catalog: Catalog,
  state: Pick<TillState, "unavailable" | "avail_marks" | "stock">,
  drafts: readonly EventDraft[],
  by: string,
): DraftOf<"AvailabilitySet">[] {
  const marks = state.unavailable.filter(
    (mark) => (ownEntry(state.avail_marks, mark)?.reason ?? "stock") === "stock",
  );
  if (marks.length === 0) return [];
  const arrival = stockArrival(state.stock?.rows ?? [], drafts);
  if (!arrival) return [];

  const lifted = { available: true, by, reason: "stock_in", auto: true, source: arrival.source };
  return marks
    .filter((mark) => comesBack(catalog, mark, arrival))
    .sort(compareText)
    .map((code) => draftEvent("AvailabilitySet", { code, ...lifted }));
}
