// Today's orders, sorted into the lists of the orders sheet. One order can be in several.
import {
  addDays,
  compareText,
  type DerivedOrder,
  isCancelledByChannel,
  isFinished,
  isOwnDeliveryUnderWay,
  type OrderFlag,
  outlivesItsDay,
  paidBackTwice,
  refundableAmount,
  type TillState,
} from "#core";

type FlaggedState = Pick<TillState, "conflicts" | "business_day" | "orders">;

interface OrderLists
  extends Record<"flagged" | "open" | "cancelled" | "delivery" | "closed", DerivedOrder[]> {
  /** The day has closed orders that `closed` does not reach. */
  moreClosed: boolean;
}

const recentCount = 12;

/** The other flags tell what happened, and leave nothing to put right. */
const moneyFlags: readonly OrderFlag[] = ["overpaid", "over_refunded"];

function holdsMoneyAfterVoid(order: DerivedOrder): boolean {
  return order.status === "voided" && refundableAmount(order) > 0;
}

function needsManager(order: DerivedOrder): boolean {
  return (
    holdsMoneyAfterVoid(order) ||
    paidBackTwice(order) > 0 ||
    moneyFlags.some((flag) => order.flags.includes(flag))
  );
}

/**
 * A card's approval can come after the close of its day, and so can the news from a till that was out of reach. What was
 * paid or paid back too much long ago is nobody's business here.
 */
export function flaggedEarlier({ conflicts, business_day: today, orders }: FlaggedState): DerivedOrder[] {
  const weekAgo = today === null ? "" : addDays(today, -7);
  const flagged = conflicts.flatMap(({ kind, order_id }) => {
    const order = orders[order_id];
    if (!order || order.business_day === today) return [];
    const isRecent = order.business_day >= weekAgo && moneyFlags.some((flag) => flag === kind);
    return kind === "paid_after_void" || isRecent ? order : [];
  });
  return [...new Set(flagged)];
}

/** A delivery that has not left, or has failed. It is paid for, so its refund must stay in reach all day. */
function isDeliveryAtStore(order: DerivedOrder): boolean {
  return isOwnDeliveryUnderWay(order) && (!order.delivery || order.delivery.status === "failed");
}

/**
 * Numbers begin again every day, so what an earlier day left to do follows the open day's own. Of `earlier` days' other
 * orders, only those are listed whose money is not right.
 */
export function orderLists(
  today: readonly DerivedOrder[],
  earlier: readonly DerivedOrder[] = [],
  closedPages = 1,
): OrderLists {
  const sorted = (compare: (a: DerivedOrder, b: DerivedOrder) => number) =>
    [...today].sort((a, b) => compareText(b.business_day, a.business_day) || compare(a, b));
  const byNumber = sorted((a, b) => a.number - b.number);
  const latestFirst = (belongs: (order: DerivedOrder) => boolean) =>
    sorted((a, b) => b.number - a.number).filter(belongs);
  const allClosed = latestFirst((order) => order.status === "closed");
  const closed = allClosed.filter(
    (order, place) => place < closedPages * recentCount || isDeliveryAtStore(order) || outlivesItsDay(order),
  );
  return {
    flagged: [...new Set([...earlier, ...byNumber])].filter(needsManager),
    open: byNumber.filter((order) => !isFinished(order)),
    cancelled: latestFirst(isCancelledByChannel).slice(0, recentCount),
    delivery: byNumber.filter(isOwnDeliveryUnderWay),
    closed,
    moreClosed: closed.length < allClosed.length,
  };
}

export type ClosedOrderAction = "refund" | "void" | "tender";

/** What can still be done about a closed or voided order, besides printing it again. */
export function closedOrderActions(order: DerivedOrder): ClosedOrderAction[] {
  const { status, paid, refunded, payments } = order;
  if (status === "voided") return holdsMoneyAfterVoid(order) ? ["refund"] : [];
  if (paid <= 0) return refunded > 0 ? ["void"] : [];
  const takenAtTill = payments.some(({ method }) => method !== "aggregator" && method !== "account");
  return takenAtTill ? ["refund", "tender"] : ["refund"];
}
