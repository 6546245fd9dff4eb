// Where a store trades: its country, currency, locale, time zone, VAT rate and language. Also which region's
// money is being written just now: that of the catalogue under which this process folds its log, or a page's own.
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

let bookRegion: MoneySettings = defaultRegion;
let regionSource = (): MoneySettings | undefined => undefined;

/** Called for whoever keeps a store's books, so that no agent has to think of it. */
export function keepBooksIn(region: MoneySettings): void {
  bookRegion = region;
}

/** For a page, whose amounts are redrawn with its source. It goes first, once it has an answer. */
export function setRegionSource(source: () => MoneySettings | undefined): void {
  regionSource = source;
}

export function currentMoneySettings(): MoneySettings {
  return regionSource() ?? bookRegion;
}

export function currentCountry(): string {
  return currentMoneySettings().country || defaultRegion.country;
}
