// Ranks add-ons for a basket. Each of four sources makes proposals; the first choice of a proposal that can
// be offered becomes a suggestion. The sources are asked in order, and later ones get what room is left.
import { catalogIndex } from "../../catalog/catalog-index.ts";
import type { UpsellContextRule, UpsellSettings, UpsellSource } from "../../catalog/hq-settings.ts";
import { inTimeWindow } from "../../formats/daily-window.ts";
import { hhmmOf } from "../../formats/store-time.ts";
import { activeDayparts, admits } from "../products.ts";
import type { BasketRow } from "./upsell-basket.ts";
import { mealOffer, productOffer, type UpsellOffer, type UpsellSale } from "./upsell-offers.ts";
import { upsellSources } from "./upsell-tags.ts";

/**
 * The sale fields inherited here are passed on to the offer functions; the rest decides which
 * proposals are made and which are ruled out.
 */
export interface UpsellRequest extends UpsellSale {
  dev: UpsellSettings | undefined;
  basket: readonly BasketRow[];
  /** The sku of the line just added: prompts and associations then look at that line only. */
  trigger?: string;
  covers?: number;
  usual?: readonly { sku: string; count: number }[];
  /** Keys that must not be suggested again. */
  offered?: Iterable<string>;
  /**
   * Only an explicit false turns meals off; leaving it out allows them.
   */
  meals?: boolean;
}

export type UpsellSuggestion = UpsellOffer & {
  key: string;
  source: UpsellSource;
  rule: string;
  /**
   * Comparable within one source only: a usual with a count of 9 still comes after an association
   * with 2.5.
   */
  score: number;
};

/**
 * A deal keeps the basket row that triggered it, because the meal offer is worked out from that
 * row.
 */
type Choice = { sku: string } | { deal: string; row: BasketRow };

interface Proposal {
  rule: string;
  score: number;
  /** In order of preference. */
  choices: readonly Choice[];
  /** Given the offer's name; when it gives nothing, the offer's own text stands. */
  text: (name: string) => string | undefined;
}

const maxSuggestions = 12;
/**
 * Stops a rare pair with a huge lift from winning: confidence 0.1 with lift 50 scores 0.5 instead
 * of 5, and so stays below confidence 0.9 with lift 5, which scores 4.5.
 */
const maxLift = 5;
const usualsConsidered = 5;

function skuChoices(skus: readonly string[] = []): Choice[] {
  return skus.map((sku) => ({ sku }));
}

/**
 * A deal's row.sku is that of the deal, so its products are found only in row.skus. Both are
 * needed for a drink inside a meal to count as bought.
 */
function basketSkus(basket: readonly BasketRow[]): string[] {
  return basket.flatMap((row) => [row.sku, ...row.skus]);
}

function triggerRows({ basket, trigger }: UpsellRequest): readonly BasketRow[] {
  if (!trigger) return basket;
  // Of several matching lines the last one counts. A trigger that is in no line leaves no rows,
  // and then prompts and associations propose nothing.
  return basket.filter((row) => row.sku === trigger || row.skus.includes(trigger)).slice(-1);
}

function inCategories({ catalog }: UpsellRequest, sku: string, categories: readonly string[] = []): boolean {
  const product = catalogIndex(catalog).products.get(sku);
  return product !== undefined && categories.includes(product.category);
}

function inDayparts({ catalog, minutes }: UpsellRequest, dayparts: readonly string[]): boolean {
  return activeDayparts(catalog, minutes).some((id) => dayparts.includes(id));
}

function promptProposals(request: UpsellRequest): Proposal[] {
  // Lines that are deals already cannot set off a prompt, though associations still look at the
  // products in them.
  const rows = triggerRows(request).filter((row) => !row.deal);
  return (request.dev?.cfg?.prompts ?? []).flatMap((prompt, position) => {
    const { on, offer } = prompt;
    if (prompt.off || !admits<string>(prompt.channels, request.channel)) return [];
    if (prompt.dayparts?.length && !inDayparts(request, prompt.dayparts)) return [];
    // One product matching by sku or by category is enough. The first such row is also the one
    // that a meal offer is built on.
    const row = rows.find(({ skus }) =>
      skus.some((sku) => on.skus?.includes(sku) || inCategories(request, sku, on.categories)),
    );
    if (!row) return [];
    // With meals turned off the proposal stays but has no choices, so it yields no suggestion.
    const meal = offer.deal && request.meals !== false ? [{ deal: offer.deal, row }] : [];
    const choices = prompt.kind === "meal" ? meal : skuChoices(offer.skus);
    // The position is that in the settings, counting prompts that were skipped: the second prompt
    // scores 999 even when the first is off.
    return { rule: prompt.id, score: 1000 - position, choices, text: () => prompt.text };
  });
}

function associationProposals(request: UpsellRequest): Proposal[] {
  const triggers = new Set(triggerRows(request).flatMap((row) => row.skus));
  const bestFor = new Map<string, Proposal>();
  for (const { a, b, confidence, lift } of request.dev?.rules ?? []) {
    const score = confidence * Math.min(lift, maxLift);
    // On equal scores the earlier rule stays. The fallback of -Infinity lets the first rule for a
    // product in even when its score is 0.
    if (!triggers.has(a) || score <= (bestFor.get(b)?.score ?? -Infinity)) continue;
    const bought = catalogIndex(request.catalog).products.get(a);
    // When the bought product is not in the catalogue this gives undefined, and the offer's own
    // text is used.
    const text = (name: string) => bought && `${name} goes well with ${bought.name}`;
    bestFor.set(b, { rule: `${a}>${b}`, score, choices: [{ sku: b }], text });
  }
  return [...bestFor.values()].sort((one, other) => other.score - one.score);
}

