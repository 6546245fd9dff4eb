// Where the store keeps its stock and how much lies there, read from the live catalogue and state.
import {
  cachedPer,
  defaultStockLocation,
  dust,
  indexBy,
  mainLocationId,
  ownEntry,
  rowOnHandAt,
  type StockItem,
  type StockLocation,
  type StockRow,
  stockLocations,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { ingredientByCode, qtyWithUnit } from "./stock-items.ts";

export function stockLocationsOrMain(): readonly StockLocation[] {
  const { catalog } = agentStore;
  return catalog ? stockLocations(catalog) : [{ id: mainLocationId, name: translate("Main stock") }];
}

/** Only then do forms offer locations and send them. */
export function hasManyLocations(): boolean {
  return stockLocationsOrMain().length > 1;
}

export function locName(id: string): string {
  return stockLocationsOrMain().find((location) => location.id === id)?.name ?? id;
}

/** A setting may name a location that has since been deleted. */
export function knownLocation(id: string | undefined): string | undefined {
  return stockLocationsOrMain().find((location) => location.id === id)?.id;
}

/** Where head office has put the item, if it has. */
export function assignedLocation(code: string): string | undefined {
  return ownEntry(agentStore.catalog?.inventory?.item_locations, code);
}

const rowsByCode = cachedPer((rows: readonly StockRow[]) => indexBy(rows, ({ code }) => code));

export function stockRowOf(code: string): StockRow | undefined {
  const rows = agentStore.state?.stock?.rows;
  return rows && rowsByCode(rows).get(code);
}

export function onHandAt(code: string, location: string): number {
  return rowOnHandAt(stockRowOf(code), location);
}

/** Beside a quantity that is taken from there, or else from the item's usual place: a slip in the unit shows. */
export function onHandText(code: string, location = defaultStockLocation(requireCatalog(), code)): string {
  return translate("{locName} has {amount}", {
    locName: locName(location),
    amount: qtyWithUnit(onHandAt(code, location), ingredientByCode(code)),
  });
}

/** Those that are at home there, have a par there, or happen to lie there. */
export function itemsAtLocation(location: string, items: readonly StockItem[]): StockItem[] {
  const inventory = agentStore.catalog?.inventory;
  const pars = ownEntry(inventory?.loc_par, location);
  const homeOf = ({ code, batch }: StockItem) =>
    [assignedLocation(code), batch?.location, inventory?.receive_location].find(knownLocation) ??
    mainLocationId;
  return items.filter(
    (item) =>
      homeOf(item) === location ||
      ownEntry(pars, item.code) !== undefined ||
      Math.abs(onHandAt(item.code, location)) > dust,
  );
}
