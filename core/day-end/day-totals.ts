// The whole-day figures that `DayClosed` keeps. They always cover the whole business day,
// also when it was reopened.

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
  labour?: { minutes: number; cost: number };
  items: Record<string, [quantity: number, sales: number]>;
};
