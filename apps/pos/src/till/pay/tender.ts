// What the customer hands over beyond the part: a tip, and round sums of cash.
import { currentMoneySettings, denominationsOf, ownNotes, typedCents } from "#core";

export const tipPercentages = [10, 15];

const randSteps = [1000, 5000, 10_000];
const randSums = [20_000, 50_000, 100_000];
const quickAmountCount = 4;
/** A note that the charge holds more often than this is change beside it. */
const mostNotes = 25;
const smallestTipCoin = 10;
/** Smaller coins pay nothing by themselves. */
const smallestCoin = 100;

/** In whole rand, or in coins that people leave on a table. */
export function tipFor(part: number, percentage: number): number {
  const coins = denominationsOf(currentMoneySettings().currency).filter((value) => value >= smallestTipCoin);
  const step = ownNotes() ? Math.min(...coins) : 100;
  return Math.round((part * percentage) / 100 / step) * step;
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
  const roundedUp = (step: number) => Math.ceil(charge / step) * step;
  const notes = ownNotes()?.filter((note) => note * mostNotes >= charge);
  const singles = denominationsOf(currentMoneySettings().currency).filter((value) => value >= smallestCoin);
  const sums = notes ? [...singles, ...notes.map(roundedUp)] : [...randSteps.map(roundedUp), ...randSums];
  const offered = [...new Set(sums)]
    .filter((amount) => amount > charge)
    .sort((a, b) => a - b)
    .slice(0, quickAmountCount);
  // Whatever else is likely, many have only the one note that pays it all.
  const single = notes?.find((note) => note > charge);
  return !single || offered.includes(single) ? offered : [...offered.slice(0, -1), single];
}
