// The labour of a business day: that of the shifts clocked in on it, and its share of the day's sales.

import type { WorkedShift } from "../attendance/attendance-view.ts";
import { labourDays } from "../attendance/labour-days.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { LabourRules } from "../catalog/hq-settings.ts";
import { dayMinuteIn, knownZone } from "../formats/store-time.ts";
import { isFiniteNumber, sumBy } from "../values/numbers.ts";
import type { DayFigures } from "./day-figures.ts";
import { type DayTotals, storedFigure } from "./day-totals.ts";

export interface LabourOptions {
  /** Without them the flash has no labour. */
  shifts?: readonly WorkedShift[];
  rules?: Partial<LabourRules>;
  /** Cents an hour by staff id. */
  rates?: Record<string, number>;
  /** The store's zone when not given; the device's when head office has set none. */
  tz?: string;
  now?: number;
}

type DayLabour = NonNullable<DayTotals["labour"]>;
export type FlashLabour = DayLabour & { pct: number | null };

export function dayLabour(catalog: Catalog, day: string, options: LabourOptions): DayLabour | undefined {
  const {
    shifts,
    rules = catalog.hq?.labour?.rules ?? {},
    rates = {},
    tz = knownZone(catalog.hq?.timezone),
    now,
  } = options;
  if (!shifts) return undefined;
  const rows = labourDays(
    shifts.filter((shift) => dayMinuteIn(shift.in, tz).day === day),
    rules,
    Object.entries(rates).map(([staff, rate]) => ({ staff, from: "0000-01-01", rate })),
    tz,
    now,
  );
  const allRated = rows.length > 0 && rows.every((row) => row.rate !== null);
  return {
    minutes: sumBy(rows, (row) => row.minutes),
    cost: allRated ? sumBy(rows, (row) => row.cost) : null,
  };
}

export function labourSince(
  labour: DayLabour,
  base: DayLabour | undefined,
  { net, vat }: DayFigures,
): FlashLabour {
  // A close at which nobody had worked has no cost on record, yet it cost nothing.
  const baseCost = base?.minutes ? base.cost : 0;
  const cost = labour.cost === null || !isFiniteNumber(baseCost) ? null : labour.cost - baseCost;
  const pct = cost !== null && net - vat > 0 ? Math.round((cost / (net - vat)) * 1000) / 10 : null;
  return { minutes: labour.minutes - storedFigure(base?.minutes), cost, pct };
}
