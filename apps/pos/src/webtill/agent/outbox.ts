// This device's events that head office does not have yet. Head office's vector alone decides what is sent, once the
// log agrees with it; a batch's number only tells whether one is on its way.
import {
  type CloudMessageOf,
  type DeviceMessage,
  isFiniteNumber,
  isRecord,
  ownEntry,
  type VersionVector,
} from "#core";
import type { EventLog } from "./event-log.ts";
import type { Surroundings } from "./surroundings.ts";
import type { WebTill } from "./web-till.ts";

const batchSize = 200;
const answerWithinMs = 15_000;

export type Outbox = Awaited<ReturnType<typeof openOutbox>>;

export async function openOutbox({ database, registration }: WebTill, log: EventLog, world: Surroundings) {
  const { device } = registration();
  const [storedVector, storedSync] = await Promise.all([
    database.kvGet("cloudvv"),
    database.kvGet("last_sync"),
  ]);
  const ownEntryOf = (vector: unknown) => Number(isRecord(vector) && ownEntry(vector, device)) || 0;
  let confirmed = ownEntryOf(storedVector);
  let lastSync = isFiniteNumber(storedSync) ? storedSync : 0;
  let inFlight: { mid: number; at: number; from: number } | undefined;
  let lastMid = 0;

  /**
   * News is stored whichever message brings it: another tab, and a start without the link, count by that. False, and
   * not taken, while the log does not agree with it.
   */
  function heard(vector: VersionVector): boolean {
    if (!log.agreesWith(vector)) return false;
    const before = confirmed;
    confirmed = ownEntryOf(vector);
    lastSync = world.now();
    if (confirmed === before) return true;
    database
      .putEvents([], { cloudvv: vector, last_sync: lastSync })
      .catch((failure) => world.warn("Head office's acknowledgement was not stored", failure));
    return true;
  }

  return {
    size: () => log.countAfter(confirmed),
    lastSync: () => lastSync,
    heard,

    /** The batch to send now, if any; it then counts as on its way. */
    takeBatch(): DeviceMessage | undefined {
      // The absolute difference, because the clock may have been set back.
      if (inFlight && Math.abs(world.now() - inFlight.at) < answerWithinMs) return undefined;
      // Until head office has been heard, the events may still get other numbers.
      if (!log.agreesWith({})) return undefined;
      const events = log.ownAfter(confirmed, batchSize);
      if (events.length === 0) return undefined;
      inFlight = { mid: ++lastMid, at: world.now(), from: confirmed };
      return { kind: "UPLOAD", mid: inFlight.mid, events };
    },

    /** False when head office took none of the batch: sent again at once, it would go to and fro without end. */
    acknowledged({ mid, vv }: CloudMessageOf<"UPLOAD_ACK">): boolean {
      const sentFrom = inFlight?.from;
      heard(vv);
      if (mid === inFlight?.mid) inFlight = undefined;
      return confirmed !== sentFrom;
    },

    forgetBatch(): void {
      inFlight = undefined;
    },
  };
}
