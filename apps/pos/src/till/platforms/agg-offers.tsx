// Delivery platforms' orders that wait for a yes or no: the oldest of them over everything else.
import { waitingOffers } from "#frame/offers/waiting-offers.ts";
import { Keyed } from "#ui/keyed.tsx";
import { lazyView } from "#ui/lazy.tsx";

const AggOfferSheet = lazyView(async () => (await import("./agg-offer-sheet.tsx")).AggOfferSheet);

export function AggOffers() {
  return (
    <Keyed each={waitingOffers().slice(0, 1)}>
      {(offer) => <AggOfferSheet offer={offer()} count={waitingOffers().length} />}
    </Keyed>
  );
}
