// The day-end flash (the Z report) and the totals stored beside it. On a reopened day the flash tells
// only what happened since the close before, while the totals always cover the whole day.

import type { Catalog } from "../catalog/catalog.ts";
import { availabilityMap } from "../menu/sold-out/availability.ts";
import { ordersOfDay } from "../orders/order-lookup.ts";
import type { TillState } from "../orders/till-state.ts";
import { nonEmpty } from "../values/collections.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import { type DayFigures, dayFigures, subtractDayBase } from "./day-figures.ts";
import { dayLabour, type FlashLabour, type LabourOptions, labourSince } from "./day-labour.ts";
import type { DayTotals } from "./day-totals.ts";
import { itemsSince, itemsSold, rankSellers, type Seller, skusIn, soldLines } from "./items-sold.ts";
import { type LowStockEntry, lowStockList } from "./low-stock.ts";

export type DayFlash = DayFigures & {
  business_day: string;
  /** Only on a day that was reopened. */
  z?: number;
  top: Seller[];
  bottom?: Seller[];
  /** How many products on sale sold none in the whole day. */
  unsold?: number;
  low_stock?: LowStockEntry[];
  labour?: FlashLabour;
};

export function flashAndTotals(
  state: TillState,
  catalog: Catalog,
  day: string,
  options: LabourOptions = {},
): { flash: DayFlash; totals: DayTotals } {
  const orders = ordersOfDay(state, day);
  const lines = soldLines(orders);
  const wholeDay = dayFigures(orders, catalog.vat_rate);
  const items = itemsSold(lines);
  const labour = dayLabour(catalog, day, options);
  const totals: DayTotals = omitAbsent({
    ...wholeDay,
    labour,
    items: Object.fromEntries(items.map(({ name, qty, sales }) => [name, [qty, sales]])),
  });

  const { z, base } = ownEntry(state.day_z, day) ?? {};
  const figures = base ? subtractDayBase(wholeDay, base) : wholeDay;
  const availability = availabilityMap(catalog, state.unavailable);
  const isOut = (sku: string) => ownEntry(availability, sku)?.available === false;
  const { top, bottom } = rankSellers(itemsSince(items, base?.items), isOut);
  const sold = new Set(lines.flatMap((line) => skusIn(line.item)));
  const unsold = catalog.products.filter(({ sku }) => !sold.has(sku) && !isOut(sku)).length;
  const flash: DayFlash = omitAbsent({
    business_day: day,
    z,
    ...figures,
    top,
    bottom: nonEmpty(bottom),
    unsold: figures.orders > 0 && unsold > 0 ? unsold : undefined,
    low_stock: nonEmpty(lowStockList(state)),
    labour: labour && labourSince(labour, base?.labour, figures),
  });
  return { flash, totals };
}

export function dayFlash(state: TillState, catalog: Catalog, day: string, options?: LabourOptions): DayFlash {
  return flashAndTotals(state, catalog, day, options).flash;
}
