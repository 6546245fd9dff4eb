// When the order being rung up would be ready. It is worked out at each call and never kept:
// an idle till would otherwise promise a time that has passed.

import {
  type Catalog,
  cachedPer,
  type LineItem,
  type PromiseQuote,
  quotePromiseTime,
  tryBuildItem,
  unsentLines,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { currentOrder } from "./order-entry.ts";

const flatMinutes = 20;
const leastMinutes = 10;

/** What is quoted for before anything is rung up: one pizza of the usual size. */
const sampleLines = cachedPer((catalog: Catalog): { item: LineItem; qty: number }[] => {
  const pizza = catalog.products.find(({ kind }) => kind === "pizza");
  const item = pizza && tryBuildItem(catalog, { sku: pizza.sku }).item;
  return item ? [{ item, qty: 1 }] : [];
});

export function promisedSlot(): PromiseQuote | undefined {
  const { catalog, state } = agentStore;
  if (!catalog) return undefined;
  if (!state || !catalog.kitchen) return quotePromiseTime(catalog, agentNow());
  const order = currentOrder();
  const unsent = order ? unsentLines(order) : [];
  const lines = unsent.length > 0 ? unsent : sampleLines(catalog);
  return quotePromiseTime(catalog, agentNow(), flatMinutes, { state, lines, minMin: leastMinutes });
}
