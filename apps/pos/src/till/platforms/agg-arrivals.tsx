// Announces delivery platforms' orders that went to the kitchen without anybody here being asked.

import { createEffect, createSignal, For } from "solid-js";
import { dotted, isFinished, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { currentBusinessDay, dayOrders, orderById, practising } from "#frame/agent/agent-store.ts";
import { aggregatorNames } from "#frame/display/order-display.ts";
import { beep } from "#ui/audio.ts";
import { Button } from "#ui/button.tsx";
import { DottedText } from "#ui/dotted-text.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { createTimer } from "#ui/timer.ts";
import { type Arrival, createArrivalWatch } from "./arrivals.ts";
import { PlatformBadge } from "./platform-badge.tsx";

const arrivalBannerMs = 60_000;
/**
 * New arrivals go in front, so the cut drops the banners that have stood longest: with three shown
 * and two arriving, one of the three goes.
 */
const mostBanners = 4;

/**
 * An effect turns new arrivals into banners, and a banner leaves by its timer, by either of its
 * buttons or when its order is finished.
 */
export function AggArrivals(props: { onView: () => void }) {
  const [banners, setBanners] = createSignal<Arrival[]>([]);
  // Made once, outside the effect, because the watch keeps its mark between the calls.
  const newArrivals = createArrivalWatch();

  createEffect(() => {
    const day = currentBusinessDay();
    // A practice day must not replace the real day's mark.
    if (!day || practising()) return;
    // This call also moves the mark and stores it, so its answer must be used: asked again about
    // the same orders, the watch would return nothing.
    const arrived = newArrivals(day, dayOrders(), agentNow());
    if (arrived.length === 0) return;
    // One sound for the whole batch, however many orders came together.
    beep();
    setBanners((shown) => [...arrived, ...shown].slice(0, mostBanners));
  });

  function banner(arrival: Arrival) {
    const { source, number } = arrival;
    const platform = aggregatorNames[source];
    // Compares by identity, so removing a banner that has already gone changes nothing.
    const remove = () => setBanners((shown) => shown.filter((each) => each !== arrival));
    createTimer().after(arrivalBannerMs, remove);

    function view(): void {
      props.onView();
      remove();
    }

    return (
      <FloatingBanner
        place="corner"
        name={number === 0 ? platform : `${platform} #${number}`}
        urgency="awaited"
        role="alert"
        class={`arrival ch-edge-${source}`}
      >
        <p class="whole-lines">
          <PlatformBadge source={source} />
          <DottedText
            text={dotted(translate("{platform} order received", { platform }), number !== 0 && `#${number}`)}
          />
        </p>
        <Button nextStep size="small" onPress={view}>
          {translate("View")}
        </Button>
        <Button size="small" aria-label={translate("Dismiss")} onPress={remove}>
          ×
        </Button>
      </FloatingBanner>
    );
  }

  /** Not those that were cancelled or handed out meanwhile. */
  const running = () =>
    banners().filter(({ id }) => {
      // An order that the store does not find is left out as well.
      const order = orderById(id);
      return order && !isFinished(order);
    });

  return <For each={running()}>{banner}</For>;
}
