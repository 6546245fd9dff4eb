// One slide on the board's stage, by its kind.
import { createSignal, Match, Show, Switch } from "solid-js";
import type { BoardPlan, Deal, MediaFit } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { createTimer } from "#ui/timer.ts";
import { TipPlayer } from "#ui/tips/tip-player.tsx";
import { OrderReadyBoard } from "../board/order-ready-board.tsx";
import { mediaCache } from "../signage/media-cache.ts";
import { MediaView } from "../signage/media-view.tsx";
import { Picture } from "../signage/picture.tsx";
import { shrinkToFit } from "../signage/shrink-to-fit.ts";
import { MenuPage } from "./menu-page.tsx";
import { formatPriceShort } from "./prices.ts";
import styles from "./slide-view.module.css";
import type { BoardSlide, MediaBlock } from "./slides.ts";

interface Ending {
  /** It lies under the next slide while that fades in, and its events no longer count. */
  leaving: boolean;
  /**
   * The slide has played to its end. The show then raises its take, which gives even a lone slide
   * a new key and so a fresh start.
   */
  onEnded(): void;
  /**
   * The slide cannot be played. The show moves on at once, but pauses first when as many failures
   * in a row have come as there are slides.
   */
  onFailed(): void;
}

export interface SlideViewProps extends Ending {
  slide: BoardSlide;
  plan: BoardPlan | undefined;
  portrait: boolean;
  brandColour: string | undefined;
  available(sku: string): boolean;
}

/** How long guests look at the brand's name while a file is still on its way. */
const downloadPatienceMs = 2000;

/**
 * Picks the view by the slide's kind. Only media and tips report back from here; grids, heroes,
 * promotions and the order-ready board stay until the show's dwell timer moves on. The function
 * children get accessors, so a slide whose data changes under the same key is updated in place and
 * not built again.
 */
export function SlideView(props: SlideViewProps) {
  return (
    <Switch>
      <Match when={props.slide.kind === "grid" && props.slide}>
        {(slide) => <MenuPage slide={slide()} portrait={props.portrait} available={props.available} />}
      </Match>
      <Match when={props.slide.kind === "hero" && props.slide.deal}>{(deal) => <Hero deal={deal()} />}</Match>
      <Match when={props.slide.kind === "promo" && props.slide}>
        {(promo) => (
          <div class={styles.poster} ref={shrinkToFit}>
            <h2 dir="auto">{promo().title}</h2>
            <Show when={promo().body}>
              <p dir="auto">{promo().body}</p>
            </Show>
          </div>
        )}
      </Match>
      <Match when={props.slide.kind === "media" && props.slide.block}>
        {(block) => <MediaSlide {...props} block={block()} fit={props.plan?.fit} />}
      </Match>
      <Match when={props.slide.kind === "orders"}>
        <div class={styles.orders}>
          <OrderReadyBoard opts={props.plan?.pickup ?? {}} brand={props.brandColour} slide />
        </div>
      </Match>
      <Match when={props.slide.kind === "tips"}>
        <TipPlayer
          class={styles.tips}
          tips={agentStore.catalog?.hq?.training?.tips ?? []}
          onEnded={props.onEnded}
        />
      </Match>
    </Switch>
  );
}

/**
 * Without a description, or with an empty one, the names of the slots stand in: "Burger" and
 * "Drink" read "Burger + Drink".
 */
function Hero(props: { deal: Deal }) {
  return (
    <div class={styles.hero}>
      <Picture src={props.deal.image} />
      <div class={styles.words} ref={shrinkToFit}>
        <h2>
          <bdi>{props.deal.name}</bdi>
        </h2>
        <p>
          <bdi>{props.deal.desc || props.deal.slots.map(({ name }) => name).join(" + ")}</bdi>
        </p>
        <b class="num">{formatPriceShort(props.deal.price)}</b>
      </div>
    </div>
  );
}

/**
 * Starts as "loading" and becomes "shown" or "failed" by what MediaView reports, or "failed" when
 * patience runs out first. While it is leaving, its end and its failure are kept from the show,
 * which by then has moved on to the next slide.
 */
function MediaSlide(props: Ending & { block: MediaBlock; fit: MediaFit | undefined }) {
  const [state, setState] = createSignal<"loading" | "shown" | "failed">("loading");

  function fail(): void {
    // Both the patience timer and MediaView's error can lead here. A second call for the same
    // failure would count twice and move the show on by two slides.
    if (state() === "failed") return;
    setState("failed");
    // Passed on from a leaving slide, the failure would cut short the one that has just come.
    if (!props.leaving) props.onFailed();
  }
  // The download goes on, and the slide has its turn once the file is here.
  createTimer().after(downloadPatienceMs, () => {
    // A file already in the cache is given more time, since only its display is still pending; if
    // it turns out to be unplayable, onError reports that.
    if (state() === "loading" && !mediaCache.cachedMediaUrl(props.block.src)) fail();
  });

  // The brand's name stands in while loading and after a failure, but not on a leaving slide,
  // where it would show beneath the one fading in. Sound stops as soon as the slide is leaving, so
  // two videos are not heard together.
  return (
    <div class={styles.media} data-state={state()}>
      <Show when={state() !== "shown" && !props.leaving}>
        <p>{agentStore.catalog?.brand}</p>
      </Show>
      <MediaView
        src={props.block.src}
        fit={props.fit}
        loop={props.block.loop}
        sound={props.block.sound && !props.leaving}
        onShown={() => setState("shown")}
        onEnded={() => props.leaving || props.onEnded()}
        onError={fail}
      />
    </div>
  );
}
