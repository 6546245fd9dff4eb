// Keeps the mobile app's web bundle up to date. Nothing of it shows on the screen: it writes to the console,
// and after a failure the next timer tries again.
import { failureText, minuteMs } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { inUse } from "#frame/interruptions/in-use.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { nativePlugin } from "#native/bridge.ts";
import { defaultCloud, otaUpdateKeys } from "#native/build-settings.ts";
import { checkForUpdate } from "#native/ota/check-for-update.ts";
import type { OtaStore } from "#native/ota/ota-device.ts";
import { applyPendingUpdate, cardBusy, type OtaSwitch, otaStartupCheck } from "#native/ota/switch-bundle.ts";
import { type AgentPlugin, agentStatus } from "#native/plugins.ts";
import { inNightWindow } from "./night-window.ts";

const otaAppName = "till";
const otaApiBase = defaultCloud.replace(/\/+$/, "");

const firstCheckMs = minuteMs;
const checkEveryMs = 30 * minuteMs;
const nightTryEveryMs = 5 * minuteMs;

const otaStore: OtaStore = {
  get: (key) => keptStorage.read(`korvu.${key}`) ?? "",
  set: (key, value) => void keptStorage.write(`korvu.${key}`, value),
};

const otaLog = (line: string) => console.info(`ota: ${line}`);
const logFailure = (failure: unknown) => otaLog(failureText(failure));

/** The agent is asked too: its terminal may be taking a card that this screen has not heard of. */
async function isIdle(agent: AgentPlugin): Promise<boolean> {
  if (inUse() || cardBusy(await agentStatus(agent))) return false;
  // Somebody may have begun while the agent was answering.
  return !inUse();
}

export async function startOtaUpdates(): Promise<void> {
  const bundles = nativePlugin("KorvuBundles");
  const agent = nativePlugin("KorvuAgent");
  if (window.__korvuApp !== otaAppName || !bundles || !agent || otaUpdateKeys.length === 0) return;

  const device: OtaSwitch = { bundles, agent, store: otaStore, log: otaLog, isIdle: () => isIdle(agent) };
  const reloading = await otaStartupCheck(device).catch(logFailure);
  if (reloading) return;

  const check = () =>
    checkForUpdate({
      ...device,
      app: otaAppName,
      api: otaApiBase,
      keys: otaUpdateKeys,
      fetch: (url) => fetch(url),
      extraQuery: () => (realAgent.status?.store ? { store: realAgent.status.store } : {}),
    }).catch(logFailure);
  setTimeout(check, firstCheckMs);
  setInterval(check, checkEveryMs);
  setInterval(() => inNightWindow() && applyPendingUpdate(device).catch(logFailure), nightTryEveryMs);
}
