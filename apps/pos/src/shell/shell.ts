// What every piece of the shell shares for the life of the page. There is one settings record and one map
// of agents: both are changed in place, because the app holds them too.
import { keptStorage } from "#frame/page/web-storage.ts";
import type { NativePlugins } from "#native/plugins.ts";
import { type ShellSettings, settingsFrom, settingsKey } from "#native/shell-settings.ts";
import type { AgentCandidate } from "./candidates.ts";

export interface Shell {
  readonly orderReady: boolean;
  readonly plugins: Partial<NativePlugins>;
  readonly settings: Readonly<ShellSettings>;
  /** The agents that announce themselves on the network, by "host:port". */
  readonly found: Map<string, AgentCandidate>;
  /** Where storage is blocked, the change lasts as long as the page. */
  save(changes: Partial<ShellSettings>): void;
}

export function loadShell(plugins: Partial<NativePlugins>, orderReady: boolean): Shell {
  const settings = settingsFrom(keptStorage.readJson(settingsKey), orderReady);
  return {
    orderReady,
    plugins,
    settings,
    found: new Map(),
    save: (changes) => void keptStorage.writeJson(settingsKey, Object.assign(settings, changes)),
  };
}
