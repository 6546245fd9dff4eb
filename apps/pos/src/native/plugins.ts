// The operations of the mobile app's plug-ins. Any plug-in may be absent, and any call may fail.
import { type AgentStatus, failureText } from "#core";

/** A printer as the agent keeps it. Only a network printer has a host; each kind has further fields. */
export interface StoredPrinter {
  id: string;
  kind?: string;
  host?: string;
  port?: number;
  stations?: string[];
  receipt?: boolean;
  drawer?: string;
}

/** The store agent's own settings. They live in the native layer, and outlast the web view's data. */
export interface AgentSettings {
  device?: string;
  cloud?: { url: string; claim?: string } | null;
  createStore?: { store: string } | null;
  printers?: StoredPrinter[];
}

export interface LocalAgentStatus {
  /** This device is set up to run the store agent. */
  till?: boolean;
  running?: boolean;
  port?: number;
  /** The versions of the web bundle that the screen and the agent run. */
  bundle?: { ui?: string; agent?: string };
  status?: AgentStatus;
}

export interface AgentPlugin {
  status(): Promise<LocalAgentStatus>;
  start(): Promise<unknown>;
  stop(): Promise<unknown>;
  getSettings(): Promise<AgentSettings | undefined>;
  setSettings(patch: AgentSettings & { mode: "till" | "screen" }): Promise<unknown>;
}

export interface DeviceInfo {
  /** Absent on iPhone and iPad. */
  homeApp?: boolean;
  defaultHome?: boolean;
  pin?: boolean;
  pinned?: boolean;
  /** Android's question about pinning is open. */
  pinAsking?: boolean;
  pinDeclined?: boolean;
  /** "locked" while device management locks the device. */
  lockState?: string;
  /** A locked tablet that `by` has unlocked `until` then. */
  kiosk?: { owner?: boolean; locked?: boolean; until?: number; by?: string };
  /** What head office put on a locked tablet, so that it links itself. */
  provision?: { cloud?: string; code?: string };
}

export interface Announcement {
  host?: string;
  port?: number;
  /** "0" while the agent holds no store. */
  paired?: string;
  device?: string;
  store?: string;
  role?: string;
}

export interface DiscoveryPlugin {
  addListener(event: "found" | "lost", handler: (agent: Announcement) => void): unknown;
  start(): Promise<unknown>;
}

export interface PushChannel {
  id: string;
  name: string;
  description: string;
  importance: "high";
}

export interface PushPlugin {
  register(options: { ask: boolean; channels: PushChannel[] }): Promise<unknown>;
  /** `display` is "prompt" while the user was never asked. */
  status(): Promise<{ configured?: boolean; display?: string }>;
}

export interface DevicePlugin {
  configure(options: { kiosk: boolean; keepAwake: boolean; autostart: boolean }): Promise<unknown>;
  info(): Promise<DeviceInfo>;
  clearProvision?(): Promise<unknown>;
}

export interface NativePlugins {
  KorvuAgent: AgentPlugin;
  KorvuDevice: DevicePlugin;
  KorvuNsd: DiscoveryPlugin;
  KorvuPush: PushPlugin;
}

/** For a call that the device can do without: its failure is logged, and gives undefined. */
export async function optional<T>(call: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await call();
  } catch (error) {
    console.warn("A call to the native app failed:", failureText(error));
    return undefined;
  }
}
