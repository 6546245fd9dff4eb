// The cards that this screen has asked for. The terminal may answer when the cashier is at another order, or
// after a reload; no dialog is there then to send the food to the kitchen, or to say that the card failed.
import { createEffect, createSignal, untrack } from "solid-js";
import {
  type CardTransaction,
  cardSalesOf,
  dotted,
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
import { finishPaidOrder, sendWhatIsPaidFor } from "../entry/finish-order.ts";
import { currentOrderId } from "../entry/order-entry.ts";
import { isTabOrder } from "../panel/order-labels.ts";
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

async function actOn(sale: CardTransaction): Promise<void> {
  const order = orderById(sale.order_id);
  if (!order) return;
  if (sale.state !== "approved" || isCardUnrecorded(sale)) {
    toast(dotted(translate("Order #{number}", { number: order.number }), cardFailureText(sale)), "err");
  } else if (await until(() => orderById(order.id)?.status === "paid")) {
    await (isTabOrder(order) ? sendWhatIsPaidFor(order) : finishPaidOrder(order.id, () => {}));
  }
}

export function followAwaitedCards(): void {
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
      else if (orderId !== currentOrderId()) {
        forget();
        untrack(() => void actOn(sale));
      } else if (sale.state === "declined" || sale.state === "cancelled") forget();
    }
  });
}
