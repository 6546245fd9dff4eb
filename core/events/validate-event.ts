// The one check of a payload against its schema. Agents run it before they stamp a draft,
// projections before they fold an event.
import { isOneOf, isRecord } from "../values/records.ts";
import type { EventEnvelope, StoreEvent } from "./envelope.ts";
import { type EventType, eventSchemas } from "./event-schemas.ts";
import type { Kind } from "./field-kinds.ts";

const fieldsByType = new Map(
  Object.entries(eventSchemas).map(([type, schema]) => [type, Object.entries<Kind<unknown>>(schema)]),
);

export const eventTypes: ReadonlySet<string> = new Set(fieldsByType.keys());

/** What is wrong with the payload, or null. A type outside the vocabulary is not checked. */
export function validateEvent(type: string, data: unknown): string | null {
  const fields = fieldsByType.get(type);
  if (!fields) return null;
  if (!isRecord(data)) return `${type}: data must be an object`;
  for (const [name, accepts] of fields) {
    if (!accepts(data[name])) return `${type}: bad field "${name}"`;
  }
  return null;
}

export function isStoreEvent(envelope: EventEnvelope): envelope is StoreEvent {
  return eventTypes.has(envelope.type) && validateEvent(envelope.type, envelope.data) === null;
}

/** For readers of a few types: the payloads of all others are not even looked at. */
export function isEventOf<T extends EventType>(
  envelope: EventEnvelope,
  types: readonly T[],
): envelope is EventEnvelope & StoreEvent<T> {
  return isOneOf(types, envelope.type) && isStoreEvent(envelope);
}
