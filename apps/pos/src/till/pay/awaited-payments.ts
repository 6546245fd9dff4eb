// The payments that this screen has asked the agent to record. Behind a slow agent one may land when the cashier
// is at another order, or after a reload; no dialog is there then to send the paid-for food to the kitchen.
import { createEffect, createSignal, untrack } from "solid-js";
import { isFinished, isRecord, type UnknownRecord } from "#core";
import { orderById, practising } from "#frame/agent/agent-store.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { finishUnattended } from "../entry/finish-order.ts";
import { currentOrderId } from "../entry/order-entry.ts";

const storageKey = "korvu.awaitedPayments";
const leftByLastPage = tabStorage.readJson(storageKey);

/** The id of the latest payment, by order. */
const [awaited, setAwaited] = createSignal<UnknownRecord>(isRecord(leftByLastPage) ? leftByLastPage : {});

function keep(payments: UnknownRecord): void {
  tabStorage.writeJson(storageKey, payments);
  setAwaited(payments);
}

export function awaitPayment(orderId: string, paymentId: string): void {
  if (!untrack(practising)) keep({ ...untrack(awaited), [orderId]: paymentId });
}

function forget(orderId: string): void {
  const { [orderId]: _, ...others } = untrack(awaited);
  keep(others);
}

export function followAwaitedPayments(): void {
  createEffect(() => {
    if (practising()) return;
    for (const [orderId, paymentId] of Object.entries(awaited())) {
      const order = orderById(orderId);
      if (!order || isFinished(order)) forget(orderId);
      else if (!order.payments.some(({ payment_id }) => payment_id === paymentId)) continue;
      // After a part payment, the till that takes the rest finishes the order.
      else if (order.status !== "paid") forget(orderId);
      else if (orderId !== currentOrderId()) {
        forget(orderId);
        untrack(() => void finishUnattended(order, () => {}));
      }
    }
  });
}
