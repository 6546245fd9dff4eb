// The store's log by device and sequence number, as head office trades it with the web tills.
import type { EventEnvelope, VersionVector } from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";

export class DeviceLogs {
  private readonly byDevice = new Map<string, EventEnvelope[]>();
  /** Two devices may record one event, under one id. The store's log holds the first; the other's number counts too. */
  private readonly twins: KeptRecord<EventEnvelope[]>;

  constructor(private readonly premises: Pick<Premises, "store" | "folder">) {
    const { store, folder } = premises;
    this.twins = folder.record("twin-events", []);
    this.file([...store.log, ...this.twins.read()]);
    store.listeners.add({ folded: (events) => this.file(events) });
  }

  of(device: string): readonly EventEnvelope[] {
    return this.byDevice.get(device) ?? [];
  }

  vector(): VersionVector {
    return Object.fromEntries([...this.byDevice].map(([device, events]) => [device, events.length]));
  }

  /**
   * What a device with that vector lacks, the oldest first: also its own events, when its disk has gone back. One
   * device's are in order whatever its clock did, or a limit could leave out the next one for ever.
   */
  missing(vector: VersionVector, limit: number): EventEnvelope[] {
    return [...this.byDevice]
      .flatMap(([device, events]) => {
        const held = Number(vector[device]) || 0;
        let time = 0;
        return events.slice(held, held + limit).map((event) => {
          time = Math.max(time, event.device_time);
          return { event, time };
        });
      })
      .sort((a, b) => a.time - b.time)
      .slice(0, limit)
      .map(({ event }) => event);
  }

  /** One device's next events, in order. */
  take(events: readonly EventEnvelope[]): void {
    const { store } = this.premises;
    const twins = events.filter(({ id }) => store.projector.has(id));
    if (twins.length > 0) this.twins.write([...this.twins.read(), ...twins]);
    store.append(events);
    this.file(twins);
  }

  private file(events: readonly EventEnvelope[]): void {
    for (const event of events) {
      const log = this.byDevice.get(event.device) ?? [];
      log[event.seq - 1] = event;
      this.byDevice.set(event.device, log);
    }
  }
}
