// The second screen. The till's window feeds it, so it has no agent link, routes or overlays.
import { render } from "solid-js/web";
import { storedLanguage, switchLanguage } from "#frame/page/language.ts";
import { CustomerDisplay } from "../kitchen/index.ts";

export function start(root: HTMLElement): void {
  // The till's window stores the language when it takes on another.
  window.addEventListener("storage", () => switchLanguage(storedLanguage() ?? undefined));
  render(() => <CustomerDisplay />, root);
}
