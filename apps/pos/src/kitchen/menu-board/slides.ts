// The slides of a menu board, from head office's plan or, when that gives none, from the whole menu.
import {
  type BoardBlock,
  type BoardPlan,
  type Catalog,
  catalogIndex,
  type Deal,
  dealRunsAt,
  inDaypart,
  type MenuSection,
  menuSections,
  type Product,
  pageSections,
  slotProducts,
} from "#core";

export type MediaBlock = Extract<BoardBlock, { kind: "media" }>;

export interface GridSlide {
  kind: "grid";
  /**
   * Says which slide this is across rebuilds: while it stays the same, the show keeps what is
   * drawn and updates it.
   */
  key: string;
  title: string;
  color?: string;
  category: string;
  items: Product[];
  /**
   * True when any listed dish of the category has an image, not just one on this page, so that all
   * its pages share one grid.
   */
  photos: boolean;
  /** These three only on the pages of a category with headings. */
  sections?: MenuSection[];
  cols?: number;
  rows?: number;
}

export type BoardSlide =
  | GridSlide
  | { kind: "hero"; key: string; deal: Deal }
  | { kind: "promo"; key: string; title: string; body?: string }
  | { kind: "media"; key: string; block: MediaBlock }
  | { kind: "orders"; key: string; dwell_s?: number }
  | { kind: "tips"; key: string };

export interface SlideSource {
  catalog: Catalog;
  plan?: BoardPlan;
  /** As `currentDeals` gives them. */
  deals: readonly Deal[];
  daypart?: string;
  portrait: boolean;
  /** With it, what cannot be sold now is left out and not marked. */
  onlyAvailable?: (sku: string) => boolean;
  /** Limits the default menu. */
  categories?: readonly string[];
}

/** Those that a guest can have now: each slot must still have something to choose from. */
export function currentDeals(
  catalog: Catalog,
  plan: BoardPlan | undefined,
  instant: number,
  available: (sku: string) => boolean,
): Deal[] {
  // A plan that names no deal allows all of them; one that names any limits the board to those.
  const named = (plan?.blocks ?? []).flatMap((block) => (block.kind === "deal" ? block.deal : []));
  // The result keeps the catalogue's order, not the plan's. A deal without slots passes the last
  // check, because `every` holds on an empty list.
  return (catalog.deals ?? []).filter(
    (deal) =>
      (named.length === 0 || named.includes(deal.id)) &&
      dealRunsAt(deal, instant) &&
      deal.slots.every((slot) => slotProducts(catalog, slot).some(({ sku }) => available(sku))),
  );
}

export function sidePromotions(plan: BoardPlan | undefined): { title: string; body?: string }[] {
  // With the promo template, promotions are slides of their own in blockSlides, so nothing stands
  // at the side.
  if (!plan || plan.template === "promo") return [];
  return plan.blocks.flatMap((block) => {
    if (block.kind === "promo") return { title: block.promo.title, body: block.promo.body };
    return block.kind === "text" ? { title: block.text } : [];
  });
}

export function boardSlides(source: SlideSource): BoardSlide[] {
  // Slides keep the order of the plan's blocks. A plan can have blocks and still give none, such
  // as a category outside its daypart, and then the default menu keeps the board from staying
  // empty.
  const planned = (source.plan?.blocks ?? []).flatMap((block) => blockSlides(source, block));
  return planned.length > 0 ? planned : defaultMenu(source);
}

/**
 * One block can give several slides, as a long category does, or none.
 */
function blockSlides(source: SlideSource, block: BoardBlock): BoardSlide[] {
  switch (block.kind) {
    case "category":
      return categorySlides(source, block.category, source.plan?.subcat_headings);
    case "deal":
      // Searches the deals already narrowed to those on offer, so a planned deal outside its hours
      // gives no slide.
      return heroSlides(source.deals.filter(({ id }) => id === block.deal));
    case "promo": {
      const { id, title, body } = block.promo;
      return source.plan?.template === "promo" ? [{ kind: "promo", key: `promo:${id}`, title, body }] : [];
    }
    case "media":
      return [{ kind: "media", key: `media:${block.region}`, block }];
    case "orders":
      return [{ kind: "orders", key: `orders:${block.region}`, dwell_s: block.dwell_s }];
    case "tips":
      return [{ kind: "tips", key: `tips:${block.region}` }];
    case "text":
      return [];
  }
}

