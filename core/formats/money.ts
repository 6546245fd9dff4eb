// Cents as text: the sign, then the currency's prefix, then the number, in that order in every locale.
import { entryOf } from "../values/collections.ts";
import { currencyInfo } from "./currencies.ts";
import { withPlainDigits } from "./digits.ts";
import { currentMoneySettings, defaultRegion } from "./region.ts";

export interface MoneyOptions {
  decimals?: number;
  /** Use the receipt prefix in place of the symbol. */
  print?: boolean;
  /** False: no thousands separator. */
  group?: boolean;
}

const formatters = new Map<string, Intl.NumberFormat>();

export function formatMoneyIn(
  cents: number,
  { currency, locale }: { currency: string; locale?: string } = defaultRegion,
  options: MoneyOptions = {},
): string {
  const info = currencyInfo(currency);
  const { decimals = info.decimals, print = false, group = true } = options;
  const figures = amountIn(Math.abs(cents), locale, decimals, group);
  const text = print ? info.print + printable(figures) : info.symbol + figures;
  return cents < 0 ? `-${text}` : text;
}

/** The figures alone. */
export function amountIn(
  cents: number,
  locale: string | undefined,
  decimals: number,
  group: boolean,
): string {
  return isSouthAfrican(locale)
    ? southAfricanNumber(cents, decimals, group)
    : localeNumber(cents, locale, decimals, group);
}

/** The one that the locale writes between Latin digits comes first. */
export function decimalSignsOf(locale: string | undefined): string {
  // South African shops write a point, the country's standard a comma. The Arabic sign is nothing else anywhere.
  return `${isSouthAfrican(locale) ? ".," : localeNumber(150, `${locale}-u-nu-latn`, 1, false).charAt(1)}٫`;
}

/** Receipt printers cannot set Arabic. */
function printable(figures: string): string {
  return withPlainDigits(figures).replace("٫", ".").replace(/٬/g, ",");
}

function isSouthAfrican(locale: string | undefined): locale is "en-ZA" | "" | undefined {
  return !locale || locale === "en-ZA";
}

/** In the current store's money, ungrouped unless asked, and then with plain spaces between the thousands. */
export function formatMoney(cents: number, options: MoneyOptions = {}): string {
  const text = formatMoneyIn(cents, currentMoneySettings(), { ...options, group: options.group ?? false });
  return text.replace(/\u202f/g, " ");
}

/** By hand, because the platform writes en-ZA with a decimal comma and the shops do not. */
function southAfricanNumber(cents: number, decimals: number, group: boolean): string {
  // Rounded before it becomes a fraction: 1.15 is stored as a little less, and would round down.
  const digits = String(Math.round((cents * 10 ** decimals) / 100)).padStart(decimals + 1, "0");
  const whole = digits.slice(0, digits.length - decimals);
  const grouped = group ? whole.replace(/\B(?=(\d{3})+$)/g, "\u202f") : whole;
  return decimals > 0 ? `${grouped}.${digits.slice(-decimals)}` : grouped;
}

function localeNumber(cents: number, locale: string, decimals: number, group: boolean): string {
  const formatter = entryOf(formatters, `${locale}|${decimals}|${group}`, () => {
    const options = { minimumFractionDigits: decimals, maximumFractionDigits: decimals, useGrouping: group };
    try {
      return new Intl.NumberFormat(locale, options);
    } catch {
      // A malformed locale from head office must not stop every amount from being shown.
      return new Intl.NumberFormat("en-GB", options);
    }
  });
  return formatter.format(cents / 100).replace(/[\u00a0\u202f]/g, " ");
}
