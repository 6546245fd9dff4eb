// What a web till's address says: which role the page has, and how it is to be set up.
import type { WebTillRole } from "../agent/web-till.ts";

/** A link from head office, a one-time code, or a demo store. */
export type SetupArguments = { link: string } | { code: string; store?: string } | { store: string };

export function pathRole({ pathname }: URL): WebTillRole {
  if (pathname.startsWith("/till/kds")) return "kds";
  return pathname.startsWith("/till/board") ? "board" : "till";
}

export function rolePath(role: WebTillRole): string {
  return role === "till" ? "/till/" : `/till/${role}`;
}

export function setupToken({ hash }: URL): string | undefined {
  return /^#setup=([\w-]{26,80})$/.exec(hash)?.[1];
}

/** A code that was typed on a page of another role. Like a link, and unlike `?code=`, it asks to switch stores. */
function typedCode({ hash }: URL): string | null {
  return new URLSearchParams(hash.slice(1)).get("code");
}

export function setupCode(url: URL): string | null {
  return typedCode(url) ?? url.searchParams.get("code");
}

/** Where a page of that role finds what was chosen on a page of another one. */
export function setupAddress(role: WebTillRole, setup: SetupArguments): string {
  const path = rolePath(role);
  if ("link" in setup) return `${path}#setup=${setup.link}`;
  if ("code" in setup) return `${path}#${new URLSearchParams({ code: setup.code })}`;
  return `${path}?${new URLSearchParams(setup)}`;
}

/** The set-up that the address asks for by itself. */
export function setupOfAddress(url: URL): SetupArguments | undefined {
  const link = setupToken(url);
  const code = setupCode(url);
  const store = url.searchParams.get("store") || undefined;
  if (link) return { link };
  if (code) return { code, store };
  return store ? { store } : undefined;
}

/** What the page was opened for, when that is not the registered store. */
export function switchTarget(url: URL, storeId: string): string | undefined {
  if (setupToken(url) || typedCode(url)) return "a new set-up link";
  const store = url.searchParams.get("store");
  return store && store !== storeId ? store : undefined;
}

export function withoutSetup(url: URL): string {
  const query = new URLSearchParams(url.search);
  query.delete("store");
  query.delete("code");
  return url.pathname + (String(query) && `?${query}`);
}
