// Whether, and how, this device can open a second screen for the customer.
import { isDesktopApp, nativePlatform } from "#native/bridge.ts";

export function customerDisplayMode(): "desktop" | "browser" | null {
  if (typeof BroadcastChannel === "undefined" || nativePlatform() !== null) return null;
  return isDesktopApp() ? "desktop" : "browser";
}
