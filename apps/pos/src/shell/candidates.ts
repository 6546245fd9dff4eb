// The agents that this device could bind to, best first. Every agent holds the store's whole state, so the
// ranking is about which is this screen's own, and likeliest to stay on and near, never about what it knows.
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
  /** The store that this screen has sold for, as its agents named it; "" before the first. */
  homeStore: string;
  /** The device name of the till that this screen sells for. */
  homeTill: string;
  found: ReadonlyMap<string, AgentCandidate>;
  /** Of this device's own agent; 0 while unknown. */
  ownPort: number;
}

const rolesBestFirst = ["self", "server", "till", "handheld", "kds", "board"];

function rankOf({ role }: AgentCandidate): number {
  return rolesBestFirst.includes(role) ? rolesBestFirst.indexOf(role) : rolesBestFirst.length;
}

/** The failed ones come last, in the order given. */
export function candidates(known: KnownAgents, failedHps: readonly string[]): AgentCandidate[] {
  const { settings, found, ownPort } = known;
  const { mode, agents } = settings;
  const store = storeOf(known);
  const list = ownPort ? [{ hp: `127.0.0.1:${ownPort}`, device: "this till", store, role: "self" }] : [];
  // A till saves its sales on itself first, so another till's agent is no substitute for its own.
  if (mode === "till") return list;

  const typed = agents.map((address) => address.trim()).filter(Boolean);
  for (const hp of new Set(typed)) list.push(found.get(hp) ?? { hp, device: "", store, role: "" });
  // Two restaurants can share a network, so an agent is asked only once this screen's store is known.
  for (const agent of found.values()) {
    const isOfStore = store !== "" && (agent.store === "" || agent.store === store);
    if (isOfStore && !typed.includes(agent.hp)) list.push(agent);
  }

  const failed = ({ hp }: AgentCandidate) => failedHps.indexOf(hp) + 1;
  function distance({ hp, device, role }: AgentCandidate): number {
    if (role === "self") return 0;
    // By name, as a router may give the tills new addresses. Any other's sales count for another drawer.
    if (device !== "" && device === known.homeTill) return 1;
    return typed.includes(hp) ? 2 : 3;
  }
  return list.sort(
    (a, b) =>
      failed(a) - failed(b) || distance(a) - distance(b) || rankOf(a) - rankOf(b) || compareText(a.hp, b.hp),
  );
}

/** What an agent has said of itself holds. The settings only say where to begin. */
function storeOf({ settings, homeStore }: KnownAgents): string {
  return homeStore || settings.store;
}

/** Nobody has said, and no agent has, to which store this screen belongs. */
export function isWithoutStore(known: KnownAgents): boolean {
  return known.settings.mode === "agent" && !storeOf(known) && !known.ownPort;
}

/** Nor where to ask. */
export function isUnconfigured(known: KnownAgents): boolean {
  return isWithoutStore(known) && known.settings.agents.length === 0;
}
