// While a card is on the terminal, its order must go on asking for what the card was asked for: the guests could
// otherwise be charged for food that has left the bill. It is tried on the model, so it holds for every command,
// whatever it is called and however it lowers the bill.
import { CommandError } from "../commands/command-error.ts";
import type { EventDraft } from "../events/envelope.ts";
import { isStoreEvent } from "../events/validate-event.ts";
import { translate } from "../i18n/translate.ts";
import { type DerivedOrder, isFinished } from "../orders/derived-order.ts";
import { isCardActive } from "../protocol/card-transactions.ts";
import { heldOrder } from "./named-order.ts";
import type { PageAgent } from "./page-agent.ts";
import { stampDrafts } from "./record-drafts.ts";

function askedOf(order: DerivedOrder | undefined): number {
  return order && !isFinished(order) ? Math.max(0, order.due) : 0;
}

/** What the cards that are out will bring, by the id of the order that has the bill by now. */
function amountsOut(agent: PageAgent): ReadonlyMap<string, number> {
  const amounts = new Map<string, number>();
  for (const card of agent.cards?.() ?? []) {
    if (card.kind !== "sale" || !isCardActive(card)) continue;
    const id = heldOrder(agent, card.order_id)?.id ?? card.order_id;
    amounts.set(id, (amounts.get(id) ?? 0) + card.amount);
  }
  return amounts;
}

export function requireCardCovered(agent: PageAgent, drafts: readonly EventDraft[], now: number): void {
  const amounts = amountsOut(agent);
  if (amounts.size === 0 || drafts.length === 0) return;
  const events = stampDrafts(agent, drafts, now)
    .map((event) => ({ ...event, sig: "" }))
    .filter(isStoreEvent);
  for (const [orderId, amount] of amounts) {
    const covered = Math.min(amount, askedOf(heldOrder(agent, orderId)));
    if (askedOf(agent.projector.preview(orderId, events)) < covered) {
      throw new CommandError(translate("A card payment is under way — finish or cancel it first"));
    }
  }
}
