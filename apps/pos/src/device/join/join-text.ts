// What a join QR code holds: "KORVU-JOIN:ABCD-2345@192.168.1.10:7101,v2". The addresses say where the till that
// made the code can be reached. A bare code is read too, but may carry no addresses.
import type { JoinCodeOffer } from "#core";

export interface JoinCode {
  /** "XXXX-XXXX" */
  code: string;
  hosts: string[];
  /** That till speaks the second version of pairing. */
  v2: boolean;
}

const prefix = "KORVU-JOIN:";
const versionMark = "v2";
const maxHosts = 4;

/** A host name, which covers IPv4 addresses, or an IPv6 address in brackets; then the port. */
const hostPortPattern = /^(?:[a-z0-9][a-z0-9.-]{0,62}|\[[0-9a-f:]{2,45}\]):\d{2,5}$/i;
const codePattern = /^([a-z0-9]{4})-?([a-z0-9]{4})$/i;

function usableHosts(entries: readonly string[]): string[] {
  return entries.filter((entry) => hostPortPattern.test(entry)).slice(0, maxHosts);
}

export function joinText(code: string, hosts: readonly string[], v2 = false): string {
  const entries = [...usableHosts(hosts), ...(v2 ? [versionMark] : [])];
  return prefix + code + (entries.length > 0 ? `@${entries.join(",")}` : "");
}

export function parseJoinCode(text: string): JoinCode | undefined {
  const trimmed = text.trim();
  const prefixed = trimmed.toUpperCase().startsWith(prefix);
  const [codePart = "", ...behindAt] = trimmed.slice(prefixed ? prefix.length : 0).split("@");
  const groups = codePattern.exec(codePart.trim());
  if (!groups || (behindAt.length > 0 && !prefixed)) return undefined;
  const entries = behindAt
    .join("@")
    .split(",")
    .map((entry) => entry.trim());
  return {
    code: `${groups[1]}-${groups[2]}`.toUpperCase(),
    hosts: usableHosts(entries),
    v2: entries.some((entry) => entry.toLowerCase() === versionMark),
  };
}

export function isWholeCode(typed: string): boolean {
  return typed.replace(/[^a-z0-9]/gi, "").length === 8;
}

/** The page's own host comes first, as it is known to work, unless it only means "this device". */
export function offeredAddresses({ port, hosts = [] }: JoinCodeOffer, pageHost: string): string[] {
  const isLoopback = /^\[?(localhost|127\.|::1)/.test(pageHost);
  return [...new Set(isLoopback ? hosts : [`${pageHost}:${port}`, ...hosts])];
}
