// What the customer hands over beyond the part: a tip, and round sums of cash.
import { typedCents } from "#core";

export const tipPercentages = [10, 15];

const cashSteps = [1000, 5000, 10_000];
const roundSums = [20_000, 50_000, 100_000];
const quickAmountCount = 4;

/** In whole rand. */
export function tipFor(part: number, percentage: number): number {
  return Math.round((part * percentage) / 10_000) * 100;
}

export function typedTip(text: string): number {
  return Math.max(0, typedCents(text) || 0);
}

/** A blank text tenders the charge itself; what is no amount gives NaN. */
export function tenderedCash(text: string, charge: number): number {
  return typedCents(text) ?? charge;
}

/** The sums above the charge that a customer is likely to hand over. */
export function quickCash(charge: number): number[] {
  const roundedUp = cashSteps.map((step) => Math.ceil(charge / step) * step);
  return [...new Set([...roundedUp, ...roundSums])]
    .filter((amount) => amount > charge)
    .sort((a, b) => a - b)
    .slice(0, quickAmountCount);
}