function contextHolds(request: UpsellRequest, rule: UpsellContextRule): boolean {
  const { from, to, missing = [] } = rule;
  switch (rule.kind) {
    case "time":
      // Dayparts take precedence: a rule that has them ignores its from and to.
      if (rule.dayparts?.length) return inDayparts(request, rule.dayparts);
      return Boolean(from || to) && inTimeWindow(hhmmOf(request.minutes), from, to);
    case "missing":
      // An empty list is tested first, since no product is in any of zero categories and the rule
      // would otherwise hold for every basket.
      return (
        missing.length > 0 && !basketSkus(request.basket).some((sku) => inCategories(request, sku, missing))
      );
    case "group":
      // An unknown number of guests counts as 0, and a rule that names no minimum needs 99.
      return (request.covers ?? 0) >= (rule.min_covers ?? 99);
    default:
      return true;
  }
}

function contextProposals(request: UpsellRequest): Proposal[] {
  // Without this, a rule for a missing category would hold for an empty basket. Usual products are
  // still proposed for one.
  if (request.basket.length === 0) return [];
  return (request.dev?.cfg?.context ?? []).flatMap((rule, position) => {
    if (rule.off || !admits<string>(rule.channels, request.channel) || !contextHolds(request, rule))
      return [];
    const { skus, categories } = rule.offer;
    const ofCategories = request.catalog.products.filter(({ category }) => categories?.includes(category));
    // Products named by sku are tried before those of the categories, which follow in catalogue
    // order.
    const choices = [...skuChoices(skus), ...ofCategories.map(({ sku }) => ({ sku }))];
    return { rule: rule.id, score: 100 - position, choices, text: () => rule.text };
  });
}

/**
 * A product bought once is not a usual. The cut to five comes before anything is ruled out, so a
 * usual that is already in the basket still takes one of the five places. Filtering first makes a
 * new array, which keeps the sort from reordering the caller's list.
 */
function historyProposals({ usual = [] }: UpsellRequest): Proposal[] {
  const text = (name: string) => `Your usual ${name}?`;
  return usual
    .filter(({ count }) => count >= 2)
    .sort((one, other) => other.count - one.count)
    .slice(0, usualsConsidered)
    .map(({ sku, count }) => ({ rule: "usual", score: count, choices: [{ sku }], text }));
}

/** Each source lists its proposals best first, so the suggestions need no sorting. */
const proposalsFrom: Record<UpsellSource, (request: UpsellRequest) => Proposal[]> = {
  prompt: promptProposals,
  assoc: associationProposals,
  context: contextProposals,
  history: historyProposals,
};

/**
 * Takes choices and finished offers alike, so both yield the same key. It tests whether the
 * property exists, not its value: a product offer must not carry a deal field, even an undefined
 * one.
 */
function keyOf(choice: { sku: string } | { deal: string }): string {
  return "deal" in choice ? `deal:${choice.deal}` : `sku:${choice.sku}`;
}

/**
 * Tries the choices in order and skips those ruled out or for which no offer can be made, so a
 * prompt whose first product is unavailable can still suggest its second.
 */
function firstOffer(sale: UpsellSale, choices: readonly Choice[], ruledOut: ReadonlySet<string>) {
  for (const choice of choices) {
    if (ruledOut.has(keyOf(choice))) continue;
    const offer =
      "deal" in choice ? mealOffer(sale, choice.deal, choice.row) : productOffer(sale, choice.sku);
    if (offer) return offer;
  }
  return undefined;
}

/** At most twelve, best first. */
export function suggestUpsells(request: UpsellRequest): UpsellSuggestion[] {
  const { dev, basket, offered = [] } = request;
  if (!dev?.cfg?.enabled) return [];
  const { sources } = dev.cfg;
  // Holds what was offered before, the products in the basket and its deals. It grows with each
  // suggestion, which is how a product proposed by two sources appears only once, under the source
  // asked first.
  const ruledOut = new Set([
    ...offered,
    ...skuChoices(basketSkus(basket)).map(keyOf),
    ...basket.flatMap(({ deal }) => (deal ? keyOf({ deal }) : [])),
  ]);

  const suggestions: UpsellSuggestion[] = [];
  // A source runs only when its flag is set; without a sources object none does.
  for (const source of upsellSources.filter((name) => sources?.[name])) {
    for (const { rule, score, choices, text } of proposalsFrom[source](request)) {
      const offer = firstOffer(request, choices, ruledOut);
      if (!offer) continue;
      const key = keyOf(offer);
      ruledOut.add(key);
      // The text must follow the spread, or the offer's own would overwrite it. An empty text
      // falls back to the offer's as well as a missing one.
      suggestions.push({ key, source, rule, score, ...offer, text: text(offer.name) || offer.text });
      // Leaves both loops at once, so later sources are not asked when earlier ones have filled
      // the list.
      if (suggestions.length === maxSuggestions) return suggestions;
    }
  }
  return suggestions;
}
