// Whether a choice leaves something out of a dish: "No pickles", "Sans sucre", "प्याज़ नहीं".
import { type Catalog, isHold, type ModifierOption, regionFromConfig } from "#core";

/** How it begins in the languages that a store can trade in. Menus are not always in that of the screen. */
const atStart =
  /^(?:no|without|hold|ohne|keine?n?|sans|pas de|senza|niente|sin|sem|zonder|geen|sonder|بدون|بلا|من غير)\s|^pas d['’]/i;
/** In Hindi the word stands behind the thing as often as before it. */
const anywhere = new Set(["नहीं", "न", "मत", "बिना", "रहित"]);

/** Going by its words alone. */
export function saysToLeaveOut(text: string): boolean {
  return atStart.test(text) || text.split(/[^\p{L}\p{M}]+/u).some((word) => anywhere.has(word));
}

/** An option's ingredients tell: a "No Bake Cheesecake" adds something. Only where it has none do its words decide. */
export function leavesOut(catalog: Catalog, option: ModifierOption): boolean {
  if (option.ingredients?.length) return isHold(option);
  // "No pão" is Portuguese for "in the bun".
  const isPlace = /^no\s/i.test(option.name) && regionFromConfig(catalog).language === "pt";
  return saysToLeaveOut(option.name) && !isPlace;
}
