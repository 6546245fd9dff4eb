// Which sequence numbers of each device are held. It never changes: the log adopts the next one only
// when the events are stored, or head office would not send again what a failed write has lost.
import { type EventEnvelope, entryOf, isRecord, isWholeNumber, type VersionVector } from "#core";

export class ReceivedNumbers {
  private constructor(
    private readonly unbroken: ReadonlyMap<string, number>,
    /** Numbers above a gap. They are not stored: head office sends those events again. */
    private readonly parked: readonly Pick<EventEnvelope, "device" | "seq">[],
  ) {}

  static from(stored: unknown): ReceivedNumbers {
    const entries = Object.entries(isRecord(stored) ? stored : {});
    return new ReceivedNumbers(
      new Map(entries.map(([device, seq]) => [device, isWholeNumber(seq) ? seq : 0])),
      [],
    );
  }

  with(events: readonly EventEnvelope[]): ReceivedNumbers {
    const waiting = new Map<string, Set<number>>();
    for (const { device, seq } of [...this.parked, ...events]) {
      entryOf(waiting, device, () => new Set<number>()).add(seq);
    }
    const unbroken = new Map(this.unbroken);
    const parked = [...waiting].flatMap(([device, numbers]) => {
      let last = unbroken.get(device) ?? 0;
      while (numbers.has(last + 1)) unbroken.set(device, ++last);
      return [...numbers].filter((seq) => seq > last).map((seq) => ({ device, seq }));
    });
    return new ReceivedNumbers(unbroken, parked);
  }

  vector(): VersionVector {
    return Object.fromEntries(this.unbroken);
  }
}
