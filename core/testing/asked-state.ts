// As much of a state as a screen or a command may still ask about on or after a day: a device that has cut its log
// there must answer like one that folds all of it.
import { accountBalance } from "../accounts/account-balance.ts";
import type { Catalog } from "../catalog/catalog.ts";
import { isFinished } from "../orders/derived-order.ts";
import type { TillState } from "../orders/till-state.ts";

export function askedState(state: TillState, catalog: Catalog, day: string) {
  const { tickets, printed, locks, conflicts, attendance, account_postings, meal_bookings, ...rest } = state;
  const orders = Object.values(state.orders);
  const asked = new Set(
    orders.flatMap((order) => (!isFinished(order) || order.business_day >= day ? order.id : [])),
  );
  const ofAsked = <T extends { order_id: string }>(list: readonly T[]) =>
    list.filter(({ order_id }) => asked.has(order_id));
  return {
    ...rest,
    orders: Object.fromEntries(orders.flatMap((order) => (asked.has(order.id) ? [[order.id, order]] : []))),
    tickets: ofAsked(tickets),
    printed: ofAsked(tickets).map(({ ticket_id }) => printed[ticket_id]),
    conflicts: ofAsked(conflicts),
    onTheClock: attendance?.on,
    balances: catalog.hq?.accounts?.list?.map(({ id }) => accountBalance(catalog, state, id).balance),
    bookings: meal_bookings?.filter(({ status, date }) => status === "booked" || date >= day),
  };
}
