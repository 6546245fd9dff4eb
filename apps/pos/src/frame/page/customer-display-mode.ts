// Whether, and how, this device can open a second screen for the customer.
import { desktopBridge, nativePlatform } from "#native/bridge.ts";
import { agentStore } from "../agent/agent-store.ts";
import { isWebTill } from "./page.ts";

export function customerDisplayMode(): "desktop" | "browser" | null {
  if (typeof BroadcastChannel === "undefined" || nativePlatform() !== null) return null;
  return desktopBridge() ? "desktop" : "browser";
}

/** Whether the device menu switches it. The web till has a sheet of its own for that. */
export function customerDisplayHere(): boolean {
  return agentStore.role === "till" && !isWebTill && customerDisplayMode() !== null;
}
