// Which order this page is ringing up. Only the till sets it; it lies here because updates and restarts
// wait for the sale on every page, and most pages never load the till.
import { createSignal } from "solid-js";
import { isCardInProgress, isFinished, liveLines } from "#core";
import { realAgent } from "./agent-store.ts";

export const [currentOrderId, setCurrentOrderId] = createSignal<string | null>(null);

/** The real order that waits while somebody practises. */
export const [setAsideOrderId, setOrderAside] = createSignal<string | null>(null);

/** Whether reloading the page would interrupt a real sale. A practice sale does not count. */
export function saleInProgress(): boolean {
  const order = realAgent.orderById(setAsideOrderId() ?? currentOrderId());
  const ringingUp = order !== undefined && !isFinished(order) && liveLines(order).length > 0;
  return ringingUp || (realAgent.status?.card ?? []).some(isCardInProgress);
}
