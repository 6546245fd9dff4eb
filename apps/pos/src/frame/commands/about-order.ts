// News of an order that is not in front of the cashier says which one it is about.
import { untrack } from "solid-js";
import { dotted, translate } from "#core";
import { orderById } from "../agent/agent-store.ts";
import { currentOrderId } from "../agent/current-order.ts";

export function aboutOrder(orderId: unknown, text: string): string {
  return untrack(() => {
    const order =
      typeof orderId === "string" && orderId !== currentOrderId() ? orderById(orderId) : undefined;
    if (!order || text.includes(`#${order.number}`)) return text;
    return dotted(translate("Order #{number}", { number: order.number }), text);
  });
}
