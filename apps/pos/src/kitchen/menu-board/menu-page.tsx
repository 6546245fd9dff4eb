// One page of a category: its dishes with their prices, as text or beside their photos.
import { createMemo, For, Index, Show } from "solid-js";
import { type MenuSection, type Product, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Picture } from "../signage/picture.tsx";
import { shrinkToFit } from "../signage/shrink-to-fit.ts";
import { syncedMinute } from "../signage/synced-clock.ts";
import styles from "./menu-page.module.css";
import { boardPrices, formatPriceShort, sizeMarks } from "./prices.ts";
import { type GridSlide, gridRows, pageGrid } from "./slides.ts";

export interface MenuPageProps {
  /**
   * Its own title, colour and photo setting apply to the whole page, also where it is split into
   * sections.
   */
  slide: GridSlide;
  portrait: boolean;
  /**
   * Asked while a tile renders, so a dish that sells out changes its tile in place.
   */
  available(sku: string): boolean;
}

/**
 * Lays out one slide as a single grid that its sections share, so dishes line up in the same
 * columns under every heading.
 */
export function MenuPage(props: MenuPageProps) {
  // A slide without sections serves as its own single section, so the grid and the markup have one
  // shape to handle.
  const sections = (): MenuSection[] => props.slide.sections ?? [props.slide];
  function template() {
    const { cols, rows } = pageGrid(props.slide.photos, props.portrait);
    // Rows stand before the slash and columns after it. The row part depends on the sections,
    // whose headings take space too. The minimum of 0 lets a column be narrower than its content;
    // otherwise one long name would widen its column at the others' cost.
    return `${gridRows(sections(), cols, rows)} / repeat(${cols}, minmax(0, 1fr))`;
  }
  // Both kinds of tile read the sold-out state inside the markup, where Solid follows it.
  const tile = (product: Product) => (
    <Show
      when={props.slide.photos}
      fallback={<BoardItemTile product={product} soldOut={!props.available(product.sku)} />}
    >
      <PhotoTile product={product} soldOut={!props.available(product.sku)} />
    </Show>
  );

  // Sections are matched by place and dishes by identity: a slide without sections yields a new
  // array at each reading, and matching by place keeps its elements.
  return (
    <section class={styles.page} style={categoryColours(props.slide.color)}>
      <div class={styles.title} ref={shrinkToFit}>
        <h2>{props.slide.title}</h2>
      </div>
      <div class={props.slide.photos ? styles.photos : styles.texts} style={{ "grid-template": template() }}>
        <Index each={sections()}>
          {(section) => (
            <>
              <Show when={section().heading}>
                <h3 class={styles.heading}>{section().heading}</h3>
              </Show>
              <For each={section().items}>{tile}</For>
            </>
          )}
        </Index>
      </div>
    </section>
  );
}

/** `name` is that of one of the theme's colour variables. */
function categoryColours(name = "cat-8") {
  // Escaped, as the name becomes part of a CSS variable's name. "cat-8" gives --cat-8 and
  // --cat-8-soft, and where the theme lacks one, the ink or the flat colour stands in.
  const variable = `--${CSS.escape(name)}`;
  return { "--cat": `var(${variable}, var(--ink))`, "--cat-soft": `var(${variable}-soft, var(--flat))` };
}

interface TileProps {
  product: Product;
  soldOut: boolean;
}

/** Such a picture may be transparent round the dish, and is shown whole. */
const isPngOrWebp = (address = "") => /^[^?]*\.(png|webp)(\?|$)/i.test(address);

/**
 * The tile as a whole is shrunk to fit. A sold-out dish shows that in place of its prices, and
 * sizes are cut to their initials where these differ.
 */
function BoardItemTile(props: TileProps) {
  return (
    <article class={styles.dish} data-sold-out={props.soldOut ? "" : undefined} ref={shrinkToFit}>
      <NameAndDescription product={props.product} />
      <Show when={!props.soldOut} fallback={<b class={styles.soldOut}>{translate("Sold out")}</b>}>
        <Prices product={props.product} labels={sizeMarks} />
      </Show>
    </article>
  );
}

/**
 * Only the words are shrunk to fit, so a long description leaves the picture as it is. Without a
 * picture the name's first letter stands in, taken by code point so that a character of two units
 * is not split. Sizes keep their full names here.
 */
function PhotoTile(props: TileProps) {
  return (
    <article class={styles.dish} data-sold-out={props.soldOut ? "" : undefined}>
      <div class={styles.picture}>
        <Picture
          class={isPngOrWebp(props.product.image) ? styles.cutOut : styles.photo}
          src={props.product.image}
          fallback={<span class={styles.letter}>{[...props.product.name.trim()][0]}</span>}
        />
        <Show when={props.soldOut}>
          <b class={styles.soldOut}>{translate("Sold out")}</b>
        </Show>
      </div>
      <div class={styles.words}>
        <div ref={shrinkToFit}>
          <NameAndDescription product={props.product} />
          <Show when={!props.soldOut}>
            <Prices product={props.product} labels={(names) => names} />
          </Show>
        </div>
      </div>
    </article>
  );
}

/**
 * Each text is isolated in its direction, so a name written from right to left does not reorder
 * what stands beside it.
 */
function NameAndDescription(props: { product: Product }) {
  return (
    <>
      <h4>
        <bdi>{props.product.name}</bdi>
      </h4>
      <Show when={props.product.desc}>
        <p>
          <bdi>{props.product.desc}</bdi>
        </p>
      </Show>
    </>
  );
}

/**
 * The labels are made from all sizes at once, since whether initials suffice depends on the whole
 * set.
 */
function Prices(props: { product: Product; labels(sizes: readonly string[]): readonly string[] }) {
  // Worked out again when the minute turns, so a price list that starts or ends shows on a page
  // that stays up.
  const prices = createMemo(() => boardPrices(requireCatalog(), props.product, syncedMinute()));
  // Labels are matched to prices by place. That holds because a dish has either one price without
  // a label or a size's name at each, so dropping missing labels shifts none.
  const labels = () => props.labels(prices().flatMap(({ label }) => label ?? []));
  return (
    <ul class={styles.prices}>
      <Index each={prices()}>
        {(price, place) => (
          <li>
            <Show when={labels()[place]}>{(label) => <small>{label()}</small>}</Show>{" "}
            <bdi>{formatPriceShort(price().amount)}</bdi>
          </li>
        )}
      </Index>
    </ul>
  );
}
