// Shares out a whole amount so that the shares add up to it exactly.
import { isFiniteNumber, roundTo, sumBy } from "../../values/numbers.ts";

/** Evenly when nothing has weight. Among equal remainders the earlier position gets the odd unit. */
export function largestRemainderSplit(total: number, weights: readonly number[]): number[] {
  const whole = roundTo(total, 0);
  const counted = weights.map((weight) => (isFiniteNumber(weight) && weight > 0 ? weight : 0));
  const used = counted.some((weight) => weight > 0) ? counted : counted.map(() => 1);
  const sum = sumBy(used, (weight) => weight);
  const parts = used.map((weight, position) => {
    const share = Math.floor((whole * weight) / sum);
    // Left undivided: as fractions, equal remainders of unequal shares differ in their last bits.
    return { position, share, remainder: whole * weight - share * sum };
  });
  const left = whole - sumBy(parts, ({ share }) => share);
  const ranked = [...parts].sort((a, b) => b.remainder - a.remainder || a.position - b.position);
  for (const part of ranked.slice(0, left)) part.share += 1;
  return parts.map(({ share }) => share);
}
