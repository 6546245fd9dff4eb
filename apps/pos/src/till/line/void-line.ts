// Taking a line off its order: at once while it is unsent, and with a manager once the kitchen has it.

import { type DerivedOrder, type OrderLine, translate, voidReasons } from "#core";
import type { OnPin } from "#frame/screens.ts";
import { run } from "../entry/commands.ts";

export async function voidLineWithApproval(
  order: DerivedOrder,
  line: OrderLine,
  onPin: OnPin,
): Promise<void> {
  const voidLine = async (approved_by?: string, reason = "removed") => {
    await run("voidLine", { order_id: order.id, line_id: line.line_id, reason, approved_by });
  };
  if (!line.sent) return voidLine();
  onPin(
    translate("This item has gone to the kitchen. A manager must approve the void."),
    voidLine,
    voidReasons,
  );
}
