// Voiding an order. A manager who approves it approves it for what was on it when they were asked.
import { type DerivedOrder, liveLines, translate, voidReasons } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { toast } from "#ui/toasts.tsx";
import { mayVoidOrder } from "./lower-total.ts";
import { paidOnlineWarning } from "./paid-online.ts";
import { runOnOrder } from "./run-on-order.ts";

function askToVoid(order: DerivedOrder, question: string): ReturnType<typeof askManager> {
  const seen = new Set(liveLines(order).map(({ line_id }) => line_id));
  function hasGrown(): boolean {
    const grown = liveLines(orderById(order.id)).some(({ line_id }) => !seen.has(line_id));
    if (grown) toast(translate("Items were added to this order meanwhile. Check it before voiding."), "err");
    return grown;
  }
  return askManager([question, paidOnlineWarning(order)].filter(Boolean).join(" "), {
    reasons: voidReasons,
    permission: "void_order",
    allowed: () => mayVoidOrder(order) && !hasGrown(),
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
