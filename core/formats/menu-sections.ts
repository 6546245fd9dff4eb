// A menu category cut into sections, and the sections into the pages of a menu board.
import type { Catalog, Product } from "../catalog/catalog.ts";
import { omitAbsent } from "../values/records.ts";

export interface MenuSection<Item = Product> {
  category: string;
  /** A child category's name; the category's own products have none. */
  heading?: string;
  items: Item[];
}

export function menuSections(
  catalog: Pick<Catalog, "categories" | "products">,
  category: string,
  filter: (product: Product) => boolean,
  withChildren = false,
): MenuSection[] {
  const section = (id: string, heading?: string): MenuSection =>
    omitAbsent({
      category: id,
      heading,
      items: catalog.products.filter((product) => product.category === id && filter(product)),
    });
  const children = withChildren
    ? catalog.categories.filter(({ id, parent }) => parent === category && id !== category)
    : [];
  return [section(category), ...children.map(({ id, name }) => section(id, name))].filter(
    ({ items }) => items.length > 0,
  );
}

/** Each page is a list of pieces of sections. A piece starts a new row; a section may run over pages. */
export function pageSections<Item>(
  sections: readonly MenuSection<Item>[],
  columns: number,
  rows: number,
): MenuSection<Item>[][] {
  const perRow = Math.max(1, columns);
  const pages: MenuSection<Item>[][] = [];
  let page: MenuSection<Item>[] = [];
  let rowsLeft = 0;
  for (const section of sections) {
    for (let placed = 0; placed < section.items.length; ) {
      if (rowsLeft <= 0) {
        page = [];
        pages.push(page);
        rowsLeft = Math.max(1, rows);
      }
      const items = section.items.slice(placed, placed + rowsLeft * perRow);
      page.push({ ...section, items });
      placed += items.length;
      rowsLeft -= Math.ceil(items.length / perRow);
    }
  }
  return pages;
}
