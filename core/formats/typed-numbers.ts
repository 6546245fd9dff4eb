// Numbers as people type them, with a point or a comma. A blank text is nothing and an unreadable one is
// NaN, so that a slip of the finger is never taken for a field that was left empty.
import { roundTo } from "../values/numbers.ts";

const plainDecimal = /^[+-]?(\d+\.?\d*|\.\d+)$/;

function typedNumber(text: string): number | undefined {
  const decimal = text.trim().replace(",", ".");
  if (decimal === "") return undefined;
  const value = Number(decimal);
  return plainDecimal.test(decimal) && Number.isFinite(value) ? value : Number.NaN;
}

/**
 * "1,000" and "1.000" are a thousand in one country and one in the next, and "500.00800" is 800 typed after 500.00:
 * whoever typed it has to be asked.
 */
const tooManyDecimals = /[.,]\d{3,}$/;

function typedHundredths(text: string): number | undefined {
  return tooManyDecimals.test(text.trim()) ? Number.NaN : typedNumber(text);
}

const weighedUnits = ["kg", "l"];

/** A scale says "1.250 kg". In g, ml and pieces, and in units unheard of, three decimals are no quantity. */
function hasThousandths(unit = ""): boolean {
  return weighedUnits.includes(unit.toLowerCase());
}

export function typedQuantity(text: string, unit?: string): number | undefined {
  return hasThousandths(unit) ? typedNumber(text) : typedHundredths(text);
}

/** As a field of that unit reads it back. */
export function quantityToText(qty: number, unit?: string): string {
  // Rounded in any case, as sums of fractions come out like 0.30000000000000004.
  return String(roundTo(qty, hasThousandths(unit) ? 6 : 2));
}

/** An amount typed in whole currency. */
export function typedCents(text: string): number | undefined {
  const amount = typedHundredths(text);
  if (amount === undefined) return undefined;
  const cents = Math.round(amount * 100);
  return Number.isSafeInteger(cents) ? cents : Number.NaN;
}

/** The text that a field shows for an amount. */
export function centsToRandText(cents: number | undefined): string {
  return cents === undefined ? "" : (cents / 100).toFixed(2);
}
