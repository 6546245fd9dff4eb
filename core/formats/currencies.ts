// The currencies that the system knows. Amounts are hundredths of the unit in every one of them, also
// where three decimals are shown.

interface CurrencyInfo {
  code: string;
  name: string;
  /**
   * Joined to the figures with nothing between, so a prefix that needs a space carries its own:
   * "R" gives "R5.50", "OMR " gives "OMR 908.070".
   */
  symbol: string;
  /** What receipts put in the symbol's place: printers lack some of the signs. */
  print: string;
  /**
   * Sets only how many digits are shown by default, not the scale of the amount: 90807 in OMR is
   * still divided by 100 and reads 908.070.
   */
  decimals: number;
}

/**
 * `as const` keeps each code a literal for `CurrencyCode`, while `satisfies` checks the rows
 * without widening them. Codes must stay unique, since the lookup stops at the first match.
 * Symbols need not be: CAD and USD are both "$", so a written amount does not tell its currency.
 */
const currencies = [
  { code: "ZAR", name: "South African rand", symbol: "R", print: "R", decimals: 2 },
  { code: "LSL", name: "Lesotho loti", symbol: "M", print: "M", decimals: 2 },
  { code: "BWP", name: "Botswana pula", symbol: "P", print: "P", decimals: 2 },
  { code: "NAD", name: "Namibian dollar", symbol: "N$", print: "N$", decimals: 2 },
  { code: "ZMW", name: "Zambian kwacha", symbol: "K", print: "K", decimals: 2 },
  { code: "MZN", name: "Mozambican metical", symbol: "MT ", print: "MT ", decimals: 2 },
  { code: "GHS", name: "Ghanaian cedi", symbol: "GH₵", print: "GHS ", decimals: 2 },
  { code: "NGN", name: "Nigerian naira", symbol: "₦", print: "NGN ", decimals: 2 },
  { code: "SDG", name: "Sudanese pound", symbol: "SDG ", print: "SDG ", decimals: 2 },
  { code: "MUR", name: "Mauritian rupee", symbol: "Rs ", print: "Rs ", decimals: 2 },
  { code: "AED", name: "UAE dirham", symbol: "AED ", print: "AED ", decimals: 2 },
  { code: "OMR", name: "Omani rial", symbol: "OMR ", print: "OMR ", decimals: 3 },
  { code: "JOD", name: "Jordanian dinar", symbol: "JOD ", print: "JOD ", decimals: 3 },
  { code: "QAR", name: "Qatari riyal", symbol: "QAR ", print: "QAR ", decimals: 2 },
  { code: "GBP", name: "Pound sterling", symbol: "£", print: "£", decimals: 2 },
  { code: "CHF", name: "Swiss franc", symbol: "CHF ", print: "CHF ", decimals: 2 },
  { code: "EUR", name: "Euro", symbol: "€", print: "€", decimals: 2 },
  { code: "CAD", name: "Canadian dollar", symbol: "$", print: "$", decimals: 2 },
  { code: "USD", name: "US dollar", symbol: "$", print: "$", decimals: 2 },
  { code: "SGD", name: "Singapore dollar", symbol: "S$", print: "S$", decimals: 2 },
  { code: "INR", name: "Indian rupee", symbol: "₹", print: "Rs ", decimals: 2 },
  { code: "BRL", name: "Brazilian real", symbol: "R$ ", print: "R$ ", decimals: 2 },
] as const satisfies readonly CurrencyInfo[];

export type CurrencyCode = (typeof currencies)[number]["code"];

/**
 * Takes any string rather than a `CurrencyCode`, and has an answer for a code outside the table
 * too.
 */
export function currencyInfo(code: string): CurrencyInfo {
  // The match is exact, so "zar" does not find "ZAR".
  const known = currencies.find((currency) => currency.code === code);
  // An unlisted code serves as its own name and prefix, with two decimals: 100 in "XYZ" is written
  // "XYZ 1.00".
  return known ?? { code, name: code, symbol: `${code} `, print: `${code} `, decimals: 2 };
}
