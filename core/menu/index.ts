export * from "./build-item.ts";
export * from "./build-pizza.ts";
export * from "./deal-offers.ts";
export * from "./deals.ts";
export * from "./discounts.ts";
export * from "./gift-item.ts";
export * from "./line-input-of.ts";
export * from "./line-item.ts";
export * from "./lookup-code.ts";
export * from "./menu-error.ts";
export { type CountedPick, defaultPicks, isHold, optionPrice } from "./modifiers.ts";
export {
  checkModifierGroup,
  defaultsSatisfyGroups,
  hasChoices,
  hasOptions,
  hasValidDefaults,
  mergePicks,
  normalisePicks,
  pickQty,
  picksError,
  productOptionGroups,
  removePick,
  splitFreeGroups,
  toggleModifierPick,
} from "./option-picks.ts";
export * from "./price-lists.ts";
export { activeDayparts, awaitedHours, productBySku, removableIngredients } from "./products.ts";
export * from "./read-line-input.ts";
export * from "./resolve-scan.ts";
export * from "./sold-out/availability.ts";
export * from "./sold-out/back-in-stock.ts";
export * from "./sold-out/needed-ingredients.ts";
export * from "./starting-size.ts";
export * from "./upsells/suggest-upsells.ts";
export * from "./upsells/upsell-basket.ts";
export * from "./upsells/upsell-tags.ts";
