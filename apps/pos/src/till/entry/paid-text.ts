// What the cashier is told once an order has been paid, or given away, and closed.

import { type DerivedOrder, giftLines, liveLines, tableOf, translate } from "#core";
import { isCutOff } from "#frame/agent/cut-off.ts";
import { tabTitle } from "./order-labels.ts";

export function paidText(order: DerivedOrder, clearAfterPay: boolean | undefined): string {
  const { number, opened, table, total } = order;
  if (!tableOf({ table, opened })) {
    // An order with no live lines counts as gifts only as well, 0 being equal to 0, so nothing is
    // then said of the kitchen.
    const isGiftOnly = giftLines(order).length === liveLines(order).length;
    const reachesKitchen = opened.payment_flow === "pay_first" && !isGiftOnly && !isCutOff();
    const x = reachesKitchen ? translate(" and sent to the kitchen") : "";
    return total > 0
      ? translate("Order #{number} paid{x}", { number, x })
      : translate("Order #{number} finished{x}", { number, x });
  }
  // Both must hold: a tab on another channel than "table" gets no word of the floor plan, and
  // neither does a table when clearAfterPay is undefined.
  const toClear = opened.channel === "table" && clearAfterPay;
  return translate("{x} paid and closed{x2}", {
    x: tabTitle({ table, opened }),
    x2: toClear ? translate(": clear it on the floor plan when the guests leave") : "",
  });
}
