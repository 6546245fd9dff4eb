// Voiding an order, with a manager where the kitchen or a customer's card is concerned.
import { type DerivedOrder, voidReasons } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { allowedUnless, noFoodAdded, voidRefusal } from "./lower-total.ts";
import { paidOnlineWarning } from "./paid-online.ts";
import { runOnOrder } from "./run-on-order.ts";

/**
 * Without a question for the manager, the cashier may void it alone, unless a colleague sends it meanwhile: the agent
 * then wants a manager after all. False has been explained.
 */
export async function voidOrder(order: DerivedOrder, question?: string, okText?: string): Promise<boolean> {
  const changeRefusal = noFoodAdded(order);
  const allowed = allowedUnless(() => voidRefusal(order) ?? changeRefusal());
  const approval = question
    ? await askManager([question, paidOnlineWarning(order)].filter(Boolean).join(" "), {
        reasons: voidReasons,
        permission: "void_order",
        allowed,
      })
    : undefined;
  if (approval === false) return false;
  const { reason = "cleared at till", name: approved_by } = approval ?? {};
  return runOnOrder(
    "voidOrder",
    { order_id: order.id, reason, approved_by },
    ({ status }) => status === "voided",
    { okText, allowed },
  );
}
