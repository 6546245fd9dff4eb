// A store's brand as the style variables that the tokens are fed by. Whatever head office chooses, accents
// stand out by 3:1, and nothing but checked colours and known fonts reaches the page's style.
import { type Branding, ownEntry, type ThemeName } from "#core";
import { black, ensureContrast, inkColour, isHexColour, mixColour, white } from "./colour.ts";

export type Brand = Pick<Branding, "primary" | "secondary" | "font">;

export const defaultAccent = "#16714a";
const defaultAccent2 = "#e8590c";

export const fontStacks = {
  system: '"Segoe UI Variable", "Segoe UI", system-ui, -apple-system, Roboto, sans-serif',
  rounded:
    'ui-rounded, "SF Pro Rounded", "Segoe UI Variable Display", "Segoe UI", "Nunito", system-ui, sans-serif',
  condensed: 'Bahnschrift, "DIN Alternate", "Roboto Condensed", "Arial Narrow", system-ui, sans-serif',
};

/**
 * `softness` is the accent's way towards the background, `tint` the surface's way towards the
 * accent. On light, a red channel of 22 goes 86% of the way to 255 and becomes 222.
 */
const light = { background: white, surface: "#f3f6f4", hoverTowards: black, softness: 0.86, tint: 0.05 };
const dark = { background: "#18201b", surface: "#101512", hoverTowards: white, softness: 0.78, tint: 0.06 };

export function brandThemeVars(brand: Brand | undefined, theme: ThemeName): Record<string, string> {
  const { background, surface, hoverTowards, softness, tint } = theme === "light" ? light : dark;
  // The fallback is checked for contrast as well: on the dark background #16714a falls short of
  // 3:1, and one step of 5% towards white makes it #227853.
  const standingOut = (colour: unknown, fallback: string) =>
    ensureContrast(isHexColour(colour) ? colour : fallback, background, 3);
  const accent = standingOut(brand?.primary, defaultAccent);
  const accent2 = standingOut(brand?.secondary, defaultAccent2);

  // The accent's variants are mixed from the corrected accent, not from the colour head office
  // chose. `--f-ui` is left out when the brand names no font, so the tokens' own applies; a name
  // that is not in `fontStacks` gets the system stack.
  return {
    "--accent": accent,
    "--accent-ink": inkColour(accent),
    "--accent-hover": mixColour(accent, hoverTowards, 0.12),
    "--accent-soft": mixColour(accent, background, softness),
    "--accent-edge": mixColour(accent, black, 0.3),
    "--accent-2": accent2,
    "--accent-2-ink": inkColour(accent2),
    "--accent-2-soft": mixColour(accent2, background, softness),
    "--bg": mixColour(surface, accent, tint),
    ...(brand?.font && { "--f-ui": ownEntry(fontStacks, brand.font) ?? fontStacks.system }),
  };
}
