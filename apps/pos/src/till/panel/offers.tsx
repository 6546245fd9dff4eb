// What the cashier can offer the guest: the best deal for the lines, and suggestions of what goes with them.
import { type Accessor, createMemo } from "solid-js";
import { type DerivedOrder, liveLines, type QualifyingDeal, translate, type UpsellSuggestion } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { restMoved } from "#ui/stray-taps.ts";
import { toast } from "#ui/toasts.tsx";
import { onMeal } from "../sheets/on-meal.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { replaceableLine } from "../upsell/meal-line.ts";
import { acceptUpsell, declineUpsell, upsellSuggestions } from "../upsell/suggestions.ts";
import { createDealOffer, takeDeal } from "./deal-offer.ts";
import { suggestionWords } from "./suggestion-words.ts";

interface OffersProps {
  order: DerivedOrder;
  sheets: Sheets;
}

function SuggestionChip(props: OffersProps & { suggestion: UpsellSuggestion; isGone: boolean }) {
  const words = createMemo(() => suggestionWords(props.suggestion));

  async function take(): Promise<unknown> {
    const { suggestion, order, sheets } = props;
    if (suggestion.kind === "meal") return onMeal(sheets, suggestion, replaceableLine(order, suggestion));
    const added = await acceptUpsell(suggestion);
    return added && toast(translate("{name} added", { name: suggestion.name }));
  }

  return (
    <div class="banner offer suggestion" classList={{ gone: props.isGone }} title={props.suggestion.text}>
      <span>
        {translate("Offer:")} <b>{words().name}</b> <span class="num">{words().price}</span>
        <small>
          <bdi>{words().detail}</bdi>
        </small>
      </span>
      <Button nextStep size="small" onPress={take}>
        {words().take}
      </Button>
      <Button
        tone="ghost"
        size="small"
        aria-label={translate("No thanks: {name}", { name: props.suggestion.name })}
        onPress={() => declineUpsell(props.suggestion)}
      >
        {translate("No thanks")}
      </Button>
    </div>
  );
}

/**
 * A deal is there with its last item: a quick cashier takes the money next. The one after it stands above the place of
 * the first, where the finger that took that one may come down again.
 */
function DealOffers(props: { order: DerivedOrder; best: Accessor<QualifyingDeal | undefined> }) {
  const taking = createOnceAtATime();
  const taken = () => liveLines(props.order).filter(({ item }) => item.kind === "deal").length;
  // While a deal is being taken, it stands on the order together with the lines that it replaces.
  const offers = createMemo<readonly (QualifyingDeal & { key: string })[]>((before) => {
    if (taking.busy()) return before;
    const best = props.best();
    return best ? [{ ...best, key: `${best.deal.id} ${taken()}` }] : [];
  }, []);
  return (
    <div class="deal-offers" data-still>
      <Keyed still each={offers()}>
        {(offer, isGone) => (
          <div class="banner offer" classList={{ gone: isGone() }}>
            <span>
              {translate("You qualify for")} <b>{offer().deal.name}</b>{" "}
              {translate("— save {R}", { R: formatMoneyPlain(offer().saving) })}
            </span>
            <Button
              nextStep
              size="small"
              ref={restMoved}
              busy={taking.busy()}
              onPress={() => taking.run(() => takeDeal(props.order, offer()))}
            >
              {translate("Apply")}
            </Button>
          </div>
        )}
      </Keyed>
    </div>
  );
}

export function Offers(props: OffersProps) {
  const deal = createDealOffer(() => props.order);
  const suggestions = upsellSuggestions(() => deal()?.deal.id);
  return (
    <div class="order-offers" data-still>
      <DealOffers order={props.order} best={deal} />
      <Keyed still each={suggestions()}>
        {(suggestion, isGone) => <SuggestionChip {...props} suggestion={suggestion()} isGone={isGone()} />}
      </Keyed>
    </div>
  );
}
