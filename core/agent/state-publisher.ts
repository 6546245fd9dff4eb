// What an agent sends of its state: the whole of it, or a patch of what changed since the last one. A patch
// costs what changed, however many orders the store holds.
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { ticketsOfOrder } from "../orders/order-lookup.ts";
import type { Projector } from "../orders/projector.ts";
import type { TillState } from "../orders/till-state.ts";
import type { StatePatch } from "../protocol/state-patch.ts";
import { groupBy } from "../values/collections.ts";

/** Never changes afterwards. Only the tables that a projector keeps in place need copying. */
function copyOfState(state: TillState): TillState {
  const { orders, tickets, printed } = state;
  return { ...state, orders: { ...orders }, tickets: [...tickets], printed: { ...printed } };
}

/** A projector has one publisher at most; a new projector gets a new one, and its screens a new `hello`. */
export class StatePublisher {
  private published: TillState;
  private printCount: number;
  private readonly tickets: Map<string, readonly KitchenTicket[]>;

  constructor(
    readonly projector: Projector,
    /** Of the last patch. */
    public revision = 0,
  ) {
    projector.takeChangedOrderIds();
    this.published = projector.state();
    this.printCount = projector.printCount;
    this.tickets = groupBy(this.published.tickets, (ticket) => ticket.order_id);
  }

  /** The state as it is now. Send the pending patch first, so that this is the state of `revision`. */
  state(): TillState {
    return copyOfState(this.projector.state());
  }

  /** Undefined when no event has been folded since the last one. */
  takePatch(): StatePatch | undefined {
    const state = this.projector.state();
    if (state === this.published) return undefined;
    const changed = this.projector.takeChangedOrderIds();
    const patch = {
      base: this.revision,
      rev: ++this.revision,
      orders: Object.fromEntries(changed.map((id) => [id, state.orders[id] ?? null])),
      tickets: this.takeTickets(state, changed),
      set: this.takeFields(state),
    };
    this.published = state;
    return patch;
  }

  private takeTickets(state: TillState, orderIds: readonly string[]): StatePatch["tickets"] {
    // All removals go first: a merge moves a ticket from one order to another.
    const changes = new Map<string, KitchenTicket | null>();
    for (const id of orderIds) {
      for (const { ticket_id } of this.tickets.get(id) ?? []) changes.set(ticket_id, null);
    }
    for (const id of orderIds) {
      const tickets = ticketsOfOrder(state, id);
      this.tickets.set(id, tickets);
      for (const ticket of tickets) changes.set(ticket.ticket_id, ticket);
    }
    return Object.fromEntries(changes);
  }

  private takeFields(state: TillState): Partial<TillState> {
    const set: Partial<TillState> = {};
    let name: keyof TillState;
    for (name in state) {
      // Reading `tickets` would sort them all.
      if (name !== "tickets" && state[name] !== this.published[name])
        Object.assign(set, { [name]: state[name] });
    }
    if (this.printCount !== this.projector.printCount) set.printed = { ...state.printed };
    this.printCount = this.projector.printCount;
    return set;
  }
}
