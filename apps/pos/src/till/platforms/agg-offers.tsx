// Delivery platforms' orders that wait for a yes or no: the oldest of them over everything else, but not before a
// working hand pauses.
import { waitingOffers } from "#frame/offers/waiting-offers.ts";
import { holdStill } from "#ui/hold-still.ts";
import { Keyed } from "#ui/keyed.tsx";
import { lazyView } from "#ui/lazy.tsx";

const AggOfferSheet = lazyView(async () => (await import("./agg-offer-sheet.tsx")).AggOfferSheet);

export function AggOffers() {
  const oldest = holdStill(() => waitingOffers()[0]?.key);
  return (
    <Keyed each={waitingOffers().filter(({ key }) => key === oldest())}>
      {(offer) => <AggOfferSheet offer={offer()} count={waitingOffers().length} />}
    </Keyed>
  );
}
