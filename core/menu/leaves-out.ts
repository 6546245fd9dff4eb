// Whether the words of a choice say to leave something out: "No pickles", "Sans sucre", "प्याज़ नहीं".

/** How it begins in the languages that a store can trade in. Menus are not always in that of the screen. */
const atStart =
  /^(?:no|without|hold|ohne|keine?n?|sans|pas de|senza|niente|sin|sem|zonder|geen|sonder|بدون|بلا|من غير)\s|^pas d['’]/i;
/** In Hindi the word stands behind the thing as often as before it. */
const anywhere = new Set(["नहीं", "न", "मत", "बिना", "रहित"]);

export function leavesOut(text: string): boolean {
  return atStart.test(text) || text.split(/[^\p{L}\p{M}]+/u).some((word) => anywhere.has(word));
}
