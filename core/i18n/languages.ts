// The languages that a store can trade in. English has no catalogues: its texts are the keys.

export const supportedLanguages = [
  { code: "en", name: "English", native: "English", rtl: false },
  { code: "de", name: "German", native: "Deutsch", rtl: false },
  { code: "fr", name: "French", native: "Français", rtl: false },
  { code: "it", name: "Italian", native: "Italiano", rtl: false },
  { code: "es", name: "Spanish", native: "Español", rtl: false },
  { code: "pt", name: "Portuguese", native: "Português", rtl: false },
  { code: "nl", name: "Dutch", native: "Nederlands", rtl: false },
  { code: "af", name: "Afrikaans", native: "Afrikaans", rtl: false },
  { code: "ar", name: "Arabic", native: "العربية", rtl: true },
  { code: "hi", name: "Hindi", native: "हिन्दी", rtl: false },
] as const;

export type LanguageCode = (typeof supportedLanguages)[number]["code"];

/** From an English text to its translation, which keeps the text's placeholders. */
export type TextCatalogue = Readonly<Record<string, string>>;

export function isLanguageCode(value: unknown): value is LanguageCode {
  return supportedLanguages.some(({ code }) => code === value);
}
