// When each order became ready, by the clock of whoever shows it. What the kitchen says of it is by the kitchen's:
// minutes behind, it would have every number gone before it was shown. Kept for the page, as a menu board's slide
// comes and goes.
import { BoundedMap, type PickupQueue } from "#core";

const mostOrders = 500;

let inTheMaking: ReadonlySet<string> = new Set();
const readyAt = new BoundedMap<string, number>(mostOrders);

/** To be given each queue as it comes. An order that was ready before the page saw it keeps the kitchen's time. */
export function byOwnClock(queue: PickupQueue, now: number): PickupQueue {
  for (const { id } of queue.ready) if (inTheMaking.has(id)) readyAt.set(id, now);
  inTheMaking = new Set(queue.stages.flat().map(({ id }) => id));
  const ready = queue.ready.map((entry) => ({ ...entry, since: readyAt.get(entry.id) ?? entry.since }));
  return { ...queue, ready };
}
