// Keeps the shell's map of the agents that announce themselves on the network. Anyone there can announce
// anything, so what is announced is only ever shown as text.
import { pause } from "#native/pause.ts";
import { type Announcement, optional } from "#native/plugins.ts";
import type { Shell } from "./shell.ts";

/** Announcements arrive one by one, and the first may be the neighbour's. */
const listeningMs = 3000;

const hostAndPort = ({ host, port }: Announcement) => `${host}:${port}`;

/** Ends once every agent on the network has had the time to be heard. */
export async function startDiscovery(shell: Shell, onFound: () => void): Promise<void> {
  const discovery = shell.plugins.KorvuNsd;
  if (!discovery) return;

  function found(agent: Announcement): void {
    if (!agent.host || !agent.port || agent.paired === "0") return;
    const hp = hostAndPort(agent);
    // The newest stands last: of two addresses of one till, that is where it is.
    shell.found.delete(hp);
    shell.found.set(hp, { hp, device: agent.device ?? "", store: agent.store ?? "", role: agent.role ?? "" });
    onFound();
  }

  void optional(() => discovery.addListener("found", found));
  void optional(() => discovery.addListener("lost", (agent) => shell.found.delete(hostAndPort(agent))));
  void optional(() => discovery.start());
  await pause(listeningMs);
}

/** For a device that was told of none: the only store that is heard of. */
export function adoptStore({ settings, found, save }: Shell): void {
  if (settings.store) return;
  const [store, another] = new Set([...found.values()].map((agent) => agent.store).filter(Boolean));
  if (store && !another) save({ store, adopted: true });
}
