// "Today" as people at a till mean it: the orders of the open trading day, and all that earlier days have left to do
// on it, done by now or not.
// A day can be closed on a device that never saw some of its tables, and an order can be for next week.
import { platformChannels } from "../events/vocabulary.ts";
import { addDays } from "../formats/days.ts";
import { isOneOf } from "../values/records.ts";
import { type DerivedOrder, isRefundedInFull } from "./derived-order.ts";
import { ordersOfDay, outlivingOrders, unfinishedOrders } from "./order-lookup.ts";
import { isLeftFor } from "./outlives-its-day.ts";
import { payableAmount } from "./till-money.ts";
import type { TillState } from "./till-state.ts";

type Today = Pick<TillState, "orders" | "business_day" | "closed_days">;

/** Brought by the store's own drivers: a platform sends its own. It stays, closed or not, until it is delivered. */
export function isOwnDeliveryUnderWay({ opened, status, delivery, due }: DerivedOrder): boolean {
  if (opened.service !== "delivery" || status === "voided") return false;
  if (isOneOf(platformChannels, opened.channel)) return false;
  return delivery?.status !== "delivered" || (due > 0 && status !== "closed");
}

/** The day's first, as they arrived. Those of its orders that were voided or merged away are among them. */
export function todaysOrders(state: Today): DerivedOrder[] {
  const { business_day: today, closed_days = [] } = state;
  const lastClosed = closed_days[closed_days.length - 1] ?? null;
  // What was paid for a day on which the store never opened has still to be handed over, or given back.
  const since = today !== null && lastClosed !== null && lastClosed < today ? addDays(lastClosed, 1) : today;
  const outliving = outlivingOrders(state);
  const ofLastDay = [
    ...ordersOfDay(state, lastClosed),
    ...outliving.filter(({ closed_on }) => closed_on === lastClosed),
  ];
  const earlier = [
    ...unfinishedOrders(state),
    ...outliving.filter((order) => since !== null && isLeftFor(since, order)),
    ...ofLastDay.filter(
      (order) => (isOwnDeliveryUnderWay(order) && !isRefundedInFull(order)) || payableAmount(order) > 0,
    ),
  ].filter((order) => order.business_day !== today);
  return [...new Set([...ordersOfDay(state, today), ...earlier])];
}
