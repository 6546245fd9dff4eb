// What an address says about the page at it, and about the agent behind it.
import type { ScreenKind } from "#core";
import { socketAddressOf } from "#native/agent-address.ts";

export const developmentPort = "5173";
export const defaultAgentPort = 7101;

export function isWebTillPath(path: string): boolean {
  return path === "/till" || path.startsWith("/till/");
}

export function isCustomerDisplayPath(path: string): boolean {
  return /\/customer-display\/?$/.test(path);
}

export function screenKindOf(path: string): ScreenKind {
  if (path.startsWith("/kds")) return "kds";
  return path.startsWith("/board") ? "board" : "till";
}

/** Where the agent is when no native shell looks for one: it served the page, or runs on this device. */
export function defaultAgentUrl(page: URL): string {
  const askedPort = page.searchParams.get("agent");
  const servedByAgent =
    page.port !== "" && page.port !== developmentPort && !askedPort && !page.pathname.startsWith("/till");
  // Read as a number, so that the parameter cannot name another host.
  return socketAddressOf(servedByAgent ? page.host : `127.0.0.1:${Number(askedPort) || defaultAgentPort}`);
}

/** The agent's host and port when it runs on another device. */
export function remoteTillOf(agentUrl: string): string | null {
  const place = /^wss?:\/\/([^/]+)/.exec(agentUrl)?.[1];
  return place && !/^(127\.|localhost(:|$)|\[::1\])/.test(place) ? place : null;
}
