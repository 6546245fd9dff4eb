// Where a store trades: its country, currency, locale, time zone, VAT rate and language. Also the one
// setting that the model takes from its host: which region's money is being written just now.
import type { Catalog } from "../catalog/catalog.ts";
import type { Region } from "../catalog/hq-settings.ts";
import { isFiniteNumber } from "../values/numbers.ts";

export type MoneySettings = Pick<Region, "currency" | "locale" | "country">;

export const defaultRegion: Readonly<Region> = {
  country: "ZA",
  currency: "ZAR",
  locale: "en-ZA",
  timezone: "Africa/Johannesburg",
  vat_rate: 0.15,
  language: "en",
};

export function regionFromConfig(catalog: Partial<Pick<Catalog, "currency" | "vat_rate" | "hq">>): Region {
  const regional = catalog.hq?.regional;
  return {
    country: regional?.country ?? defaultRegion.country,
    currency: regional?.currency ?? (catalog.currency || defaultRegion.currency),
    locale: regional?.locale ?? defaultRegion.locale,
    timezone: regional?.timezone ?? (catalog.hq?.timezone || defaultRegion.timezone),
    // A rate sent as text would make 1 + rate a text too, and every VAT figure wrong.
    vat_rate: [regional?.vat_rate, catalog.vat_rate].find(isFiniteNumber) ?? defaultRegion.vat_rate,
    language: regional?.language ?? defaultRegion.language,
  };
}

let regionSource = (): MoneySettings => defaultRegion;

export function setRegionSource(source: () => MoneySettings): void {
  regionSource = source;
}

export function currentMoneySettings(): MoneySettings {
  return regionSource();
}

export function currentCountry(): string {
  return regionSource().country || defaultRegion.country;
}
