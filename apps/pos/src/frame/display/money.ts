// The money settings of this page. Importing this module makes the model's money texts and the default
// country of phone numbers follow them; they are reactive, so amounts redraw when a catalogue changes them.
import { createSignal } from "solid-js";
import {
  type Catalog,
  currentMoneySettings,
  defaultRegion,
  formatMoneyIn,
  type MoneySettings,
  regionFromConfig,
  setRegionSource,
} from "#core";

/** Nothing until the page has met a store. */
const [moneySettings, setMoneySettings] = createSignal<MoneySettings | undefined>(undefined, {
  equals: (a, b) => a?.currency === b?.currency && a?.locale === b?.locale && a?.country === b?.country,
});
setRegionSource(moneySettings);

export function setMoneyLocale(settings: Partial<MoneySettings> | undefined): void {
  if (!settings?.currency) return;
  const { currency, locale, country } = settings;
  setMoneySettings((previous) => ({
    currency,
    locale: locale || defaultRegion.locale,
    country: country ?? previous?.country ?? defaultRegion.country,
  }));
}

export function moneySettingsOf(catalog: Catalog): MoneySettings {
  const { currency, locale, country } = regionFromConfig(catalog);
  return { currency, locale, country };
}

/** Without thousands grouping. Unlike that of `formatMoney`, its currency does not stay behind at the end of a line. */
export function formatMoneyPlain(cents: number): string {
  return formatMoneyIn(cents, currentMoneySettings(), { group: false }).replace(" ", "\u00a0");
}
