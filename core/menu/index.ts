export * from "./availability.ts";
export * from "./back-in-stock.ts";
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
export {
  type CountedPick,
  defaultPicks,
  isHold,
  modifierGroupsFor,
  modifierLabels,
  modifierPicks,
  optionPrice,
} from "./modifiers.ts";
export * from "./needed-ingredients.ts";
export {
  checkModifierGroup,
  type GroupCheck,
  groupHint,
  hasChoices,
  hasOptions,
  hasValidDefaults,
  mergePicks,
  normalisePicks,
  pickQty,
  picksError,
  picksInGroup,
  productOptionGroups,
  removePick,
  splitFreeGroups,
  toggleModifierPick,
} from "./option-picks.ts";
export * from "./price-lists.ts";
export { activeDayparts, productBySku, productSoldOn, removableIngredients, usualSize } from "./products.ts";
export * from "./read-line-input.ts";
export * from "./resolve-scan.ts";
export * from "./suggest-upsells.ts";
export * from "./upsell-basket.ts";
export * from "./upsell-tags.ts";
