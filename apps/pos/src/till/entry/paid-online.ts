// A till cannot give back what was paid online, and nobody is told of it by themselves. So the people at the
// till hear what is owed: before an item is taken off such an order, and from the order ever after.
import { type DerivedOrder, type OrderLine, paidOnlineForVoided, prepaidOnlinePaid, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

/**
 * Before the line or, without one, the whole order is taken off. Nothing when it was not paid online, or when a till
 * has given the money back already.
 */
export function paidOnlineWarning(order: DerivedOrder, leaving?: OrderLine): string | undefined {
  const paidOnline = leaving
    ? paidOnlineForVoided(order, leaving) - paidOnlineForVoided(order)
    : prepaidOnlinePaid(order);
  const paid = Math.min(paidOnline, order.paid);
  if (paid <= 0) return undefined;
  const warning = translate(
    "The customer paid {R} online for this. Whoever took that payment must pay it back.",
    { R: formatMoneyPlain(paid) },
  );
  if (!leaving || order.refunded === 0) return warning;
  // No refund names its item: whoever approves this knows whether it was for the same one.
  const refunded = translate(" · already refunded {R}", { R: formatMoneyPlain(order.refunded) });
  return `${warning} ${translate("Order #{number}", { number: order.number })}${refunded}`;
}

export function paidOnlineNotice(order: DerivedOrder): string | undefined {
  const paid = paidOnlineForVoided(order);
  if (paid <= 0) return undefined;
  return translate(
    "{R} was paid online for items taken off since. Whoever took that payment must pay it back.",
    { R: formatMoneyPlain(paid) },
  );
}
