// The theme of the screen that is shown. Sheets and toasts are drawn outside that screen's element,
// so they cannot inherit it: a dark kitchen display would otherwise get white dialogs.
import { createSignal } from "solid-js";
import type { ThemeName } from "#core";

export const [screenTheme, setScreenTheme] = createSignal<ThemeName>();
