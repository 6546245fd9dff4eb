// How the menu is cut up: categories and their subcategories, what each one holds, and how many tiles make a page.
import {
  type Catalog,
  type Category,
  cachedPer,
  catalogIndex,
  groupBy,
  type Product,
  translate,
} from "#core";

export const dealsCategory: Category = {
  id: "deals",
  get name() {
    return translate("Deals");
  },
  color: "cat-5",
};

interface CategoryTree {
  top: readonly Category[];
  byParent: ReadonlyMap<string | undefined, readonly Category[]>;
}

export const categoryTree = cachedPer((catalog: Catalog): CategoryTree => {
  const { categories } = catalogIndex(catalog);
  return {
    top: [dealsCategory, ...catalog.categories.filter(({ parent }) => !parent || !categories.has(parent))],
    byParent: groupBy(catalog.categories, ({ parent }) => parent),
  };
});

/** The chosen category while the catalogue has it, else the first. */
export function shownCategory(catalog: Catalog, chosenId: string | undefined): Category {
  if (chosenId === dealsCategory.id) return dealsCategory;
  return catalogIndex(catalog).categories.get(chosenId ?? "") ?? catalog.categories[0] ?? dealsCategory;
}

/** The category of the rail whose subcategories are shown. */
export function openGroup(catalog: Catalog, { id, parent }: Category): string {
  return parent && catalogIndex(catalog).categories.has(parent) ? parent : id;
}

/** With those of its subcategories, in the catalogue's order. */
export function categoryProducts(catalog: Catalog, id: string): Product[] {
  const { categories } = catalogIndex(catalog);
  return catalog.products.filter(
    ({ category }) => category === id || categories.get(category)?.parent === id,
  );
}

export function categoryColour(category: Category | undefined): string {
  return category?.color ?? "cat-8";
}

export function categoryLayout({ hq }: Catalog): string | undefined {
  return hq?.cat_layout ?? (hq?.cat_two_col ? "left2" : undefined);
}

export interface GridShape {
  phone: boolean;
  narrow: boolean;
  compact: boolean;
  layout: string | undefined;
}

export interface GridRoom {
  /** With its pager, in pixels. */
  height: number;
  /** Between two tiles. */
  space: number;
}

export interface TilePage<T> {
  items: readonly T[];
  /** In pixels. On phones, where one page holds everything, it is the least. */
  rowHeight: number;
}

const compactRowPx = 84;
const phoneRowPx = 124;
const usualRows = 3;
/** As high as in menu.css. */
const pagerPx = 52;

export function tileCols({ phone, narrow, compact, layout }: GridShape): number {
  if (phone) return compact ? 3 : 2;
  if (narrow) return compact ? 4 : 3;
  if (!compact) return 4;
  return layout === "left2" ? 5 : 6;
}

/** Three rows a page, or as many small ones as fit; fewer where a tile must be higher to be read. */
export function tilePages<T>(
  items: readonly T[],
  shape: GridShape,
  { height, space }: GridRoom,
  leastHeight: (item: T) => number,
): TilePage<T>[] {
  const { phone, compact } = shape;
  if (phone) return [{ items, rowHeight: compact ? compactRowPx : phoneRowPx }];

  function cut(pageHeight: number): TilePage<T>[] {
    const heightOf = (rows: number) => (pageHeight + space) / rows - space;
    const smallRows = Math.max(1, Math.floor((pageHeight + space) / (compactRowPx + space)));
    const pages: TilePage<T>[] = [];
    let rest = items;
    do {
      let tileRows = compact ? smallRows : usualRows;
      const tilePageSize = () => tileRows * tileCols(shape);
      const held = () => rest.slice(0, tilePageSize());
      const least = () => Math.max(compact ? compactRowPx : 0, ...held().map(leastHeight));
      while (tileRows > 1 && least() > heightOf(tileRows)) tileRows--;
      pages.push({ items: held(), rowHeight: compact ? least() : heightOf(tileRows) });
      rest = rest.slice(held().length);
    } while (rest.length > 0);
    return pages;
  }
  const pages = cut(height);
  return pages.length > 1 ? cut(height - pagerPx) : pages;
}
