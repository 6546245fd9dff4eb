// The rows and par prompts of the stock view under one catalogue. Only those of items that changed are
// worked out again; the others, and a list in which nothing changed, keep their identity.
import type { Catalog } from "../../catalog/catalog.ts";
import type { CostBook } from "../movements/cost-book.ts";
import type { ItemStock, Shelf } from "../shelf/item-stock.ts";
import { parLevels, parPrompt } from "./par-prompts.ts";
import { stockRow } from "./stock-row.ts";
import type { ParPrompt, StockRow } from "./stock-view.ts";

interface Cell<T> {
  readonly stock: ItemStock;
  readonly derive: () => T | undefined;
  version?: number;
  value?: T;
}

/** A list with at most one entry for each cell. */
export class ItemList<T> {
  private list: T[] = [];
  private version: number | undefined;

  constructor(
    private readonly shelf: Shelf,
    private readonly cells: readonly Cell<T>[],
  ) {}

  current(): T[] {
    if (this.version === this.shelf.version) return this.list;
    this.version = this.shelf.version;
    const list: T[] = [];
    let changed = false;
    for (const cell of this.cells) {
      if (cell.version !== cell.stock.version) {
        const value = cell.derive();
        changed ||= value !== cell.value;
        cell.version = cell.stock.version;
        cell.value = value;
      }
      if (cell.value) list.push(cell.value);
    }
    if (changed) this.list = list;
    return this.list;
  }
}

export function rowList(catalog: Catalog, shelf: Shelf, costs: CostBook): ItemList<StockRow> {
  const cells = catalog.ingredients
    .filter((item) => !item.not_stocked)
    .map((item) => {
      const stock = shelf.item(item.code);
      return { stock, derive: () => stockRow(catalog, item, stock, costs.average(item.code)) };
    });
  return new ItemList(shelf, cells);
}

export function promptList(catalog: Catalog, shelf: Shelf): ItemList<ParPrompt> {
  const cells = parLevels(catalog).map((level) => {
    const stock = shelf.item(level.item.code);
    return { stock, derive: () => parPrompt(catalog, level, stock) };
  });
  return new ItemList(shelf, cells);
}
