// How people read an item's build text: "M Burger | No Onion | 2x +Extra cheese". An option that only says what to
// leave out is stored as "+No pickles" if no stock item stands behind it. Nobody adds that.
import { currentLanguage } from "../i18n/translate.ts";

/** How it begins in the languages that a store can trade in. Menus are not always in that of the screen. */
const leavingOut =
  /^(?:no|without|hold|ohne|keine?n?|sans|pas de|senza|niente|sin|sem|zonder|geen|sonder|बिना|بدون|بلا|من غير)\s|^pas d['’]/i;
const addedPart = /^(?:\d+x )?\+(.*)$/s;

/** Whether a part of the build says what to leave out. */
export function leavesOut(part: string): boolean {
  return leavingOut.test(part);
}

function asRead(part: string): string {
  const [, option = ""] = addedPart.exec(part) ?? [];
  // "No pão" is Portuguese for "in the bun".
  const isPlace = currentLanguage() === "pt" && /^no\s/i.test(option);
  return leavesOut(option) && !isPlace ? option : part;
}

export function buildParts(build: string): string[] {
  return build.split(/ \| |\n/).flatMap((part) => asRead(part.trim()) || []);
}
