// What the buttons under the order do. An action of several commands stops at the first that fails.

import {
  type DerivedOrder,
  isFinished,
  isTabOrder,
  liveLines,
  storeServiceCharge,
  translate,
  unsentLines,
} from "#core";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { isFoodComing } from "../entry/add-line.ts";
import { mergedInto } from "../entry/ended-order.ts";
import { finishPaidOrder, leave } from "../entry/finish-order.ts";
import { allowedUnless, lowerTotalRefusal, noFoodAdded } from "../entry/lower-total.ts";
import { guestChanged, resetOrderEntry, selectOrder } from "../entry/order-entry.ts";
import { placeOf } from "../entry/order-labels.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { tellIfUnheard, whileSending } from "../entry/unsent-food.ts";
import { voidOrder } from "../entry/void-order.ts";
import { unrecordedCard } from "../money/cards.ts";
import { courseLabel, coursesToHold, heldCourses } from "./courses.ts";
import { needsClearing } from "./order-steps.ts";

/**
 * Resolves to true once the lines that were unsent at the start have gone, and to false when the
 * command fails, so that callers can stop there.
 */
export async function sendToKitchen(shown: DerivedOrder): Promise<boolean> {
  // What was tapped a moment ago goes along, and may be a course to hold.
  if (isFoodComing()) await until(() => !isFoodComing(), Infinity);
  // Read again after the wait, since `shown` may lack the line that was still on its way.
  const order = orderById(shown.id) ?? shown;
  // Unsent courses 0, 2 and 3 give 2 and 3 to hold. With only 2 and 3 nothing is held, and both go
  // out now.
  const held = coursesToHold(order);
  const holding = held.length > 0;
  // Fixed before sending: a line added while the command runs must not make it look undone.
  const lines = new Set(unsentLines(order).map(({ line_id }) => line_id));
  const isSent = (now: DerivedOrder) => !unsentLines(now).some(({ line_id }) => lines.has(line_id));
  const args = { order_id: order.id, ...(holding && { hold_courses: held }) };
  if (!(await whileSending(order.id, () => runOnOrder("sendOrder", args, isSent)))) return false;
  if (tellIfUnheard(order.id)) return true;
  const x = held.map(courseLabel).join(", ");
  toast(holding ? translate("Sent — holding {x}", { x }) : translate("Sent to the kitchen"));
  return true;
}

/**
 * Stays on the order if sending fails.
 */
export async function addToTab(order: DerivedOrder): Promise<void> {
  const guest = guestChanged();
  if (!(await sendToKitchen(order))) return;
  toast(translate("Added to {w}", { w: placeOf(order) }));
  // After a slow answer, the cashier may have gone and come back, to take the table's money.
  if (guestChanged() === guest) leave(order);
}

/**
 * The course must be above 0: `heldCourses` leaves out lines without one, so 0 would count as
 * fired from the start.
 */
export async function fireCourse(order: DerivedOrder, course: number): Promise<void> {
  const isFired = (now: DerivedOrder) => !heldCourses(now).includes(course);
  if (await runOnOrder("fireCourse", { order_id: order.id, course }, isFired)) tellIfUnheard(order.id);
}

export function openJointOrder(order: DerivedOrder): void {
  const joint = mergedInto(order);
  if (joint) selectOrder(joint);
}

export async function closeOrder(order: DerivedOrder): Promise<void> {
  if (await finishPaidOrder(order.id)) leave(order);
}

/** Left open, it would keep the day from closing. An empty table or tab is guests who have yet to order. */
function isEmptied(order: DerivedOrder): boolean {
  // Money on the order rules this out, even when no live line is left.
  return !isFinished(order) && liveLines(order).length === 0 && order.paid <= 0 && !isTabOrder(order);
}

/** Nothing when the cashier may void it alone. */
function voidQuestion(order: DerivedOrder): string | undefined {
  // One sent line is enough. This comes first, so an order that also has an unrecorded card gets
  // the kitchen question.
  if (liveLines(order).some((line) => line.sent)) {
    return translate("Items have gone to the kitchen. A manager must approve voiding this order.");
  }
  return (
    unrecordedCard(order.id) &&
    translate("A card was charged for this order, so a manager must approve voiding it.")
  );
}

/**
 * An order that neither needs clearing nor is emptied stays as it is, and only the entry is reset.
 * Otherwise it is voided, and the till leaves it only if that succeeded.
 */
export async function clearOrder(order: DerivedOrder | undefined): Promise<void> {
  if (!order || !(needsClearing(order) || isEmptied(order))) return resetOrderEntry();
  if (await voidOrder(order, voidQuestion(order))) leave(order);
}

export async function toggleServiceCharge(order: DerivedOrder): Promise<void> {
  const order_id = order.id;
  if (!order.service_charge) {
    // Only for the message: the command is sent without a percentage.
    const pct = storeServiceCharge(requireCatalog())?.pct;
    const okText = translate("Service charge {pct}% added", { pct });
    await runOnOrder("setServiceCharge", { order_id }, (now) => now.service_charge, { okText });
    return;
  }
  // Taken before the manager is asked, so that the later check can tell what changed since.
  const changeRefusal = noFoodAdded(order);
  // The refusal to lower the total goes first, and the other is asked only when there is none. The
  // same check serves the question and the command, as the order may change in between.
  const allowed = allowedUnless(() => lowerTotalRefusal(order) ?? changeRefusal());
  const approval = await askManager(translate("Removing the service charge needs a manager."), {
    permission: "service_charge",
    allowed,
  });
  if (!approval) return;
  const okText = translate("Service charge removed");
  // A percentage of 0 takes the charge off, and the command counts as done once the order has
  // none.
  const args = { order_id, pct: 0, approved_by: approval.name };
  await runOnOrder("setServiceCharge", args, (now) => !now.service_charge, { okText, allowed });
}
