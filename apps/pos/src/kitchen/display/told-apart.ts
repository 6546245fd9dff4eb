// What tells a name from others, which may be a weight at its end or a word in its middle. Where there is no room for all of
// it, the rest is cut.

interface Run {
  text: string;
  /** Without it, the name would read like another. */
  tells: boolean;
}

/** A number stays with what it counts, a "no" with what is left out, and a dot with the choice after it. */
const words = /\s*(?:·\s+)?(?:\S*\d\s+|\S{1,3}\s+)?\S+/g;

/** `others` may hold the name itself. */
export function toldApart(name: string, others: readonly string[]): Run[] {
  const own = name.match(words) ?? [];
  const [first = ""] = own;
  // Most of a long menu differs from the first word on, which is kept in any case.
  const alike = others.filter((other) => other.startsWith(first));
  const telling = new Set([0]);
  for (const other of alike) {
    const its = other.match(words) ?? [];
    telling.add(own.findIndex((word, place) => word !== its[place]));
  }
  const runs: Run[] = [];
  for (const [place, text] of own.entries()) {
    const last = runs[runs.length - 1];
    const tells = telling.has(place) || text.includes("·");
    if (last?.tells === tells) last.text += text;
    else runs.push({ text, tells });
  }
  return runs;
}
