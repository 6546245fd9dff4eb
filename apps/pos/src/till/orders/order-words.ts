// How an order reads in the lists of the orders sheet.
import { type DerivedOrder, dotted, itemCount, payableAmount, tableOf, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { aggregatorSource } from "#frame/display/order-display.ts";
import { hhmm } from "#ui/clock.ts";
import { orderChannelLabel } from "../entry/order-labels.ts";
import { paidOnlineNotice } from "../entry/paid-online.ts";
import { deliveryStatusText } from "./dispatch.ts";

export function orderTitle(order: DerivedOrder): string {
  const { channel, customer } = order.opened;
  if (channel === "table") return translate("Table {x}", { x: tableOf(order) });
  if (channel === "bar") return translate("Tab {x}", { x: tableOf(order) });
  return customer?.name || orderChannelLabel(order);
}

/** What its channel calls the order. A platform's own reference is not what its customer and driver see. */
export function channelRef(order: DerivedOrder): string | undefined {
  return aggregatorSource(order)?.order ?? order.opened.external?.ref;
}

/** What is still to be paid for it. */
export function payableText(order: DerivedOrder): string | undefined {
  const payable = payableAmount(order);
  return payable > 0 ? translate("{R} due", { R: formatMoneyPlain(payable) }) : undefined;
}

function standing(order: DerivedOrder, blind: boolean): string {
  if (blind) return translate("{n} items", { n: itemCount(order) });
  return payableText(order) ?? formatMoneyPlain(order.total);
}

export function openOrderNote(order: DerivedOrder, blind: boolean): string {
  const unconfirmed = order.ext_status === "unconfirmed" ? translate(" · not yet confirmed") : "";
  return standing(order, blind) + unconfirmed;
}

/** The heading over the orders that their own channel cancelled. */
export function cancelledHeading(orders: readonly DerivedOrder[]): string {
  return orders.every(aggregatorSource)
    ? translate("Cancelled by Uber Eats / Mr D — don't make")
    : translate("CANCELLED — DON'T MAKE");
}

/** What its driver may have been paid for it is still to be booked. Whoever has it with them has to be called back. */
export function cancelledNote(order: DerivedOrder): string {
  return dotted(
    order.ext_reason || translate("cancelled"),
    payableText(order),
    order.delivery && deliveryStatusText(order),
  );
}

export function closedOrderNote(order: DerivedOrder): string {
  const { total, refunded, closed_at } = order;
  const refund = refunded > 0 ? translate(" · refunded {R}", { R: formatMoneyPlain(refunded) }) : "";
  const closed = closed_at !== undefined && hhmm(closed_at);
  return dotted(closed, formatMoneyPlain(total) + refund, paidOnlineNotice(order));
}
