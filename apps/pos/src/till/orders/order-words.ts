// How an order reads in the lists of the orders sheet.
import { type DerivedOrder, itemCount, tableOf, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { orderChannelLabel } from "../panel/order-labels.ts";

export function orderTitle(order: DerivedOrder): string {
  const { channel, customer } = order.opened;
  if (channel === "table") return translate("Table {x}", { x: tableOf(order) });
  if (channel === "bar") return translate("Tab {x}", { x: tableOf(order) });
  return customer?.name || orderChannelLabel(order);
}

function standing(order: DerivedOrder, blind: boolean): string {
  if (blind) return translate("{n} items", { n: itemCount(order) });
  if (order.due > 0) return translate("{R} due", { R: formatMoneyPlain(order.due) });
  return formatMoneyPlain(order.total);
}

export function openOrderNote(order: DerivedOrder, blind: boolean): string {
  const unconfirmed = order.ext_status === "unconfirmed" ? translate(" · not yet confirmed") : "";
  return standing(order, blind) + unconfirmed;
}

export function closedOrderNote({ total, refunded }: DerivedOrder): string {
  const refund = refunded > 0 ? translate(" · refunded {R}", { R: formatMoneyPlain(refunded) }) : "";
  return formatMoneyPlain(total) + refund;
}
