// One stock item as the stock view shows it.
import type { Catalog } from "../../catalog/catalog.ts";
import type { StockItem } from "../../catalog/inventory.ts";
import { nonEmpty } from "../../values/collections.ts";
import { roundTo } from "../../values/numbers.ts";
import { omitAbsent, ownEntry } from "../../values/records.ts";
import { mainLocationId, stockLocationIds } from "../locations.ts";
import { dust, roundAsCounted, roundThousandth } from "../quantity.ts";
import type { CountEntry } from "../shelf/balance.ts";
import { type ItemStock, onHandOf } from "../shelf/item-stock.ts";
import type { LastCount, StockLocationRow, StockRow } from "./stock-view.ts";

export function stockRow(
  catalog: Catalog,
  item: StockItem,
  stock: ItemStock,
  avgCost: number | null,
): StockRow {
  const { code, unit, reorder_at, batch } = item;
  // Rounded once for the item as a whole; `value` and `low` are both worked out from this rounded
  // figure.
  const onHand = roundAsCounted(onHandOf(stock.balances.values()), unit);
  // The catalogue's par for this code wins over the item's own, even when it is 0, since `??`
  // passes over only null and undefined.
  const par = ownEntry(catalog.inventory?.par, code) ?? item.par;
  const essential = catalog.inventory?.essential?.find((entry) => entry.code === code);
  // Without an average cost both money fields are null rather than 0. Negative stock is valued at
  // 0: -3 on hand at 200 gives 0, not -600. With a `reorder_at`, reaching it is already low;
  // without one, stock must fall below a quarter of par, so at par 20 a stock of 4 is low and 5 is
  // not.
  return omitAbsent({
    code,
    name: item.name,
    unit,
    area: item.area || undefined,
    on_hand: onHand,
    avg_cost: avgCost === null ? null : roundThousandth(avgCost),
    value: avgCost === null ? null : roundTo(Math.max(0, onHand) * avgCost, 0),
    last_count: shown(stock.lastShownCount()),
    par,
    reorder_at,
    low: reorder_at === undefined ? par !== undefined && onHand < par / 4 : onHand <= reorder_at,
    essential: essential !== undefined,
    locked: !!essential?.locked,
    packs: nonEmpty(item.packs),
    locs: locationRows(catalog, item, stock),
    prepared:
      batch && batch.yield > 0 ? omitAbsent({ yield: batch.yield, location: batch.location }) : undefined,
  });
}

/**
 * Undefined when the location has no pars or none for this item; `bestSource` then treats all the
 * stock there as spare.
 */
export function locationPar(catalog: Catalog, code: string, location: string): number | undefined {
  return ownEntry(ownEntry(catalog.inventory?.loc_par, location), code);
}

/** A store with one location lists them only while stock lies at one that it no longer has. */
function locationRows(
  catalog: Catalog,
  { code, unit }: StockItem,
  stock: ItemStock,
): StockLocationRow[] | undefined {
  const listed = stockLocationIds(catalog);
  const reached = stock.orderedBalances();
  // Compared by absolute value, so a negative balance elsewhere counts too, while a remainder
  // within `dust` does not bring the list back.
  const strayed = reached.some(
    ({ location, onHand }) => location !== mainLocationId && Math.abs(onHand) > dust,
  );
  if (listed.size === 1 && !strayed) return undefined;
  // The Set drops repeats but keeps first positions: the store's listed locations lead, and others
  // with a balance follow.
  return [...new Set([...listed, ...reached.map(({ location }) => location)])].map((location) => {
    // A listed location may have no balance; it is shown with 0 on hand, and so below any positive
    // par.
    const balance = stock.balances.get(location);
    const onHand = roundAsCounted(balance?.onHand ?? 0, unit);
    const par = locationPar(catalog, code, location);
    return omitAbsent({
      location,
      on_hand: onHand,
      par,
      last_count: shown(balance?.lastShownCount),
      below_par: par !== undefined && onHand < par,
    });
  });
}

function shown(count: CountEntry | undefined): LastCount | undefined {
  return count && { at: count.at, qty: count.qty };
}
