// The short number that a customer is called by. Till k of n takes k, k + n, …, so tills never ask
// each other. A busy day goes round again: a number is never a key.
import { isWholeNumber } from "../values/numbers.ts";

export interface NumberSequence {
  tillIndex: number;
  tillCount: number;
  /** The numbers given today, with repeats. */
  used: readonly number[];
  start?: number;
  wrap?: number;
}

export function nextOrderNumber(sequence: NumberSequence): number {
  const { tillIndex, tillCount, used, start = tillIndex, wrap = 999 } = sequence;
  if (!isWholeNumber(tillIndex) || !isWholeNumber(tillCount) || tillIndex < 1 || tillIndex > tillCount) {
    throw new Error(`nextOrderNumber: tillIndex ${tillIndex} not in 1..${tillCount}`);
  }
  if ((start - tillIndex) % tillCount !== 0) {
    throw new Error("nextOrderNumber: start is not in this till's sequence");
  }
  const candidates: number[] = [];
  for (let number = start; number <= wrap; number += tillCount) candidates.push(number);
  for (let number = tillIndex; number < start; number += tillCount) candidates.push(number);

  const taken = new Set(used);
  const next = candidates.find((number) => !taken.has(number)) ?? nextInRound(candidates, used);
  if (next === undefined) throw new Error("nextOrderNumber: wrap is below the first number");
  return next;
}

function nextInRound(candidates: readonly number[], used: readonly number[]): number | undefined {
  const own = new Set(candidates);
  return candidates[used.filter((number) => own.has(number)).length % candidates.length];
}
