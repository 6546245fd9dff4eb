// The texts ask for rand: "Float (R)", "Price in rand". In a store with other money they carry its sign instead.
import { currencySign } from "../formats/money.ts";
import { currentMoneySettings, defaultRegion } from "../formats/region.ts";

/** Its second branch passes over a placeholder, which may well be called "{R}". */
const randOrPlaceholder = /\b(?:R(?!\p{L})|[Rr]ands?\b)|\{\w+\}/gu;

/** Takes a text whose placeholders are still empty: a table may be called R2. */
export function inStoreMoney(text: string): string {
  return text.replace(randOrPlaceholder, (found, place: number) => {
    if (found.startsWith("{")) return found;
    const { currency } = currentMoneySettings();
    if (currency === defaultRegion.currency) return found;
    const sign = currencySign(currency);
    return /^.[\d{]/.test(text.slice(place)) ? sign : sign.trimEnd();
  });
}
