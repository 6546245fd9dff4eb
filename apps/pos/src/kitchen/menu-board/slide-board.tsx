// The board while it plays slides: header, stage, promotions at the side, deals at the foot.
import { createMemo, For, Index, Show } from "solid-js";
import { type BoardPlan, type Deal, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { branding } from "#frame/theme/branding.ts";
import { hhmm } from "#ui/clock.ts";
import { Keyed } from "#ui/keyed.tsx";
import { Picture } from "../signage/picture.tsx";
import { shrinkToFit } from "../signage/shrink-to-fit.ts";
import { syncedMinute, syncedNow, syncedSecond } from "../signage/synced-clock.ts";
import { isUpToDate } from "../signage/up-to-date.ts";
import { boardParameters } from "./parameters.ts";
import { formatPriceShort } from "./prices.ts";
import styles from "./slide-board.module.css";
import { createSlideShow } from "./slide-show.ts";
import { SlideView } from "./slide-view.tsx";
import { boardSlides, currentDeals, sidePromotions } from "./slides.ts";

export interface SlideBoardProps {
  /**
   * Undefined lets boardSlides build the default menu from the whole catalogue.
   */
  plan: BoardPlan | undefined;
  /**
   * An id, matched against the catalogue's dayparts for the name in the header, and the filter for
   * dishes on the slides.
   */
  daypart: string | undefined;
  portrait: boolean;
  brandColour: string | undefined;
  /**
   * Asked for the slots of each deal, for hiding what is sold out, and again by the slide that is
   * drawn.
   */
  available(sku: string): boolean;
}

const maxFooterDeals = 3;

/**
 * The data runs one way: the deals of this minute go into the slides, the slides into the slide
 * show, and the show says which slide is current and which lies under it. Back from the drawn
 * slide come only `ended` and `failed`, which make the show move on.
 */
export function SlideBoard(props: SlideBoardProps) {
  const deals = createMemo<Deal[]>((before) => {
    const { catalog } = agentStore;
    // Reading the minute clock here lets a deal come and go at its hours without a new catalogue.
    const current = catalog ? currentDeals(catalog, props.plan, syncedMinute(), props.available) : [];
    // currentDeals makes a new array on each run, and a memo compares by identity. Without this
    // step the slides would be built again each minute though no deal had changed.
    return keepUnchanged(before, current);
  });
  const slides = createMemo(() => {
    const { catalog } = agentStore;
    // With no slides the show has no current one, so the stage stays on its loading text.
    if (!catalog) return [];
    const { plan, daypart, portrait } = props;
    const { categories, hideSoldOut } = boardParameters;
    // Left undefined, sold-out dishes stay on the pages; the drawn slide still gets `available`
    // itself.
    const onlyAvailable = hideSoldOut ? props.available : undefined;
    return boardSlides({ catalog, plan, deals: deals(), daypart, portrait, onlyAvailable, categories });
  });
  // Slides and plan go in as accessors and are followed while the board runs; `rotate` is a plain
  // value, read once here.
  const show = createSlideShow(slides, () => props.plan, boardParameters.rotate);
  const promotions = createMemo(() => sidePromotions(props.plan));
  // Deals with an image are left to the hero slides. The foot takes the first three of the others
  // in catalogue order, and only beside a grid, so it is empty while a video or a hero plays.
  const footerDeals = createMemo(() =>
    (show.current()?.slide.kind === "grid" ? deals() : [])
      .filter(({ image }) => !image)
      .slice(0, maxFooterDeals),
  );

  // While one media slide fades in over another, two slides are drawn: the one under comes first
  // in the list, so the current one follows it in the document. At other times `under` is
  // undefined and flatMap drops it. Progress hangs on the turn object itself, so each new turn
  // builds it afresh.
  return (
    <div class={styles.board}>
      <Header daypart={props.daypart} />
      <div class={styles.stage} data-beside={promotions().length > 0 ? "" : undefined}>
        <Show when={show.current()} fallback={<p class={styles.loading}>{translate("Loading menu…")}</p>}>
          <Keyed each={[show.under(), show.current()].flatMap((showing) => showing ?? [])}>
            {(showing) => (
              <SlideView
                {...props}
                slide={showing().slide}
                leaving={showing().key !== show.current()?.key}
                onEnded={show.ended}
                onFailed={show.failed}
              />
            )}
          </Keyed>
        </Show>
      </div>
      <Show when={promotions().length > 0}>
        <ul class={styles.promotions}>
          <Index each={promotions()}>
            {(promotion) => (
              <li ref={shrinkToFit}>
                <h3 dir="auto">{promotion().title}</h3>
                <Show when={promotion().body}>
                  <p dir="auto">{promotion().body}</p>
                </Show>
              </li>
            )}
          </Index>
        </ul>
      </Show>
      <Show when={footerDeals().length > 0}>
        <ul class={styles.deals}>
          <For each={footerDeals()}>
            {(deal) => (
              <li ref={shrinkToFit}>
                <span>
                  <bdi>{deal.name}</bdi>
                </span>{" "}
                <b class="num">{formatPriceShort(deal.price)}</b>
              </li>
            )}
          </For>
        </ul>
      </Show>
      <Show when={show.current() && show.turn()} keyed>
        {(turn) => <Progress dwellMs={turn.dwellMs} />}
      </Show>
    </div>
  );
}

/** One step a second: an animation would have a television compose its whole screen all day. */
function Progress(props: { dwellMs: number }) {
  // Read once, when the component is made; the bar starts over only because a new turn makes a new
  // Progress.
  const began = syncedNow();
  // The second clock can still stand before `began`, which would give a negative share, and can
  // run past the dwell time; the bounds keep the scale from 0 to 1. With a dwell of 8000 ms, 2000
  // ms gives 0.25.
  const share = () => Math.max(0, Math.min(1, (syncedSecond() - began) / props.dwellMs));
  return <i class={styles.progress} style={{ transform: `scaleX(${share()})` }} />;
}

function Header(props: { daypart: string | undefined }) {
  // A function and not a value, so that the name follows the store when a catalogue arrives after
  // the header was drawn.
  const brand = () => agentStore.catalog?.brand;
  return (
    <header class={styles.head}>
      <Picture src={branding()?.logo} alt={brand()} fallback={<h1>{brand()}</h1>} />
      <span>{agentStore.catalog?.dayparts?.find(({ id }) => id === props.daypart)?.name}</span>
      <b>{hhmm(syncedSecond())}</b>
      <Show when={!isUpToDate()}>
        <i class="dot warn" role="img" title={translate("Showing the last menu received")} />
      </Show>
    </header>
  );
}
