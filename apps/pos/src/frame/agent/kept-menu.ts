// A board's last menu. After a power cut, or with the Wi-Fi down at opening time, guests see it until the till is back.
import { batch, createEffect } from "solid-js";
import type { Catalog, DeviceRole } from "#core";
import { createDatabase } from "../page/database.ts";
import { agentStore } from "./agent-store.ts";
import { agentMirror, introduceAgent } from "./mirrors.ts";

interface KeptMenu {
  device: string;
  role: DeviceRole;
  store?: string;
  catalog: Catalog;
}

const database = createDatabase<{ menus: KeptMenu }>("korvu-board-menu", { menus: {} });
const latest = "latest";

/** Shows the kept one while no agent has answered, and keeps each that comes, while the calling component lives. */
export function keepMenu(): void {
  void showKeptMenu();
  createEffect(() => {
    const { device, role, catalog, state } = agentStore;
    const store = agentStore.status?.store;
    // The kept one itself comes without a state.
    if (!state || !catalog || !role) return;
    // Without a database, the board waits for its till as it has to.
    database.write((writer) => writer.put("menus", { device, role, store, catalog }, latest)).catch(ignore);
  });
}

async function showKeptMenu(): Promise<void> {
  const kept = await database.get("menus", latest).catch(ignore);
  if (!kept || agentStore.device) return;
  batch(() => {
    introduceAgent(kept);
    agentMirror.replaceStatus({ store: kept.store });
  });
}

function ignore(): undefined {
  return undefined;
}
