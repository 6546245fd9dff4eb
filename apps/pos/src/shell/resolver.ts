// Names the agent that the app binds to: the best-ranked one that answers. The app asks only when it has no
// link, so a link that works is never moved to a better agent that turns up later. A till's way back to its own agent
// after a failover is the app's own affair.
import { hostAndPortOf, socketAddressOf } from "#native/agent-address.ts";
import { isAgentThere } from "#native/agent-health.ts";
import { pause } from "#native/pause.ts";
import {
  type AgentCandidate,
  candidates,
  isUnconfigured,
  isWithoutStore,
  type KnownAgents,
} from "./candidates.ts";
import { adoptStore } from "./discovery.ts";
import type { LocalAgent } from "./local-agent.ts";
import { keptHome, type Shell } from "./shell.ts";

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
  /** While none answers. Each search in vain doubles it: agents that are merely slow would else never be found. */
  let patienceMs = probeMs;
  const known = (): KnownAgents => ({ ...shell, ...keptHome(shell.settings), ownPort: localAgent.port() });

  async function resolveNow(failedHps: readonly string[]): Promise<string> {
    needs.onState({ name: failedHps.length > 0 ? "switching" : "searching" });
    while (shell.settings.mode === "till" && !localAgent.port()) {
      needs.onState({ name: "starting" });
      await pause(ownAgentRetryMs);
      await localAgent.check();
    }

    let list = candidates(known(), failedHps);
    let agent = await firstHealthy(list, patienceMs);
    // An address that was typed in goes first. While none takes this screen, the network may tell its store.
    if (isWithoutStore(known()) && (!agent || failedHps.includes(agent.hp))) {
      await needs.listened;
      if (!needs.isSetUpOpen()) adoptStore(shell);
      list = candidates(known(), [...failedHps, ...list.map(({ hp }) => hp)]);
      agent = await firstHealthy(list, patienceMs);
    }
    if (agent) {
      needs.onState({ name: "bound", agent });
      return socketAddressOf(agent.hp);
    }

    patienceMs = Math.min(2 * patienceMs, longestProbeMs);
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

/**
 * All are probed at once. A better-ranked one is waited for no longer than `probeMs`; after that, whoever is the first to
 * answer is taken.
 */
async function firstHealthy(
  list: readonly AgentCandidate[],
  patienceMs: number,
): Promise<AgentCandidate | undefined> {
  const probes = list.map((agent) =>
    isAgentThere(agent.hp, patienceMs).then((isThere) => (isThere ? agent : undefined)),
  );
  const tooLate = pause(probeMs).then(() => undefined);
  for (const probe of probes) {
    const agent = await Promise.race([probe, tooLate]);
    if (agent) return agent;
  }
  return new Promise((resolve) => {
    for (const probe of probes) void probe.then((agent) => agent && resolve(agent));
    void Promise.all(probes).then(() => resolve(undefined));
  });
}
