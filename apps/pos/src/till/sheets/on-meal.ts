// Turns a meal suggestion into its deal, with the line that it replaces already in its slot.
import {
  catalogIndex,
  type Deal,
  fitsDealSlot,
  type OrderLine,
  omitAbsent,
  type UpsellSuggestion,
  type UpsellTag,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import type { LineExtras } from "../entry/add-line.ts";
import { lineFromConfig } from "../entry/line-product.ts";
import { currentOrderId } from "../entry/order-entry.ts";
import { markUpsellDone, upsellTag } from "../upsell/suggestions.ts";
import type { Sheets } from "./till-sheet.ts";

/**
 * Records what the guest had before the meal: for a cola at 2000, `was` is 2000 and `was_sku`
 * "COLA". Without a replaced line both are undefined, and `omitAbsent` drops them from the tag.
 */
function upsellDealTag(suggestion: UpsellSuggestion, replaced?: OrderLine): UpsellTag {
  const { unit_price: was, sku: was_sku } = replaced?.item ?? {};
  return omitAbsent<UpsellTag>({ ...upsellTag(suggestion), was, was_sku });
}

/**
 * The order id comes from the line and not from the screen, so the meal goes to the order that
 * holds the line it replaces.
 */
function exchangeFor({ order_id, line_id }: OrderLine, { name }: Deal): LineExtras {
  return { order_id, replaces: { line_ids: [line_id], reason: `made a meal: ${name}` } };
}

export function onMeal(sheets: Sheets, suggestion: UpsellSuggestion, line?: OrderLine): void {
  const catalog = requireCatalog();
  const deal = suggestion.kind === "meal" && catalogIndex(catalog).deals.get(suggestion.deal);
  // Nothing opens for a suggestion of another kind, or for a deal that the present menu lacks.
  if (!deal) return;
  // The first slot that fits wins. Without a line no slot fits and the result is -1; 0 is a real
  // slot, hence the test for `< 0` below.
  const slot = deal.slots.findIndex((each) => line && fitsDealSlot(catalog, each, line.item));
  const replaced = slot < 0 ? undefined : line;
  // Read now because `onAdded` runs later, when another order may be on screen.
  const orderId = currentOrderId();
  sheets.open({
    k: "deal",
    d: deal,
    preset: replaced && { [slot]: lineFromConfig(replaced.item) },
    extra: {
      upsell: upsellDealTag(suggestion, replaced),
      ...(replaced && exchangeFor(replaced, deal)),
    },
    onAdded: () => markUpsellDone(suggestion, orderId),
  });
}
