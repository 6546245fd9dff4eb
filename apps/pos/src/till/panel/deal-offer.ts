// The best deal that the unsent lines would be cheaper as, and exchanging them for it.

import { type Accessor, createMemo } from "solid-js";
import {
  applyDeal,
  type DerivedOrder,
  type OrderLine,
  type QualifyingDeal,
  qualifyingDeals,
  translate,
  unsentLines,
} from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { thisMinute } from "#ui/clock.ts";
import { toast } from "#ui/toasts.tsx";
import { isReduced } from "../entry/add-line.ts";
import { lineFromConfig } from "../entry/line-product.ts";
import { mayRemoveLines } from "../entry/lower-total.ts";

function looseLines(order: DerivedOrder | undefined): OrderLine[] {
  if (!order || order.status === "closed") return [];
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

async function putBack(order_id: string, lines: readonly OrderLine[]): Promise<void> {
  for (const { item, seat, course, note } of lines) {
    await run("addLine", { order_id, line: lineFromConfig(item), seat, course, note });
  }
}

/** Rejects when the lines no longer qualify. */
export async function takeDeal(
  order: DerivedOrder,
  { deal, saving, line_ids }: QualifyingDeal,
): Promise<void> {
  const { id: order_id } = order;
  const { name } = deal;
  const lines = unsentLines(order).filter(({ line_id }) => line_ids.includes(line_id));
  const { remove, add } = applyDeal(requireCatalog(), deal, lines);
  if (!mayRemoveLines(order, lines, { item: add, qty: 1 })) return;
  for (const line_id of remove) {
    if (!(await run("voidLine", { order_id, line_id, reason: `replaced by ${name}` }))) return;
  }

  // The deal goes where its food was going, whichever seat and course are chosen by now.
  const [first] = lines;
  let refused = false;
  await run(
    "addLine",
    { order_id, line: lineFromConfig(add), seat: first?.seat, course: first?.course },
    {
      okText: translate("{name} applied — saved {R}", { name, R: formatMoneyPlain(saving) }),
      onFailure(text, failure) {
        refused = failure instanceof CommandRefusal;
        toast(text, "err");
      },
    },
  );
  // After a time-out the deal may still arrive, and the guest would pay for both.
  if (refused) await putBack(order_id, lines);
}
