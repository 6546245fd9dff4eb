// Arithmetic on colours of the form #rrggbb, with luminance and contrast as WCAG 2 defines them.
import { clamp } from "#core";

type Rgb = readonly [red: number, green: number, blue: number];

export const black = "#000000";
export const white = "#ffffff";
const nearBlack = "#111111";

export function isHexColour(value: unknown): value is string {
  return typeof value === "string" && /^#[0-9a-f]{6}$/i.test(value);
}

function hexToRgb(colour: string): Rgb {
  const channel = (start: number) => Number.parseInt(colour.slice(start, start + 2), 16);
  return [channel(1), channel(3), channel(5)];
}

export function rgbToHex(channels: Rgb): string {
  const bytes = channels.map((channel) => clamp(Math.round(channel), 0, 255));
  return `#${bytes.map((byte) => byte.toString(16).padStart(2, "0")).join("")}`;
}

function linear(channel: number): number {
  const share = channel / 255;
  return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
}

function relativeLuminance(colour: string): number {
  const [red, green, blue] = hexToRgb(colour);
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

export function contrastRatio(a: string, b: string): number {
  const luminances = [relativeLuminance(a), relativeLuminance(b)];
  return (Math.max(...luminances) + 0.05) / (Math.min(...luminances) + 0.05);
}

/** `a`, moved that share of the way towards `b`. */
export function mixColour(a: string, b: string, share: number): string {
  const [from, to] = [hexToRgb(a), hexToRgb(b)];
  const mixed = (channel: 0 | 1 | 2) => from[channel] + (to[channel] - from[channel]) * share;
  return rgbToHex([mixed(0), mixed(1), mixed(2)]);
}

/** The colour of text that reads best on this one. */
export function inkColour(colour: string): string {
  return contrastRatio(colour, white) >= contrastRatio(colour, nearBlack) ? white : nearBlack;
}

/** The colour, darkened or lightened no further than it takes to stand out from the background. */
export function ensureContrast(colour: string, background: string, ratio: number): string {
  if (contrastRatio(colour, background) >= ratio) return colour;
  const target = relativeLuminance(background) > 0.4 ? black : white;
  for (let twentieths = 1; twentieths < 20; twentieths++) {
    const mixed = mixColour(colour, target, twentieths / 20);
    if (contrastRatio(mixed, background) >= ratio) return mixed;
  }
  return target;
}
