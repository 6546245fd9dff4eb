/*
 * Checks that an option which only leaves something out loses its plus sign, and its count, in the
 * text people read.
 */
import { afterEach, expect, test } from "vitest";
import { type LanguageCode, setLanguage } from "../i18n/index.ts";
import { buildParts } from "./build-parts.ts";

// The language is shared by the whole module, so a row must not leave its own behind.
afterEach(() => setLanguage("en"));

// The German row runs on an English screen. "Kartoffeln ohne Speck" keeps its plus because only
// the beginning of an option counts.
test.each<[LanguageCode, string, string[]]>([
  [
    "en",
    "M Burger | No Onion | +No pickles | 2x +Extra cheese",
    ["M Burger", "No Onion", "No pickles", "2x +Extra cheese"],
  ],
  [
    "en",
    "Schnitzel | +Ohne Zwiebeln | +Kartoffeln ohne Speck",
    ["Schnitzel", "Ohne Zwiebeln", "+Kartoffeln ohne Speck"],
  ],
  ["fr", "Crêpe | 2x +Pas d'oignons | +Sans sucre", ["Crêpe", "Pas d'oignons", "Sans sucre"]],
  ["ar", "حمص | +بدون بصل", ["حمص", "بدون بصل"]],
  // "In the bun".
  ["pt", "Hambúrguer | +No pão | +Sem cebola", ["Hambúrguer", "+No pão", "Sem cebola"]],
])("in %s, %s is read as what is left out and what is added", (language, build, parts) => {
  setLanguage(language);
  expect(buildParts(build)).toEqual(parts);
});
