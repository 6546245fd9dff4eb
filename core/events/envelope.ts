// An event as a command asks for it (a draft) and as an agent records it (an envelope).
import { omitAbsent } from "../values/records.ts";
import type { EventType } from "./event-schemas.ts";
import type { Payload } from "./payloads.ts";

export interface DraftOf<T extends EventType> {
  type: T;
  v: 1;
  data: Payload<T>;
  /** Only where every device, or a repeat of the command, must arrive at the same event. */
  id?: string;
}

export type EventDraft<T extends EventType = EventType> = { [K in T]: DraftOf<K> }[T];

/** An entry of the log. It may come from a newer or a damaged peer, so its payload is not yet trusted. */
export interface EventEnvelope {
  id: string;
  device: string;
  seq: number;
  type: string;
  v: number;
  store: string;
  business_day: string;
  device_time: number;
  /** The version of the catalogue in force on the stamping device. */
  cfg: number;
  data: unknown;
  sig: string;
}

/** An envelope whose type is in the vocabulary and whose payload passed `validateEvent`. */
export type StoreEvent<T extends EventType = EventType> = {
  [K in T]: Omit<EventEnvelope, "type" | "data"> & { type: K; data: Payload<K> };
}[T];

/** Fields of the payload that are undefined are left out. */
export function draftEvent<T extends EventType>(type: T, data: Payload<T>, id?: string): DraftOf<T> {
  return omitAbsent({ type, v: 1, data: omitAbsent(data), id });
}