function heroSlides(deals: readonly Deal[]): BoardSlide[] {
  return deals.filter(({ image }) => image).map((deal) => ({ kind: "hero", key: `deal:${deal.id}`, deal }));
}

/** A deal follows every second page. */
function defaultMenu(source: SlideSource): BoardSlide[] {
  // A missing or empty list of categories means the whole menu, in catalogue order.
  const pages = source.catalog.categories
    .filter(({ id }) => !source.categories?.length || source.categories.includes(id))
    .flatMap(({ id }) => categorySlides(source, id));
  const heroes = heroSlides(source.deals);
  // A lone page has no second one for a deal to follow, so all heroes come after it.
  if (pages.length < 2) return [...pages, ...heroes];
  return pages.flatMap((page, place) => {
    // Places 1, 3 and 5 take heroes 0, 1 and, when there are two, 0 again. Without heroes the
    // remainder is NaN, the lookup gives undefined and the page stands alone. Four pages have room
    // for two heroes; a third is not shown.
    const hero = place % 2 === 1 && heroes[((place - 1) / 2) % heroes.length];
    return hero ? [page, hero] : [page];
  });
}

/**
 * Nine dishes to a page without photos, six with them; a portrait screen only swaps columns and
 * rows.
 */
export function pageGrid(photos: boolean, portrait: boolean): { cols: number; rows: number } {
  if (!photos) return { cols: 3, rows: 3 };
  return portrait ? { cols: 2, rows: 3 } : { cols: 3, rows: 2 };
}

/**
 * Filters the dishes, picks one grid for the whole category and cuts the sections into pages of
 * that size. A category the catalogue does not know gives no pages.
 */
export function categorySlides(source: SlideSource, category: string, withHeadings = false): GridSlide[] {
  const { catalog, daypart, onlyAvailable } = source;
  const found = catalogIndex(catalog).categories.get(category);
  if (!found) return [];
  const isListed = (product: Product) =>
    !product.board_hidden && inDaypart(product, daypart) && (onlyAvailable?.(product.sku) ?? true);
  const sections = menuSections(catalog, category, isListed, withHeadings);
  const photos = sections.some(({ items }) => items.some(({ image }) => image));
  // Asks whether a heading really came out, not whether one was wanted; this decides the form of
  // the key and whether the page carries its sections.
  const headed = sections.some(({ heading }) => heading);
  const { cols, rows } = pageGrid(photos, source.portrait);

  // Plain pages are keyed by the place of their first dish, so 14 dishes at nine a page give ":0"
  // and ":9". Under headings a page may end before it is full, so those pages are just numbered,
  // ":s0" and ":s1".
  return pageSections(sections, cols, rows).map((page, number) => ({
    kind: "grid",
    key: headed ? `${category}:s${number}` : `${category}:${number * cols * rows}`,
    title: found.name,
    color: found.color,
    category,
    items: page.flatMap(({ items }) => items),
    photos,
    ...(headed && { sections: page, cols, rows }),
  }));
}

/** A heading is as high as it needs; the rows of dishes share the rest, and so do those left empty. */
export function gridRows(sections: readonly MenuSection[], cols: number, rows: number): string {
  // The bound at 0 matters when the sections already fill more rows than the grid has: an array
  // cannot be made with a negative length.
  const equal = (count: number) => Array<string>(Math.max(0, count)).fill("minmax(0, 1fr)");
  // Each section starts on a row of its own, so its rows are rounded up: five dishes in three
  // columns take two.
  const used = sections.flatMap(({ heading, items }) => [
    ...(heading ? ["auto"] : []),
    ...equal(Math.ceil(items.length / cols)),
  ]);
  // Heading tracks do not count as used rows. Two headed sections of one row each in a grid of
  // three give auto, row, auto, row and one more row to fill up.
  return [...used, ...equal(rows - used.filter((track) => track !== "auto").length)].join(" ");
}
