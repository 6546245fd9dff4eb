// An order as the upsell engine sees it, and the two functions around head office's ranking of suggestions.
import { indexBy } from "../../values/collections.ts";
import { omitAbsent } from "../../values/records.ts";
import { compareText } from "../../values/text.ts";
import { type MenuLine, productSkusOf } from "../line-item.ts";

export interface BasketRow {
  sku: string;
  price: number;
  size?: string;
  deal?: string;
  /** The products in the line: a deal's slots, a pizza's halves. */
  skus: string[];
}

export function upsellBasket(lines: readonly Pick<MenuLine, "item" | "voided">[]): BasketRow[] {
  return lines
    .filter(({ item, voided }) => !voided && item.kind !== "fee")
    .map(({ item }) => {
      const isDeal = item.kind === "deal";
      return omitAbsent({
        sku: item.sku,
        price: item.unit_price,
        size: item.size,
        deal: isDeal ? item.sku : undefined,
        skus: (isDeal ? (item.slots ?? []) : [item]).flatMap(productSkusOf),
      });
    });
}

/** The same for every basket that would be ranked the same. `candidates` are suggestion keys. */
export function upsellCacheKey(
  basket: readonly BasketRow[],
  request: { channel: string; daypart?: string; trigger?: string; candidates: readonly string[] },
): string {
  const { channel, daypart, trigger, candidates } = request;
  const sorted = (texts: Iterable<string>) => [...texts].sort(compareText).join(",");
  const skus = new Set(basket.flatMap((row) => row.skus));
  return [channel, daypart ?? "", trigger ?? "*", sorted(skus), sorted(candidates)].join("|");
}

/** Those that `keys` names first, in its order; then the rest in their own. */
export function orderByKeys<T extends { key: string }>(
  suggestions: readonly T[],
  keys: readonly string[],
): T[] {
  const byKey = indexBy(suggestions, ({ key }) => key);
  return [...new Set([...keys.flatMap((key) => byKey.get(key) ?? []), ...suggestions])];
}
