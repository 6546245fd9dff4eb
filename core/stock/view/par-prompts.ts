// Tells staff how to bring a location up to its par: move stock from the location with the most to
// spare, else make a batch. An item that can be neither moved nor made gets no prompt.
import type { Catalog } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import type { StockItem } from "../../catalog/inventory.ts";
import { cachedPer } from "../../values/collections.ts";
import { countText } from "../../values/text.ts";
import { locationName, stockLocationIds } from "../locations.ts";
import { dust, formatQuantity, isMeasured, roundAsCounted } from "../quantity.ts";
import type { ItemStock } from "../shelf/item-stock.ts";
import { locationPar } from "./stock-row.ts";
import type { ParPrompt } from "./stock-view.ts";

interface ParLevel {
  item: StockItem;
  location: string;
  locationName: string;
  par: number;
}

/** In the order in which their prompts are listed. */
export const parLevels = cachedPer((catalog: Catalog): ParLevel[] =>
  Object.entries(catalog.inventory?.loc_par ?? {})
    .filter(([location]) => stockLocationIds(catalog).has(location))
    .flatMap(([location, pars]) =>
      Object.entries(pars).flatMap(([code, par]) => {
        const item = catalogIndex(catalog).stockItems.get(code);
        if (!item || item.not_stocked || !(par > 0)) return [];
        return { item, location, locationName: locationName(catalog, location), par };
      }),
    )
    .sort((a, b) => a.locationName.localeCompare(b.locationName) || a.item.name.localeCompare(b.item.name)),
);

export function parPrompt(catalog: Catalog, level: ParLevel, stock: ItemStock): ParPrompt | undefined {
  const { item, location, locationName: place, par } = level;
  const { code, name, unit, batch } = item;
  const onHand = roundAsCounted(stock.balances.get(location)?.onHand ?? 0, unit);
  if (onHand >= par) return undefined;
  const short = roundAsCounted(par - onHand, unit);
  const shortage = { code, name, unit, location, location_name: place, on_hand: onHand, par, short };
  const standing = `${formatQuantity(onHand, unit)} of ${formatQuantity(par, unit)}`;

  const source = bestSource(catalog, item, stock, location);
  if (source) {
    const qty = quantityToMove(item, short, source.spare);
    const from_name = locationName(catalog, source.location);
    const text = `${place} is below par on ${name} (${standing}): move ${formatQuantity(qty, unit, item.packs)} from ${from_name}`;
    return {
      ...shortage,
      id: `move:${code}:${location}`,
      kind: "move",
      from: source.location,
      from_name,
      qty,
      text,
    };
  }
  if (!batch || !(batch.yield > 0)) return undefined;
  const batches = Math.max(0.5, Math.ceil((short / batch.yield) * 2 - dust) / 2);
  const text = `Make ${name}: ${countText(batches, "batch", "batches")} (${place} has ${standing})`;
  return { ...shortage, id: `make:${code}:${location}`, kind: "make", batches, text };
}

/** A surplus that rounds to 0 is ignored: the prompt would ask staff to move 0. */
function bestSource(catalog: Catalog, { code, unit }: StockItem, stock: ItemStock, needy: string) {
  let best: { location: string; spare: number } | undefined;
  for (const location of stockLocationIds(catalog)) {
    if (location === needy) continue;
    const surplus = (stock.balances.get(location)?.onHand ?? 0) - (locationPar(catalog, code, location) ?? 0);
    const spare = isMeasured(unit) ? surplus : Math.floor(surplus + dust);
    if (roundAsCounted(spare, unit) > 0 && (!best || spare > best.spare + dust)) best = { location, spare };
  }
  return best;
}

/** In whole packs when the source can spare them, and never a part of a keg. */
function quantityToMove({ packs, unit }: StockItem, short: number, spare: number): number {
  const needed = Math.min(isMeasured(unit) ? short : Math.ceil(short - dust), spare);
  const packQty = packs?.[0]?.qty ?? 0;
  const inPacks = packQty > 0 ? Math.ceil(needed / packQty - dust) * packQty : needed;
  return roundAsCounted(inPacks <= spare + dust ? inPacks : needed, unit);
}
