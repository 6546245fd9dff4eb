// The residents' menus, and until when each meal can be booked.

import type { Catalog } from "../catalog/catalog.ts";
import type { MealSettings } from "../catalog/hq-settings.ts";
import { allMealDayparts, type MealDaypart, type MealOption } from "../events/vocabulary.ts";
import { addDays } from "../formats/days.ts";
import { defaultRegion } from "../formats/region.ts";
import { zonedTimeToEpoch } from "../formats/store-time.ts";
import { compareText } from "../values/text.ts";

export type MealMenu = NonNullable<MealSettings["menus"]>[number];

export function mealsConfig(catalog: Catalog): MealSettings | undefined {
  return catalog.hq?.meals;
}

export function hasMealPlan(catalog: Catalog): boolean {
  return Boolean(mealsConfig(catalog));
}

/** Meals follow `timezone` alone, whatever zone the regional settings name. */
export function mealTimeZone(catalog: Catalog): string {
  // `||` rather than `??`, so that a blank zone in the settings also falls back to the default
  // region's.
  return catalog.hq?.timezone || defaultRegion.timezone;
}

export function mealDayparts(meals: MealSettings | undefined): readonly MealDaypart[] {
  // An empty list counts as no list: with `dayparts` of length 0 every daypart is offered, so the
  // list cannot be used to switch meals off.
  return meals?.dayparts?.length ? meals.dayparts : allMealDayparts;
}

export function mealMenus(meals: MealSettings | undefined, date: string, daypart: MealDaypart): MealMenu[] {
  // `sort` reorders in place, and it is the new array from `filter` that it reorders. The
  // catalogue's own list keeps its order.
  return (meals?.menus ?? [])
    .filter((menu) => menu.date === date && menu.daypart === daypart)
    .sort((a, b) => compareText(a.option, b.option));
}

export function mealMenu(
  meals: MealSettings | undefined,
  date: string,
  daypart: MealDaypart,
  option: MealOption,
): MealMenu | undefined {
  // If two menus share date, daypart and option, the one that stands first in the catalogue wins,
  // as the sort keeps equals in order.
  return mealMenus(meals, date, daypart).find((menu) => menu.option === option);
}

export function cutoffInstant(
  meals: MealSettings | undefined,
  date: string,
  daypart: MealDaypart,
  timeZone: string,
): number | undefined {
  const cutoff = meals?.cutoffs?.find((entry) => entry.daypart === daypart);
  if (!cutoff) return undefined;
  // Whole days, and never below zero, so a cut-off cannot fall on a day after the meal: 1.5
  // becomes 2, and -1 becomes 0.
  const daysBefore = Math.max(0, Math.round(cutoff.days_before));
  // The clock time is read in `timeZone` on the shifted day: for a meal on the 10th with
  // `days_before` 1, it is `cutoff.time` on the 9th.
  return zonedTimeToEpoch(addDays(date, -daysBefore), cutoff.time, timeZone);
}

/** A meal without a cut-off stays open for ever. */
export function bookingOpen(
  meals: MealSettings | undefined,
  date: string,
  daypart: MealDaypart,
  now: number,
  timeZone = defaultRegion.timezone,
): boolean {
  // At the very instant of the cut-off booking is already closed. The default zone ignores the
  // catalogue, so a caller that has one passes `mealTimeZone(catalog)`.
  return now < (cutoffInstant(meals, date, daypart, timeZone) ?? Infinity);
}
