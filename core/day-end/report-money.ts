// Money as the day-end checks and the printed flash write it: never grouped, for the paper is narrow.
import { formatMoney, formatMoneyIn } from "../formats/money.ts";
import type { MoneySettings } from "../formats/region.ts";

/** Without settings, those in force. */
export function reportMoney(settings: MoneySettings | undefined): (cents: number) => string {
  return (cents) => (settings ? formatMoneyIn(cents, settings, { group: false }) : formatMoney(cents));
}
