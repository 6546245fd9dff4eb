// The agents that this device could bind to, best first. Every agent holds the store's whole state, so the
// ranking is about which is likeliest to stay on and near, never about what it knows.
import { compareText } from "#core";
import type { ShellSettings } from "#native/shell-settings.ts";

export interface AgentCandidate {
  /** "host:port" */
  hp: string;
  device: string;
  store: string;
  role: string;
}

export interface KnownAgents {
  settings: ShellSettings;
  found: ReadonlyMap<string, AgentCandidate>;
  /** Of this device's own agent; 0 while unknown. */
  ownPort: number;
}

const rolesBestFirst = ["self", "server", "till", "handheld", "kds", "board"];

function rankOf({ role }: AgentCandidate): number {
  return rolesBestFirst.includes(role) ? rolesBestFirst.indexOf(role) : rolesBestFirst.length;
}

export function candidates({ settings, found, ownPort }: KnownAgents, failedHp: string): AgentCandidate[] {
  const { mode, store, agents } = settings;
  const list = ownPort ? [{ hp: `127.0.0.1:${ownPort}`, device: "this till", store, role: "self" }] : [];
  // A till saves its sales on itself first, so another till's agent is no substitute for its own.
  if (mode === "till") return list;

  for (const agent of found.values()) if (!store || !agent.store || agent.store === store) list.push(agent);
  for (const hp of agents.map((address) => address.trim()))
    if (hp && !list.some((known) => known.hp === hp)) list.push({ hp, device: "", store, role: "" });

  const failed = ({ hp }: AgentCandidate) => Number(hp === failedHp);
  return list.sort((a, b) => failed(a) - failed(b) || rankOf(a) - rankOf(b) || compareText(a.hp, b.hp));
}

export function isUnconfigured({ settings, ownPort }: KnownAgents): boolean {
  return settings.mode === "agent" && !settings.store && settings.agents.length === 0 && !ownPort;
}
