// The order that a handler's `order_id` argument names.
import { textArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { CommandArgs } from "../commands/context.ts";
import { translate } from "../i18n/translate.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { ownEntry } from "../values/records.ts";
import type { PageAgent } from "./page-agent.ts";

export function heldOrder({ projector }: PageAgent, orderId = ""): DerivedOrder | undefined {
  return ownEntry(projector.state().orders, orderId);
}

export function namedOrder(agent: PageAgent, args: CommandArgs): DerivedOrder {
  const order = heldOrder(agent, textArg(args, "order_id"));
  if (!order) throw new CommandError(translate("Order not found"));
  return order;
}
