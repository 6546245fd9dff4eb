// Numbers as people type them: with a point or a comma, in the digits of their keyboard. A blank text is nothing and
// an unreadable one is NaN, so that a slip of the finger is never taken for a field that was left empty.
import { roundTo } from "../values/numbers.ts";
import { currencyInfo } from "./currencies.ts";
import { withPlainDigits } from "./digits.ts";
import { amountIn, decimalSignsOf } from "./money.ts";
import { currentMoneySettings } from "./region.ts";

const decimal = /^[+-]?(\d+[.,٫،]?\d*|[.,٫،]\d+)(e[+-]?\d+)?$/i;
/** "1,25,000": a sign that comes twice parts the thousands. With another one behind it, it may be a slip. */
const thousands = /^[+-]?[1-9]\d{0,2}([.,٫،])(\d{2,3}\1)+\d{3}$/;
const oneOrThousand = /^[+-]?0*[1-9]\d{0,2}([.,٫،])\d{3}$/;

/**
 * "1,250" is a thousand in one country and little more than one in the next, so that whoever typed it has to be
 * asked. It is clear only where three decimals are usual, and after the sign that the store's country puts before them.
 */
function readNumber(text: string, hasThousandths: boolean): number | undefined {
  const plain = withPlainDigits(text.trim());
  if (plain === "") return undefined;
  const [, sign] = oneOrThousand.exec(plain) ?? [];
  if (sign && !(hasThousandths && decimalSignsOf(currentMoneySettings().locale).includes(sign)))
    return Number.NaN;
  const ungrouped = sign ? plain : plain.replace(thousands, (whole) => whole.replace(/[.,٫،]/g, ""));
  const value = decimal.test(ungrouped) ? Number(ungrouped.replace(/[,٫،]/, ".")) : Number.NaN;
  return Number.isFinite(value) ? value : Number.NaN;
}

/** Of no unit: a percentage, say. */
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
