// The device speaks its store's language. A page keeps the one it loaded, so a change costs one reload.
import { currentLanguage, isLanguageCode, type LanguageCode } from "#core";
import { keptStorage } from "./web-storage.ts";

const languageKey = "korvu.lang";

export function storedLanguage(): LanguageCode | null {
  const code = keptStorage.read(languageKey);
  return isLanguageCode(code) ? code : null;
}

export function switchLanguage(code: string | undefined, reload = () => location.reload()): void {
  if (!isLanguageCode(code)) return;
  if (code === (storedLanguage() ?? "en")) {
    // Another page of this origin stored it after this one had loaded.
    if (code !== currentLanguage()) reload();
    return;
  }
  // A language that cannot be kept would reload the page for ever.
  if (keptStorage.write(languageKey, code)) reload();
}
