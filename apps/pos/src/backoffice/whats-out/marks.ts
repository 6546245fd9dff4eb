// Sold-out marks in words.

import { type AvailabilityMark, catalogIndex, hourMs, markedIngredient, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { itemName } from "../forms/stock-items.ts";

const backOnNoteMs = 12 * hourMs;

export function markName(code: string): string {
  const ingredient = markedIngredient(code);
  if (ingredient !== undefined) return itemName(ingredient);
  return catalogIndex(requireCatalog()).products.get(code)?.name ?? code;
}

/** When it comes back, or for a while why it has. */
export function availabilityNote(mark: AvailabilityMark | undefined, now = agentNow()): string {
  if (!mark) return "";
  if (!mark.available) {
    return mark.reason === "other" ? translate("stays off") : translate("back when stock comes in");
  }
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
