// What a count is held against. The screen that reviews a count and the command that takes it must agree
// on which differences need a reason.
import type { Catalog } from "../../catalog/catalog.ts";
import { mainLocationId, stockLocationIds } from "../locations.ts";
import type { StockRow } from "../view/stock-view.ts";

const differenceTolerance = 0.0005;

/** At that location, or in the whole store. Without a `last_count`, this count is the first there. */
export function booksAt(
  catalog: Catalog,
  row: StockRow,
  location: string | undefined,
): Pick<StockRow, "on_hand" | "last_count"> {
  if (location === undefined) return row;
  const there = row.locs?.find((entry) => entry.location === location);
  return {
    on_hand: there?.on_hand ?? (location === mainLocationId ? row.on_hand : 0),
    last_count: there?.last_count ?? (stockLocationIds(catalog).size > 1 ? undefined : row.last_count),
  };
}

export function needsReason(difference: number): boolean {
  return Math.abs(difference) > differenceTolerance;
}
