// One store's log and state. Agents that share it stand for a store network that is always in sync.
import { isDeepStrictEqual } from "node:util";
import { type Catalog, type EventEnvelope, Projector, type StatePatch, type TillState } from "#core";

export class SharedStore {
  readonly projector: Projector;
  readonly log: EventEnvelope[] = [];
  revision = 0;
  /** Each agent hears of every change here, its own too. */
  readonly listeners = new Set<(patch: StatePatch) => void>();
  private published: TillState;

  constructor(
    readonly catalog: Catalog,
    log: readonly EventEnvelope[] = [],
  ) {
    this.projector = new Projector(catalog);
    this.published = this.fold(log);
  }

  state(): TillState {
    return this.published;
  }

  /** Also for events that a test makes as another device. */
  append(events: readonly EventEnvelope[]): void {
    const before = this.published;
    this.published = this.fold(events);
    const patch = { base: this.revision, rev: ++this.revision, ...changesBetween(before, this.published) };
    for (const listener of this.listeners) listener(patch);
  }

  private fold(events: readonly EventEnvelope[]): TillState {
    for (const event of events) {
      this.projector.apply(event);
      this.log.push(event);
    }
    // A changed order or ticket is a new object, so their tables need no deep copy.
    const { orders, tickets, ...fields } = this.projector.state();
    return { ...structuredClone(fields), orders: { ...orders }, tickets: [...tickets] };
  }
}

function changesBetween(before: TillState, after: TillState): Omit<StatePatch, "base" | "rev"> {
  const ticketsById = ({ tickets }: TillState) =>
    Object.fromEntries(tickets.map((one) => [one.ticket_id, one]));
  const { orders, tickets: _, ...fields } = after;
  const earlier: Record<string, unknown> = { ...before };
  return {
    orders: changedEntries(before.orders, orders),
    tickets: changedEntries(ticketsById(before), ticketsById(after)),
    set: Object.fromEntries(
      Object.entries(fields).filter(([name, value]) => !isDeepStrictEqual(earlier[name], value)),
    ),
  };
}

function changedEntries<T>(before: Record<string, T>, after: Record<string, T>): Record<string, T | null> {
  const ids = Object.keys({ ...before, ...after }).filter((id) => before[id] !== after[id]);
  return Object.fromEntries(ids.map((id) => [id, after[id] ?? null]));
}
