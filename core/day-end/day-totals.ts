// The whole-day figures that `DayClosed` keeps. They always cover the whole business day,
// also when it was reopened.
import { isFiniteNumber } from "../values/numbers.ts";
import { isRecord } from "../values/records.ts";

export type CountedValue = { count: number; value: number };

export type DayTotals = {
  orders: number;
  gross: number;
  net: number;
  vat: number;
  refunds: number;
  tips: number;
  service_charge: number;
  tenders: Record<string, number>;
  voids: CountedValue;
  discounts: CountedValue;
  overrides: CountedValue;
  corrections: number;
  voided_orders: number;
  gift_vouchers?: CountedValue;
  labour?: { minutes: number; cost: number | null };
  items: Record<string, [quantity: number, sales: number]>;
};

/** No schema tests what is inside stored totals: a figure that is missing or damaged counts as 0. */
export function storedFigure(value: unknown): number {
  return isFiniteNumber(value) ? value : 0;
}

type RankedItem = { name: string; qty: number; sales: number };

/** What is read of the flash in a close that was recorded without totals. */
type StoredFlash = Omit<DayTotals, "items"> & {
  business_day?: unknown;
  z?: unknown;
  top?: unknown;
  bottom?: unknown;
  unsold?: unknown;
  low_stock?: unknown;
};

/** A close without `totals` knows only the items that its flash ranked at the top or the bottom. */
export function closedDayTotals(close: { totals?: DayTotals; flash?: StoredFlash }): DayTotals | undefined {
  if (close.totals) return close.totals;
  if (!isRecord(close.flash)) return undefined;
  const {
    business_day: _day,
    z: _z,
    unsold: _unsold,
    low_stock: _low,
    top,
    bottom,
    ...figures
  } = close.flash;
  const ranked = [top, bottom].flat().filter(isRankedItem);
  return {
    ...figures,
    items: Object.fromEntries(ranked.map(({ name, qty, sales }) => [name, [qty, sales]])),
  };
}

function isRankedItem(entry: unknown): entry is RankedItem {
  return (
    isRecord(entry) &&
    typeof entry.name === "string" &&
    isFiniteNumber(entry.qty) &&
    isFiniteNumber(entry.sales)
  );
}
