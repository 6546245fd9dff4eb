/*
 * Holds the brand variables to three promises: without a brand they equal the tokens, accents and
 * their labels stay legible, and unchecked text never gets into the style. The first compares
 * joined values, so the order of the keys counts too.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import { contrastRatio, inkColour, rgbToHex } from "./colour.ts";
import { brandThemeVars, defaultAccent, fontStacks } from "./theme.ts";

test("without a brand, the variables are the tokens' own", () => {
  expect(Object.values(brandThemeVars(undefined, "light")).join(" ")).toBe(
    "#16714a #ffffff #136341 #deebe6 #0f4f34 #e8590c #111111 #fce8dd #e8efec",
  );
  expect(Object.values(brandThemeVars(undefined, "dark")).join(" ")).toBe(
    "#227853 #ffffff #3d8868 #1a3327 #18543a #e8590c #111111 #462d18 #111b16",
  );
});

test("any accent ends up standing out, and its label with it", () => {
  const byte = fc.integer({ min: 0, max: 255 });
  fc.assert(
    fc.property(fc.tuple(byte, byte, byte), (channels) => {
      for (const [theme, background] of [
        ["light", "#ffffff"],
        ["dark", "#18201b"],
      ] as const) {
        const accent = brandThemeVars({ primary: rgbToHex(channels) }, theme)["--accent"] ?? "";
        expect(contrastRatio(accent, background)).toBeGreaterThanOrEqual(3);
        // White and #111111 are equally readable on a mid tone, at about 4.35:1. That is the worst
        // case for the better of the two, hence a bound of 4.3.
        expect(contrastRatio(accent, inkColour(accent))).toBeGreaterThan(4.3);
      }
    }),
  );
});

// "constructor" is a name that plain objects inherit, so a font lookup that did not stop at own
// entries would find it.
test.each(["#f00", "red", "#ff0000;}body{display:none", "constructor"])(
  "%s is neither colour nor font",
  (text) => {
    expect(brandThemeVars({ primary: text, font: text }, "light")).toMatchObject({
      "--accent": defaultAccent,
      "--f-ui": fontStacks.system,
    });
  },
);
