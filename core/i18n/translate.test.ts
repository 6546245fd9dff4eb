/*
 * Checks the lookup of texts by their English key and, for the cloud's, by their filled-in form.
 * Language and region source are module state: the hook puts English back after each test, while
 * the region that the money cases set stays.
 */
import { afterEach, expect, test } from "vitest";
import { defaultRegion, setRegionSource } from "../formats/region.ts";
import { midSentence, setLanguage, translate, translateFormatted, translatorFor } from "./translate.ts";

/**
 * An empty translation counts as none, so "Pay" shows its key.
 */
const till = { "Table {n}": "Tisch {n}", Pay: "" };

afterEach(() => setLanguage("en"));

// Values go in literally and in one pass, so "$&" and "{m}" survive. Only own properties count,
// which keeps "{toString}" and "constructor" as written.
test.each([
  ["Table {n}", { n: 0 }, "Tisch 0"],
  ["Table {n}", { n: null }, "Tisch "],
  ["Table {n}", { n: false }, "Tisch "],
  ["Table {n}", {}, "Tisch {n}"],
  ["Table {n}", undefined, "Tisch {n}"],
  ["Table {n}", { n: "$& {m}", m: 1 }, "Tisch $& {m}"],
  ["Seat {n} {toString}", { n: 2 }, "Seat 2 {toString}"],
  ["Pay", undefined, "Pay"],
  ["Change|money", undefined, "Change"],
  ["constructor", undefined, "constructor"],
])("%s with %j reads %s", (key, values, text) => {
  setLanguage("de", till);
  expect(translate(key, values)).toBe(text);
});

test("only German keeps a noun's capital inside a sentence", () => {
  expect(midSentence("Cheese")).toBe("cheese");
  setLanguage("de");
  expect(midSentence("Käse")).toBe("Käse");
});

// The sign goes in before `x` is filled. "R{x}" already counts as standing before a figure, so AED
// keeps its no-break space there and loses it elsewhere.
test.each([
  ["ZAR", "Float (R) Price in rand R1 to R9 {R}"],
  ["EUR", "Float (€) Price in € €1 to €9 {R}"],
  ["AED", "Float (AED) Price in AED AED\u00a01 to AED\u00a09 {R}"],
])("a text that asks for rand asks a store in %s for its own money: %s", (currency, text) => {
  setRegionSource(() => ({ ...defaultRegion, currency }));
  expect(translate("Float (R) Price in rand R1 to R{x} {R}", { x: 9 })).toBe(text);
});

test("English takes no catalogue, but a translator keeps its own", () => {
  setLanguage("en", till, till);
  expect([translate("Table {n}", { n: 4 }), translateFormatted("Table 4")]).toEqual(["Table 4", "Table 4"]);
  expect(translatorFor(till)("Table {n}", { n: 4 })).toBe("Tisch 4");
});

// Keys with more fixed text are tried first, and on a tie, as for "ab ba", the one listed first.
// "Failed: " leaves `why` without a character, so nothing matches. A name that comes twice keeps
// its first capture.
test.each([
  ["Not found", "Nicht gefunden"],
  ["Failed: Not found", "Fehler: Nicht gefunden"],
  ["Failed: two\nlines (really)", "Wirklich: two\nlines"],
  ["Failed: ", "Failed: "],
  ["Move a b c", "b c ← a {other}"],
  ["ab ba", "first ba"],
  ["x or y?", "x, x"],
  ["Unheard of", "Unheard of"],
])("the cloud's %j reads %j", (text, translation) => {
  // "{a}{b}" has no fixed text and is left out; otherwise it would fit "Unheard of" too.
  const cloud = {
    "{a}{b}": "never",
    "Not found": "Nicht gefunden",
    "Failed: {why}": "Fehler: {why}",
    "Failed: {why} (really)": "Wirklich: {why}",
    "Move {from} {to}": "{to} ← {from} {other}",
    "ab {x}": "first {x}",
    "{x} ba": "second {x}",
    "{x} or {x}?": "{x}, {x}",
  };
  setLanguage("de", till, cloud);
  expect(translateFormatted(text)).toBe(translation);
});
