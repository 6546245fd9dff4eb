// Writes the store's events to this browser's database, and holds this device's own for head office. Nothing here
// moves before the database has taken it, and the writes rely on being called in the agent's turns, one at a time.
import { type EventEnvelope, indexBy, isWholeNumber, liesBehind, type VersionVector } from "#core";
import { type LogCuts, lateEntries, type StoredLog } from "./read-log.ts";
import { ReceivedNumbers } from "./received-numbers.ts";
import type { AgentDatabase, AgentRegistration } from "./web-till.ts";

export type EventLog = Awaited<ReturnType<typeof openEventLog>>;

export async function openEventLog(
  database: AgentDatabase,
  { device, store }: AgentRegistration,
  { events, place, stored }: StoredLog,
) {
  const [storedSeq, storedVector] = await Promise.all([database.kvGet("seq"), database.kvGet("vv")]);
  const own = events.filter((event) => event.device === device).sort((a, b) => a.seq - b.seq);
  let seq = Math.max(isWholeNumber(storedSeq) ? storedSeq : 0, own[own.length - 1]?.seq ?? 0);
  let received = ReceivedNumbers.from(storedVector);
  let cuts: LogCuts = { place, stored };

  const vectorOf = (numbers: ReceivedNumbers, last: number) => ({ ...numbers.vector(), [device]: last });

  /** The place of the first own event above that number. */
  function placeAfter(number: number): number {
    let [low, high] = [0, own.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((own[middle]?.seq ?? 0) > number) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  return {
    /** After the log was read again. */
    follow({ place, stored }: LogCuts): void {
      cuts = { place, stored };
    },

    lastSeq: () => seq,
    vector: (): VersionVector => vectorOf(received, seq),
    countAfter: (number: number) => own.length - placeAfter(number),

    ownAfter(number: number, limit: number): EventEnvelope[] {
      const first = placeAfter(number);
      return own.slice(first, first + limit);
    },

    /** This device's next events. */
    async append(stamped: readonly EventEnvelope[]): Promise<void> {
      const last = seq + stamped.length;
      const late = await lateEntries(database, cuts.stored, stamped);
      await database.putEvents(stamped, { ...late, seq: last, vv: vectorOf(received, last) });
      seq = last;
      for (const event of stamped) own.push(event);
    },

    /** Stores what head office sent of the other devices' events, and gives those that are new. */
    async takeIn(sent: readonly EventEnvelope[], held: (id: string) => boolean): Promise<EventEnvelope[]> {
      const foreign = sent.filter((event) => event.store === store.id && event.device !== device);
      const unheld = foreign.filter(({ id }) => typeof id === "string" && !held(id));
      const byId = indexBy(unheld, ({ id }) => id);
      // The database alone knows which events lie behind the cut.
      const behind = unheld.filter((event) => liesBehind(event, cuts.place)).map(({ id }) => id);
      if (behind.length > 0) for (const { id } of await database.eventsOf(behind)) byId.delete(id);
      const fresh = [...byId.values()];
      const next = received.with(foreign);
      const late = await lateEntries(database, cuts.stored, fresh);
      await database.putEvents(fresh, { ...late, vv: vectorOf(next, seq) });
      received = next;
      return fresh;
    },
  };
}
