// The page's language and the lookup of its texts. The language is set once, before any screen loads,
// and a change reloads the page: nothing here needs to be reactive.
import { ownEntry, type UnknownRecord } from "../values/records.ts";
import { translateFormattedWith } from "./formatted-texts.ts";
import { type LanguageCode, supportedLanguages, type TextCatalogue } from "./languages.ts";
import { fillPlaceholders } from "./placeholders.ts";
import { inStoreMoney } from "./store-money.ts";

type Translator = (key: string, values?: UnknownRecord) => string;

interface Language {
  code: LanguageCode;
  till: TextCatalogue;
  cloud: TextCatalogue;
}

const english: Language = { code: "en", till: {}, cloud: {} };

let current = english;

export function setLanguage(code: LanguageCode, till: TextCatalogue = {}, cloud: TextCatalogue = {}): void {
  current = code === "en" ? english : { code, till, cloud };
}

export function currentLanguage(): LanguageCode {
  return current.code;
}

export function isRightToLeft(code: string = current.code): boolean {
  return supportedLanguages.some((language) => language.code === code && language.rtl);
}

/**
 * The key is the English text itself, and is shown where the catalogue has no translation. Where one English
 * word has a second sense, that sense follows a bar and is never shown: "Change" is a button, "Change|money" is not.
 */
export function translate(key: string, values?: UnknownRecord): string {
  return lookUp(current.till, key, values);
}

/** A noun as it is written inside a sentence, where German alone keeps its capital. */
export function midSentence(noun: string): string {
  return current.code === "de" ? noun : noun.toLowerCase();
}

/** For paper. Receipt printers cannot set Arabic or Hindi, so there it stays English. */
export function translatePrinted(key: string, values?: UnknownRecord): string {
  const printable = current.code === "ar" || current.code === "hi" ? english : current;
  return translatorFor(printable.till)(key, values);
}

/** For a label of the till that head office's data names in English. It adds no key to the catalogues. */
export function translateLabel(label: string): string {
  return ownEntry(current.till, label) || label;
}

export function translatorFor(catalogue: TextCatalogue): Translator {
  return (key, values) => lookUp(catalogue, key, values);
}

/** For a text of the cloud's, which arrives with its values filled in. An unknown one comes back as it is. */
export function translateFormatted(text: string): string {
  return !text || current === english ? text : translateFormattedWith(current.cloud, text);
}

function lookUp(catalogue: TextCatalogue, key: string, values?: UnknownRecord): string {
  return fillPlaceholders(inStoreMoney(ownEntry(catalogue, key) || key.replace(/\|.*/, "")), values);
}
