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
  tilePageSize,
} from "./menu-layout.ts";
import { watchPageSwipes } from "./page-swipe.ts";
import { DealTile, ProductTile } from "./tiles.tsx";
import { createTillPricing } from "./till-pricing.ts";
import "./menu.css";

/** Where the cashier is in the menu. The screen keeps it, so that it outlasts a look at the floor plan. */
export function createMenuPlace() {
  const [categoryId, setCategoryId] = createSignal<string>();
  const [page, setPage] = createSignal(0);
  return {
    category: createMemo(() => shownCategory(requireCatalog(), categoryId())),
    page,
    setPage,
    choose: (id: string) =>
      batch(() => {
        setCategoryId(id);
        setPage(0);
      }),
  };
}

export function Menu(props: { place: ReturnType<typeof createMenuPlace>; sheets: Sheets }) {
  const { category, page, setPage, choose } = props.place;
  const pricing = createTillPricing();
  const size = createElementSize();
  const shape = (): GridShape => ({
    phone: phoneTill(),
    narrow: narrowTill(),
    compact: compactTill(),
    layout: categoryLayout(requireCatalog()),
    height: size.height(),
  });
  const items = createMemo((): readonly (Product | Deal)[] =>
    category() === dealsCategory
      ? (requireCatalog().deals ?? [])
      : categoryProducts(requireCatalog(), category().id),
  );
  const pageSize = createMemo(() => tilePageSize(shape()));
  const pageCount = () => Math.max(1, Math.ceil(items().length / pageSize()));
  const turn = (by: number) => void setPage((from) => clamp(from + by, 0, pageCount() - 1));
  createComputed(on(pageCount, () => turn(0)));

  function attach(grid: HTMLElement): void {
    size.ref(grid);
    watchPageSwipes(grid, () => pageCount() > 1, turn);
    createEffect(on(category, () => grid.scrollTo(0, 0), { defer: true }));
  }

  return (
    <div
      class="menu"
      data-layout={categoryLayout(requireCatalog())}
      data-size={requireCatalog().hq?.cat_size}
    >
      <CategoryRail selected={category()} onChoose={choose} />
      <div class="menu-page">
        <div
          ref={attach}
          class="tiles"
          classList={{ compact: compactTill() }}
          style={{ "--columns": tileCols(shape()) }}
        >
          <For each={items().slice(page() * pageSize(), (page() + 1) * pageSize())}>
            {(item) =>
              "sku" in item ? (
                <ProductTile product={item} pricing={pricing()} sheets={props.sheets} />
              ) : (
                <DealTile deal={item} sheets={props.sheets} />
              )
            }
          </For>
        </div>
        <Show when={pageCount() > 1}>
          <Pager page={page()} count={pageCount()} onTurn={turn} />
        </Show>
      </div>
    </div>
  );
}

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
