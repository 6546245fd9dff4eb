// Numbers as people type them: with a point or a comma, in the digits of their keyboard. A blank text is nothing and
// an unreadable one is NaN, so that a slip of the finger is never taken for a field that was left empty.
import { roundTo } from "../values/numbers.ts";
import { currencyInfo } from "./currencies.ts";
import { withPlainDigits } from "./digits.ts";
import { amountIn, decimalSignsOf } from "./money.ts";
import { currentMoneySettings } from "./region.ts";

const typed = /^([+-]?\d*)([.,٫،]?)(\d*)$/;

/**
 * "1,000" and "1.000" are a thousand in one country and one in the next, and "500.00800" is 800 typed after 500.00:
 * whoever typed it has to be asked. So three decimals count only where they are usual, and after the sign that the
 * store's country puts before them.
 */
function readNumber(text: string, hasThousandths: boolean): number | undefined {
  const plain = withPlainDigits(text.trim());
  if (plain === "") return undefined;
  const [, whole = "", sign = "", decimals = ""] = typed.exec(plain) ?? [];
  const isClear =
    decimals.length < 3 || (hasThousandths && decimalSignsOf(currentMoneySettings().locale).includes(sign));
  const value = /\d/.test(whole + decimals) && isClear ? Number(`${whole}.${decimals}`) : Number.NaN;
  return Number.isFinite(value) ? value : Number.NaN;
}

/** With two decimals at most: a percentage, say. */
export function typedNumber(text: string): number | undefined {
  return readNumber(text, false);
}

const weighedUnits = ["kg", "l"];

/** A scale says "1.250 kg". In g, ml and pieces, and in units unheard of, three decimals are no quantity. */
function isWeighed(unit = ""): boolean {
  return weighedUnits.includes(unit.toLowerCase());
}

export function typedQuantity(text: string, unit?: string): number | undefined {
  return readNumber(text, isWeighed(unit));
}

/** For a number that is written with a point: as the store's country writes it. */
export function withDecimalSign(text: string): string {
  const [sign = "."] = decimalSignsOf(currentMoneySettings().locale);
  return text.replace(".", sign);
}

/** As a field of that unit reads it back. */
export function quantityToText(qty: number, unit?: string): string {
  // Rounded in any case, as sums of fractions come out like 0.30000000000000004.
  return withDecimalSign(String(roundTo(qty, isWeighed(unit) ? 6 : 2)));
}

const currentDecimals = () => currencyInfo(currentMoneySettings().currency).decimals;

/** An amount typed in whole currency. */
export function typedCents(text: string): number | undefined {
  const amount = readNumber(text, currentDecimals() > 2);
  if (amount === undefined) return undefined;
  const cents = roundTo(amount * 100, 3);
  return Number.isSafeInteger(cents) ? cents : Number.NaN;
}

/** As a field for an amount reads it back. */
export function centsToRandText(cents: number | undefined): string {
  if (cents === undefined) return "";
  const figures = amountIn(Math.abs(cents), currentMoneySettings().locale, currentDecimals(), false);
  return cents < 0 ? `-${figures}` : figures;
}
