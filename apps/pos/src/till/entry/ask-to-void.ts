// Fetching a manager takes a while, and meanwhile the order can grow or a card go to the terminal.
import { type DerivedOrder, liveLines, translate, voidReasons } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { toast } from "#ui/toasts.tsx";
import { paidOnlineWarning } from "../line/paid-online.ts";
import { mayLowerTotal } from "./lower-total.ts";

/** The approval holds for the lines that the order had when it was asked for. False has been explained. */
export async function askToVoid(order: DerivedOrder, question: string): ReturnType<typeof askManager> {
  const seen = new Set(liveLines(order).map(({ line_id }) => line_id));
  const approval = await askManager([question, paidOnlineWarning(order)].filter(Boolean).join(" "), {
    reasons: voidReasons,
    permission: "void_order",
  });
  if (!approval || !mayLowerTotal(order)) return false;
  if (liveLines(orderById(order.id) ?? order).every(({ line_id }) => seen.has(line_id))) return approval;
  toast(translate("Items were added to this order meanwhile. Check it before voiding."), "err");
  return false;
}
