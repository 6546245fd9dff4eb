// What a customer usually has: the lines that they ordered again and again, choices included.
import { currentLanguage } from "../i18n/translate.ts";
import { isMenuItem } from "../menu/gift-item.ts";
import type { LineItem } from "../menu/line-item.ts";
import { entryOf } from "../values/collections.ts";
import type { HistoryOrder, PastLine } from "./customer-history.ts";

export interface FavouriteLine {
  key: string;
  name: string;
  count: number;
  /** The first one seen. */
  line: PastLine;
}

/** Equal for the same thing ordered again, in whatever order its choices were made. */
export function lineKey(item: LineItem): string {
  const { kind, sku, size = "", base = "", halves = [], add = [], remove = [], mods = [], slots } = item;
  const codes = (list: { code: string }[]) =>
    list
      .map(({ code }) => code)
      .sort()
      .join("+");
  return [
    kind,
    sku,
    size,
    base,
    halves.map((half) => half.sku).join("+"),
    codes(add),
    codes(remove),
    mods
      .map(({ group, option, qty }) => `${group}:${option}x${qty}`)
      .sort()
      .join(","),
    ...(slots ? [slots.map(lineKey).join("/")] : []),
  ].join("|");
}

export function topFavourites(orders: readonly Pick<HistoryOrder, "lines">[], n = 5): FavouriteLine[] {
  const favourites = new Map<string, FavouriteLine>();
  for (const line of orders.flatMap((order) => order.lines)) {
    if (!isMenuItem(line.item)) continue;
    const key = lineKey(line.item);
    entryOf(favourites, key, () => ({ key, name: line.item.name, count: 0, line })).count += line.qty;
  }
  return [...favourites.values()]
    .sort((a, b) => b.count - a.count || a.name.localeCompare(b.name, currentLanguage()))
    .slice(0, n);
}
