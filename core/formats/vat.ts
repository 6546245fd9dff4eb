import { roundTo } from "../values/numbers.ts";

/** The VAT inside an amount, in whole cents. Halves go away from zero, so a refund undoes its sale exactly. */
export function vatOf(amount: number, rate: number): number {
  if (!Number.isFinite(amount) || !Number.isFinite(rate) || rate < 0) throw new Error("vatOf: bad input");
  // Six decimals first, or floating-point dust would decide which way an exact half goes.
  const vat = Math.round(roundTo((Math.abs(amount) * rate) / (1 + rate), 6));
  return amount < 0 ? 0 - vat : vat;
}

/** As it is written: 15, or 2.6. */
export function vatPercent(rate: number): number {
  return Math.round(rate * 1000) / 10;
}
