// The demo store's events, kept in the browser so that a reload carries on and a new tab catches up.
import { type EventEnvelope, isRecord } from "#core";
import { keptStorage } from "../page/web-storage.ts";

const logKey = "korvu-mock-events";

export function storedMockEvents(): EventEnvelope[] {
  const stored = keptStorage.readJson(logKey);
  return Array.isArray(stored) && stored.every(isEnvelope) ? stored : [];
}

/** The projection tests the rest. */
function isEnvelope(entry: unknown): entry is EventEnvelope {
  return isRecord(entry) && typeof entry.id === "string";
}

/** Read afresh, as other tabs write too. With storage full or blocked the demo goes on, but will not last. */
export function storeMockEvents(events: readonly EventEnvelope[]): void {
  keptStorage.writeJson(logKey, [...storedMockEvents(), ...events]);
}

export function resetMock(): void {
  keptStorage.write(logKey, null);
  location.reload();
}
