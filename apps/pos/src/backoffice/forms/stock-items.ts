// The store's stock items as the forms name them, read from the live catalogue.
import { catalogIndex, formatQuantity, portionsOf, type StockItem } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";

export function ingredientByCode(code: string): StockItem | undefined {
  const { catalog } = agentStore;
  return catalog ? catalogIndex(catalog).stockItems.get(code) : undefined;
}

/** Its code, once head office has deleted it. */
export function itemName(code: string): string {
  return ingredientByCode(code)?.name || code;
}

function ingredients(): readonly StockItem[] {
  return agentStore.catalog?.ingredients ?? [];
}

export function stockedItems(): StockItem[] {
  return ingredients().filter((item) => !item.not_stocked);
}

export function batchItems(): StockItem[] {
  return ingredients().filter(({ batch }) => batch && batch.yield > 0 && batch.uses.length > 0);
}

export function portionItems(): StockItem[] {
  return ingredients().filter(({ code }) => portionsOf(requireCatalog(), code));
}

/** "?" stands for a quantity that could not be read. */
export function qtyWithUnit(qty: number, item?: Pick<StockItem, "unit">): string {
  return Number.isNaN(qty) ? "?" : formatQuantity(qty, item?.unit || "ea");
}
