// Head office's branding on the page, for as long as the screen that asked for it is shown.
import { createEffect, createMemo, onCleanup } from "solid-js";
import type { Branding, ThemeName } from "#core";
import { setScreenTheme } from "#ui/screen-theme.ts";
import { agentStore } from "../agent/agent-store.ts";
import { removeBrandStyle, writeBrandStyle } from "./brand-style.ts";

type BrandedScreen = "till" | "kds" | "board";

const brandSelector = ":root[data-brand][data-brand], :root[data-brand] [data-theme][data-theme]";
const root = document.documentElement;

export function branding(): Branding | undefined {
  return agentStore.catalog?.hq?.branding;
}

export function defaultTheme(kind: BrandedScreen, brand = branding()): ThemeName {
  if (kind === "till") return brand?.till_theme ?? "light";
  return kind === "kds" ? (brand?.kds_theme ?? "dark") : "dark";
}

function removeBranding(): void {
  removeBrandStyle();
  delete root.dataset.brand;
}

/** Only the till themes the whole page; the other screens put `data-theme` on their own element. */
export function useBranding(kind: BrandedScreen, chosenTheme?: () => ThemeName | undefined): void {
  const brand = createMemo(branding);
  const theme = createMemo(() => chosenTheme?.() ?? defaultTheme(kind, brand()));

  // An effect runs after the screen before this one has cleaned up, and still before anything is painted.
  createEffect(() => {
    setScreenTheme(theme());
    if (kind === "till") root.dataset.theme = theme();
    const current = brand();
    if (!current) return removeBranding();
    writeBrandStyle(brandSelector, current, theme());
    root.dataset.brand = current.source ?? "";
  });

  onCleanup(() => {
    setScreenTheme(undefined);
    removeBranding();
  });
}
