// Names the agent that the app binds to: the best-ranked one that answers. The app asks only when it has no
// link, so a link that works is never moved to a better agent that turns up later. A till's way back to its own agent
// after a failover is the app's own affair.
import { isRecord } from "#core";
import { keptStorage } from "#frame/page/web-storage.ts";
import { hostAndPortOf, socketAddressOf } from "#native/agent-address.ts";
import { isAgentThere } from "#native/agent-health.ts";
import { pause } from "#native/pause.ts";
import { homeKey } from "#native/shell-settings.ts";
import { type AgentCandidate, candidates, isUnconfigured, type KnownAgents } from "./candidates.ts";
import { adoptStore } from "./discovery.ts";
import type { LocalAgent } from "./local-agent.ts";
import type { Shell } from "./shell.ts";

const probeMs = 900;
const longestProbeMs = 8 * probeMs;
const ownAgentRetryMs = 2000;

export type ResolverState =
  { name: "searching" | "switching" | "starting" | "none" } | { name: "bound"; agent: AgentCandidate };

interface ResolverNeeds {
  /** Ends once the agents on the network have been heard. */
  listened: Promise<void>;
  /** Somebody is, or should be, telling this device where it belongs. */
  isSetUpOpen(): boolean;
  onState(state: ResolverState): void;
  /** No agent was found, and nobody has told this device where to look. */
  onUnconfigured(): void;
}

export function createResolver(shell: Shell, localAgent: LocalAgent, needs: ResolverNeeds) {
  /** Each search in vain doubles it, each other one halves it: agents that are merely slow would else never be found. */
  let patienceMs = probeMs;
  const known = (): KnownAgents => ({ ...shell, ...keptHome(), ownPort: localAgent.port() });

  async function resolveNow(failedHps: readonly string[]): Promise<string> {
    needs.onState({ name: failedHps.length > 0 ? "switching" : "searching" });
    while (shell.settings.mode === "till" && !localAgent.port()) {
      needs.onState({ name: "starting" });
      await pause(ownAgentRetryMs);
      await localAgent.check();
    }

    if (isUnconfigured(known())) {
      await needs.listened;
      if (!needs.isSetUpOpen()) adoptStore(shell);
    }
    const list = candidates(known(), failedHps);
    const agent = await firstHealthy(list, patienceMs);
    patienceMs = agent ? Math.max(patienceMs / 2, probeMs) : Math.min(2 * patienceMs, longestProbeMs);
    if (agent) {
      needs.onState({ name: "bound", agent });
      return socketAddressOf(agent.hp);
    }

    needs.onState({ name: "none" });
    if (isUnconfigured(known())) needs.onUnconfigured();
    localAgent.forget();
    throw new Error(list.length === 0 ? "no agents known" : "no agent reachable");
  }

  /** `failedUrls` are all that have failed since the last one that took this screen, the best to retry first. */
  return async function resolveAgent(
    failedUrl = "",
    failedUrls: readonly string[] = [failedUrl],
  ): Promise<string> {
    if (!localAgent.port()) await localAgent.check();
    return resolveNow(failedUrls.map(hostAndPortOf).filter(Boolean));
  };
}

/** Where this screen has sold, as the app keeps it. */
export function keptHome(): Pick<KnownAgents, "homeStore" | "homeTill"> {
  const kept = keptStorage.readJson(homeKey);
  const { store, till } = isRecord(kept) ? kept : {};
  return {
    homeStore: typeof store === "string" ? store : "",
    homeTill: typeof till === "string" ? till : "",
  };
}

/** All are probed at once but awaited in rank order, so only a better-ranked agent is ever waited for. */
async function firstHealthy(list: AgentCandidate[], ms: number): Promise<AgentCandidate | undefined> {
  const probes = list.map((agent) => ({ agent, healthy: isAgentThere(agent.hp, ms) }));
  for (const { agent, healthy } of probes) if (await healthy) return agent;
  return undefined;
}
