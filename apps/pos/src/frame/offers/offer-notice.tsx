// Only somebody who has signed in may answer an offer, so the sign-in screens cover its sheet. They show this
// notice, or it would run out unseen.
import { Show } from "solid-js";
import { type AggregatorOffer, minuteMs, translate } from "#core";
import { countdownText, msLeft } from "#ui/countdown.ts";
import { aggregatorNames } from "../display/order-display.ts";
import { waitingOffers } from "./waiting-offers.ts";

/**
 * Shows the first waiting offer and its countdown. The badge counts all that wait, this one
 * included: it is absent for one offer and says 3 for three. When the first is gone, the next
 * takes its place, and with none left nothing is drawn.
 */
export function OfferNotice(props: { class?: string }) {
  return (
    <Show when={waitingOffers()[0]}>
      {(offer) => (
        <div class={props.class}>
          <p class="note-warn" role="alert">
            {translate("New {platform} order", { platform: aggregatorNames[offer().source] })}{" "}
            <Show when={waitingOffers().length > 1}>
              <span class="badge warn">{translate("{n} waiting", { n: waitingOffers().length })}</span>
            </Show>
          </p>
          <OfferCountdown offer={offer()} />
        </div>
      )}
    </Show>
  );
}

export function OfferCountdown(props: { offer: AggregatorOffer }) {
  // These are functions because Solid follows only what is read while drawing; a plain constant
  // would keep its first value.
  const left = () => countdownText(props.offer.expires_at);
  // Only an offer that would lapse into a rejection turns red, in its last minute. One that is
  // accepted by itself stays muted even with ten seconds left.
  const aboutToLapse = () => !props.offer.auto_accept && msLeft(props.offer.expires_at) < minuteMs;
  return (
    <p class={aboutToLapse() ? "error" : "muted"} dir="auto">
      {props.offer.auto_accept
        ? translate("Accepted automatically in {left} if nobody answers.", { left: left() })
        : translate("Rejected automatically in {left} if nobody answers.", { left: left() })}
    </p>
  );
}
