// How a suggestion reads on its chip.
import { translate, type UpsellSuggestion } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

export function suggestionWords({ kind, name, price, source, text, allergens }: UpsellSuggestion) {
  const meal = kind === "meal";
  const shownText = meal || source === "history" ? text : "";
  // The separator is set only when text stands before it: "With chips" and milk, egg give "With
  // chips · Contains milk, egg". With no allergens, x2 is empty and the detail is shownText alone.
  const contains = { x: shownText && " · ", x2: allergens.join(", ") };
  return {
    name: meal ? translate("make it a meal ({name})", { name }) : name,
    price: (meal ? "+" : "") + formatMoneyPlain(price),
    detail: shownText + (contains.x2 && translate("{x}Contains {x2}", contains)),
    take: meal ? translate("Make meal") : translate("Add"),
  };
}
