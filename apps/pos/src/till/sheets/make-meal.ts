// Turns a meal suggestion into its deal, with the line that it replaces already in its slot.
import {
  catalogIndex,
  fitsDealSlot,
  type OrderLine,
  omitAbsent,
  type UpsellSuggestion,
  type UpsellTag,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { addLineToOrder, replaceLines } from "../entry/add-line.ts";
import { lineFromConfig } from "../entry/line-product.ts";
import { currentOrder } from "../entry/order-entry.ts";
import { markUpsellDone, upsellTag } from "../upsell/suggestions.ts";
import type { Sheets } from "./till-sheet.ts";

function upsellDealTag(suggestion: UpsellSuggestion, replaced?: OrderLine): UpsellTag {
  const { unit_price: was, sku: was_sku } = replaced?.item ?? {};
  return omitAbsent<UpsellTag>({ ...upsellTag(suggestion), was, was_sku });
}

export function makeMeal(sheets: Sheets, suggestion: UpsellSuggestion, line?: OrderLine): void {
  const catalog = requireCatalog();
  const deal = suggestion.kind === "meal" && catalogIndex(catalog).deals.get(suggestion.deal);
  if (!deal) return;
  const slot = deal.slots.findIndex((each) => line && fitsDealSlot(catalog, each, line.item));
  const replaced = slot < 0 ? undefined : line;
  // Behind a slow agent, the cashier may be at another order by the time the deal is added.
  const order = currentOrder();
  const extra = { upsell: upsellDealTag(suggestion, replaced) };
  sheets.open({
    k: "deal",
    d: deal,
    preset: replaced && { [slot]: lineFromConfig(replaced.item) },
    async onSave(meal) {
      const added =
        order && replaced
          ? await replaceLines(order, [replaced], meal, `made a meal: ${deal.name}`, extra)
          : await addLineToOrder(meal, extra);
      if (added) markUpsellDone(suggestion, order?.id);
      return added;
    },
  });
}
