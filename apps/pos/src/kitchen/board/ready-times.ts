// When each order became ready, by the board's own clock. What the kitchen says of it is by the kitchen's: minutes behind,
// it would have every number off the board before it was on it. Kept for the page, as a menu board's slide comes and goes.
import { BoundedMap, type PickupQueue } from "#core";
import { syncedNow } from "../signage/synced-clock.ts";

const mostOrders = 500;

let inTheMaking: ReadonlySet<string> = new Set();
const readyAt = new BoundedMap<string, number>(mostOrders);

/** To be given each queue as it comes. An order that was ready before the board saw it keeps the kitchen's time. */
export function byOwnClock(queue: PickupQueue): PickupQueue {
  for (const { id } of queue.ready) if (inTheMaking.has(id)) readyAt.set(id, syncedNow());
  inTheMaking = new Set(queue.stages.flat().map(({ id }) => id));
  const ready = queue.ready.map((entry) => ({ ...entry, since: readyAt.get(entry.id) ?? entry.since }));
  return { ...queue, ready };
}
