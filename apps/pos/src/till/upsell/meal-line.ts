// "Make it a meal" exchanges a line for the meal. Only an unreduced line of one: the meal replaces the whole line, and
// holds one item at its full price.
import { type DerivedOrder, type OrderLine, type UpsellSuggestion, unsentLines } from "#core";
import { isReduced } from "../entry/add-line.ts";

function linesOfMeal(order: DerivedOrder, suggestion: UpsellSuggestion): OrderLine[] {
  if (suggestion.kind !== "meal") return [];
  return unsentLines(order).filter(({ item }) => item.sku === suggestion.replaces);
}

/** The latest. */
export function replaceableLine(order: DerivedOrder, suggestion: UpsellSuggestion): OrderLine | undefined {
  return linesOfMeal(order, suggestion)
    .filter((line) => line.qty === 1 && !isReduced(order, line))
    .pop();
}

export function canBeOffered(order: DerivedOrder, suggestion: UpsellSuggestion): boolean {
  return linesOfMeal(order, suggestion).length === 0 || replaceableLine(order, suggestion) !== undefined;
}
