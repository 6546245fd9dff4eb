// The payments and refunds that this screen has seen on the orders it moved money for. An agent that dies takes along what
// the others have not heard of yet: the next one then shows a paid order as unpaid, or not at all, and would pay out a
// refund once more. What has gone from its order like that becomes an attempt that was never answered.
import { createEffect, untrack } from "solid-js";
import {
  type DerivedOrder,
  isFinished,
  isRecord,
  type OrderRefund,
  refundableAmount,
  wasTakenOnline,
} from "#core";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { currentBusinessDay, orderById, practising } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { createLasting } from "#ui/lasting.ts";
import { billOf } from "../entry/ended-order.ts";
import { owesNothing } from "../entry/is-paid.ts";
import { type Attempt, recentlyAsked } from "./attempts.ts";
import { paymentWays, type SeenPayment } from "./payments.ts";
import { type GivenRefund, refunds } from "./refunds.ts";

function hasTexts(stored: Readonly<Record<string, unknown>>, ...names: string[]): boolean {
  return names.every((name) => typeof stored[name] === "string");
}

function isSeenPayment(stored: unknown): stored is SeenPayment {
  if (!isRecord(stored) || typeof stored.amount !== "number" || typeof stored.number !== "number")
    return false;
  return hasTexts(stored, "order_id", "payment_id", "method", "business_day");
}

function isSeenRefund(stored: unknown): stored is OrderRefund {
  if (!isRecord(stored) || typeof stored.amount !== "number") return false;
  return hasTexts(stored, "order_id", "refund_id", "method", "reason");
}

/** By the money's own id. They hold far more than agents can lose before they have told each other. */
const seenPayments = createAgentRecord(keptStorage, "korvu.seenPayments", (stored) =>
  isSeenPayment(stored) ? stored : undefined,
);
const seenRefunds = createAgentRecord(keptStorage, "korvu.seenRefunds", (stored) =>
  isSeenRefund(stored) ? stored : undefined,
);

function remember(order: DerivedOrder): void {
  const { id: order_id, number, business_day } = order;
  for (const payment of order.payments) {
    // What was paid online or at the table comes from the cloud, to every agent.
    if (payment.at_table || wasTakenOnline(order, payment) || seenPayments.has(payment.payment_id)) continue;
    seenPayments.set(payment.payment_id, { ...payment, order_id, number, business_day });
  }
  for (const refund of order.refunds) {
    if (!seenRefunds.has(refund.refund_id)) seenRefunds.set(refund.refund_id, { ...refund, order_id });
  }
}

function isPaymentLost({ order_id, payment_id }: SeenPayment): boolean {
  const order = orderById(order_id);
  // Whoever has settled it in another way has the last word.
  if (!order || isFinished(order) || order.due <= 0) return false;
  return !order.payments.some((payment) => payment.payment_id === payment_id);
}

function isRefundLost({ order_id, refund_id, amount }: OrderRefund): boolean {
  const order = orderById(order_id);
  if (!order || order.merged_into || refundableAmount(order) < amount) return false;
  return !order.refunds.some((refund) => refund.refund_id === refund_id);
}

function recoverRefund({ refund_id, order_id, amount, method, reason, ...refund }: OrderRefund): boolean {
  const { payment_id, terminal_ref, approved_by } = refund;
  const args = { order_id, amount, method, reason, payment_id, terminal_ref, approved_by };
  return refunds.recover(refund_id, args);
}

createLasting(() => {
  createEffect(() => {
    for (const orderId of recentlyAsked()) {
      const order = orderById(orderId);
      if (order) untrack(() => remember(order));
    }
  });
  // Once an agent has booked it again, its order shows it, and it is remembered here anew.
  createEffect(() => {
    for (const [id, payment] of seenPayments.entries()) {
      if (isPaymentLost(payment) && paymentWays.some((way) => way.recover(payment))) seenPayments.delete(id);
    }
    for (const [id, refund] of seenRefunds.entries()) {
      if (isRefundLost(refund) && recoverRefund(refund)) seenRefunds.delete(id);
    }
  });
});

/** For a press that pays: what was taken before comes first, under its own id. Nothing when that is not wanting. */
export function payLost(orderId: string): (() => unknown) | undefined {
  if (owesNothing(billOf(orderId))) return undefined;
  return paymentWays.map((way) => way.payLost(orderId)).find(Boolean);
}

/**
 * For a press that gives money back: the refund that comes first. Once it was `offered`, it stays so: an agent may book
 * it just before the press, which must not give another one then.
 */
export function lostRefund(order: DerivedOrder, offered?: Attempt<GivenRefund>) {
  if (order.refunds.some(({ refund_id }) => refund_id === offered?.id)) return offered;
  const lost = refunds.lost(order.id);
  return lost && lost.args.amount <= refundableAmount(order) ? lost : undefined;
}

/** Today's orders that were paid here, and that the agent which answers now does not know. */
export function unknownPaidOrders(): readonly SeenPayment[] {
  const day = currentBusinessDay();
  if (!day || practising()) return [];
  const unknown = [...seenPayments.entries().values()].filter(
    ({ order_id, business_day }) => business_day === day && !orderById(order_id),
  );
  return [...new Map(unknown.map((payment) => [payment.order_id, payment])).values()];
}

/** Once somebody has seen to them. */
export function forgetUnknownOrders(): void {
  for (const [id, { order_id }] of untrack(seenPayments.entries))
    if (!orderById(order_id)) seenPayments.delete(id);
}
