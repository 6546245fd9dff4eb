// What the keys under the order do. An action of several commands stops at the first that fails.

import {
  activeCardSale,
  type DerivedOrder,
  entryOf,
  isFinished,
  liveLines,
  storeServiceCharge,
  translate,
  unsentLines,
  voidReasons,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import type { OnPin } from "#frame/screens.ts";
import { toast } from "#ui/toasts.tsx";
import { run } from "../entry/commands.ts";
import { currentOrderId } from "../entry/order-entry.ts";
import { courseLabel, coursesToHold } from "./courses.ts";
import { placeOf } from "./order-labels.ts";
import { needsClearing } from "./order-steps.ts";

export interface PanelHost {
  onPin: OnPin;
  /** The order is finished with on this till. */
  onDone: () => void;
}

/** By the time a slow answer comes, the cashier may be at another order, which must stay. */
export function leave({ id }: DerivedOrder, host: Pick<PanelHost, "onDone">): void {
  if (currentOrderId() === id) host.onDone();
}

export async function sendToKitchen(order: DerivedOrder): Promise<boolean> {
  const held = coursesToHold(order);
  const holding = held.length > 0;
  if (!(await run("sendOrder", { order_id: order.id, ...(holding && { hold_courses: held }) }))) return false;
  const x = held.map(courseLabel).join(", ");
  toast(holding ? translate("Sent — holding {x}", { x }) : translate("Sent to the kitchen"));
  return true;
}

export async function addToTab(order: DerivedOrder, host: PanelHost): Promise<void> {
  if (!(await sendToKitchen(order))) return;
  toast(translate("Added to {w}", { w: placeOf(order) }));
  leave(order, host);
}

export function fireCourse(order: DerivedOrder, course: number): Promise<boolean> {
  return run("fireCourse", { order_id: order.id, course });
}

export async function printBill(order: DerivedOrder): Promise<void> {
  if (await run("printBill", { order_id: order.id })) toast(translate("Bill printed"));
}

/** A closed order cannot be sent any more, so it closes only once the kitchen has all of it. */
async function sendThenClose(order: DerivedOrder): Promise<boolean> {
  const args = { order_id: order.id };
  return (unsentLines(order).length === 0 || (await run("sendOrder", args))) && run("closeOrder", args);
}

const closing = new Map<string, Promise<boolean>>();

/** Once at a time: the panel's own key lies open while a paid order is being finished. */
export function sendAndClose(order: DerivedOrder): Promise<boolean> {
  return entryOf(closing, order.id, () => sendThenClose(order).finally(() => closing.delete(order.id)));
}

export async function closeOrder(order: DerivedOrder, host: PanelHost): Promise<void> {
  if (isFinished(order) || (await sendAndClose(order))) leave(order, host);
}

export async function clearOrder(order: DerivedOrder | undefined, host: PanelHost): Promise<void> {
  if (!order || !needsClearing(order)) return host.onDone();
  if (order.paid > 0) return toast(translate("Payments taken — refund first"), "err");
  if (activeCardSale(agentStore.status?.card, order.id)) {
    return toast(translate("A card payment is under way — finish or cancel it first"), "err");
  }

  const voidOrder = async (approved_by?: string, reason = "cleared at till") => {
    if (await run("voidOrder", { order_id: order.id, reason, approved_by })) leave(order, host);
  };
  if (!liveLines(order).some((line) => line.sent)) return voidOrder();
  const question = translate("Items have gone to the kitchen. A manager must approve voiding this order.");
  host.onPin(question, voidOrder, voidReasons);
}

export async function toggleServiceCharge(order: DerivedOrder, { onPin }: PanelHost): Promise<void> {
  const order_id = order.id;
  if (order.service_charge) {
    return onPin(translate("Removing the service charge needs a manager."), async (approved_by) => {
      if (await run("setServiceCharge", { order_id, pct: 0, approved_by }))
        toast(translate("Service charge removed"));
    });
  }
  const pct = storeServiceCharge(requireCatalog())?.pct;
  if (await run("setServiceCharge", { order_id })) toast(translate("Service charge {pct}% added", { pct }));
}
