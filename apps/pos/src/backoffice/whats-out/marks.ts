// Sold-out marks in words.

import { awaitsStock, catalogIndex, hourMs, markedIngredient, ownEntry, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { itemName } from "../forms/stock-items.ts";

/**
 * How long a note says why something is back on.
 */
const backOnNoteMs = 12 * hourMs;

/**
 * An ingredient's mark is named by its stock item, any other code by its product. A product that
 * has left the catalogue shows as its bare code.
 */
export function markName(code: string): string {
  const ingredient = markedIngredient(code);
  if (ingredient !== undefined) return itemName(ingredient);
  return catalogIndex(requireCatalog()).products.get(code)?.name ?? code;
}

/** When it comes back, or for a while why it has. */
export function availabilityNote(code: string, now = agentNow()): string {
  const mark = ownEntry(agentStore.state?.avail_marks, code);
  if (!mark) return "";
  if (!mark.available) {
    // A mark with the reason "other" stays off whatever stock comes in.
    const comesBack = mark.reason !== "other" && awaitsStock(requireCatalog(), code);
    return comesBack ? translate("back when stock comes in") : translate("stays off");
  }
  // Something put back by hand gets no note. With an automatic mark, one from 2 hours ago is
  // explained and one from 13 hours ago is not.
  if (!mark.auto || now - mark.at > backOnNoteMs) return "";
  switch (mark.source?.type) {
    case "StockCounted":
      return translate("back on: stock counted");
    case "BatchMade":
    case "StockPortioned":
      return translate("back on: made");
    default:
      return translate("back on: stock received");
  }
}
