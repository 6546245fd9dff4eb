// The days, meals and services of the meal sheet. Its dates are the store's, wherever the device's clock is.
import {
  addDays,
  formatDay,
  type MealDaypart,
  type MealService,
  mealTimeZone,
  storeClock,
  translate,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { thisMinute } from "#ui/clock.ts";

/**
 * Gives the meal sheets their dates and labels, with each day counted from the store's today in
 * the meal time zone.
 */
export function todayIso(): string {
  return storeClock(thisMinute(), mealTimeZone(requireCatalog())).date;
}

/**
 * 0 is today and 7 the same weekday a week on.
 */
export function isoDateInDays(days: number): string {
  return addDays(todayIso(), days);
}

export function mealDateLabel(date: string): string {
  return formatDay(date, "weekdayDate");
}

/**
 * Whatever is neither breakfast nor lunch reads as dinner, so a new daypart needs its own branch
 * here.
 */
export function daypartLabel(daypart: MealDaypart): string {
  if (daypart === "breakfast") return translate("Breakfast");
  return daypart === "lunch" ? translate("Lunch") : translate("Dinner");
}

export function serviceLabel(service: MealService): string {
  if (service === "eat_in") return translate("Eat In");
  return service === "delivery" ? translate("Delivery") : translate("Collect|not delivered");
}
