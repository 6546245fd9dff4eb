// Where a store keeps its stock, and where stock moves when nobody names a place. A setting that
// names a location which the store does not have is passed over.

import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import type { StockLocation } from "../catalog/inventory.ts";
import type { SalesChannel } from "../events/vocabulary.ts";
import { portionParentOf } from "../recipes/portions.ts";
import { cachedPer } from "../values/collections.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import type { StockRow } from "./view/stock-view.ts";

export const mainLocationId = "main";

const onlineChannels: readonly SalesChannel[] = ["web", "app", "ubereats", "mrd", "whatsapp"];

export function isOnlineChannel(channel: SalesChannel): boolean {
  return onlineChannels.includes(channel);
}

/** The main location first, also when the catalogue lists none. */
export const stockLocations = cachedPer((catalog: Catalog): StockLocation[] => {
  const listed = catalog.inventory?.locations ?? [];
  const main = listed.find(({ id }) => id === mainLocationId);
  const all = [
    omitAbsent({ id: mainLocationId, name: main?.name || "Main stock", from: main?.from }),
    ...listed,
  ];
  return all.filter(({ id }, index) => all.findIndex((other) => other.id === id) === index);
});

export const stockLocationIds = cachedPer(
  (catalog: Catalog): ReadonlySet<string> => new Set(stockLocations(catalog).map(({ id }) => id)),
);

export function locationName(catalog: Catalog, id: string): string {
  return stockLocations(catalog).find((location) => location.id === id)?.name ?? id;
}

function firstValid(valid: ReadonlySet<string>, candidates: (string | undefined)[]): string {
  return candidates.find((id) => id !== undefined && valid.has(id)) ?? mainLocationId;
}

export function deviceStockLocation(catalog: Catalog, device: string): string {
  return saleLocation(catalog, stockLocationIds(catalog), { stations: [], online: false, device });
}

/** Where the item is received, returned, wasted, transferred and made. */
export function defaultStockLocation(catalog: Catalog, code: string): string {
  const { stockItems } = catalogIndex(catalog);
  const parent = portionParentOf(catalog, code);
  return firstValid(stockLocationIds(catalog), [
    ownEntry(catalog.inventory?.item_locations, code),
    stockItems.get(code)?.batch?.location,
    parent === undefined ? undefined : stockItems.get(parent)?.portions?.location,
    catalog.inventory?.receive_location,
  ]);
}

/** The settings are those in force at the sale, while `valid` holds the store's locations of today. */
export function saleLocation(
  { inventory }: Catalog,
  valid: ReadonlySet<string>,
  sale: { stations: readonly string[]; online: boolean; device: string },
): string {
  return firstValid(valid, [
    ...sale.stations.map((station) => ownEntry(inventory?.station_locations, station)),
    sale.online ? inventory?.online_location : ownEntry(inventory?.device_locations, sale.device),
    inventory?.sell_location,
  ]);
}

/** No schema tests a line's `location`, so whatever is not a text with content counts as none. */
export function namedLocation(location: unknown): string | undefined {
  return typeof location === "string" && location !== "" ? location : undefined;
}

export function locationOrMain(location: unknown): string {
  return namedLocation(location) ?? mainLocationId;
}

export function stockKey(code: string, location?: string): string {
  return `${code}@${locationOrMain(location)}`;
}

/** A code may hold an at sign itself, so the last one divides. */
export function splitStockKey(key: string): { code: string; location: string } {
  const at = key.lastIndexOf("@");
  return at < 0
    ? { code: key, location: mainLocationId }
    : { code: key.slice(0, at), location: key.slice(at + 1) };
}

/** A row without `locs` has all its stock at the main location. */
export function rowOnHandAt(row: StockRow | undefined, location: string): number {
  if (row?.locs) return row.locs.find((entry) => entry.location === location)?.on_hand ?? 0;
  return row && location === mainLocationId ? row.on_hand : 0;
}
