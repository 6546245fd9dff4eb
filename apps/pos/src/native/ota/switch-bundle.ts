// Switching to a downloaded bundle, and judging it at its first start. A bundle counts as good once this
// device's store agent runs it too; one that is never reported good is rolled back by the plug-in.
import { isCardInProgress } from "#core";
import { pause } from "../pause.ts";
import { type AgentPlugin, agentStatus, type LocalAgentStatus, optional } from "../plugins.ts";
import { builtinId, type OtaDevice, runningVersion } from "./ota-device.ts";
import { compareVersions } from "./ota-offer.ts";

const agentWaitMs = 90_000;
const agentPollMs = 500;
const maxAgentRestarts = 2;

export interface OtaSwitch extends OtaDevice {
  agent: AgentPlugin;
  /** Whether a reload would interrupt nobody. */
  isIdle(): Promise<boolean>;
}

export function cardBusy(agent: LocalAgentStatus | undefined): boolean {
  return agent?.status?.card?.some(isCardInProgress) ?? false;
}

async function waitForAgentBundle(
  agent: AgentPlugin,
  log: OtaDevice["log"],
): Promise<"no agent" | "match" | "timeout"> {
  let over = false;
  const timeout = pause(agentWaitMs).then(() => {
    over = true;
  });
  for (let restarts = 0; !over; await pause(agentPollMs)) {
    const status = await agentStatus(agent);
    if (status?.till === false) return "no agent";
    if (status?.running) {
      const { ui, agent: its } = status.bundle ?? {};
      if (ui === its) return "match";
      if (restarts < maxAgentRestarts && agent.matchBundle) {
        log(`the agent runs ${its}, the screen ${ui}: restarting the agent`);
        restarts++;
        await Promise.race([optional(() => agent.matchBundle?.()), timeout]);
      }
    }
  }
  return "timeout";
}

/** True when the page is about to reload into a pending bundle. */
export async function otaStartupCheck(device: OtaSwitch): Promise<boolean> {
  const { bundles, agent, log } = device;
  const { bundle } = await bundles.running();
  const onTrial = bundle.id !== builtinId && bundle.status !== "success";
  if ((await waitForAgentBundle(agent, log)) === "timeout" && onTrial) {
    log(`the agent of ${bundle.version} did not start; leaving it to roll back`);
    return false;
  }
  await bundles.reportGood();
  return applyPendingUpdate(device);
}

/** Switches to a given bundle at most once: when that does not take, it waits for the app's next start. */
export async function applyPendingUpdate({ bundles, store, isIdle, log }: OtaSwitch): Promise<boolean> {
  const [pending, running] = await Promise.all([bundles.pending(), bundles.running()]);
  if (!pending || pending.status === "error") return false;
  if (pending.id === builtinId || pending.id === running.bundle.id) return false;
  if (compareVersions(pending.version, runningVersion(running)) <= 0) {
    // It was downloaded before the native app, which brings a newer one, was updated.
    log(`removing ${pending.version}: not newer than what runs`);
    await optional(() => bundles.remove({ id: pending.id }));
    return false;
  }

  if (store.get("ota.applying") !== pending.id && (await isIdle())) {
    store.set("ota.applying", pending.id);
    // Where storage keeps nothing, a switch that does not take would reload the page for ever.
    if (store.get("ota.applying") === pending.id) {
      log(`starting ${pending.version}`);
      await bundles.switchToPending();
      return true;
    }
  }
  await bundles.applyOnlyWhenKilled();
  return false;
}
