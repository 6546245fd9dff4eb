// Texts that arrive with their values already filled in, as the cloud's errors do: the key is found
// again by its fixed pieces. Plain searching does that in linear time, where a thousand backtracking
// expressions over a long text could freeze the till.
import { cachedPer } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import type { TextCatalogue } from "./languages.ts";
import { fillPlaceholders, placeholderPattern } from "./placeholders.ts";

interface KeyPattern {
  /** The fixed text before the first placeholder. */
  opening: string;
  /** Each placeholder with the fixed text after it. */
  holes: { name: string; after: string }[];
  fixedLength: number;
  translation: string;
}

/** The most specific first. A key without fixed text would capture the whole text, over and over. */
const patternsOf = cachedPer((catalogue: TextCatalogue) =>
  Object.entries(catalogue)
    .map(([key, translation]) => parseKey(key, translation || key))
    .filter(({ holes, fixedLength }) => holes.length > 0 && fixedLength > 0)
    .sort((a, b) => b.fixedLength - a.fixedLength),
);

export function translateFormattedWith(catalogue: TextCatalogue, text: string): string {
  const exact = ownEntry(catalogue, text);
  if (exact) return exact;
  for (const pattern of patternsOf(catalogue)) {
    const captures = capture(pattern, text);
    if (!captures) continue;
    const values = [...captures].map(([name, piece]) => [name, translateFormattedWith(catalogue, piece)]);
    return fillPlaceholders(pattern.translation, Object.fromEntries(values));
  }
  return text;
}

function parseKey(key: string, translation: string): KeyPattern {
  const [opening = "", ...rest] = key.split(placeholderPattern);
  const holes = rest.flatMap((name, index) => (index % 2 ? [] : { name, after: rest[index + 1] ?? "" }));
  const fixedLength = opening.length + sumBy(holes, ({ after }) => after.length);
  return { opening, holes, fixedLength, translation };
}

/** Each placeholder takes as little as it can, but at least one character; the last takes what is left. */
function capture({ opening, holes }: KeyPattern, text: string): Map<string, string> | undefined {
  if (!text.startsWith(opening)) return undefined;
  const captures = new Map<string, string>();
  let start = opening.length;
  for (const [index, { name, after }] of holes.entries()) {
    const end = index === holes.length - 1 ? text.length - after.length : text.indexOf(after, start + 1);
    if (end <= start || !text.startsWith(after, end)) return undefined;
    if (!captures.has(name)) captures.set(name, text.slice(start, end));
    start = end + after.length;
  }
  return captures;
}
