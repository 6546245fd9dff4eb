import type { CurrencyCode } from "../formats/currencies.ts";
import { currentMoneySettings } from "../formats/region.ts";
import { ownEntry } from "../values/records.ts";

/** The notes and coins of a drawer count, in cents, largest first. */
export const denominations: readonly number[] = [20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 20, 10];

/** Coins below a hundredth of the unit are left out. */
const byCurrency: Readonly<Record<Exclude<CurrencyCode, "ZAR">, readonly number[]>> = {
  LSL: denominations,
  BWP: [20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 25, 10, 5],
  NAD: [20000, 10000, 5000, 2000, 1000, 500, 100, 50, 10, 5],
  ZMW: [50000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 10, 5],
  MZN: [100000, 50000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50],
  GHS: [20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 20, 10, 5],
  NGN: [100000, 50000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50],
  SDG: [100000, 50000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100],
  MUR: [200000, 100000, 50000, 20000, 10000, 5000, 2500, 2000, 1000, 500, 100, 50, 20],
  OMR: [5000, 2000, 1000, 500, 100, 50, 10, 5, 1],
  JOD: [5000, 2000, 1000, 500, 100, 50, 25, 10, 5],
  USD: [10000, 5000, 2000, 1000, 500, 200, 100, 50, 25, 10, 5, 1],
  CAD: [10000, 5000, 2000, 1000, 500, 200, 100, 50, 25, 10, 5],
  EUR: [50000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 20, 10, 5, 2, 1],
  GBP: [5000, 2000, 1000, 500, 200, 100, 50, 20, 10, 5, 2, 1],
  CHF: [100000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 20, 10, 5],
  SGD: [100000, 10000, 5000, 1000, 500, 200, 100, 50, 20, 10, 5],
  BRL: [20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50, 25, 10, 5],
  INR: [50000, 20000, 10000, 5000, 2000, 1000, 500, 200, 100, 50],
  AED: [100000, 50000, 20000, 10000, 5000, 2000, 1000, 500, 100, 50, 25],
  QAR: [50000, 20000, 10000, 5000, 1000, 500, 100, 50, 25],
};

/** The rand's stand in for a currency that the system does not know. */
export function denominationsOf(currency: string): readonly number[] {
  return ownEntry(byCurrency, currency) ?? denominations;
}

/** Smaller ones are change: nobody thinks of a sum in them. */
const smallestNote = 500;

/** Smallest first. Nothing where the rand's stand in. */
export function ownNotes(): number[] | undefined {
  return ownEntry(byCurrency, currentMoneySettings().currency)
    ?.filter((value) => value >= smallestNote)
    .reverse();
}

/** For ready-made sums: those given for the rand, or as many of the store's own notes. */
export function roundSums(inRand: readonly number[], from = 0): readonly number[] {
  const notes = ownNotes()?.filter((note) => note >= from);
  return notes?.slice(0, inRand.length) ?? inRand;
}
