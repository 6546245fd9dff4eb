// Today's orders, sorted into the lists of the orders sheet. One order can be in several.
import {
  addDays,
  compareText,
  type DerivedOrder,
  heldAfterVoid,
  isCancelledByChannel,
  isFinished,
  isOwnDeliveryUnderWay,
  type OrderFlag,
  outlivesItsDay,
  paidBackTwice,
  payableAmount,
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

function needsManager(order: DerivedOrder): boolean {
  return (
    heldAfterVoid(order) > 0 ||
    paidBackTwice(order) > 0 ||
    moneyFlags.some((flag) => order.flags.includes(flag))
  );
}

/** What was paid or paid back too much long ago is nobody's business here. */
export function flaggedEarlier({ conflicts, business_day: today, orders }: FlaggedState): DerivedOrder[] {
  const weekAgo = today === null ? "" : addDays(today, -7);
  const flagged = conflicts.flatMap(({ kind, order_id }) => {
    const order = orders[order_id];
    if (!order || order.business_day === today) return [];
    return order.business_day >= weekAgo && moneyFlags.some((flag) => flag === kind) ? order : [];
  });
  return [...new Set(flagged)];
}

/** By its channel, or here while a driver may have been on his way with it. */
function isCalledOff(order: DerivedOrder): boolean {
  const { status, delivery } = order;
  const hasDriver = delivery?.status === "assigned" || delivery?.status === "out";
  return isCancelledByChannel(order) || (status === "voided" && (hasDriver || payableAmount(order) > 0));
}

/** A delivery that has not left, or has failed. It is paid for, so its refund must stay in reach all day. */
function isDeliveryAtStore(order: DerivedOrder): boolean {
  return isOwnDeliveryUnderWay(order) && (!order.delivery || order.delivery.status === "failed");
}

/**
 * Numbers begin again every day, so what an earlier day left to do follows the open day's own. Whoever comes for that
 * was told a time. Of `earlier` days' other orders, only those are listed whose money is not right.
 */
export function orderLists(
  day: string | undefined,
  today: readonly DerivedOrder[],
  earlier: readonly DerivedOrder[] = [],
  closedPages = 1,
): OrderLists {
  const dueAt = ({ business_day, opened }: DerivedOrder) =>
    business_day === day ? -1 : (opened.promised_at ?? 0);
  const byNumber = [...today].sort((a, b) => dueAt(a) - dueAt(b) || a.number - b.number);
  const latestFirst = (belongs: (order: DerivedOrder) => boolean) =>
    today.filter(belongs).sort((a, b) => compareText(b.business_day, a.business_day) || b.number - a.number);
  // By the clock: each till numbers its own orders.
  const allClosed = latestFirst((order) => order.status === "closed").sort(
    (a, b) => (b.closed_at ?? 0) - (a.closed_at ?? 0),
  );
  const closed = allClosed.filter(
    (order, place) => place < closedPages * recentCount || isDeliveryAtStore(order) || outlivesItsDay(order),
  );
  return {
    flagged: [...new Set([...earlier, ...byNumber])].filter(needsManager),
    open: byNumber.filter(
      (order) => !isFinished(order) || (order.status === "closed" && payableAmount(order) > 0),
    ),
    cancelled: latestFirst(isCalledOff).slice(0, recentCount),
    delivery: byNumber.filter(isOwnDeliveryUnderWay),
    closed,
    moreClosed: closed.length < allClosed.length,
  };
}

export type ClosedOrderAction = "refund" | "void" | "tender";

/** What can still be done about a closed or voided order, besides printing it again. */
export function closedOrderActions(order: DerivedOrder): ClosedOrderAction[] {
  const { status, paid, refunded, payments } = order;
  if (status === "voided") return heldAfterVoid(order) > 0 ? ["refund"] : [];
  if (paid <= 0) return refunded > 0 && paid === 0 ? ["void"] : [];
  const takenAtTill = payments.some(({ method }) => method !== "aggregator" && method !== "account");
  return takenAtTill ? ["refund", "tender"] : ["refund"];
}
