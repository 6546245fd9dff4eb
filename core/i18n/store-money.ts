// The texts ask for rand: "Float (R)", "Price in rand". In a store with other money they carry its sign instead.
import { currencyInfo } from "../formats/currencies.ts";
import { currentMoneySettings, defaultRegion } from "../formats/region.ts";

/** Its second branch passes over a placeholder, which may well be called "{R}". */
const randOrPlaceholder = /\b(?:R(?!\p{L})|[Rr]ands?\b)|\{\w+\}/gu;

/** Takes a text whose placeholders are still empty: a table may be called R2. */
export function inStoreMoney(text: string): string {
  return text.replace(randOrPlaceholder, (found, place: number) => {
    if (found.startsWith("{")) return found;
    const { currency } = currentMoneySettings();
    if (currency === defaultRegion.currency) return found;
    // It must not stay behind at the end of a line.
    const sign = currencyInfo(currency).symbol.replace(" ", "\u00a0");
    return /^.[\d{]/.test(text.slice(place)) ? sign : sign.trimEnd();
  });
}
