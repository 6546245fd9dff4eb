// Names, figures and sentences of the other direction inside a text. Left to itself, a browser shows "Table مجلس 2" as
// table 2, and in Arabic "#12" as "12#", "-5" as "5-", "20 g" as "g 20", and a phone number with its groups in reverse.
// With invisible marks around each, they stay whole, and the line runs in the direction of its page.

/** In which a page's lines run. */
export type Direction = "ltr" | "rtl";

const leftToRight = { mark: "\u200e", isolate: "\u2066" };
const rightToLeft = { mark: "\u200f", isolate: "\u2067" };
const isolateEnd = "\u2069";
const marks = /^[\u200e\u200f]|[\u2066-\u2069]/g;

// Both scripts have digits and signs too. "Latin" is whatever runs left to right. Vowel signs belong to their letter.
const arabicScript = String.raw`\p{Script=Arabic}\p{Script=Hebrew}\u0640`;
const arabic = String.raw`(?=\p{L})[${arabicScript}]\p{M}*`;
const latin = String.raw`(?![${arabicScript}])\p{L}\p{M}*`;
const digit = String.raw`\p{Nd}`;
/** What stands between two names, rather than in one. */
const between = "(),،;؛:؟+×→–";

const arabicLetter = new RegExp(arabic, "u");
const latinLetter = new RegExp(latin, "u");

/** The figure after a name stays outside: left of the name, it would stand beside the word "Table". */
const arabicName = new RegExp(
  `${arabic}(?:(?:${digit}[,:]${digit}|(?!${latin})[^${between}])*${arabic})?`,
  "gu",
);

const inLatin = `(?!${arabic})[^${between}]|[,:–](?=${digit})|[,;:](?=[^,;:]*${latin})`;
const latinWords = `(?:${digit}[${digit}.,٫٬/]*,? ?)?${latin}(?:(?:${inLatin})*(?:${latin}|${digit}|%))?`;
const figure = String.raw`[#+−-]?(?:(?:[A-Z]{1,3}|\p{Sc})\s?)?${digit}(?:[.,٫٬:/– -]?${digit})*(?:%|\s?\p{Sc})?`;
/** In "مجلس 2 is open", the figure is the name's. In "مجلس 20 g", it is not. */
const figureOfName = `${arabic} ${digit}+(?![.,٫٬:/– -]?${digit}| ?(?:%|(?:k?g|ml|L|ea|h|min)(?!${latin})))`;
const latinOrFigure = new RegExp(`${figureOfName}|${latinWords}|${figure}`, "gu");
const inOrderByItself = new RegExp(`^(?:${arabic}|[${digit}.,٫٬:/]+$)`, "u");

/** Not "Send it first.", "14 Marina Walk" or "+971 4 555 0100". */
const inOrderAlone = /^(?:\p{L}.*[\p{L}\p{Nd}]|#\d+)$/u;

const isolated = (text: string, { isolate }: typeof leftToRight) => isolate + text + isolateEnd;

function markOnLatinPage(part: string): string {
  const isArabic = arabicLetter.test(part.charAt(0)) && !latinLetter.test(part);
  return isArabic
    ? isolated(markOnArabicPage(part), rightToLeft)
    : part.replace(arabicName, (name) => isolated(name, rightToLeft));
}

function markOnArabicPage(part: string): string {
  if (latinLetter.test(part) && !arabicLetter.test(part)) {
    const [count = ""] = /^\d+×\s*/.exec(part) ?? [];
    return count + isolated(part.slice(count.length), leftToRight);
  }
  return part.replace(latinOrFigure, (found) =>
    inOrderByItself.test(found) ? found : isolated(found, leftToRight),
  );
}

/** For a page of that direction. Marks that the text has already are replaced. */
export function withDirectionMarks(text: string, direction: Direction): string {
  if (direction === "ltr" && !arabicLetter.test(text)) return text;
  const [page, ownLetter, markPart] =
    direction === "rtl"
      ? ([rightToLeft, arabicLetter, markOnArabicPage] as const)
      : ([leftToRight, latinLetter, markOnLatinPage] as const);
  const plain = text.replace(marks, "");
  // What stands between two dots, or on a line of its own.
  const marked = plain.replace(/[^\s·](?:[^·\n]*[^\s·])?/g, markPart);
  const [, alone = ""] = /^\s*[\u2066\u2067]([^\u2066-\u2069·\n]+)\u2069\s*$/.exec(marked) ?? [];
  if (inOrderAlone.test(alone)) return plain;
  // An element may take its direction from the first letter, which need not be one of the page's.
  const [first] = /\p{L}/u.exec(plain) ?? [];
  return alone || !first || ownLetter.test(first) ? marked : page.mark + marked;
}
