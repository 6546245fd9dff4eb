// Runs once, before any screen's module loads, so that no text is looked up ahead of its catalogue.
import { isRightToLeft, type LanguageCode, setLanguage } from "#core";
import { storedLanguage } from "#frame/page/language.ts";
import { cloudCatalogues } from "../../../../packages/cloud/src/i18n/cloud-catalogues.ts";
import { tillCatalogues } from "./till-catalogues.ts";

export async function loadLanguage(fallback: LanguageCode = "en"): Promise<void> {
  const code = storedLanguage() ?? fallback;
  const path = `./${code}.ts`;
  // A till that cannot fetch its catalogues still has to sell: it does so in English.
  const [till, cloud] = await Promise.all([tillCatalogues[path]?.(), cloudCatalogues[path]?.()]).catch(
    () => [],
  );
  setLanguage(code, till, cloud);
  document.documentElement.lang = code;
  document.documentElement.dir = isRightToLeft(code) ? "rtl" : "ltr";
}
