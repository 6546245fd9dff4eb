// What the cashier is told once a paid order has been closed.

import { type DerivedOrder, tableOf, translate } from "#core";
import { isCutOff } from "#frame/agent/cut-off.ts";
import { tabTitle } from "./order-labels.ts";

export function paidText(
  { number, opened, table }: Pick<DerivedOrder, "number" | "opened" | "table">,
  clearAfterPay: boolean | undefined,
): string {
  if (!tableOf({ table, opened })) {
    const reachesKitchen = opened.payment_flow === "pay_first" && !isCutOff();
    const x = reachesKitchen ? translate(" and sent to the kitchen") : "";
    return translate("Order #{number} paid{x}", { number, x });
  }
  const toClear = opened.channel === "table" && clearAfterPay;
  return translate("{x} paid and closed{x2}", {
    x: tabTitle({ table, opened }),
    x2: toClear ? translate(": clear it on the floor plan when the guests leave") : "",
  });
}
