// The trading day's orders, sorted into the lists of the orders sheet. One order can be in several.
import {
  addDays,
  type DerivedOrder,
  isCancelledByChannel,
  isFinished,
  type OrderFlag,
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

/** A card's approval can come after the close of its day. What was overpaid long ago is nobody's business here. */
export function flaggedEarlier({ conflicts, business_day: today, orders }: FlaggedState): DerivedOrder[] {
  const weekAgo = today === null ? "" : addDays(today, -7);
  const flagged = conflicts.flatMap(({ kind, order_id }) => {
    const order = orders[order_id];
    if (!order || order.business_day === today) return [];
    return kind === "paid_after_void" || (kind === "overpaid" && order.business_day >= weekAgo) ? order : [];
  });
  return [...new Set(flagged)];
}

/** A platform sends its own driver. A paid order stays, closed or not, until it has been delivered. */
function isOwnDeliveryUnderWay({ opened, status, delivery, due }: DerivedOrder): boolean {
  if (opened.service !== "delivery" || status === "voided") return false;
  if (opened.channel === "ubereats" || opened.channel === "mrd") return false;
  return delivery?.status !== "delivered" || (due > 0 && status !== "closed");
}

/** A delivery that has not left, or has failed. It is paid for, so its refund must stay in reach all day. */
function isDeliveryAtStore(order: DerivedOrder): boolean {
  return isOwnDeliveryUnderWay(order) && (!order.delivery || order.delivery.status === "failed");
}

/** Of `earlier` days' orders, only those are listed whose customer is still owed money. */
export function orderLists(
  ordersOfDay: readonly DerivedOrder[],
  earlier: readonly DerivedOrder[] = [],
  closedPages = 1,
): OrderLists {
  const byNumber = [...ordersOfDay].sort((a, b) => a.number - b.number);
  const latestFirst = (belongs: (order: DerivedOrder) => boolean) => byNumber.filter(belongs).reverse();
  const allClosed = latestFirst((order) => order.status === "closed");
  const closed = allClosed.filter(
    (order, place) => place < closedPages * recentCount || isDeliveryAtStore(order),
  );
  return {
    flagged: [...earlier.filter(needsManager), ...byNumber.filter(needsManager)],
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
