// What the cashier may have to tell the customer: which prices hold, and when the food will be ready.
import { createEffect, createSignal, on, Show } from "solid-js";
import { translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { Chip } from "#ui/chip.tsx";
import { hhmm, thisMinute } from "#ui/clock.ts";
import { DottedText } from "#ui/dotted-text.tsx";
import { createTimer } from "#ui/timer.ts";
import { currentOrder, orderMode } from "../entry/order-entry.ts";
import { isTabMode } from "../entry/order-modes.ts";
import { promisedSlot } from "../entry/promised-slot.ts";
import { priceListWords } from "../menu/tile-rules.ts";
import { createTillPricing } from "../menu/till-pricing.ts";

/**
 * In milliseconds. At 60 frames a second this leaves room for about four frames before the
 * simulation runs.
 */
const quoteDelayMs = 80;

/** Simulating a busy kitchen takes a slow till a frame or two, so the new line is painted first. */
function createShownQuote() {
  // The first quote is worked out at once, so the bar is drawn with it; only later ones are
  // delayed.
  const [quote, setQuote] = createSignal(promisedSlot());
  const timer = createTimer();
  const renew = () => timer.after(quoteDelayMs, () => setQuote(promisedSlot()));
  // These alone renew the quote. `promisedSlot` runs inside a timer, where Solid tracks nothing,
  // so a new source that it comes to depend on must be added here or the quote goes stale.
  // `thisMinute` is there because the quote ages even when nothing is sold.
  const changes = [() => agentStore.catalog, () => agentStore.state?.event_count, currentOrder, thisMinute];
  // `defer` skips the run at creation, as the signal already holds a fresh quote by then.
  createEffect(on(changes, renew, { defer: true }));
  return quote;
}

/**
 * One quote feeds both the busy badge and the ready time. In a tab mode only the ready time is
 * left out; the badge still shows. The badge reads `quote()` again for its minutes, so both change
 * together.
 */
export function TopBarNotices() {
  const pricing = createTillPricing();
  const quote = createShownQuote();

  return (
    <>
      <Show when={priceListWords(requireCatalog(), pricing())}>
        {(words) => (
          <span class="badge ok price-list" title={translate("Time-based prices from head office")}>
            <bdi>{words()[0]}</bdi> <span>{words()[1].trim()}</span>
          </span>
        )}
      </Show>
      <Show when={quote()?.busy}>
        <span class="badge warn" title={translate("HQ busy mode: ready times quoted later")}>
          {translate("Busy +{busy_extra} min", { busy_extra: quote()?.busy_extra })}
        </span>
      </Show>
      <Show when={!isTabMode(orderMode()) && quote()}>
        {(slot) => (
          <Chip
            title={
              slot().source === "kitchen"
                ? translate("Forecast from oven and make-line capacity")
                : translate("Standard prep time")
            }
          >
            <DottedText
              text={translate("Ready about {hhmm} · {minutes} min", {
                hhmm: hhmm(slot().at),
                minutes: slot().minutes,
              })}
            />
          </Chip>
        )}
      </Show>
    </>
  );
}
