// The order that an id names, or the one that its bill went to: a colleague may merge the table while a payment, a
// voucher or a receipt is under way.
import { textArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { CommandArgs } from "../commands/context.ts";
import { translate } from "../i18n/translate.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { followMerged } from "../orders/order-lookup.ts";
import type { PageAgent } from "./page-agent.ts";

export function heldOrder({ projector }: PageAgent, orderId = ""): DerivedOrder | undefined {
  return followMerged(projector.state(), orderId);
}

export function namedOrder(agent: PageAgent, args: CommandArgs): DerivedOrder {
  const order = heldOrder(agent, textArg(args, "order_id"));
  if (!order) throw new CommandError(translate("Order not found"));
  return order;
}
