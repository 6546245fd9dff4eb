/*
 * Checks how a store's region is put together from the head office's regional settings, the
 * catalogue and the defaults.
 */
import { expect, test } from "vitest";
import { defaultRegion, regionFromConfig } from "./region.ts";

test("later layers win, but not with null or with a rate that is no number", () => {
  // Parsed from JSON so that the wrongly typed rate gets past the compiler.
  const regional = JSON.parse('{"country": "BW", "locale": null, "vat_rate": "0.2", "other": 1}');
  const catalog = { currency: "BWP", vat_rate: 0.14, hq: { timezone: "Africa/Gaborone", regional } };
  expect(regionFromConfig(catalog)).toEqual({
    country: "BW",
    currency: "BWP",
    locale: "en-ZA",
    timezone: "Africa/Gaborone",
    vat_rate: 0.14,
    language: "en",
  });
  // Zero is a rate in its own right, not a missing one.
  expect(regionFromConfig({ ...catalog, hq: { regional: { vat_rate: 0 } } }).vat_rate).toBe(0);
  expect(regionFromConfig({ currency: "" })).toEqual(defaultRegion);
});
