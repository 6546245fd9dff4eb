// Money as the day-end checks and the printed flash write it: never grouped, for the paper is narrow.
import { formatMoneyIn } from "../formats/money.ts";
import { currentMoneySettings, type MoneySettings } from "../formats/region.ts";

/** Without settings, those in force. */
export function reportMoney(
  settings: MoneySettings = currentMoneySettings(),
  print = false,
): (cents: number) => string {
  return (cents) => formatMoneyIn(cents, settings, { group: false, print });
}
