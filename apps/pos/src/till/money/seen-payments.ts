// The payments that this screen has seen on the orders it asked money for. An agent that dies takes along what the
// others have not heard of yet: the next one then shows a paid order as unpaid, or not at all. So a payment that has
// gone from its order is recorded there again, under its own id: it counts once, however the agents meet again.
import { createEffect, untrack } from "solid-js";
import { type DerivedOrder, isFinished, isRecord, wasTakenOnline } from "#core";
import { CommandRefusal, isRefusal } from "#frame/agent/agent-command.ts";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { agentStore, orderById, practising } from "#frame/agent/agent-store.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { createLasting } from "#ui/lasting.ts";
import { toast } from "#ui/toasts.tsx";
import { signInPending } from "../../staff/index.ts";
import { askedOrders, recentlyAsked, unbookedText } from "./attempts.ts";
import { keepSending } from "./keep-sending.ts";
import { recordSeen, type SeenPayment, unbookedTaking } from "./payments.ts";

function isSeenPayment(stored: unknown): stored is SeenPayment {
  if (!isRecord(stored) || typeof stored.amount !== "number" || typeof stored.number !== "number")
    return false;
  const { order_id, payment_id, method, business_day } = stored;
  return [order_id, payment_id, method, business_day].every((text) => typeof text === "string");
}

/** By payment id. It holds far more than agents can lose before they have told each other. */
const seen = createAgentRecord(keptStorage, "korvu.seenPayments", (stored) =>
  isSeenPayment(stored) ? stored : undefined,
);

function remember(order: DerivedOrder): void {
  const { id: order_id, number, business_day } = order;
  for (const payment of order.payments) {
    // What was paid online or at the table comes from the cloud, to every agent.
    if (seen.has(payment.payment_id) || payment.at_table || wasTakenOnline(order, payment)) continue;
    seen.set(payment.payment_id, { ...payment, order_id, number, business_day });
  }
}

/** What the order still owes without the payment. Whoever has settled it in another way has the last word. */
function dueWithout({ order_id, payment_id }: SeenPayment): number {
  const order = orderById(order_id);
  if (!order || isFinished(order)) return 0;
  return order.payments.some((payment) => payment.payment_id === payment_id) ? 0 : Math.max(0, order.due);
}

/** Tried again for as long as it is missing. */
function recordUnasked(payment: SeenPayment, isFirst: boolean): Promise<boolean> {
  const { order_id } = payment;
  // The order's food and receipt are then seen to from here.
  askedOrders.set(order_id, true);
  return recordSeen(payment, {
    question: () => undefined,
    onFailure(text, failure) {
      const isNews = isFirst && failure instanceof CommandRefusal && !signInPending();
      if (isNews) toast(aboutOrder(order_id, text), "err");
    },
  });
}

createLasting(() =>
  createEffect(() => {
    for (const orderId of recentlyAsked()) {
      const order = orderById(orderId);
      if (order) untrack(() => remember(order));
    }
  }),
);
// With less due, some of its lines are missing too: paid now, the order would close without them.
keepSending(
  () => [...seen.entries()].filter(([, payment]) => dueWithout(payment) >= payment.amount),
  recordUnasked,
);

const lostPayments = (orderId: string) =>
  [...seen.entries().values()].filter((payment) => payment.order_id === orderId && dueWithout(payment) > 0);

/** Whether the order does not show money that was taken for it. */
export const lacksPayment = (orderId: string): boolean => lostPayments(orderId).length > 0;

/** For screens that are not paying: money that was taken at this one, and that the order does not show. */
export function unbookedNotice(orderId: string): string | undefined {
  const [lost] = lostPayments(orderId);
  return lost ? unbookedTaking(lost) : unbookedText(orderId);
}

/**
 * At somebody's press, so a manager may be asked. What is refused even then (a charge to an account, above what is still
 * due) is given up: the guest pays the order as it stands.
 */
export async function recordAgain(orderId: string): Promise<void> {
  for (const payment of untrack(() => lostPayments(orderId))) {
    await recordSeen(payment, {
      onFailure(text, failure) {
        if (isRefusal(failure)) seen.delete(payment.payment_id);
        toast(aboutOrder(orderId, text), "err");
      },
    });
  }
}

/** Today's orders that were paid here, and that the agent which answers now does not know. */
export function unknownPaidOrders(): readonly SeenPayment[] {
  const day = agentStore.state?.business_day;
  if (!day || practising()) return [];
  const unknown = [...seen.entries().values()].filter(
    ({ order_id, business_day }) => business_day === day && !orderById(order_id),
  );
  return [...new Map(unknown.map((payment) => [payment.order_id, payment])).values()];
}

/** Once somebody has seen to them. */
export function forgetUnknownOrders(): void {
  for (const [id, { order_id }] of untrack(seen.entries)) if (!orderById(order_id)) seen.delete(id);
}
