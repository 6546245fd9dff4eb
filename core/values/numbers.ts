// Sums, bounds and rounding. Halves go upwards here; VAT has a rule of its own (`vatOf`).

export function sumBy<T>(items: Iterable<T>, amountOf: (item: T) => number): number {
  let sum = 0;
  for (const item of items) sum += amountOf(item);
  return sum;
}

export function roundTo(value: number, decimals: number): number {
  const scale = 10 ** decimals;
  // Adding 0 turns the -0 of a small negative value into 0.
  return Math.round(value * scale) / scale + 0;
}

/** Where the bounds cross, `min` wins. */
export function clamp(value: number, min: number, max: number): number {
  return Math.max(min, Math.min(value, max));
}

export function isFiniteNumber(value: unknown): value is number {
  return Number.isFinite(value);
}

export function isWholeNumber(value: unknown): value is number {
  return Number.isInteger(value);
}

/** Past every real amount, quantity and instant, and small enough that sums of such numbers stay exact. */
const maxMagnitude = 1e13;

export function isTooLarge(value: unknown): boolean {
  return isFiniteNumber(value) && Math.abs(value) > maxMagnitude;
}
