// What the buttons under the order do. An action of several commands stops at the first that fails.

import {
  type DerivedOrder,
  isFinished,
  isTabOrder,
  liveLines,
  needsRefundFirst,
  storeServiceCharge,
  translate,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { askToVoid } from "../entry/ask-to-void.ts";
import { finishOrder, leave } from "../entry/finish-order.ts";
import { mayLowerTotal } from "../entry/lower-total.ts";
import { resetOrderEntry } from "../entry/order-entry.ts";
import { unrecordedCard } from "../money/cards.ts";
import { courseLabel, coursesToHold } from "./courses.ts";
import { placeOf } from "./order-labels.ts";
import { needsClearing } from "./order-steps.ts";

export async function sendToKitchen(order: DerivedOrder): Promise<boolean> {
  const held = coursesToHold(order);
  const holding = held.length > 0;
  if (!(await run("sendOrder", { order_id: order.id, ...(holding && { hold_courses: held }) }))) return false;
  const x = held.map(courseLabel).join(", ");
  toast(holding ? translate("Sent — holding {x}", { x }) : translate("Sent to the kitchen"));
  return true;
}

export async function addToTab(order: DerivedOrder): Promise<void> {
  if (!(await sendToKitchen(order))) return;
  toast(translate("Added to {w}", { w: placeOf(order) }));
  leave(order);
}

export async function fireCourse(order: DerivedOrder, course: number): Promise<void> {
  await run("fireCourse", { order_id: order.id, course });
}

export async function printBill(order: DerivedOrder): Promise<void> {
  await run("printBill", { order_id: order.id }, { okText: translate("Bill printed") });
}

export async function closeOrder(order: DerivedOrder): Promise<void> {
  if (await finishOrder(order.id)) leave(order);
}

/** Left open, it would keep the day from closing. An empty table or tab is guests who have yet to order. */
function isEmptied(order: DerivedOrder): boolean {
  return !isFinished(order) && liveLines(order).length === 0 && order.paid <= 0 && !isTabOrder(order);
}

/** Nothing when the cashier may void it alone. */
function voidQuestion(order: DerivedOrder): string | undefined {
  if (liveLines(order).some((line) => line.sent)) {
    return translate("Items have gone to the kitchen. A manager must approve voiding this order.");
  }
  return (
    unrecordedCard(order.id) &&
    translate("A card was charged for this order, so a manager must approve voiding it.")
  );
}

export async function clearOrder(order: DerivedOrder | undefined): Promise<void> {
  if (!order || !(needsClearing(order) || isEmptied(order))) return resetOrderEntry();
  if (needsRefundFirst(order)) return toast(translate("Payments taken — refund first"), "err");
  if (!mayLowerTotal(order)) return;

  const question = voidQuestion(order);
  const approval = question ? await askToVoid(order, question) : undefined;
  if (approval === false) return;
  const args = {
    order_id: order.id,
    reason: approval?.reason ?? "cleared at till",
    approved_by: approval?.name,
  };
  if (await run("voidOrder", args)) leave(order);
}

export async function toggleServiceCharge(order: DerivedOrder): Promise<void> {
  const order_id = order.id;
  if (!order.service_charge) {
    const pct = storeServiceCharge(requireCatalog())?.pct;
    await run(
      "setServiceCharge",
      { order_id },
      { okText: translate("Service charge {pct}% added", { pct }) },
    );
    return;
  }
  if (!mayLowerTotal(order)) return;
  const approval = await askManager(translate("Removing the service charge needs a manager."), {
    permission: "service_charge",
  });
  if (!approval) return;
  const okText = translate("Service charge removed");
  await run("setServiceCharge", { order_id, pct: 0, approved_by: approval.name }, { okText });
}
