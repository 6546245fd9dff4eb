// Names the agent that the app binds to: the best-ranked one that answers. The app asks only when it has no
// link, so a link that works is never moved to a better agent that turns up later.
import { type AgentCandidate, candidates, isUnconfigured, type KnownAgents } from "./candidates.ts";
import type { LocalAgent } from "./local-agent.ts";
import type { Shell } from "./shell.ts";
import { pause, within } from "./waits.ts";

const probeMs = 900;
const ownAgentRetryMs = 2000;

export type ResolverState =
  { name: "searching" | "switching" | "starting" | "none" } | { name: "bound"; agent: AgentCandidate };

interface ResolverReports {
  onState(state: ResolverState): void;
  /** No agent was found, and nobody has told this device where to look. */
  onUnconfigured(): void;
}

export function createResolver(shell: Shell, localAgent: LocalAgent, reports: ResolverReports) {
  const known = (): KnownAgents => ({ ...shell, ownPort: localAgent.port() });

  async function resolveNow(failedHp: string): Promise<string> {
    reports.onState({ name: failedHp ? "switching" : "searching" });
    while (shell.settings.mode === "till" && !localAgent.port()) {
      reports.onState({ name: "starting" });
      await pause(ownAgentRetryMs);
      await localAgent.check();
    }

    const list = candidates(known(), failedHp);
    const agent = await firstHealthy(list);
    if (agent) {
      reports.onState({ name: "bound", agent });
      return `ws://${agent.hp}/ui`;
    }

    reports.onState({ name: "none" });
    if (isUnconfigured(known())) reports.onUnconfigured();
    localAgent.forget();
    throw new Error(list.length === 0 ? "no agents known" : "no agent reachable");
  }

  return async function resolveAgent(failedUrl = ""): Promise<string> {
    if (!localAgent.port()) await localAgent.check();
    return resolveNow(failedUrl.replace(/^ws:\/\/|\/ui$/g, ""));
  };
}

/** All are probed at once but awaited in rank order, so only a better-ranked agent is ever waited for. */
async function firstHealthy(list: AgentCandidate[]): Promise<AgentCandidate | undefined> {
  const probes = list.map((agent) => ({ agent, healthy: probe(agent.hp, probeMs) }));
  for (const { agent, healthy } of probes) if (await healthy) return agent;
  return undefined;
}

/** Any answer will do: it comes from another origin, and cannot be read. */
function probe(hp: string, ms: number): Promise<boolean> {
  return within(ms, (signal) =>
    fetch(`http://${hp}/health`, { mode: "no-cors", cache: "no-store", signal }),
  ).then(
    () => true,
    () => false,
  );
}
