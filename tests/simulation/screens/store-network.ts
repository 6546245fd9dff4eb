// Each till keeps a log of its own, as real ones do. They tell each other what is new whenever time passes, unless one
// is dead or cut off: an agent that dies in the very moment of a payment takes the only record of it along.
import { sumBy } from "#core";
import type { Restaurant } from "../../../demo/restaurant.ts";
import { SharedStore } from "../../../demo/shared-store.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";

/** For a till beside the restaurant's first. The menu comes from head office to both. */
export function logOfItsOwn({ store }: Pick<Restaurant, "store">): SharedStore {
  const own = new SharedStore(store.catalog, store.log);
  store.listeners.add({ published: () => own.publish(store.catalog) });
  return own;
}

/** Tells whether there was any news. */
export function exchangeLogs(agents: readonly StandInAgent[]): boolean {
  const stores = agents.filter(({ isRunning, silent }) => isRunning && !silent).map(({ store }) => store);
  const known = () => sumBy(stores, ({ log }) => log.length);
  const before = known();
  for (const { log } of stores) for (const other of stores) other.append(log);
  return known() > before;
}
