// The menu: the rail of categories and one page of the chosen one's tiles.
import {
  batch,
  createComputed,
  createEffect,
  createMemo,
  createSignal,
  For,
  Index,
  on,
  Show,
} from "solid-js";
import { clamp, type Deal, type Product, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { compactTill } from "#frame/page/compact-till.ts";
import { Button } from "#ui/button.tsx";
import { createElementSize, narrowTill, phoneTill } from "#ui/viewport.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { CategoryRail } from "./category-rail.tsx";
import {
  categoryLayout,
  categoryProducts,
  dealsCategory,
  type GridShape,
  shownCategory,
  tileCols,
  tilePages,
} from "./menu-layout.ts";
import { watchPageSwipes } from "./page-swipe.ts";
import { type GridLook, gridLook, leastTileHeight, nameSize, tileRoom } from "./tile-fit.ts";
import { DealTile, ProductTile } from "./tiles.tsx";
import { createTillPricing } from "./till-pricing.ts";
import "./menu.css";

/** Where the cashier is in the menu. The screen keeps it, so that it outlasts a look at the floor plan. */
export function createMenuPlace() {
  // Undefined until the first choice, which shownCategory answers with the first category. It also
  // does so when a new catalogue no longer has the chosen id.
  const [categoryId, setCategoryId] = createSignal<string>();
  // Counts from 0.
  const [page, setPage] = createSignal(0);
  return {
    category: createMemo(() => shownCategory(requireCatalog(), categoryId())),
    page,
    setPage,
    // Both change in one update; otherwise the new category would first be worked out with the
    // page number of the old one.
    choose: (id: string) =>
      batch(() => {
        setCategoryId(id);
        setPage(0);
      }),
  };
}

/**
 * The measured grid gives look; look, shape and items give pages; and the page number from place
 * picks the one that is drawn. A change in size, catalogue or category therefore cuts the pages
 * anew, after which the page number is brought back into range.
 */
export function Menu(props: { place: ReturnType<typeof createMenuPlace>; sheets: Sheets }) {
  const { category, page, setPage, choose } = props.place;
  const pricing = createTillPricing();
  const size = createElementSize();
  const [look, setLook] = createSignal<GridLook>();
  const shape = createMemo(
    (): GridShape => ({
      phone: phoneTill(),
      narrow: narrowTill(),
      compact: compactTill(),
      layout: categoryLayout(requireCatalog()),
    }),
  );
  // Comparing by identity works because shownCategory returns the dealsCategory object itself.
  const items = createMemo((): readonly (Product | Deal)[] =>
    category() === dealsCategory
      ? (requireCatalog().deals ?? [])
      : categoryProducts(requireCatalog(), category().id),
  );
  /** None until the grid is measured, which is before anybody sees it. */
  const pages = createMemo(() => {
    const grid = look();
    if (!grid) return [];
    const roomAt = (rowHeight: number) => tileRoom(grid, shape(), rowHeight);
    // The least heights are needed before any row height is known, so they are worked out from the
    // room at a row height of 0.
    const anyHeight = roomAt(0);
    const leastHeight = ({ name }: Product | Deal) => leastTileHeight(name, anyHeight);
    return tilePages(items(), shape(), grid, leastHeight).map((held) => {
      // Now that tilePages has settled the row height, the real room follows, with one name size
      // worked out from all the names on the page.
      const room = roomAt(held.rowHeight);
      const names = held.items.map(({ name }) => name);
      return { ...held, room: { ...room, name: nameSize(names, room) } };
    });
  });
  // Stops at the ends: on the last of 3 pages, number 2, a further turn(1) stays at 2.
  const turn = (by: number) => void setPage((from) => clamp(from + by, 0, pages().length - 1));
  // Turning by 0 only clamps: if page 4 is shown and the new cut has 3 pages, it moves to 2. A
  // computed does this before the effects run. Before the first measurement there are no pages,
  // and clamping would have -1 as its upper bound.
  createComputed(on(pages, ({ length }) => length > 0 && turn(0)));

  // Runs once, when the grid element is made; the effects set up here then follow later changes.
  function attach(grid: HTMLElement): void {
    // Again with each catalogue, which may bring another font.
    createEffect(
      on([size.height, size.width, shape, requireCatalog], ([height, width]) => {
        // A size of 0 means that the grid is not laid out, so the last good look is kept. The size
        // is that of .menu-page, pager included, which is why tilePages takes the pager off
        // itself.
        if (width && height) setLook(gridLook(grid, width, height));
      }),
    );
    watchPageSwipes(grid, () => pages().length > 1, turn);
    // A new category starts at its top, which matters on phones, where one page holds all its
    // tiles. Deferred, since a new grid is at the top already.
    createEffect(on(category, () => grid.scrollTo(0, 0), { defer: true }));
  }

  return (
    <div
      class="menu"
      data-layout={categoryLayout(requireCatalog())}
      data-size={requireCatalog().hq?.cat_size}
    >
      <CategoryRail selected={category()} onChoose={choose} />
      <div ref={size.ref} class="menu-page">
        <div
          ref={attach}
          class="tiles"
          classList={{ compact: compactTill() }}
          style={{ "--columns": tileCols(shape()), "--row": `${pages()[page()]?.rowHeight}px` }}
        >
          <Show when={pages()[page()]}>
            {(shown) => (
              <For each={shown().items}>
                {(item) =>
                  "sku" in item ? (
                    <ProductTile
                      product={item}
                      pricing={pricing()}
                      room={shown().room}
                      sheets={props.sheets}
                    />
                  ) : (
                    <DealTile deal={item} room={shown().room} sheets={props.sheets} />
                  )
                }
              </For>
            )}
          </Show>
        </div>
        <Show when={pages().length > 1}>
          <Pager page={page()} count={pages().length} onTurn={turn} />
        </Show>
      </div>
    </div>
  );
}

/**
 * The array only supplies a length: its entries are all undefined, so the marks go by position
 * through Index. The caller keeps the page number and clamps it; the buttons merely rest at the
 * first and last page.
 */
function Pager(props: { page: number; count: number; onTurn: (by: number) => void }) {
  return (
    <div class="pager">
      <Button size="small" disabled={props.page === 0} onPress={() => props.onTurn(-1)}>
        {translate("‹ Previous")}
      </Button>
      <span class="pages">
        <Index each={Array.from({ length: props.count })}>
          {(_, page) => <i classList={{ on: page === props.page }} />}
        </Index>
      </span>
      <Button size="small" disabled={props.page === props.count - 1} onPress={() => props.onTurn(1)}>
        {translate("Next ›")}
      </Button>
    </div>
  );
}
