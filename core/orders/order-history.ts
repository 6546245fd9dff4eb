// The events of one order, by type. Every list is kept in id order, so a choice between events
// never sorts and never depends on the order of arrival.

import { compareById } from "../events/compare-by-id.ts";
import type { StoreEvent } from "../events/envelope.ts";
import type { EventType } from "../events/event-schemas.ts";
import { insertSorted } from "../values/sorted-list.ts";

export type OrderHistory = { [T in EventType]?: StoreEvent<T>[] };

export function addToHistory<T extends EventType>(history: OrderHistory, event: StoreEvent<T>): void {
  const byType: { [K in T]?: StoreEvent<K>[] } = history;
  const events = byType[event.type];
  if (events) insertSorted(events, event, compareById);
  else byType[event.type] = [event];
}

export function latest<E>(events: readonly E[] | undefined): E | undefined {
  return events?.[events.length - 1];
}

/** Of the events whose payloads share a key, the one with the smallest id. */
export function firstPer<E extends { data: Record<K, string> }, K extends string>(
  events: E[] | undefined,
  key: K,
): E[] {
  if (!events || events.length < 2) return events ?? [];
  const taken = new Set<string>();
  return events.filter(({ data }) => !taken.has(data[key]) && taken.add(data[key]));
}

export function earliestTime(events: readonly { device_time: number }[]): number {
  return events.reduce((earliest, event) => Math.min(earliest, event.device_time), Infinity);
}
