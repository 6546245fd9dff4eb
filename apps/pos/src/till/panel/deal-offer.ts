// The best deal that the unsent lines would be cheaper as, and exchanging them for it.

import { type Accessor, createMemo } from "solid-js";
import {
  applyDeal,
  type DerivedOrder,
  isFinished,
  type OrderLine,
  type QualifyingDeal,
  qualifyingDeals,
  translate,
  unsentLines,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { thisMinute } from "#ui/clock.ts";
import { toast } from "#ui/toasts.tsx";
import { addLineToOrder, isReduced } from "../entry/add-line.ts";
import { lineFromConfig } from "../entry/line-product.ts";

function looseLines(order: DerivedOrder | undefined): OrderLine[] {
  if (!order || isFinished(order)) return [];
  return unsentLines(order).filter(
    (line) => line.qty === 1 && line.item.kind !== "deal" && !isReduced(order, line),
  );
}

/** The search is costly, so it runs again only for other lines or in another minute. */
export function createDealOffer(
  order: Accessor<DerivedOrder | undefined>,
): Accessor<QualifyingDeal | undefined> {
  const channel = createMemo(() => order()?.opened.channel);
  const lines = createMemo(() => looseLines(order()), [], {
    equals: (a, b) => a.length === b.length && a.every((line, place) => line === b[place]),
  });
  return createMemo(() => {
    const soldOn = channel();
    return soldOn && qualifyingDeals(requireCatalog(), lines(), thisMinute(), soldOn)[0];
  });
}

/** Rejects when the lines no longer qualify. */
export async function takeDeal(
  order: DerivedOrder,
  { deal, saving, line_ids }: QualifyingDeal,
): Promise<void> {
  const { name } = deal;
  const offered = unsentLines(order).filter(({ line_id }) => line_ids.includes(line_id));
  const { remove, add } = applyDeal(requireCatalog(), deal, offered);
  const replaces = { line_ids: remove, reason: `replaced by ${name}` };
  if (!(await addLineToOrder(lineFromConfig(add), { order_id: order.id, replaces }))) return;
  toast(translate("{name} applied — saved {R}", { name, R: formatMoneyPlain(saving) }));
}
