// Breakfast, lunch, late night: which part of the day it is, and what is sold in it.
import type { Catalog, Product } from "../catalog/catalog.ts";
import { inTimeWindow } from "./daily-window.ts";
import { type Moment, storeClock } from "./store-time.ts";

/** The id of the first daypart that holds the moment, on the device's clock unless a zone is given. */
export function currentDaypart(
  catalog: Pick<Catalog, "dayparts">,
  moment: Moment,
  zone?: string,
): string | undefined {
  const { hm } = storeClock(moment, zone);
  return catalog.dayparts?.find(({ from, to }) => inTimeWindow(hm, from, to))?.id;
}

export function inDaypart({ dayparts }: Pick<Product, "dayparts">, daypart: string | undefined): boolean {
  return !dayparts?.length || (daypart !== undefined && dayparts.includes(daypart));
}
