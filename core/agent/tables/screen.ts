// What an agent keeps and tells for its own screen: the settings of a kitchen screen, and the kitchen's load.
import { CommandError } from "../../commands/command-error.ts";
import { translate } from "../../i18n/translate.ts";
import { kitchenSummary } from "../../kitchen/kitchen-load.ts";
import {
  newerScreenSettings,
  type ScreenSettings,
  sanitizeScreenSettings,
} from "../../kitchen/screen-settings.ts";
import { ownEntry } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import type { PageAgent } from "../page-agent.ts";
import { requireRecording } from "../record-drafts.ts";
import { callerOf } from "../sessions.ts";

export interface KeptScreenSettings {
  read(): unknown;
  /** Called once the settings are in force, so it may also tell head office. It must not throw. */
  write(settings: ScreenSettings): void;
}

interface ScreenTable extends AgentTable {
  /** The newer of the screen's own and head office's. */
  settings(): ScreenSettings | undefined;
}

export function screenTable(agent: PageAgent, kept?: KeptScreenSettings): ScreenTable {
  let own = sanitizeScreenSettings(kept?.read());
  const settings = () =>
    newerScreenSettings(own, sanitizeScreenSettings(ownEntry(agent.catalog.hq?.screens, agent.device)));

  function kitchen() {
    if (agent.role !== "kds") return undefined;
    return kitchenSummary(agent.projector.state(), agent.catalog, agent.now()) ?? undefined;
  }

  return {
    settings,
    status: () => ({ kitchen: kitchen(), screen: settings() }),
    handlers: {
      setScreen(args) {
        requireRecording(agent);
        const result = sanitizeScreenSettings({
          ...args,
          updated_at: agent.now(),
          by: callerOf(agent, args).staff,
        });
        if (!result)
          throw new CommandError(translate("Pick the stations this screen shows (none = every station)"));
        own = result;
        kept?.write(result);
        agent.statusChanged?.();
        return { events: [], result };
      },
      reportUiError: () => ({ ok: true }),
    },
  };
}
