/*
 * Runs `loadLanguage` against mocked catalogues, one of whose loaders rejects, and compares the
 * page's language and direction with two looked-up texts.
 */
import { afterEach, expect, test, vi } from "vitest";
import { setLanguage, translate, translateFormatted } from "#core";
import { loadLanguage } from "./load-language.ts";

vi.mock("./till-catalogues.ts", () => ({
  tillCatalogues: { "./de.ts": async () => ({ Pay: "Zahlen" }), "./ar.ts": async () => ({ Pay: "ادفع" }) },
}));
vi.mock("../../../../packages/cloud/src/i18n/cloud-catalogues.ts", () => ({
  cloudCatalogues: {
    "./de.ts": async () => ({ Gone: "Weg" }),
    "./ar.ts": () => Promise.reject(new Error("offline")),
  },
}));

// The stored code and the active language outlive a test, so both are put back.
afterEach(() => {
  localStorage.removeItem("korvu.lang");
  setLanguage("en");
});

// In the failing case the till's Arabic table does load, but the two are awaited together and
// dropped together; the page still turns right to left.
test.each([
  ["both catalogues load", "de", ["de", "ltr", "Zahlen", "Weg"]],
  ["one load fails", "ar", ["ar", "rtl", "Pay", "Gone"]],
  ["the stored language is unknown", "xx", ["en", "ltr", "Pay", "Gone"]],
])("when %s", async (_case, stored, shown) => {
  localStorage.setItem("korvu.lang", stored);
  await loadLanguage();
  const { lang, dir } = document.documentElement;
  expect([lang, dir, translate("Pay"), translateFormatted("Gone")]).toEqual(shown);
});
