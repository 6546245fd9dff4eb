// One store's log, catalogue and state. Agents that share it stand for a store network that is always in sync.
import {
  type Catalog,
  type EventEnvelope,
  Projector,
  type StatePatch,
  StatePublisher,
  type TillState,
} from "#core";

export interface StoreListener {
  /** Every new event, an agent's own too. There is no patch when a new catalogue's state already held them. */
  folded?(events: readonly EventEnvelope[], patch?: StatePatch): void;
  published?(): void;
}

export class SharedStore {
  readonly id = "store-1";
  readonly log: EventEnvelope[];
  readonly listeners = new Set<StoreListener>();
  private publisher: StatePublisher;

  constructor(
    catalog: Catalog,
    log: readonly EventEnvelope[] = [],
    /** When it throws, the events are not taken. */
    private readonly keep?: (events: readonly EventEnvelope[]) => void,
  ) {
    this.log = [...log];
    this.publisher = new StatePublisher(this.project(catalog));
  }

  get projector(): Projector {
    return this.publisher.projector;
  }

  get catalog(): Catalog {
    return this.projector.catalog;
  }

  get revision(): number {
    return this.publisher.revision;
  }

  state(): TillState {
    return this.publisher.state();
  }

  /** Events of a device that is none of this store's agents. Those that it holds already are passed over. */
  append(events: readonly EventEnvelope[]): void {
    const fresh = events.filter(({ id }) => !this.projector.has(id));
    if (fresh.length === 0) return;
    this.save(fresh);
    for (const event of fresh) this.projector.apply(event);
    this.announce(fresh);
  }

  /** Every screen gets a new `hello`. */
  publish(catalog: Catalog): void {
    this.publisher = new StatePublisher(this.project(catalog), this.revision);
    for (const listener of this.listeners) listener.published?.();
  }

  /** An agent saves its events, folds them, and then announces them. */
  save(events: readonly EventEnvelope[]): void {
    this.keep?.(events);
    for (const event of events) this.log.push(event);
  }

  announce(events: readonly EventEnvelope[]): void {
    const patch = this.publisher.takePatch();
    for (const listener of this.listeners) listener.folded?.(events, patch);
  }

  private project(catalog: Catalog): Projector {
    const projector = new Projector(catalog);
    for (const event of this.log) projector.apply(event);
    return projector;
  }
}
