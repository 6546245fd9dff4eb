// This screen's own settings. Its till's agent keeps them; one that stands in for it only has those of another kitchen
// screen, or none, and the cooks would lose their station's tickets from sight.
import { type Accessor, createMemo } from "solid-js";
import { defaultScreenSettings, type ScreenSettings, sanitizeScreenSettings, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isAtHome } from "#frame/agent/screen-home.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { toast } from "#ui/toasts.tsx";

const settingsKey = "korvu.kitchenScreen";

export function createOwnSettings(): Accessor<ScreenSettings> {
  return createMemo<ScreenSettings>(
    (own) => {
      const { status } = agentStore;
      if (!status || !isAtHome()) return own;
      const { screen = defaultScreenSettings } = status;
      keptStorage.writeJson(settingsKey, screen);
      return screen;
    },
    sanitizeScreenSettings(keptStorage.readJson(settingsKey)) ?? defaultScreenSettings,
  );
}

/** Says why not. An agent that stands in would give them to a screen of its own. */
export function mayChangeSettings(): boolean {
  if (!isAtHome()) toast(translate("Not connected to this till"), "err");
  return isAtHome();
}
