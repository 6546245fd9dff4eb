// The refunds that this screen has seen on the orders it moved money for. An agent that dies takes along what the
// others have not heard of yet, and the next one would pay out the same money again: so that refund comes first, under
// its own id, and counts once, however the agents meet again.
import { createEffect, untrack } from "solid-js";
import { type DerivedOrder, isRecord, type OrderRefund, refundableAmount } from "#core";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { orderById } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { createLasting } from "#ui/lasting.ts";
import { recentlyAsked } from "./attempts.ts";

type SeenRefund = OrderRefund & { order_id: string };

function isSeenRefund(stored: unknown): stored is SeenRefund {
  if (!isRecord(stored) || typeof stored.amount !== "number") return false;
  const { order_id, refund_id, method, reason } = stored;
  return [order_id, refund_id, method, reason].every((text) => typeof text === "string");
}

/** By refund id. */
const seen = createAgentRecord(keptStorage, "korvu.seenRefunds", (stored) =>
  isSeenRefund(stored) ? stored : undefined,
);

createLasting(() =>
  createEffect(() => {
    for (const orderId of recentlyAsked()) {
      for (const refund of orderById(orderId)?.refunds ?? []) {
        untrack(
          () => seen.has(refund.refund_id) || seen.set(refund.refund_id, { ...refund, order_id: orderId }),
        );
      }
    }
  }),
);

/** One that was given, and that the agent which answers now does not know. */
export function lostRefund(order: DerivedOrder): SeenRefund | undefined {
  if (order.merged_into) return undefined;
  const isKnown = (id: string) => order.refunds.some(({ refund_id }) => refund_id === id);
  return [...seen.entries().values()].find(
    ({ order_id, refund_id, amount }) =>
      order_id === order.id && !isKnown(refund_id) && amount <= refundableAmount(order),
  );
}
