// One store's log, catalogue and state. Agents that share it stand for a store network that is always in sync.
import {
  type Catalog,
  copyOfState,
  type EventEnvelope,
  Projector,
  type StatePatch,
  StatePublisher,
  type TillState,
} from "#core";

export interface StoreListener {
  /** Every new event, an agent's own too, and none when only the catalogue has changed the state. */
  folded?(events: readonly EventEnvelope[], patch?: StatePatch): void;
  /** A new catalogue. The state goes on by patches unless it had to be folded anew. */
  published?(how: { foldedAnew: boolean }): void;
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

  /** The whole of it. */
  state(): TillState {
    return copyOfState(this.projector.state());
  }

  /** What a screen needs of it, at this `revision`. */
  screenState(): TillState {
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

  /** The patch that listeners are just being told, for a screen of before `lists_by_id`. */
  withWholeLists(patch: StatePatch): StatePatch {
    return this.publisher.withWholeLists(patch);
  }

  publish(catalog: Catalog): void {
    const foldedAnew = !this.projector.adoptCatalog(catalog);
    if (foldedAnew) this.publisher = new StatePublisher(this.project(catalog), this.revision);
    for (const listener of this.listeners) listener.published?.({ foldedAnew });
    if (!foldedAnew) this.announce([]);
  }

  /** An agent saves its events, folds them, and then announces them. */
  save(events: readonly EventEnvelope[]): void {
    this.keep?.(events);
    for (const event of events) this.log.push(event);
  }

  announce(events: readonly EventEnvelope[]): void {
    const patch = this.publisher.takePatch({ stockLater: true });
    for (const listener of this.listeners) listener.folded?.(events, patch);
  }

  /** After sales, screens get the stock's figures once for all of them. */
  announceStock(): void {
    const patch = this.publisher.takePatch();
    if (patch) for (const listener of this.listeners) listener.folded?.([], patch);
  }

  private project(catalog: Catalog): Projector {
    const projector = new Projector(catalog);
    for (const event of this.log) projector.apply(event);
    return projector;
  }
}
