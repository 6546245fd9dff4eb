// The one style element that carries a brand's variables onto the page.
import type { ThemeName } from "#core";
import { type Brand, brandThemeVars } from "./theme.ts";

const elementId = "korvu-brand";

/** The selector must outrank the tokens' own `[data-theme]` rules. */
export function writeBrandStyle(selector: string, brand: Brand, theme: ThemeName): void {
  const declarations = Object.entries(brandThemeVars(brand, theme)).map(
    ([name, value]) => `${name}: ${value};`,
  );
  const element =
    document.getElementById(elementId) ?? document.head.appendChild(document.createElement("style"));
  element.id = elementId;
  element.textContent = `${selector} { ${declarations.join(" ")} }`;
}

export function removeBrandStyle(): void {
  document.getElementById(elementId)?.remove();
}
