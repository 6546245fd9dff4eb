// What the cashier is told once a paid order has been closed.

import { type DerivedOrder, tableOf, translate } from "#core";

export function paidText(
  { number, opened, table }: Pick<DerivedOrder, "number" | "opened" | "table">,
  clearAfterPay: boolean | undefined,
): string {
  const where = tableOf({ table, opened });
  if (!where) {
    const x = opened.payment_flow === "pay_first" ? translate(" and sent to the kitchen") : "";
    return translate("Order #{number} paid{x}", { number, x });
  }
  const toClear = opened.channel === "table" && clearAfterPay;
  return translate("{x} paid and closed{x2}", {
    x: opened.channel === "bar" ? translate("Tab {where}", { where }) : translate("Table {where}", { where }),
    x2: toClear ? translate(": clear it on the floor plan when the guests leave") : "",
  });
}
