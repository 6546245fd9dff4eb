// Which part of the state screens are sent. An agent keeps every order for ever, and a screen reads those of the
// open day, what is still to be done, and hardly anything else: so what a screen holds does not grow with the store.
import { accountsConfig, isCountedPosting } from "../accounts/account-balance.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { isLeftFor } from "../orders/outlives-its-day.ts";
import type { AccountPosting, MealBooking, TillState } from "../orders/till-state.ts";

type DayFields = Pick<TillState, "business_day" | "closed_days">;

/** The open day and the one before it; with no open day, the last one. Before the first day, everything. */
function firstDayShown({ business_day, closed_days = [] }: DayFields): string {
  const lastClosed = closed_days[closed_days.length - 1] ?? business_day ?? "";
  return business_day !== null && business_day < lastClosed ? business_day : lastClosed;
}

/**
 * Of earlier days: what is left to do, money to be given back included. Of the latest closed days also what was paid
 * or paid back too much, card payments whose tips a drawer still waits for, and food that the kitchen has not bumped:
 * a store may never see to those.
 */
export function orderNeeds(
  state: DayFields & Pick<TillState, "cash">,
  ticketsOf: (orderId: string) => readonly KitchenTicket[],
) {
  const firstDay = firstDayShown(state);
  const firstRecentDay = state.closed_days?.[0] ?? "";
  const untipped = (state.cash?.open ?? []).flatMap((shift) => shift.untipped ?? []);
  const awaitTips = new Set(untipped.map(({ order }) => order));
  return (order: DerivedOrder): boolean =>
    order.business_day >= firstDay ||
    isLeftFor(firstDay, order) ||
    (order.business_day >= firstRecentDay &&
      (order.flags.includes("overpaid") ||
        order.flags.includes("over_refunded") ||
        awaitTips.has(order.id) ||
        ticketsOf(order.id).some(({ bumped }) => !bumped)));
}

/** Earlier meals only while nobody has collected or closed them. */
export function neededBookings(days: DayFields, bookings: readonly MealBooking[]): MealBooking[] {
  const firstDay = firstDayShown(days);
  return bookings.filter(({ date, status }) => date >= firstDay || status === "booked");
}

/** Those that head office's balances lack, and the latest, in which a till looks for what it has just posted. */
export function neededPostings(
  days: DayFields,
  catalog: Catalog,
  postings: readonly AccountPosting[],
): AccountPosting[] {
  const settings = accountsConfig(catalog);
  const since = Date.parse(firstDayShown(days));
  return postings.filter(
    (posting) => !settings || !(posting.at < since) || !isCountedPosting(posting, settings),
  );
}
