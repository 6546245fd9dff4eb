// When the order being rung up would be ready. It is worked out at each call and never kept:
// an idle till would otherwise promise a time that has passed.

import { type PromiseQuote, quotePromiseTime, sampleLines, unsentLines } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { currentOrder } from "./order-entry.ts";

const flatMinutes = 20;
const leastMinutes = 10;

export function promisedSlot(): PromiseQuote | undefined {
  const { catalog, state } = agentStore;
  if (!catalog) return undefined;
  if (!state || !catalog.kitchen) return quotePromiseTime(catalog, agentNow());
  const order = currentOrder();
  const unsent = order ? unsentLines(order) : [];
  const lines = unsent.length > 0 ? unsent : sampleLines(catalog);
  return quotePromiseTime(catalog, agentNow(), flatMinutes, { state, lines, minMin: leastMinutes });
}
