// Figures and Latin words inside right-to-left text. Left to itself, a browser shows "#12" as "12#", "-5" as
// "5-", "20 g" as "g 20", and a date, a range or a phone number with its groups in reverse.

const isolateStart = "\u2066";
const isolateEnd = "\u2069";
const rightToLeftMark = "\u200f";

const figure =
  /[#+−-]?(?:(?:[A-Z]{1,3}|\p{Sc})[ \u00a0]?)?\d(?:[.,:/– -]?\d)*(?:%| h \d\d| (?:k?g|ml|L|ea)\b)?/u;
/** "14 Tyrwhitt Avenue, Rosebank", "2 Large for R199": the number would be left behind at the other end. */
const numberedName = /\d+[A-Za-z]?,? [A-Za-z]{2}(?:[ -~]*[A-Za-z\d])?/u;
/** Latin words are passed over with the figures after them, which already run left to right. */
const latinOrFigure = new RegExp(`${numberedName.source}|[A-Za-z][ -~\u00a0]*|${figure.source}`, "gu");
const inOrderByItself = /^[A-Za-z]|^[\d.,:/]+$/;
const arabicAfterLatin = /^\P{L}*[A-Za-z].*\p{Script=Arabic}/u;

/**
 * Adds invisible direction marks: around each figure and numbered name that would be reordered, and before an Arabic sentence
 * that opens with a Latin name, from which an element would otherwise take its direction.
 */
export function withDirectionMarks(text: string): string {
  const marked = text.replace(latinOrFigure, (found) =>
    inOrderByItself.test(found) ? found : isolateStart + found + isolateEnd,
  );
  return arabicAfterLatin.test(text) ? rightToLeftMark + marked : marked;
}
