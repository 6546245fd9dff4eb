// The addresses that follow from the settings: the device's screen, head office's cloud, and where a page
// that has just started must go instead.
import { defaultCloud } from "#native/build-settings.ts";
import type { ShellSettings } from "#native/shell-settings.ts";
import { flagsOf } from "./own-page.ts";

function withQuery(path: string, ...parts: string[]): string {
  const query = parts.filter(Boolean).join("&");
  return query ? `${path}?${query}` : path;
}

export function screenAddress({ screen, query }: ShellSettings): string {
  return withQuery(screen, query);
}

export function cloudBase({ cloud }: ShellSettings): string {
  return (cloud || defaultCloud).replace(/\/+$/, "");
}

export function socketForm(address: string): string {
  return address.replace(/^http/, "ws");
}

/** A page opened for the settings or the set-up stays: there would be no other way out of cloud mode. */
export function webTillRedirect(settings: ShellSettings, page: URL): string | undefined {
  if (settings.mode !== "cloud" || flagsOf(page).any) return undefined;
  const store = settings.store && `store=${encodeURIComponent(settings.store)}`;
  return withQuery(`${cloudBase(settings)}/till${settings.screen}`, store, settings.query);
}

export function screenRedirect(settings: ShellSettings, page: URL): string | undefined {
  return flagsOf(page).any || page.pathname === settings.screen ? undefined : screenAddress(settings);
}
