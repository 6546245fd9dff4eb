// Taking a line off its order: at once while it is unsent, and with a manager once the kitchen has it or the
// customer has paid for it elsewhere.
import {
  type ArgsOf,
  type DerivedOrder,
  dotted,
  lineAsItStands,
  type OrderLine,
  translate,
  voidReasons,
} from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import type { RunOptions } from "#frame/commands/run.ts";
import { allowedUnless, nothingTakenOff, ownVoids, paidBeyond, removalRefusal } from "./lower-total.ts";
import { lineTitle } from "./order-labels.ts";
import { paidOnlineWarning } from "./paid-online.ts";
import { payBackWords } from "./pay-back.ts";
import { runOnOrder } from "./run-on-order.ts";

export function sentLineText(): string {
  return translate("This item has gone to the kitchen. A manager must approve the void.");
}

/** Gives whether the line has gone, whoever took it off. Why not has been shown. */
export async function voidLine(
  args: ArgsOf<"voidLine">,
  options: RunOptions<"voidLine"> = {},
): Promise<boolean> {
  const isGone = ({ lines }: DerivedOrder) =>
    lines.some(({ line_id, voided }) => voided && line_id === args.line_id);
  ownVoids.add(args.line_id);
  const done = await runOnOrder("voidLine", args, isGone, options);
  if (!done) ownVoids.delete(args.line_id);
  return done;
}

export async function voidLineWithApproval(
  { id }: Pick<DerivedOrder, "id">,
  removed: OrderLine,
): Promise<boolean> {
  const order = orderById(id);
  // Since the cashier looked at it, a colleague may have sent it.
  const line = order ? lineAsItStands(order, removed) : removed;
  const payBack = order ? paidBeyond(order, line) : 0;
  const refusal = () => removalRefusal({ id }, [line], { payBack });
  const allowed = allowedUnless(refusal);
  const args = { order_id: id, line_id: line.line_id, reason: "removed" };
  const question = [
    line.sent && sentLineText(),
    order && paidOnlineWarning(order, line),
    payBackWords(payBack),
  ]
    .filter(Boolean)
    .join(" ");
  if (!question) return voidLine(args, { allowed });
  const changeRefusal = nothingTakenOff({ id });
  const approval = await askManager(dotted(lineTitle(line), question), {
    reasons: voidReasons,
    permission: "void_sent",
    allowed: allowedUnless(() => refusal() ?? changeRefusal()),
  });
  if (!approval) return false;
  const { reason = args.reason, name: approved_by } = approval;
  return voidLine({ ...args, reason, approved_by }, { allowed });
}
