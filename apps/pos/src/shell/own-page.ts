// Which pages the shell runs on. It sends each of them to the device's one screen, so it must leave alone
// the web till, the second screen, and a browser that merely opens a page that an agent serves.
import { isCustomerDisplayPath, isWebTillPath } from "#frame/page/page-address.ts";

interface HostSigns {
  hasBridge: boolean;
  hasSettings: boolean;
  orderReady: boolean;
}

/** What the address asks the shell to open. */
export function flagsOf({ searchParams }: URL) {
  const settings = searchParams.get("korvu-settings") === "1";
  const setup = searchParams.get("korvu-setup") === "1";
  return { settings, setup, any: settings || setup };
}

export function isShellPage(url: URL, { hasBridge, hasSettings, orderReady }: HostSigns): boolean {
  if (isWebTillPath(url.pathname) || isCustomerDisplayPath(url.pathname)) return false;
  return hasBridge || hasSettings || orderReady || flagsOf(url).any;
}
