// What sold on a business day, by the name on the line: each size of a product is an item of its own.
// Sales are before order discounts.
import { isMenuItem } from "../menu/gift-item.ts";
import type { LineItem } from "../menu/line-item.ts";
import type { DerivedOrder, OrderLine } from "../orders/derived-order.ts";
import { lineValue, liveLines } from "../orders/order-lines.ts";
import { entryOf } from "../values/collections.ts";
import { ownEntry } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import { type DayTotals, storedFigure } from "./day-totals.ts";

export type Seller = { name: string; qty: number; sales: number };
type ItemSold = Seller & { sku: string };

const listLength = 5;

export function soldLines(orders: readonly DerivedOrder[]): OrderLine[] {
  return orders
    .filter((order) => order.status !== "voided")
    .flatMap(liveLines)
    .filter(({ item }) => isMenuItem(item));
}

export function itemsSold(lines: readonly OrderLine[]): ItemSold[] {
  const items = new Map<string, ItemSold>();
  for (const line of lines) {
    const { name, sku } = line.item;
    const item = entryOf(items, name, () => ({ name, sku, qty: 0, sales: 0 }));
    item.qty += line.qty;
    item.sales += lineValue(line);
  }
  return [...items.values()];
}

/** A product has sold also as half a pizza or inside a deal. */
export function skusIn({ sku, halves = [], slots = [] }: LineItem): string[] {
  return [sku, ...halves.map((half) => half.sku), ...slots.flatMap(skusIn)];
}

export function itemsSince(items: readonly ItemSold[], base: DayTotals["items"] | undefined): ItemSold[] {
  return items
    .map((item) => {
      const stored = ownEntry(base, item.name);
      return {
        ...item,
        qty: item.qty - storedFigure(stored?.[0]),
        sales: item.sales - storedFigure(stored?.[1]),
      };
    })
    .filter((item) => item.qty > 0);
}

/** An item that ran out is not a slow seller. */
export function rankSellers(
  items: readonly ItemSold[],
  isOut: (sku: string) => boolean,
): { top: Seller[]; bottom: Seller[] } {
  const ranked = [...items].sort((a, b) => b.sales - a.sales || b.qty - a.qty);
  const slowestFirst = ranked
    .slice(listLength)
    .filter((item) => !isOut(item.sku))
    .sort((a, b) => a.qty - b.qty || a.sales - b.sales || compareText(a.name, b.name));
  const listed = (list: ItemSold[]) =>
    list.slice(0, listLength).map(({ name, qty, sales }) => ({ name, qty, sales }));
  return { top: listed(ranked), bottom: listed(slowestFirst) };
}
