// The store's events as this browser holds them. Nothing here moves before the database has taken it, and
// the writes rely on being called in the agent's turns, one at a time.
import { type EventEnvelope, indexBy, isWholeNumber, type VersionVector } from "#core";
import { ReceivedNumbers } from "./received-numbers.ts";
import type { AgentDatabase, AgentRegistration } from "./web-till.ts";

export type EventLog = Awaited<ReturnType<typeof openEventLog>>;

export async function openEventLog(database: AgentDatabase, { device, store }: AgentRegistration) {
  const [storedSeq, storedVector, stored] = await Promise.all([
    database.kvGet("seq"),
    database.kvGet("vv"),
    database.allEvents(),
  ]);
  const events = stored.filter((event) => event.store === store.id);
  const own = events.filter((event) => event.device === device).sort((a, b) => a.seq - b.seq);
  let seq = Math.max(isWholeNumber(storedSeq) ? storedSeq : 0, own[own.length - 1]?.seq ?? 0);
  let received = ReceivedNumbers.from(storedVector);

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
    all: (): readonly EventEnvelope[] => events,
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
      await database.putEvents(stamped, { seq: last, vv: vectorOf(received, last) });
      seq = last;
      for (const event of stamped) {
        own.push(event);
        events.push(event);
      }
    },

    /** Stores what head office sent of the other devices' events, and gives those that are new. */
    async takeIn(sent: readonly EventEnvelope[], held: (id: string) => boolean): Promise<EventEnvelope[]> {
      const foreign = sent.filter((event) => event.store === store.id && event.device !== device);
      const unheld = foreign.filter(({ id }) => typeof id === "string" && !held(id));
      const fresh = [...indexBy(unheld, ({ id }) => id).values()];
      const next = received.with(foreign);
      await database.putEvents(fresh, { vv: vectorOf(next, seq) });
      received = next;
      for (const event of fresh) events.push(event);
      return fresh;
    },
  };
}
