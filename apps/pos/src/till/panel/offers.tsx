// What the cashier can offer the guest: the best deal for the lines, and suggestions of what goes with them.
import { createMemo, Show } from "solid-js";
import { type DerivedOrder, type OrderLine, translate, type UpsellSuggestion, unsentLines } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { holdStill } from "#ui/hold-still.ts";
import { Keyed } from "#ui/keyed.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { toast } from "#ui/toasts.tsx";
import { isReduced } from "../entry/add-line.ts";
import { onMeal } from "../sheets/on-meal.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { acceptUpsell, declineUpsell, upsellSuggestions } from "../upsell/suggestions.ts";
import { createDealOffer, takeDeal } from "./deal-offer.ts";
import { suggestionWords } from "./suggestion-words.ts";

interface OffersProps {
  order: DerivedOrder;
  sheets: Sheets;
}

function linesOfMeal(order: DerivedOrder, suggestion: UpsellSuggestion): OrderLine[] {
  if (suggestion.kind !== "meal") return [];
  return unsentLines(order).filter(({ item }) => item.sku === suggestion.replaces);
}

/** Only an unreduced line of one: the meal replaces the whole line, and holds one item at its full price. */
function replaceableLine(order: DerivedOrder, suggestion: UpsellSuggestion): OrderLine | undefined {
  return linesOfMeal(order, suggestion)
    .filter((line) => line.qty === 1 && !isReduced(order, line))
    .pop();
}

function canBeOffered(order: DerivedOrder, suggestion: UpsellSuggestion): boolean {
  return linesOfMeal(order, suggestion).length === 0 || replaceableLine(order, suggestion) !== undefined;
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
      <Button tone="primary" size="small" onPress={take}>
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

export function Offers(props: OffersProps) {
  const deal = createDealOffer(() => props.order);
  // The banner comes and goes while the lines are exchanged, so its button cannot be the one to remember.
  const taking = createOnceAtATime();
  const suggestions = upsellSuggestions(() => deal()?.deal.id);

  const offered = createMemo(() => ({
    deal: deal(),
    suggestions: suggestions().filter((suggestion) => canBeOffered(props.order, suggestion)),
  }));
  const drawn = holdStill(offered);
  /** While its place is held, a deal still counts the lines that it would take now. */
  const drawnDeal = () => {
    const [held, now] = [drawn().deal, deal()];
    return held && held.deal === now?.deal ? now : held;
  };

  return (
    <div class="order-offers" data-still>
      <Show when={drawnDeal()}>
        {(offer) => (
          <div class="banner offer" classList={{ gone: offer().deal !== deal()?.deal }}>
            <span>
              {translate("You qualify for")} <b>{offer().deal.name}</b>{" "}
              {translate("— save {R}", { R: formatMoneyPlain(offer().saving) })}
            </span>
            <Button
              tone="primary"
              size="small"
              busy={taking.busy()}
              onPress={() => taking.run(() => takeDeal(props.order, offer()))}
            >
              {translate("Apply")}
            </Button>
          </div>
        )}
      </Show>
      <Keyed each={drawn().suggestions}>
        {(suggestion) => (
          <SuggestionChip
            {...props}
            suggestion={suggestion()}
            isGone={offered().suggestions.every(({ key }) => key !== suggestion().key)}
          />
        )}
      </Keyed>
    </div>
  );
}
