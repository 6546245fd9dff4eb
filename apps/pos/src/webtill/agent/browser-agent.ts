// Starts the web till's agent on what a browser has: head office's clock, a WebSocket, web storage, and a lock.
import { type AgentLink, importSigningKey, isRecord } from "#core";
import { keptStorage } from "#frame/page/web-storage.ts";
import { trustedCloudKeys } from "#native/build-settings.ts";
import { storeNow } from "#ui/clock.ts";
import { watchLoopLag } from "./loop-lag.ts";
import { becomeOnlyTab } from "./only-tab.ts";
import type { CloudSocket, SocketListener } from "./surroundings.ts";
import type { WebTill } from "./web-till.ts";
import { webTillLink } from "./web-till-link.ts";

// At module level, so that a retry of a failed start reuses the tab's lock and the lag monitor.
let onlyTab: Promise<void> | undefined;
let worstLag: (() => number | undefined) | undefined;

function connect(listener: SocketListener): CloudSocket {
  const socket = new WebSocket(`${location.protocol === "https:" ? "wss" : "ws"}://${location.host}/device`);
  socket.onmessage = ({ data }) => listener.received(String(data));
  socket.onerror = socket.onclose = () => listener.closed();
  return {
    send(frame) {
      const open = socket.readyState === WebSocket.OPEN;
      if (open) socket.send(frame);
      return open;
    },
    close: () => socket.close(),
  };
}

function boardHealth(): unknown {
  try {
    return window.__korvuBoardHealth?.();
  } catch {
    // A board in trouble must still send its heartbeat.
    return undefined;
  }
}

export async function openBrowserAgent(till: WebTill): Promise<AgentLink> {
  const { device, role, privateKey } = till.registration();
  onlyTab ??= becomeOnlyTab(role);
  await onlyTab;
  // The other tab may have been wiped, or set up for another store, while this one waited.
  const stored = await till.database.kvGet("reg");
  if (!isRecord(stored) || stored.device !== device) return new Promise(() => location.reload());

  const settingsKey = `korvu-screen-${device}`;
  worstLag ??= watchLoopLag();
  return webTillLink(till, {
    now: storeNow,
    random: () => (crypto.getRandomValues(new Uint32Array(1))[0] ?? 0) / 2 ** 32,
    after(ms, run) {
      const timer = setTimeout(run, ms);
      return () => clearTimeout(timer);
    },
    connect,
    whenOnline: (run) => window.addEventListener("online", run),
    signingKey: await importSigningKey(privateKey),
    trustedKeys: trustedCloudKeys,
    screenSettings: {
      read: () => keptStorage.readJson(settingsKey),
      write: (settings) => keptStorage.write(settingsKey, settings ? JSON.stringify(settings) : null),
    },
    health: () => ({ loop_lag_ms: worstLag?.(), board: role === "board" ? boardHealth() : undefined }),
    warn: console.warn,
  });
}
