// How large a text can be written into a box whose size comes from outside. No size is tried on the page: widths grow
// with the font size, so what a text is made of is measured once, on a canvas.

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
  /** With soft hyphens in a word that is longer than a line. */
  text: string;
  size: number;
  /** More than the room has when the smallest size is still too large. */
  height: number;
}

/** No text is smaller, and only at this size a word is divided. */
export const smallestText = 13;

/** From one size to the next: a page has few sizes, and looks calm. */
const step = 0.84;
const measuredAt = 100;
const slackPx = 1;

/** What joins its neighbours, or stands on them: its width is only known in its word. */
const joinedLetter = /[\u0300-\u036f\u0590-\u1cff]/;
const lineBreak =
  /(?<=[ \u00ad])|(?<=-)(?=\p{L})|(?=[\u2e80-\u9fff\uac00-\ud7af])|(?<=[\u2e80-\u9fff\uac00-\ud7af])/u;
/** Most languages divide a word before a consonant that a vowel follows. */
const syllableStart =
  /(?<=\p{L}{3})(?<!sch|[cpst](?=h)|c(?=k))(?=[b-df-hj-np-tv-zßçñ][aeiouyà-æè-ïò-öø-ÿœ]\p{L})/giu;

/** Shorter ones have a line of any place to themselves. */
const longWord = /\p{L}{11,}/gu;

/** For a place whose texts have one size: its long words may be divided, with a hyphen, where a line ends. */
export function withHyphens(text: string): string {
  return text.replace(longWord, (word) => word.replace(syllableStart, "\u00ad"));
}

const canvas = document.createElement("canvas").getContext("2d");
const widthsByFont = new Map<string, Map<string, number>>();

/** Tells how wide texts are, in em. */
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

/** What no line breaks in, with its width where a line ends with it, and where one goes on. */
function unbroken(text: string, widthOf: (text: string) => number) {
  return text.split(lineBreak).map((part) => {
    const width = widthOf(part.replace(/[ \u00ad]$/, ""));
    return {
      atEnd: width + (part.endsWith("\u00ad") ? widthOf("-") : 0),
      within: width + (part.endsWith(" ") ? widthOf(" ") : 0),
    };
  });
}

/** As many as it needs where words longer than a line are broken anywhere. */
function lineCount(parts: ReturnType<typeof unbroken>, lineWidth: number): number {
  let lines = 1;
  let used = 0;
  for (const { atEnd, within } of parts) {
    if (used > 0 && used + atEnd > lineWidth) {
      lines++;
      used = 0;
    }
    // Each line may lose up to a letter.
    if (atEnd > lineWidth) lines += Math.ceil(atEnd / Math.max(1, lineWidth - 1)) - 1;
    used += within;
  }
  return lines;
}

/** The largest size at which the text has room and no word is broken, or else the smallest. */
export function fitText(text: string, face: Face, room: TextRoom): TextFit {
  const widthOf = rulerOf(face);
  const parts = unbroken(text, widthOf);
  const longest = Math.max(...parts.map(({ atEnd }) => atEnd));
  const lineWidth = (size: number) => (room.width - slackPx) / size;
  const height = (size: number, of = parts) => lineCount(of, lineWidth(size)) * face.lineHeight * size;

  let size = room.largest;
  while (size > room.smallest && (longest > lineWidth(size) || height(size) > room.height))
    size = Math.max(room.smallest, Math.floor(size * step));
  if (longest <= lineWidth(size)) return { text, size, height: height(size) };
  if (size > smallestText) return { text, size, height: Number.POSITIVE_INFINITY };
  const divided = text.replace(/[^ -]+/g, (word) =>
    widthOf(word) > lineWidth(size) ? word.replace(syllableStart, "\u00ad") : word,
  );
  return { text: divided, size, height: height(size, unbroken(divided, widthOf)) };
}
