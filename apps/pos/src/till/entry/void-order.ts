// Voiding an order, with a manager where the kitchen or a customer's card is concerned.
import { type DerivedOrder, voidReasons } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { mayVoidOrder, noFoodAdded } from "./lower-total.ts";
import { paidOnlineWarning } from "./paid-online.ts";
import { runOnOrder } from "./run-on-order.ts";

function askToVoid(order: DerivedOrder, question: string): ReturnType<typeof askManager> {
  const isAsSeen = noFoodAdded(order);
  return askManager([question, paidOnlineWarning(order)].filter(Boolean).join(" "), {
    reasons: voidReasons,
    permission: "void_order",
    allowed: () => mayVoidOrder(order) && isAsSeen(),
  });
}

/** Without a question for the manager, the cashier may void it alone. False has been explained. */
export async function voidOrder(order: DerivedOrder, question?: string, okText?: string): Promise<boolean> {
  const approval = question ? await askToVoid(order, question) : undefined;
  if (approval === false) return false;
  const { reason = "cleared at till", name: approved_by } = approval ?? {};
  return runOnOrder(
    "voidOrder",
    { order_id: order.id, reason, approved_by },
    ({ status }) => status === "voided",
    { okText, allowed: () => mayVoidOrder(order) },
  );
}
