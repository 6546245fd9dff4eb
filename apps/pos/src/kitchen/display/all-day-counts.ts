// How many of each thing a station has to make over all its tickets, so that a cook can make them together.
import { type Catalog, cachedPer, type KitchenTicket } from "#core";
import { buildParts } from "./read-build.ts";
import { isCancelled } from "./stations.ts";

interface AllDayCount {
  item: string;
  count: number;
}

/** The largest first. */
export function allDayCounts(catalog: Catalog | null, live: readonly KitchenTicket[]): AllDayCount[] {
  const counts = new Map<string, number>();
  for (const ticket of live) {
    if (isCancelled(ticket)) continue;
    for (const { build, kind, qty, voided } of ticket.lines) {
      const item = buildParts(catalog, build, kind).slice(0, 2).join(" · ");
      if (!voided) counts.set(item, (counts.get(item) ?? 0) + qty);
    }
  }
  return Array.from(counts, ([item, count]) => ({ item, count })).sort((a, b) => b.count - a.count);
}

/** As their builds begin. */
export const itemsOnMenu = cachedPer(({ products }: Catalog) =>
  products.flatMap(({ name, price }) =>
    typeof price === "number" ? name : Object.keys(price).map((size) => `${size} ${name}`),
  ),
);
