// The payments that this screen has seen on the orders it asked money for. An agent that dies takes along what the
// others have not heard of yet: the next one then shows a paid order as unpaid, or not at all. So a payment that has
// gone from its order is recorded there again, under its own id: it counts once, however the agents meet again.
import { createEffect, createSignal, untrack } from "solid-js";
import {
  type DerivedOrder,
  isFinished,
  isPaidOutside,
  isRecord,
  minuteMs,
  type OrderPayment,
  wasTakenOnline,
} from "#core";
import { CommandRefusal, isRefusal } from "#frame/agent/agent-command.ts";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { agentStore, orderById, practising } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { createLasting } from "#ui/lasting.ts";
import { toast } from "#ui/toasts.tsx";
import { signInPending } from "../../staff/index.ts";
import { askedOrders, recentlyAsked } from "./attempts.ts";

/** With what names its order where nobody knows it. */
type SeenPayment = OrderPayment & Pick<DerivedOrder, "number" | "business_day">;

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

type AskOptions = Pick<RunOptions<"addPayment">, "question" | "onFailure">;

function send(payment: SeenPayment, options: AskOptions) {
  const { order_id, payment_id, method, amount, seat, tendered, tip, terminal_ref, qr_app } = payment;
  if (method === "account") {
    const { account: account_id = "", number } = payment;
    const posting = { account_id, posting_id: payment_id, ref: `#${number}` };
    return run("chargeAccount", { order_id, amount, seat, ...posting }, options);
  }
  if (method === "voucher") {
    const { voucher: code = "" } = payment;
    return run("redeemVoucher", { order_id, code, amount, seat, redemption_id: payment_id }, options);
  }
  const charged = isPaidOutside(method);
  const tender = { method, amount, seat, tendered, tip, terminal_ref, qr_app, charged };
  return run("addPayment", { order_id, payment_id, ...tender }, options);
}

const [underWay, setUnderWay] = createSignal<readonly SeenPayment[]>([]);

async function record(payment: SeenPayment, options: AskOptions = {}) {
  setUnderWay((payments) => [...payments, payment]);
  const done = await send(payment, options);
  setUnderWay((payments) => payments.filter((each) => each !== payment));
  return done;
}

const firstPauseMs = 2000;
/** How long each waits after its last try, by payment id. */
const pauses = new Map<string, number>();
const resting = new Set<string>();
const [rests, countRest] = createSignal(0);

/** Tried again for as long as it is missing, each time after a longer pause. */
async function recordUnasked(payment: SeenPayment): Promise<void> {
  const { order_id, payment_id } = payment;
  const pauseMs = pauses.get(payment_id) ?? firstPauseMs;
  pauses.set(payment_id, Math.min(2 * pauseMs, minuteMs));
  resting.add(payment_id);
  // The order's food and receipt are then seen to from here.
  askedOrders.set(order_id, true);
  const done = await record(payment, {
    question: () => undefined,
    onFailure(text, failure) {
      const isNews = pauseMs === firstPauseMs && failure instanceof CommandRefusal && !signInPending();
      if (isNews) toast(aboutOrder(order_id, text), "err");
    },
  });
  if (done) pauses.delete(payment_id);
  setTimeout(() => {
    resting.delete(payment_id);
    countRest((count) => count + 1);
  }, pauseMs);
}

createLasting(() => {
  createEffect(() => {
    for (const orderId of recentlyAsked()) {
      const order = orderById(orderId);
      if (order) untrack(() => remember(order));
    }
  });
  createEffect(() => {
    rests();
    if (linkStatus() !== "open" || signInPending()) return;
    for (const payment of seen.entries().values()) {
      // With less due, some of its lines are missing too: paid now, the order would close without them.
      const isDue = dueWithout(payment) >= payment.amount;
      if (isDue && !resting.has(payment.payment_id)) untrack(() => void recordUnasked(payment));
    }
  });
});

const lostPayments = (orderId: string) =>
  [...seen.entries().values()].filter((payment) => payment.order_id === orderId && dueWithout(payment) > 0);

/** Whether the order does not show money that was taken for it. */
export const lacksPayment = (orderId: string): boolean => lostPayments(orderId).length > 0;

export const isRecordingAgain = (orderId: string): boolean =>
  underWay().some(({ order_id }) => order_id === orderId);

/**
 * At somebody's press, so a manager may be asked. What is refused even then (a charge to an account, above what is still
 * due) is given up: the guest pays the order as it stands.
 */
export async function recordAgain(orderId: string): Promise<void> {
  for (const payment of untrack(() => lostPayments(orderId))) {
    await record(payment, {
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
