// Numbers as people type them, with a point or a comma. A blank text is nothing and an unreadable one is
// NaN, so that a slip of the finger is never taken for a field that was left empty.

const plainDecimal = /^[+-]?(\d+\.?\d*|\.\d+)$/;

export function typedNumber(text: string): number | undefined {
  const decimal = text.trim().replace(",", ".");
  if (decimal === "") return undefined;
  const value = Number(decimal);
  return plainDecimal.test(decimal) && Number.isFinite(value) ? value : Number.NaN;
}

/** An amount typed in whole currency. */
export function typedCents(text: string): number | undefined {
  const amount = typedNumber(text);
  if (amount === undefined) return undefined;
  const cents = Math.round(amount * 100);
  return Number.isSafeInteger(cents) ? cents : Number.NaN;
}

/** The text that a field shows for an amount. */
export function centsToRandText(cents: number | undefined): string {
  return cents === undefined ? "" : (cents / 100).toFixed(2);
}
