// Cents as text: the sign, then the currency's prefix, then the number, in that order in every locale.
import { entryOf } from "../values/collections.ts";
import { currencyInfo } from "./currencies.ts";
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
  const number =
    !locale || locale === "en-ZA"
      ? southAfricanNumber(Math.abs(cents), decimals, group)
      : localeNumber(Math.abs(cents), locale, decimals, group);
  return `${cents < 0 ? "-" : ""}${print ? info.print : info.symbol}${number}`;
}

/** In the current store's money, ungrouped unless asked, and with plain spaces only. */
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
