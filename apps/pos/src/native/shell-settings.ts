// What this device is, and how it finds its store. A damaged field reads as its default, because a device
// that cannot start cannot be repaired from its own screen either.
import { isOneOf, isRecord } from "#core";
import { defaultCloud } from "./build-settings.ts";

export const settingsKey = "korvu.shell";
/** Under which the app keeps what the device is a screen of. One that is set up anew begins without. */
export const homeKey = "korvu.screenHome";

/**
 * Whether a screen at that path keeps a device of that role for its own. At "/" it is what the device is: that a kitchen's
 * or a board's was the first to answer makes no till a screen of theirs for good.
 */
export function isHomeFor(screen: string, role: unknown): boolean {
  return screen !== "/" || (role !== "kds" && role !== "board");
}

export const modes = ["till", "agent", "cloud"] as const;
export const screens = ["/", "/kds", "/board"] as const;

export interface ShellSettings {
  /** Runs the store agent itself, is a screen of the store's agents, or shows the cloud's web till. */
  mode: (typeof modes)[number];
  cloud: string;
  /** Empty until one is chosen. */
  store: string;
  /** Nobody chose the store: it was the only one on the network. */
  adopted: boolean;
  /** "host:port" of agents that were typed in. */
  agents: string[];
  screen: (typeof screens)[number];
  /** The screen's query, without "?". */
  query: string;
  kiosk: boolean;
  autostart: boolean;
}

const isText = (value: unknown): value is string => typeof value === "string";

export function settingsFrom(stored: unknown, orderReady: boolean): ShellSettings {
  const { mode, cloud, store, adopted, agents, screen, query, kiosk, autostart } = isRecord(stored)
    ? stored
    : {};
  const settings: ShellSettings = {
    mode: isOneOf(modes, mode) ? mode : "agent",
    cloud: isText(cloud) ? cloud : defaultCloud,
    store: isText(store) ? store : "",
    adopted: adopted === true,
    agents: Array.isArray(agents) ? agents.filter(isText) : [],
    screen: isOneOf(screens, screen) ? screen : "/",
    query: isText(query) ? query : "",
    kiosk: typeof kiosk === "boolean" ? kiosk : true,
    autostart: typeof autostart === "boolean" ? autostart : orderReady,
  };
  return orderReady ? { ...settings, mode: "agent", screen: "/board", query: "pickup=1" } : settings;
}
