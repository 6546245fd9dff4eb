// Writes the store's events to this browser's database, and holds this device's own for head office. Nothing here
// moves before the database has taken it, and the writes rely on being called in the agent's turns, one at a time.
//
// A disk can go back: a restored profile, a machine that resets itself at every start. Head office then holds events
// under numbers that this log gives out again. So the numbers given out since the page was loaded are agreed only
// once head office has said which ones it knows.
import { type EventEnvelope, indexBy, isWholeNumber, liesBehind, ownEntry, type VersionVector } from "#core";
import { heldEntries, type LogCuts, lateEntries, type StoredLog } from "./read-log.ts";
import { ReceivedNumbers } from "./received-numbers.ts";
import type { AgentDatabase, AgentRegistration } from "./web-till.ts";

export type EventLog = Awaited<ReturnType<typeof openEventLog>>;

export async function openEventLog(
  database: AgentDatabase,
  { device, store }: AgentRegistration,
  { events, place, stored, noted }: StoredLog,
) {
  const [storedSeq, storedAgreed, storedVector] = await Promise.all([
    database.kvGet("seq"),
    database.kvGet("agreed_seq"),
    database.kvGet("vv"),
  ]);
  let own = events.filter((event) => event.device === device).sort((a, b) => a.seq - b.seq);
  let seq = Math.max(isWholeNumber(storedSeq) ? storedSeq : 0, own[own.length - 1]?.seq ?? 0);
  let agreed = isWholeNumber(storedAgreed) ? storedAgreed : seq;
  let officeHeard = false;
  let received = ReceivedNumbers.from(storedVector);
  let cuts: LogCuts = { place, stored, noted };

  const seqIn = (vector: VersionVector) => ownEntry(vector, device) ?? 0;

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
    follow({ place, stored, noted }: LogCuts): void {
      cuts = { place, stored, noted };
    },

    lastSeq: () => seq,
    /** False until `agree`, and when head office knows more of this device's numbers than were given out here. */
    agreesWith: (office: VersionVector) => officeHeard && seqIn(office) <= seq,
    /** Until head office is heard again, new numbers count as not agreed. */
    doubtNumbers(): void {
      officeHeard = false;
    },
    /** Of this device too it may lack some, after its disk has gone back. */
    vector: (): VersionVector => received.vector(),
    countAfter: (number: number) => own.length - placeAfter(number),

    ownAfter(number: number, limit: number): EventEnvelope[] {
      const first = placeAfter(number);
      return own.slice(first, first + limit);
    },

    /** This device's next events. */
    async append(stamped: readonly EventEnvelope[]): Promise<void> {
      const last = seq + stamped.length;
      const lastAgreed = officeHeard ? last : agreed;
      const next = received.with(stamped);
      const late = await lateEntries(database, cuts.stored, stamped);
      const entries = { ...late, ...heldEntries(next.vector(), cuts), seq: last, agreed_seq: lastAgreed };
      await database.putEvents(stamped, entries);
      [seq, agreed, received] = [last, lastAgreed, next];
      for (const event of stamped) own.push(event);
    },

    /**
     * Goes on above the last of this device's numbers that head office has. Events that were given numbers before that
     * was known then get new ones, under their old ids. True when there were any.
     */
    async agree(office: VersionVector, sign: (event: EventEnvelope) => Promise<EventEnvelope>) {
      const officeSeq = seqIn(office);
      if (officeSeq <= agreed) {
        if (seq > agreed) await database.kvPut("agreed_seq", seq);
        [agreed, officeHeard] = [seq, true];
        return false;
      }
      const first = placeAfter(agreed);
      const renumbered = await Promise.all(
        own.slice(first).map((event, place) => sign({ ...event, seq: officeSeq + place + 1 })),
      );
      const last = officeSeq + renumbered.length;
      const vector = received.vector();
      // What lies between is lost here. Head office sends what this vector lacks.
      const unbroken = Math.min(seqIn(vector), agreed);
      const next = ReceivedNumbers.from({ ...vector, [device]: unbroken }).with(renumbered);
      await database.putEvents(renumbered, {
        ...heldEntries(next.vector(), cuts),
        seq: last,
        agreed_seq: last,
      });
      [seq, agreed, received, officeHeard] = [last, last, next, true];
      own = [...own.slice(0, first), ...renumbered];
      return renumbered.length > 0;
    },

    /** Stores the events that head office sent, and gives those that are new. This device's own may be lost ones. */
    async takeIn(sent: readonly EventEnvelope[], held: (id: string) => boolean): Promise<EventEnvelope[]> {
      const known = sent.filter(
        (event) => event.store === store.id && (event.device !== device || event.seq <= agreed),
      );
      const unheld = known.filter(({ id }) => typeof id === "string" && !held(id));
      const byId = indexBy(unheld, ({ id }) => id);
      // The database alone knows which events lie behind the cut.
      const behind = unheld.filter((event) => liesBehind(event, cuts.place)).map(({ id }) => id);
      if (behind.length > 0) for (const { id } of await database.eventsOf(behind)) byId.delete(id);
      const fresh = [...byId.values()];
      const next = received.with(known);
      const late = await lateEntries(database, cuts.stored, fresh);
      await database.putEvents(fresh, { ...late, ...heldEntries(next.vector(), cuts) });
      received = next;
      for (const event of fresh) if (event.device === device) own.splice(placeAfter(event.seq), 0, event);
      return fresh;
    },
  };
}
