// The residents' bookings as the screens and commands look them up, and the slip of a collected meal.

import type { Catalog } from "../catalog/catalog.ts";
import type { MealDaypart, MealService } from "../events/vocabulary.ts";
import type { MealBooking, MealBookingStatus, TillState } from "../orders/till-state.ts";
import { omitAbsent } from "../values/records.ts";
import { capitalised } from "../values/text.ts";
import { mealMenu, mealsConfig } from "./meal-settings.ts";
import { residentKey } from "./residents.ts";

type BookingState = Pick<TillState, "meal_bookings">;

export interface MealSlip {
  estate: string;
  vat_no?: string;
  at: number;
  guest: string;
  lines: { qty: number; text: string }[];
  amount: number;
}

const serviceLabels: Record<MealService, string> = {
  eat_in: "Eat In",
  delivery: "Delivery",
  collect: "Collect",
};

/** Without a status: every booking that is not cancelled. A resident's number counts in any case. */
export function mealBookings(
  state: BookingState,
  { resident, date, status }: { resident?: string; date?: string; status?: MealBookingStatus } = {},
): MealBooking[] {
  return (state.meal_bookings ?? []).filter(
    (booking) =>
      (!date || booking.date === date) &&
      (status ? booking.status === status : booking.status !== "cancelled") &&
      (!resident || residentKey(booking.resident) === residentKey(resident)),
  );
}

export function bookingFor(
  state: BookingState,
  resident: string,
  date: string,
  daypart: MealDaypart,
): MealBooking | undefined {
  return mealBookings(state, { resident, date }).find((booking) => booking.daypart === daypart);
}

/**
 * Head office lists no menus of earlier days, so a booking keeps the price that it was made at. One from before bookings
 * did is free.
 */
export function mealPrice(catalog: Catalog, { date, daypart, option, price = 0 }: MealBooking): number {
  return mealMenu(mealsConfig(catalog), date, daypart, option)?.price ?? price;
}

function mealLineText({ daypart, option }: Pick<MealBooking, "daypart" | "option">): string {
  return `${capitalised(daypart)} Option ${option}`;
}

export function mealServiceLabel(service: MealService): string {
  return serviceLabels[service];
}

export function mealSlip(catalog: Catalog, booking: MealBooking, residentName: string, at: number): MealSlip {
  const { hq } = catalog;
  return omitAbsent({
    estate: hq?.store_name || hq?.branding?.name || "Estate",
    vat_no: hq?.receipt?.vat_no || undefined,
    at,
    guest: `${booking.resident} ${residentName}`,
    lines: [mealLineText(booking), mealServiceLabel(booking.service)].map((text) => ({ qty: 1, text })),
    amount: mealPrice(catalog, booking),
  });
}
