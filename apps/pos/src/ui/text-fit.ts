// Finds the font size at which a text fits into a box. The widths of letters grow with the font size, so each is measured
// once, on a canvas, and the rest is arithmetic: trying sizes on the page itself would be slow.

import { sumBy } from "#core";

export interface Face {
  weight: number;
  /** As in CSS. */
  family: string;
  /** In em. */
  lineHeight: number;
}

/** All in px. */
export interface TextRoom {
  width: number;
  height: number;
  largest: number;
  smallest: number;
}

export interface TextFit {
  /** With soft hyphens in the words that are longer than a line. */
  text: string;
  size: number;
  /** More than the room has when the smallest size is still too large. */
  height: number;
}

/** Texts on the screens are never smaller, in px. */
export const smallestText = 13;

/** The factor from one size that is tried to the next. A large one keeps the number of sizes on a page low. */
const step = 0.84;
/** The font size at which letters are measured, in px. */
const measuredAt = 100;
/** Browsers round widths, so a line is taken to be this much shorter. */
const slackPx = 1;

/** Accents, and letters that join or stack, as in Arabic and Hindi. There, only whole words can be measured. */
const joinedLetter = /[\u0300-\u036f\u0590-\u1cff]/;
const lineBreak =
  /(?<=[ \u00ad])|(?<=-)(?=\p{L})|(?=[\u2e80-\u9fff\uac00-\ud7af])|(?<=[\u2e80-\u9fff\uac00-\ud7af])/u;
/** Where a hyphen may stand. In most languages, that is before a consonant that a vowel follows. */
const syllableStart =
  /(?<=\p{L}{3})(?<!sch|[cpst](?=h)|c(?=k))(?=[b-df-hj-np-tv-zßçñ][aeiouyà-æè-ïò-öø-ÿœ]\p{L})/giu;

/** Shorter words are narrower than any place that `withHyphens` is for. */
const longWord = /\p{L}{11,}/gu;

/** Lets the browser divide long words where a line ends. For places with a fixed font size, where nothing is fitted. */
export function withHyphens(text: string): string {
  return text.replace(longWord, (word) => word.replace(syllableStart, "\u00ad"));
}

const canvas = document.createElement("canvas").getContext("2d");
const widthsByFont = new Map<string, Map<string, number>>();

/** A function that measures texts in this font, in em. */
function rulerOf({ weight, family }: Face): (text: string) => number {
  const font = `${weight} ${measuredAt}px ${family}`;
  const widths = widthsByFont.get(font) ?? new Map<string, number>();
  widthsByFont.set(font, widths);

  function measure(text: string): number {
    const known = widths.get(text);
    if (known !== undefined || !canvas) return known ?? 0;
    canvas.font = font;
    const width = canvas.measureText(text).width / measuredAt;
    widths.set(text, width);
    return width;
  }
  return (text) => (joinedLetter.test(text) ? measure(text) : sumBy([...text], measure));
}

/** The pieces between which a line may break. At the end of a line, a piece loses its space, and may get a hyphen. */
function unbroken(text: string, widthOf: (text: string) => number) {
  return text.split(lineBreak).map((part) => {
    const width = widthOf(part.replace(/[ \u00ad]$/, ""));
    return {
      atEnd: width + (part.endsWith("\u00ad") ? widthOf("-") : 0),
      within: width + (part.endsWith(" ") ? widthOf(" ") : 0),
    };
  });
}

/** The browser breaks a piece that is longer than a line at any letter. */
function lineCount(parts: ReturnType<typeof unbroken>, lineWidth: number): number {
  let lines = 1;
  let used = 0;
  for (const { atEnd, within } of parts) {
    if (used > 0 && used + atEnd > lineWidth) {
      lines++;
      used = 0;
    }
    // A letter that does not fit goes to the next line, so each line may be up to a letter shorter.
    if (atEnd > lineWidth) lines += Math.ceil(atEnd / Math.max(1, lineWidth - 1)) - 1;
    used += within;
  }
  return lines;
}

/** The largest size at which the text has room and no word is divided, or else the smallest. */
export function fitText(text: string, face: Face, room: TextRoom): TextFit {
  const { largest, smallest } = room;
  const widthOf = rulerOf(face);
  const parts = unbroken(text, widthOf);
  const longest = Math.max(...parts.map(({ atEnd }) => atEnd));
  const lineWidth = (size: number) => (room.width - slackPx) / size;
  const height = (size: number, of = parts) => lineCount(of, lineWidth(size)) * face.lineHeight * size;

  let size = largest;
  while (size > smallest && (longest > lineWidth(size) || height(size) > room.height))
    size = Math.max(smallest, Math.floor(size * step));
  if (longest <= lineWidth(size)) return { text, size, height: height(size) };
  const divided = text.replace(/[^ -]+/g, (word) =>
    widthOf(word) > lineWidth(size) ? word.replace(syllableStart, "\u00ad") : word,
  );
  return { text: divided, size, height: height(size, unbroken(divided, widthOf)) };
}
