// The cards that this screen has asked for. The terminal may answer after "Cancel", a sign-out, a reload or the
// day's close; no dialog is there then to send the food to the kitchen, or to say that the card failed.
import { createEffect, createSignal, untrack } from "solid-js";
import {
  type CardTransaction,
  cardSalesOf,
  dotted,
  isCardActive,
  isCardInProgress,
  isCardUnrecorded,
  isFinished,
  isRecord,
  translate,
} from "#core";
import { agentStore, orderById, practising } from "#frame/agent/agent-store.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { finishUnattended } from "../entry/finish-order.ts";
import { currentOrderId } from "../entry/order-entry.ts";
import { cardFailureText } from "./card-words.ts";

/** By order: the references of the sales that it had before. */
type Awaited = Map<string, readonly string[]>;

const storageKey = "korvu.awaitedCards";

function leftByLastPage(): Awaited {
  const stored = tabStorage.readJson(storageKey);
  const cards: Awaited = new Map();
  for (const [orderId, earlier] of Object.entries(isRecord(stored) ? stored : {})) {
    if (Array.isArray(earlier)) cards.set(orderId, earlier);
  }
  return cards;
}

const [awaited, setAwaited] = createSignal(leftByLastPage());

function change(edit: (cards: Awaited) => void): void {
  const cards = new Map(untrack(awaited));
  edit(cards);
  tabStorage.writeJson(storageKey, Object.fromEntries(cards));
  setAwaited(cards);
}

export function awaitCard(orderId: string, earlierReferences: readonly string[]): void {
  change((cards) => cards.set(orderId, earlierReferences));
}

async function actOn(sale: CardTransaction, nextOrder: () => void): Promise<void> {
  const order = orderById(sale.order_id);
  if (!order) return;
  if (sale.state !== "approved" || isCardUnrecorded(sale)) {
    toast(dotted(translate("Order #{number}", { number: order.number }), cardFailureText(sale)), "err");
  } else if (await until(() => orderById(order.id)?.status === "paid")) {
    await finishUnattended(order, nextOrder);
  }
}

/** While `paying`, the pay dialog is open on the current order and acts on its card. */
export function followAwaitedCards(paying: () => boolean, nextOrder: () => void): void {
  /** The current order's panel and its next pay dialog deal with a card that needs a manager. */
  const isUnattended = (sale: CardTransaction) =>
    sale.order_id !== currentOrderId() || !(paying() || isCardActive(sale) || isCardUnrecorded(sale));

  createEffect(() => {
    if (practising()) return;
    for (const [orderId, earlier] of awaited()) {
      const forget = () => change((cards) => cards.delete(orderId));
      const order = orderById(orderId);
      const [sale] = cardSalesOf(agentStore.status?.card, orderId)
        .filter(({ reference }) => !earlier.includes(reference))
        .slice(-1);
      if (sale && isCardInProgress(sale)) continue;
      if (!order || (isFinished(order) && !(sale && isCardUnrecorded(sale)))) forget();
      else if (!sale) continue;
      else if (isUnattended(sale)) {
        forget();
        untrack(() => void actOn(sale, nextOrder));
      } else if (sale.state === "declined" || sale.state === "cancelled") forget();
    }
  });
}
