// The numbers that the pickup point shows at one instant. The board and the till's ready list both read
// them from here; nothing of it is stored.
import type { ReadyBoardSettings } from "../catalog/signage.ts";
import { minuteMs } from "../formats/days.ts";
import {
  type OrderSource,
  type PickupQueue,
  pickupQueue,
  type ReadyBoardEntry,
  type TicketSource,
} from "./pickup-queue.ts";
import { readyShowMs } from "./ready-board-settings.ts";

/** Each stage's oldest entry first, the newest ready one first. */
export interface ReadyBoardFeed extends PickupQueue {
  /** The entries of all stages, stage after stage. */
  preparing: ReadyBoardEntry[];
}

const preparingWindowMs = 60 * minuteMs;

const oldestFirst = (a: ReadyBoardEntry, b: ReadyBoardEntry) => a.since - b.since || a.number - b.number;

export function readyBoardAt(queue: PickupQueue, now: number, settings: ReadyBoardSettings): ReadyBoardFeed {
  const within = (entries: ReadyBoardEntry[], ms: number) =>
    entries.filter(({ since }) => now - since < ms).sort(oldestFirst);
  const stages = queue.stages.map((entries) => within(entries, preparingWindowMs));
  const ready = within(queue.ready, readyShowMs(settings)).reverse();
  return { ...queue, stages, preparing: stages.flat(), ready };
}

/**
 * `pickupQueue` and `readyBoardAt` in one call; screens call them apart, to cache the queue.
 * Without a business day, the orders of every day count.
 */
export function readyBoard(
  orders: OrderSource,
  businessDay: string | null | undefined,
  now: number,
  settings: ReadyBoardSettings,
  tickets?: TicketSource,
): ReadyBoardFeed {
  return readyBoardAt(pickupQueue(orders, businessDay, settings, tickets), now, settings);
}
