import { type DraftOf, draftEvent } from "../events/envelope.ts";
import type { EventType } from "../events/event-schemas.ts";
import type { Payload } from "../events/payloads.ts";

/** Stock and cash drafts never preset an event id: a repeat is known by the record id in its payload. */
export function stockEvent<T extends EventType>(type: T, data: Payload<T>): DraftOf<T> {
  return draftEvent(type, data);
}
