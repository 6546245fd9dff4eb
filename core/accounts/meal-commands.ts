// Booking, changing and cancelling a resident's meal before its cut-off, and closing the booking:
// collected or not, the meal is charged to the resident's account.

import type { Resident } from "../catalog/hq-settings.ts";
import { choiceArg, textArg, typedArg } from "../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { hashedId } from "../events/digest.ts";
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import { date as isDate } from "../events/field-kinds.ts";
import { allMealDayparts, mealOptions, mealServices } from "../events/vocabulary.ts";
import type { MealBooking } from "../orders/till-state.ts";
import { DomainError } from "../values/domain-error.ts";
import { isOneOf } from "../values/records.ts";
import { accountPostedEvent } from "./account-postings.ts";
import { bookingFor, mealPrice } from "./meal-bookings.ts";
import { bookingOpen, mealMenu, mealsConfig, mealTimeZone } from "./meal-settings.ts";
import { residentByNumber, residentKey } from "./residents.ts";

/**
 * Refusals are thrown while the drafts are still being made, so a change that fails halfway
 * returns neither of its events.
 */
export class MealError extends DomainError {}

type Meal = Pick<MealBooking, "date" | "daypart" | "option" | "service">;

/**
 * Checks one field after the other, so the first wrong one decides the message. Only service may
 * be left out, and then means eat_in.
 */
function readMeal(args: CommandArgs): Meal {
  const { date, daypart, option } = args;
  if (!isDate(date)) throw new MealError("Pick the service day");
  if (!isOneOf(allMealDayparts, daypart)) throw new MealError("Pick breakfast, lunch or dinner");
  if (!isOneOf(mealOptions, option)) throw new MealError("Pick Option A or B");
  const service = choiceArg(args, "service", mealServices, "Pick eat-in, delivery or collect") ?? "eat_in";
  return { date, daypart, option, service };
}

/**
 * Needed at closing as well as at booking, because the account to charge is read from the resident
 * list and not from the booking.
 */
function requireResident({ catalog }: CommandEnv, number: string): Resident {
  const resident = residentByNumber(catalog, number);
  if (!resident) throw new MealError("Unknown resident");
  return resident;
}

/**
 * Finds a booking whatever its status, so the callers must check that themselves.
 */
function namedBooking({ state }: CommandEnv, args: CommandArgs): MealBooking | undefined {
  const id = textArg(args, "booking_id");
  return state.meal_bookings?.find((booking) => booking.id === id);
}

/**
 * Uses the till's clock and the store's time zone. Booking, cancelling and no-shows all ask here,
 * so they turn at the same instant.
 */
function isBeforeCutoff({ catalog, context }: CommandEnv, { date, daypart }: Meal): boolean {
  return bookingOpen(mealsConfig(catalog), date, daypart, context.now, mealTimeZone(catalog));
}

/**
 * Serves both a plain cancellation and the change of a booking, so a change obeys the same rules:
 * the meal must still be booked and its cut-off not reached.
 */
function cancellation(env: CommandEnv, booking: MealBooking, reason: string | undefined): EventDraft {
  if (booking.status !== "booked") throw new MealError("That meal has already been collected or closed off");
  if (!isBeforeCutoff(env, booking))
    throw new MealError("That meal is past its cut-off and can no longer be cancelled");
  return draftEvent("MealBookingCancelled", { booking_id: booking.id, by: env.context.staff, reason });
}

/**
 * Collecting and not showing up cost the same and differ only in the event type and in who is
 * recorded. The charge is posted directly and not through chargeAccount, so a hold or credit limit
 * does not stop it.
 */
function closeBooking(
  env: CommandEnv,
  booking: MealBooking,
  type: "MealCollected" | "MealNoShow",
  by: string,
): EventDraft[] {
  const resident = requireResident(env, booking.resident);
  const amount = mealPrice(env.catalog, booking);
  // A free meal gets its closing event alone, without a posting on the account.
  if (amount <= 0) return [draftEvent(type, { booking_id: booking.id, by })];
  // Two tills may book or close one meal before they hear of each other; one posting id makes it one charge.
  const posting_id = hashedId("meal", residentKey(booking.resident), booking.date, booking.daypart);
  return [
    accountPostedEvent({
      posting_id,
      account: resident.account_id,
      name: `${resident.number} ${resident.name}`,
      kind: "charge",
      amount,
      source: "meal",
      by,
    }),
    draftEvent(type, { booking_id: booking.id, posting_id, amount, by }),
  ];
}

/**
 * The cut-off is checked before repeats, so even an identical booking is refused once the meal has
 * closed.
 */
const bookMeal: Command = (env, args) => {
  const resident = typedArg(args, "resident") ?? "";
  const { estate } = requireResident(env, resident);
  const meal = readMeal(args);
  const menu = mealMenu(mealsConfig(env.catalog), meal.date, meal.daypart, meal.option);
  if (!menu) throw new MealError("No menu for that meal on that day");
  if (!isBeforeCutoff(env, meal))
    throw new MealError("Bookings for that meal have closed (past the cut-off)");
  // The log keeps a booking id's first booking, so a late repeat could only cancel, never book.
  if (namedBooking(env, args)) return [];

  // Cancelled bookings are passed over here, but a collected or no-show one is found, and
  // cancellation then refuses to replace it.
  const earlier = bookingFor(env.state, resident, meal.date, meal.daypart);
  // The same choice again changes nothing. Another option or service counts as a change: going
  // from A to B cancels the first booking and makes a new one.
  if (earlier?.status === "booked" && earlier.option === meal.option && earlier.service === meal.service)
    return [];
  const booking_id = textArg(args, "booking_id") ?? env.newId();
  // The price is stored with the booking because the menu may be gone by the time the meal is
  // closed.
  const booked = draftEvent("MealBooked", {
    booking_id,
    resident,
    estate,
    ...meal,
    price: menu.price,
    by: env.context.staff,
  });
  // The cancellation goes first, so the resident does not have two live bookings for one meal in
  // between. If it throws, the new booking is not returned either.
  return earlier ? [cancellation(env, earlier, "changed"), booked] : [booked];
};

/**
 * An unknown or already cancelled booking gives an empty list, so a retry does no harm.
 */
const cancelMealBooking: Command = (env, args) => {
  const booking = namedBooking(env, args);
  if (!booking || booking.status === "cancelled") return [];
  return [cancellation(env, booking, typedArg(args, "reason", 200))];
};

/**
 * A second collection is ignored as a repeat, while a cancelled or no-show booking is refused. The
 * cut-off plays no part, so a meal can be collected before it.
 */
const collectMeal: Command = (env, args) => {
  const booking = namedBooking(env, args);
  if (!booking) throw new MealError("Booking not found");
  if (booking.status === "collected") return [];
  if (booking.status !== "booked") throw new MealError("That booking was cancelled or already closed off");
  return closeBooking(env, booking, "MealCollected", env.context.staff);
};

/**
 * A booking that is unknown or no longer open is passed over without an error, unlike in
 * collectMeal. The cut-off check is the reverse of the one for cancelling, so at a given moment a
 * booked meal allows one or the other.
 */
const noShowMeal: Command = (env, args) => {
  const booking = namedBooking(env, args);
  if (booking?.status !== "booked") return [];
  if (isBeforeCutoff(env, booking))
    throw new MealError("That meal is still open for booking (not past its cut-off)");
  return closeBooking(env, booking, "MealNoShow", textArg(args, "by") ?? "system");
};

export const mealCommands = { bookMeal, cancelMealBooking, collectMeal, noShowMeal } satisfies Record<
  string,
  Command
>;
