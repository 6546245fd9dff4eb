// Taking a line off its order: at once while it is unsent, and with a manager once the kitchen has it or the
// customer has paid for it elsewhere.
import { type DerivedOrder, type OrderLine, translate, voidReasons } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { mayRemoveLines } from "../entry/lower-total.ts";
import { paidOnlineWarning } from "./paid-online.ts";

export async function voidLineWithApproval(order: DerivedOrder, line: OrderLine): Promise<void> {
  if (!mayRemoveLines(order, [line])) return;
  const args = { order_id: order.id, line_id: line.line_id, reason: "removed" };
  const questions = [
    line.sent && translate("This item has gone to the kitchen. A manager must approve the void."),
    paidOnlineWarning(order, line),
  ].filter(Boolean);
  if (questions.length === 0) return void (await run("voidLine", args));
  const approval = await askManager(questions.join(" "), { reasons: voidReasons, permission: "void_sent" });
  if (approval) await run("voidLine", { ...args, reason: approval.reason, approved_by: approval.name });
}
