// What every piece of the shell shares for the life of the page. There is one settings record and one map
// of agents: both are changed in place, because the app holds them too.
import { isRecord } from "#core";
import { keptStorage } from "#frame/page/web-storage.ts";
import type { NativePlugins } from "#native/plugins.ts";
import { homeKey, isHomeFor, type ShellSettings, settingsFrom, settingsKey } from "#native/shell-settings.ts";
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

/** Where this screen has sold, as the app keeps it. */
export function keptHome({ screen }: ShellSettings): { homeStore: string; homeTill: string } {
  const kept = keptStorage.readJson(homeKey);
  const { store, till, role } = isRecord(kept) ? kept : {};
  return {
    homeStore: typeof store === "string" ? store : "",
    homeTill: typeof till === "string" && isHomeFor(screen, role) ? till : "",
  };
}

/** Somebody has made the device a screen of other tills. A store that it merely adopts is no move. */
function isMove(before: ShellSettings, changes: Partial<ShellSettings>): boolean {
  const { mode, store, agents } = { ...before, ...changes };
  const isOtherStore = before.store !== "" && store !== before.store;
  return mode !== before.mode || isOtherStore || String(agents) !== String(before.agents);
}

export function loadShell(plugins: Partial<NativePlugins>, orderReady: boolean): Shell {
  const settings = settingsFrom(keptStorage.readJson(settingsKey), orderReady);
  return {
    orderReady,
    plugins,
    settings,
    found: new Map(),
    save(changes) {
      const isMoved = isMove(settings, changes);
      keptStorage.writeJson(settingsKey, Object.assign(settings, changes));
      if (isMoved || !keptHome(settings).homeTill) keptStorage.write(homeKey, null);
    },
  };
}
