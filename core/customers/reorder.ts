// "The same again": a past order's lines as they can be added today, at today's menu and prices.

import type { Catalog } from "../catalog/catalog.ts";
import { tryBuildItem } from "../menu/build-item.ts";
import { isMenuItem } from "../menu/gift-item.ts";
import { lineInputOf } from "../menu/line-input-of.ts";
import type { LineInput, LineItem } from "../menu/line-item.ts";
import { missingPriceRefusal } from "../menu/open-price.ts";
import type { PricingContext } from "../menu/price-lists.ts";
import { itemAvailability } from "../menu/sold-out/availability.ts";
import { sumBy } from "../values/numbers.ts";
import type { PastLine } from "./customer-history.ts";

export interface ReorderPlan {
  /** `was` is the unit price on the past order. */
  add: { input: LineInput; qty: number; name: string; unit_price: number; was: number }[];
  skipped: { name: string; qty: number; reason: string }[];
  total: number;
  was_total: number;
}

/** An open price was typed for that day's sale, so it is not carried. */
export function reorderInput(item: LineItem, catalog: Catalog): LineInput {
  return withoutPrices(lineInputOf(catalog, item));
}

function withoutPrices({ price: _price, deal, ...input }: LineInput): LineInput {
  return deal ? { ...input, deal: { ...deal, slots: deal.slots.map(withoutPrices) } } : input;
}

/** With the pricing context of the order that gets the lines, the plan shows what `addLine` will charge. */
export function planReorder(
  catalog: Catalog,
  lines: readonly PastLine[],
  unavailable: readonly string[] = [],
  pricing?: PricingContext,
): ReorderPlan {
  const add: ReorderPlan["add"] = [];
  const skipped: ReorderPlan["skipped"] = [];
  for (const { qty, item: past } of lines.filter((line) => isMenuItem(line.item))) {
    const input = reorderInput(past, catalog);
    const { available, reason } = itemAvailability(catalog, past, unavailable);
    const obstacle = available ? missingPriceRefusal(catalog, input) : reason || "Not available";
    if (obstacle) {
      skipped.push({ name: past.name, qty, reason: obstacle });
      continue;
    }
    const { item, refusal } = tryBuildItem(catalog, input, pricing);
    if (item) add.push({ input, qty, name: item.name, unit_price: item.unit_price, was: past.unit_price });
    else skipped.push({ name: past.name, qty, reason: refusal || "No longer on the menu" });
  }
  return {
    add,
    skipped,
    total: sumBy(add, (line) => line.qty * line.unit_price),
    was_total: sumBy(add, (line) => line.qty * line.was),
  };
}
