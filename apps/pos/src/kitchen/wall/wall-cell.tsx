// What one screen of a wall shows by itself: a picture, a price, a category, the brand, or darkness.
import { For, Match, Show, Switch } from "solid-js";
import { type Catalog, catalogIndex, type MediaFit, type Product, type SceneCell, translate } from "#core";
import { MediaView } from "../signage/media-view.tsx";
import { Picture } from "../signage/picture.tsx";
import { shrinkToFit } from "../signage/shrink-to-fit.ts";
import styles from "./wall.module.css";

/**
 * Handed down whole from the wall to the smallest line of text. The cells read the catalog, the
 * prices, the logo and the brand; tz and daypart only serve to choose which scenes are active.
 */
export interface WallContext {
  catalog: Catalog;
  tz: string | undefined;
  daypart: string | undefined;
  available(sku: string): boolean;
  price(product: Product): string;
  logo: string | undefined;
  brand: string;
}

/**
 * The cell's own fit goes before the fit given here. startAt is the instant on the synced clock
 * from which the media count.
 */
export interface WallCellProps {
  cell: SceneCell | undefined;
  ctx: WallContext;
  fit?: MediaFit;
  startAt: number;
}

/**
 * Counted after hidden products are left out: a category of 12 with 5 hidden lists 7, not 3.
 */
const maxListed = 8;

/**
 * Undefined when the catalog has no product under the cell's sku. Priced then draws the name
 * alone, and a price cell draws nothing.
 */
export function productOfCell(cell: SceneCell | undefined, { catalog }: WallContext): Product | undefined {
  return catalogIndex(catalog).products.get(cell?.sku ?? "");
}

export function WallCell(props: WallCellProps) {
  // These stay functions so that Solid reads the props again at each use; a plain value would hold
  // on to the first cell.
  const kind = () => props.cell?.kind;
  const product = () => productOfCell(props.cell, props.ctx);
  // An empty caption counts as none, which is why this is || and not ??: the product's name then
  // takes its place.
  const name = () => props.cell?.caption || product()?.name;

  // Only the first match is drawn. A missing cell, an unknown kind and a price without its product
  // match nothing, which leaves the bare cell.
  return (
    <div class={styles.cell} data-kind={kind()}>
      <Switch>
        <Match when={kind() === "media"}>
          <Show when={props.cell?.src}>
            {(src) => (
              <MediaView src={src()} fit={props.cell?.fit ?? props.fit} loop startAt={props.startAt} />
            )}
          </Show>
          <Show when={name()}>
            <div class={styles.caption}>
              <div ref={shrinkToFit}>
                <Priced name={name()} product={product()} ctx={props.ctx} />
              </div>
            </div>
          </Show>
        </Match>
        <Match when={kind() === "price" && product()}>
          <div class={styles.price} ref={shrinkToFit}>
            <Priced name={name()} product={product()} ctx={props.ctx} />
          </div>
        </Match>
        <Match when={kind() === "category"}>
          <CategoryList id={props.cell?.category ?? ""} ctx={props.ctx} />
        </Match>
        <Match when={kind() === "brand"}>
          <Picture
            class={styles.logo}
            src={props.ctx.logo}
            alt={props.ctx.brand}
            fallback={<BrandName name={props.ctx.brand} />}
          />
        </Match>
      </Switch>
    </div>
  );
}

/**
 * Stands in for the logo in a brand cell, and for the whole picture on a screen that has no box or
 * no current scene.
 */
export function BrandName(props: { name: string }) {
  return (
    <div class={styles.brand} ref={shrinkToFit}>
      <h1>{props.name}</h1>
    </div>
  );
}

function CategoryList(props: { id: string; ctx: WallContext }) {
  // Filter before slice, or hidden products would use up places. The order is that of the catalog.
  const products = () =>
    props.ctx.catalog.products
      .filter(({ category, board_hidden }) => category === props.id && !board_hidden)
      .slice(0, maxListed);
  return (
    <div class={styles.list} ref={shrinkToFit}>
      <h2>{catalogIndex(props.ctx.catalog).categories.get(props.id)?.name}</h2>
      <For each={products()}>
        {(product) => <Priced name={product.name} product={product} ctx={props.ctx} />}
      </For>
    </div>
  );
}

/**
 * Works without a product too: a caption that belongs to none gets no price and is not marked as
 * sold out.
 */
export function Priced(props: { name: string | undefined; product: Product | undefined; ctx: WallContext }) {
  const soldOut = () => props.product !== undefined && !props.ctx.available(props.product.sku);
  return (
    <p data-sold-out={soldOut() ? "" : undefined}>
      <span dir="auto">{props.name}</span>
      <Show when={props.product}>
        {(product) => <b class="num">{soldOut() ? translate("Sold out") : props.ctx.price(product())}</b>}
      </Show>
    </p>
  );
}
