// Reads what a person types, pastes or scans during the set-up: a code, a link or a till's address.
import { defaultAgentPort } from "#frame/page/page-address.ts";

const privateHost = /^(localhost|\[::1\]|((127|10)\.\d+|192\.168|172\.(1[6-9]|2\d|3[01]))\.\d+\.\d+)$/;

/** As codes are shown and sent: "ABCD-2345". */
export function normCode(text: string): string {
  const code = text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, "")
    .slice(0, 8);
  return code.length > 4 ? `${code.slice(0, 4)}-${code.slice(4)}` : code;
}

export function isWholeCode(text: string): boolean {
  return /^[a-z0-9]{4}-?[a-z0-9]{4}$/i.test(text.trim());
}

/**
 * The web till's set-up link in a text. Its origin becomes this device's cloud, so it must be https;
 * only a developer's own cloud on a private address may do without.
 */
export function setupLink(text: string, development = import.meta.env.DEV): URL | undefined {
  const link = parsed(/https?:\/\/\S+/i.exec(text)?.[0] ?? "");
  if (!link || !/^\/till(\/|$)/.test(link.pathname)) return undefined;
  const isSafe = link.protocol === "https:" || (development && privateHost.test(link.hostname));
  const hasToken =
    /\/till\/s\/[^/]/.test(link.pathname) || /[#&]setup=/.test(link.hash) || /[?&]code=/.test(link.search);
  return isSafe && hasToken ? link : undefined;
}

/** Undefined for a text that is no address. */
function parsed(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** "host:port", also from an address pasted from a browser. */
export function tillAddress(text: string): string | undefined {
  const place = text
    .trim()
    .replace(/^https?:\/\//i, "")
    .replace(/\/.*/, "");
  if (!/^[a-z0-9.-]+(:\d{1,5})?$/i.test(place)) return undefined;
  return place.includes(":") ? place : `${place}:${defaultAgentPort}`;
}
