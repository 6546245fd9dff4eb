// The mobile app's plug-ins, as the shell expects them. The fake lives in Node, so that like the native
// layer it outlasts a page; `installOn` puts its bridge on every page of a browser profile.
import type { BrowserContext } from "playwright-core";
import type { NativeBridge } from "#native/bridge.ts";
import type {
  AgentPlugin,
  AgentSettings,
  Announcement,
  DeviceInfo,
  LocalAgentStatus,
  NativePlugins,
  PushPlugin,
} from "../apps/pos/src/native/plugins.ts";
import { androidOperations } from "./android-tablet.ts";
import { FakeAppUpdater } from "./app-updater.ts";
import { FakeBundleUpdater } from "./bundle-updater.ts";

/**
 * Answers in Node the plug-in calls that pages make through a bridge in the browser. A call goes
 * from the page's bridge to `callNative`, then to a wrapper that notes it, fails it if a test has
 * asked for that, or runs the fake operation. Events go the other way: `emit` dispatches them in
 * every open page, where the bridge's listeners pass on their detail. `installOn` must come before
 * either direction works.
 */
type PluginName = keyof NativePlugins;
/**
 * An argument of type `never` lets operations with any parameter type fit.
 */
type Operations = Record<string, (argument: never) => unknown>;

export class FakeNativeApp {
  /** What `KorvuAgent.status` answers; `setSettings`, `start` and `stop` change it. */
  agent: LocalAgentStatus = { till: false, running: false };
  agentSettings: AgentSettings = {};
  info: DeviceInfo = {};
  push: Awaited<ReturnType<PushPlugin["status"]>> = {};
  readonly bundles = new FakeBundleUpdater(() => this.reloadPages());
  readonly appUpdater = new FakeAppUpdater(
    (event, detail) => this.emit(event, detail),
    () => this.restart(),
  );
  /** Operations that reject, with their messages, by name: "KorvuAgent.start". */
  failing: Record<string, string> = {};

  private readonly calls: { name: string; argument: unknown }[] = [];
  private readonly announced: Announcement[] = [];
  private device: BrowserContext | undefined;

  /**
   * Wrapped here and not in `plugins`, so that calls made from Node are recorded too, and each
   * only once.
   */
  readonly agentPlugin: AgentPlugin = this.recorded("KorvuAgent", {
    status: async () => this.agent,
    start: async () => Object.assign(this.agent, { running: true }),
    stop: async () => Object.assign(this.agent, { running: false }),
    matchBundle: async () => {
      const { ui } = this.agent.bundle ?? {};
      this.agent.bundle = { ui, agent: ui };
    },
    restart: async () => this.restart(),
    getSettings: async () => this.agentSettings,
    // `mode` is kept apart from the settings: it only decides `agent.till`, and the rest is merged
    // over what is there.
    setSettings: async ({ mode, ...patch }: Parameters<AgentPlugin["setSettings"]>[0]) => {
      this.agent.till = mode === "till";
      Object.assign(this.agentSettings, patch);
    },
  });

  /**
   * Must stay below `bundles`, `appUpdater` and `agentPlugin`, which it reads while the object is
   * being built.
   */
  private readonly plugins: Record<PluginName, object> = {
    KorvuAgent: this.agentPlugin,
    KorvuBundles: this.recorded("KorvuBundles", this.bundles.plugin),
    KorvuUpdate: this.recorded("KorvuUpdate", this.appUpdater.plugin),
    KorvuDevice: this.recorded("KorvuDevice", {
      configure: () => {},
      ...androidOperations(() => this.info),
      clearProvision: () => delete this.info.provision,
    }),
    KorvuNsd: this.recorded("KorvuNsd", {
      // Announces again to all open pages, not only to the one that asked, so a page can hear of
      // the same agent twice.
      start: () => Promise.all(this.announced.map((agent) => this.emit("found", agent))),
    }),
    KorvuPush: this.recorded("KorvuPush", { register: () => {}, status: () => this.push }),
  };

  /** The argument of each call of that operation. */
  callsOf(name: string): unknown[] {
    // Includes calls that were made to fail, as they are recorded first.
    return this.calls.filter((call) => call.name === name).map((call) => call.argument);
  }

  /** To the open pages now, and to later ones when they start discovery. */
  async announce(agent: Announcement): Promise<void> {
    // Kept before it is sent, so that a page that starts discovery meanwhile does not miss it.
    this.announced.push(agent);
    await this.emit("found", agent);
  }

  async installOn(device: BrowserContext): Promise<void> {
    this.device = device;
    await device.exposeFunction("callNative", (plugin: PluginName, operation: string, argument: unknown) =>
      Reflect.get(this.plugins[plugin], operation)(argument),
    );
    // Functions cannot be sent to the page, so only the names of the operations go, and the bridge
    // builds a forwarder for each.
    const offered = Object.entries(this.plugins).map(([name, operations]) => ({
      name,
      operations: Object.keys(operations),
    }));
    await device.addInitScript(installBridge, offered);
  }

  private restart(): void {
    this.bundles.start();
    this.reloadPages();
  }

  /** After the answer has left. A page may have been closed by then. */
  private reloadPages(): void {
    // Reloading at once could destroy the page that still awaits the answer to its call.
    setImmediate(() => Promise.allSettled(this.device?.pages().map((page) => page.reload()) ?? []));
  }

  private recorded<T extends Operations>(plugin: PluginName, operations: T): T {
    const record = ([operation, run]: [string, Operations[string]]) => [
      operation,
      async (argument: never) => {
        const name = `${plugin}.${operation}`;
        this.calls.push({ name, argument });
        if (this.failing[name]) throw new Error(this.failing[name]);
        return run(argument);
      },
    ];
    // Only own properties are copied, so methods on a class's prototype would be lost. The async
    // wrapper also turns what an operation throws into a rejection.
    return Object.fromEntries(Object.entries(operations).map(record));
  }

  private async emit(event: string, detail: unknown): Promise<void> {
    // The function runs in the page and cannot see this scope, hence the argument. `sent` doubles
    // as the event's options, from which `detail` is read.
    for (const page of this.device?.pages() ?? [])
      await page.evaluate((sent) => dispatchEvent(new CustomEvent(sent.event, sent)), { event, detail });
  }
}

declare function callNative(plugin: string, operation: string, argument: unknown): Promise<unknown>;

/** Runs in the page. */
function installBridge(offered: { name: string; operations: string[] }[]): void {
  // This function is sent to the page as source, so it may use only its parameter and the page's
  // globals.
  const plugins: NativeBridge["plugins"] = Object.fromEntries(
    offered.map(({ name, operations }) => [
      name,
      {
        ...Object.fromEntries(operations.map((one) => [one, (sent: unknown) => callNative(name, one, sent)])),
        // Events are told apart by name alone, so a listener added through one plug-in also hears
        // an event meant for another.
        addListener: (event: string, handler: (detail: unknown) => void) => {
          const listener = (heard: Event) => heard instanceof CustomEvent && handler(heard.detail);
          addEventListener(event, listener);
          return { remove: () => removeEventListener(event, listener) };
        },
      },
    ]),
  );
  window.__korvuNative = { platform: "android", plugins };
}
