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
  /** Of the grid, in pixels; 0 until it is measured. */
  height: number;
}

const compactRowPx = 92;
const compactGapPx = 8;
const unmeasuredRows = 5;
const wholeCategory = 10_000;

export function tileCols({ phone, narrow, compact, layout }: GridShape): number {
  if (phone) return compact ? 3 : 2;
  if (narrow) return compact ? 4 : 3;
  if (!compact) return 4;
  return layout === "left2" ? 5 : 6;
}

function tileRows({ compact, height }: GridShape): number {
  if (!compact) return 3;
  return height ? Math.max(1, Math.floor((height + compactGapPx) / compactRowPx)) : unmeasuredRows;
}

export function tilePageSize(shape: GridShape): number {
  return shape.phone ? wholeCategory : tileCols(shape) * tileRows(shape);
}
