// The operations of the mobile app's plug-ins. Any plug-in may be absent, and any call may fail.
import { type AgentStatus, failureText } from "#core";
import { pause } from "./pause.ts";

const agentAnswersWithinMs = 5000;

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
  /** Restarts the agent from the screen's web bundle. */
  matchBundle?(): Promise<unknown>;
  /** Restarts the whole app. */
  restart?(): Promise<unknown>;
}

export interface BundleInfo {
  /** "builtin" for the bundle inside the app package. */
  id: string;
  version: string;
  /** "success" once it was reported good, "error" when it failed; any other counts as neither. */
  status: string;
}

/** Keeps the web bundles. It goes back to the previous one when a new one is never reported good. */
export interface BundlesPlugin {
  /** `native` is the app's own version. */
  running(): Promise<{ native: string; bundle: BundleInfo }>;
  /** The bundle that is set for the next start. */
  pending(): Promise<BundleInfo | null | undefined>;
  downloaded(): Promise<BundleInfo[]>;
  remove(bundle: { id: string }): Promise<unknown>;
  /** Fails when the file's SHA-256 is not `checksum`. */
  download(file: { url: string; version: string; checksum: string }): Promise<BundleInfo>;
  /** Without this, going to the background counts as the next start. */
  applyOnlyWhenKilled(): Promise<unknown>;
  setPending(bundle: { id: string }): Promise<unknown>;
  /** Reloads the web view into the pending bundle. */
  switchToPending(): Promise<unknown>;
  reportGood(): Promise<unknown>;
}

export interface AppUpdateOffer {
  available?: boolean;
  /** It only waits for a restart. */
  downloaded?: boolean;
  /** The platform's app store, or a download from head office. */
  source?: "play" | "direct";
  critical?: boolean;
  versionName?: string;
}

interface AppUpdateRequest {
  cloud: string;
  immediate: boolean;
  unattended: boolean;
  /** Download only, and leave the rest to `installStaged`. */
  stage: boolean;
}

export interface AppUpdateEvents {
  /** In bytes. */
  progress: { downloaded?: number; total?: number };
  state: { state: "downloaded" | "installing" | "failed"; message?: string };
}

interface PluginListener {
  remove(): unknown;
}

/** Updates the Android app itself. */
export interface UpdatePlugin {
  check(options: { cloud: string }): Promise<AppUpdateOffer>;
  update(request: AppUpdateRequest): Promise<{ staged?: boolean } | undefined>;
  installStaged?(options: { unattended: boolean }): Promise<unknown>;
  /** Restarts into an update that the app store has downloaded. */
  completeUpdate(): Promise<unknown>;
  addListener<E extends keyof AppUpdateEvents>(
    event: E,
    handler: (detail: AppUpdateEvents[E]) => void,
  ): PluginListener | Promise<PluginListener>;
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

interface DiscoveryPlugin {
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
  setHomeLauncher(options: { enabled: boolean }): Promise<Pick<DeviceInfo, "defaultHome">>;
  /** Shows Android's own choice of Home apps. */
  chooseHome(): Promise<Pick<DeviceInfo, "homeApp" | "defaultHome">>;
  setPinned(options: { enabled: boolean }): Promise<Pick<DeviceInfo, "pinned">>;
  kioskUnlock(options: { by: string }): Promise<{ until?: number } | undefined>;
  kioskLock(): Promise<unknown>;
  kioskRelease(options: { by: string }): Promise<unknown>;
  openSettings?(options: { panel?: "wifi" }): Promise<unknown>;
}

export interface NativePlugins {
  KorvuAgent: AgentPlugin;
  KorvuBundles: BundlesPlugin;
  KorvuDevice: DevicePlugin;
  KorvuNsd: DiscoveryPlugin;
  KorvuPush: PushPlugin;
  KorvuUpdate: UpdatePlugin;
}

/** A failed call's message, without the "Error:" that the native layers put before it. */
export function nativeFailureText(failure: unknown): string {
  return failureText(failure).replace(/^Error:\s*/, "");
}

/** Nothing, too, when a service that is stuck never answers: what waits for it must go on. */
export function agentStatus(agent: AgentPlugin | undefined): Promise<LocalAgentStatus | undefined> {
  const noAnswer = pause(agentAnswersWithinMs).then(() => undefined);
  return Promise.race([optional(() => agent?.status()), noAnswer]);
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
