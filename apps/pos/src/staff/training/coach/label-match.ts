// How well a control's label fits the text that a walkthrough names it by.

type LabelMatch = "exact" | "first" | "prefix";

const weights: Record<LabelMatch, number> = { exact: 3, first: 2, prefix: 1 };

function normaliseLabel(label: string): string {
  return label
    .replace(/…|\p{Cf}/gu, "")
    .replace(/\.\.\.\s*$/, "")
    .replace(/\s+/g, " ")
    .trim()
    .toLowerCase();
}

function labelMatch(label: string, text: string): LabelMatch | undefined {
  const [whole, wanted] = [normaliseLabel(label), normaliseLabel(text)];
  if (!wanted) return undefined;
  if (whole === wanted) return "exact";
  if (normaliseLabel(label.trim().split("\n")[0] ?? "") === wanted) return "first";
  return whole.startsWith(wanted) && !/^[\p{L}\p{M}\p{N}]/u.test(whole.slice(wanted.length))
    ? "prefix"
    : undefined;
}

/** Those that match, the best first. Of equals the later one leads, as sheets come last in the page. */
export function bestLabelMatches<T>(
  candidates: readonly T[],
  labelOf: (candidate: T) => string,
  text: string,
): T[] {
  return candidates
    .flatMap((candidate) => {
      const match = labelMatch(labelOf(candidate), text);
      return match ? [{ candidate, weight: weights[match] }] : [];
    })
    .reverse()
    .sort((a, b) => b.weight - a.weight)
    .map(({ candidate }) => candidate);
}
