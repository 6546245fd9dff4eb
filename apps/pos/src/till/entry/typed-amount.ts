// Amounts as cashiers type them: in whole currency, with a point or a comma.

/** NaN for what is no amount; a blank text is 0. */
export function randToCents(text: string): number {
  const cents = Math.round(Number(text.replace(",", ".")) * 100);
  return Number.isFinite(cents) ? cents : Number.NaN;
}

/** The text that a field shows for an amount. */
export function centsToRand(cents: number): string {
  return (cents / 100).toFixed(2);
}
