// Food that was ordered and the kitchen knows nothing of. A table's guests wait for it, so it is in sight wherever
// the table is, and whoever turns away from it is told.
import { createEffect, on } from "solid-js";
import {
  type DerivedOrder,
  dotted,
  isFinished,
  isTabOrder,
  itemCount,
  orderDuty,
  translate,
  unsentFood,
} from "#core";
import { agentStore, orderById, orderTickets } from "#frame/agent/agent-store.ts";
import { isCutOff } from "#frame/agent/cut-off.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { closing } from "./closing-orders.ts";
import { currentOrderId } from "./order-entry.ts";
import { lineTitle, tabTitle } from "./order-labels.ts";

const mostNamed = 3;

export function unsentCount(order: DerivedOrder | undefined): number {
  return order && !isFinished(order) ? itemCount({ lines: unsentFood(order) }) : 0;
}

export function unsentText(order: DerivedOrder): string | undefined {
  const lines = isFinished(order) ? [] : unsentFood(order);
  if (lines.length === 0) return undefined;
  const named = lines.slice(0, mostNamed).map(({ qty, item }) => lineTitle({ qty, item }));
  const more = lines.length > mostNamed ? `, +${lines.length - mostNamed}` : "";
  return translate("Not sent to the kitchen: {items}", { items: named.join(", ") + more });
}

const sending = new Set<string>();

/** Until it has ended, the order's food counts as on its way. */
export async function whileSending<T>(orderId: string, send: () => Promise<T>): Promise<T> {
  sending.add(orderId);
  return send().finally(() => sending.delete(orderId));
}

function whereText(order: DerivedOrder): string {
  return isTabOrder(order)
    ? tabTitle(order)
    : translate("Order #{number} is under Orders", { number: order.number });
}

/** Food that waits for somebody to send it. What is paid first is sent when it is paid, and a paid order by itself. */
export function forgottenText(order: DerivedOrder): string | undefined {
  return order.opened.payment_flow === "pay_first" || orderDuty(order) ? undefined : unsentText(order);
}

/** To whoever has turned away from the order: taken for lost, it is rung up again. */
export function tellIfUnsent(order: DerivedOrder | undefined): void {
  if (!order || orderDuty(order) || sending.has(order.id) || closing.has(order.id)) return;
  const text = unsentText(order);
  if (text) toast(dotted(whereText(order), text), "err");
}

/** What a web till without internet sends shows on no kitchen screen. */
export function unheardText(): string | undefined {
  return isCutOff() ? translate("Tell the kitchen what to make") : undefined;
}

/** For whoever has just sent food. False when the kitchen sees it, which is then the news. */
export function tellIfUnheard(orderId: string): boolean {
  const order = orderById(orderId);
  const text = orderTickets(orderId).some(({ bumped }) => !bumped) && unheardText();
  if (!order || !text) return false;
  const which = isTabOrder(order) ? tabTitle(order) : translate("Order #{number}", { number: order.number });
  toast(dotted(which, text), "err");
  return true;
}

const orderKey = "korvu.currentOrder";

/** For the life of the till's screen. A reload, too, takes an order off it. */
export function tellOfUnsentFood(): void {
  const beforeReload = tabStorage.read(orderKey);
  createEffect(
    on(currentOrderId, (id, left) => {
      tabStorage.write(orderKey, id);
      tellIfUnsent(orderById(left));
    }),
  );
  void until(() => agentStore.state, Infinity).then(() => {
    if (beforeReload !== currentOrderId()) tellIfUnsent(orderById(beforeReload));
  });
}
