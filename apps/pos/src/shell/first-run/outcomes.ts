// The three things that the set-up can make of a device: a till, a screen of the tills on its network, or
// a window on the cloud's web till. Each ends by replacing the page.

import { failureText } from "#core";
import { keptStorage } from "#frame/page/web-storage.ts";
import { type AgentSettings, optional } from "#native/plugins.ts";
import { homeKey, isHomeFor } from "#native/shell-settings.ts";
import { cloudBase, screenAddress, socketForm } from "../addresses.ts";
import { restartAgent, retireAgent } from "../agent-mode.ts";
import type { AgentCandidate } from "../candidates.ts";
import { mayStopBeingTill } from "../unsent-sales.ts";
import type { Claim } from "./claim-lookup.ts";
import type { Setup } from "./setup.ts";

async function saveThenRestart(setup: Setup, save: () => Promise<void>): Promise<void> {
  setup.show({ name: "saving" });
  try {
    await save();
    location.replace(screenAddress(setup.shell.settings));
  } catch (error) {
    const failure = `This device couldn't save its set-up: ${failureText(error)}. Try again; if it happens again, contact support.`;
    setup.show({ name: "home", failure });
  }
}

function becomeTill(setup: Setup, patch: AgentSettings, store?: string): Promise<void> {
  const { plugins, settings, save } = setup.shell;
  const agent = plugins.KorvuAgent;
  const wasTill = settings.mode === "till";
  return saveThenRestart(setup, async () => {
    if (!agent) throw new Error("this app has no store agent");
    await agent.setSettings({ ...patch, mode: "till" });
    await restartAgent(agent).catch(async (error: unknown) => {
      // The person is told that nothing was saved, so the device must not wake up as a till.
      if (!wasTill) await optional(() => retireAgent(agent));
      throw error;
    });
    save({ mode: "till", store: store ?? settings.store });
    await clearProvision(setup);
  });
}

export function linkToStore(setup: Setup, { code, store }: Claim): Promise<void> {
  const cloud = { url: socketForm(cloudBase(setup.shell.settings)), claim: code };
  return becomeTill(setup, { cloud, createStore: { store } }, store);
}

/** A till without a store, whose screen then asks for another till's join code. */
export function becomeJoiningTill(setup: Setup): Promise<void> {
  return becomeTill(setup, {
    cloud: { url: socketForm(cloudBase(setup.shell.settings)) },
    createStore: null,
  });
}

/** Of a till that was found on the network, or of one whose address was typed. */
export async function becomeScreen(setup: Setup, of: AgentCandidate | { agents: string[] }): Promise<void> {
  const { plugins, settings, save } = setup.shell;
  if (!(await mayStopBeingTill(plugins.KorvuAgent))) return;
  return saveThenRestart(setup, async () => {
    await retireAgent(plugins.KorvuAgent);
    // A typed address says where this screen belongs, whatever store it had adopted.
    const { store, agents } = "agents" in of ? { ...of, store: "" } : { ...of, agents: [] };
    save({ store, agents, adopted: false, mode: "agent" });
    // Of the store's tills, this one's drawer and card machine are its own, whichever answers first.
    const isHome = !("agents" in of) && of.device && isHomeFor(settings.screen, of.role);
    keptStorage.write(
      homeKey,
      isHome ? JSON.stringify({ store, till: of.device, role: of.role || "till" }) : null,
    );
  });
}

export async function toWebTill(
  { shell, show }: Setup,
  url: string,
  cloud = shell.settings.cloud,
): Promise<void> {
  if (!(await mayStopBeingTill(shell.plugins.KorvuAgent))) return;
  show({ name: "saving" });
  shell.save({ mode: "cloud", store: "", cloud });
  await optional(() => retireAgent(shell.plugins.KorvuAgent));
  location.replace(url);
}

export function followSetupLink(setup: Setup, link: URL): Promise<void> {
  return toWebTill(setup, link.href, link.origin);
}

export async function clearProvision({ shell }: Setup): Promise<void> {
  await optional(() => shell.plugins.KorvuDevice?.clearProvision?.());
}
