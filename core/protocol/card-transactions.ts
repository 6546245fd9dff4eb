// What the states of a card terminal's transaction mean, for every screen that reads the status's `card` list.
import type { CardTransaction } from "./agent-status.ts";

/** It can still be cancelled on the terminal. */
export function isCardInProgress({ state }: CardTransaction): boolean {
  return state === "sending" || state === "waiting" || state === "checking";
}

/** In progress, or waiting for a manager to settle it from the slip. */
export function isCardActive(transaction: CardTransaction): boolean {
  return isCardInProgress(transaction) || transaction.state === "unknown";
}

/** The terminal moved the money, but the order does not show it. */
export function isCardUnrecorded({ state, message = "" }: CardTransaction): boolean {
  return state === "approved" && message.includes("not recorded");
}

export function cardSalesOf(
  card: readonly CardTransaction[] | undefined,
  orderId: string,
): CardTransaction[] {
  return card?.filter(({ kind, order_id }) => kind === "sale" && order_id === orderId) ?? [];
}

export function activeCardSale(
  card: readonly CardTransaction[] | undefined,
  orderId: string,
): CardTransaction | undefined {
  return cardSalesOf(card, orderId).find(isCardActive);
}
