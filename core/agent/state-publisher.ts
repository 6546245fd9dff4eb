// What an agent sends of its state: all that screens need of it, or a patch of what changed since the last one.
// Either costs the same however many orders the store holds.
import type { DerivedOrder } from "../orders/derived-order.ts";
import { compareTickets, type KitchenTicket } from "../orders/kitchen-ticket.ts";
import { ticketsOfOrder } from "../orders/order-lookup.ts";
import type { Projector } from "../orders/projector.ts";
import { emptyTillState, type TillState } from "../orders/till-state.ts";
import type { StatePatch } from "../protocol/state-patch.ts";
import { neededBookings, neededPostings, orderNeeds } from "./screen-needs.ts";

type OrderChanges = NonNullable<StatePatch["orders"]>;

/** A projector has one publisher at most; a new projector gets a new one, and its screens a new `hello`. */
export class StatePublisher {
  /** Those of every order that screens hold, also where there are none. */
  private readonly tickets = new Map<string, readonly KitchenTicket[]>();
  /** Every other field as it was when it was last sent. */
  private readonly sent: Partial<TillState> = {};

  constructor(
    readonly projector: Projector,
    /** Of the last patch. */
    public revision = 0,
  ) {
    projector.takeChangedOrderIds();
    const state = projector.state();
    for (const { id } of Object.values(state.orders).filter(neededIn(state))) {
      this.tickets.set(id, ticketsOfOrder(state, id));
    }
    this.takeFields(state);
  }

  /** What screens hold now. Send the pending patch first, so that this is the state of `revision`. */
  state(): TillState {
    const state = this.projector.state();
    const orders = [...this.tickets.keys()].flatMap((id) => state.orders[id] ?? []);
    return {
      ...emptyTillState(),
      ...this.fieldsOf(state, () => true),
      orders: Object.fromEntries(orders.map((order) => [order.id, order])),
      tickets: [...this.tickets.values()].flat().sort(compareTickets),
    };
  }

  /**
   * Undefined when there is nothing to send. Each line that is rung up changes the stock, which goes whole: with
   * `stockLater`, a patch of orders goes without it, and the next one without orders brings it.
   */
  takePatch({ stockLater = false } = {}): StatePatch | undefined {
    const state = this.projector.state();
    const orders = this.takeOrders(state);
    const ordersChange = Object.keys(orders).length > 0;
    const set = this.takeFields(state, ordersChange && stockLater);
    if (!ordersChange && Object.keys(set).length === 0) return undefined;
    const tickets = this.takeTickets(state, orders);
    return { base: this.revision, rev: ++this.revision, orders, tickets, set };
  }

  /** An order that changes is sent however old it is. Old ones leave the screens when a day opens or closes. */
  private takeOrders(state: TillState): OrderChanges {
    const ids = new Set(this.projector.takeChangedOrderIds());
    const { business_day, closed_days } = this.sent;
    const sameDay = state.business_day === business_day && state.closed_days === closed_days;
    const isNeeded = sameDay ? () => true : neededIn(state);
    if (!sameDay) {
      for (const order of Object.values(state.orders)) {
        if (isNeeded(order) !== this.tickets.has(order.id)) ids.add(order.id);
      }
    }
    const shown = (order: DerivedOrder | undefined) => (order && isNeeded(order) ? order : null);
    return Object.fromEntries([...ids].map((id) => [id, shown(state.orders[id])]));
  }

  private takeTickets(state: TillState, orders: OrderChanges): StatePatch["tickets"] {
    // All removals go first: a merge moves a ticket from one order to another.
    const changes = new Map<string, KitchenTicket | null>();
    for (const id in orders) {
      for (const { ticket_id } of this.tickets.get(id) ?? []) changes.set(ticket_id, null);
      this.tickets.delete(id);
    }
    for (const [id, order] of Object.entries(orders)) {
      if (!order) continue;
      const tickets = ticketsOfOrder(state, id);
      this.tickets.set(id, tickets);
      for (const ticket of tickets) changes.set(ticket.ticket_id, ticket);
    }
    return Object.fromEntries(changes);
  }

  private takeFields(state: TillState, withoutStock = false): Partial<TillState> {
    const isNew = (name: keyof TillState) =>
      state[name] !== this.sent[name] && !(withoutStock && name === "stock");
    const fields = this.fieldsOf(state, isNew);
    let name: keyof TillState;
    for (name in fields) Object.assign(this.sent, { [name]: state[name] });
    return fields;
  }

  /** No screen reads `printed`, which gains an entry with every ticket. */
  private fieldsOf(state: TillState, isWanted: (name: keyof TillState) => boolean): Partial<TillState> {
    const fields: Partial<TillState> = {};
    let name: keyof TillState;
    for (name in state) {
      // Reading `tickets` would sort them all.
      if (name === "orders" || name === "tickets" || name === "printed" || !isWanted(name)) continue;
      Object.assign(fields, { [name]: state[name] });
    }
    const { meal_bookings, account_postings } = fields;
    if (meal_bookings) fields.meal_bookings = neededBookings(state, meal_bookings);
    if (account_postings) {
      fields.account_postings = neededPostings(state, this.projector.catalog, account_postings);
    }
    return fields;
  }
}

function neededIn(state: TillState): (order: DerivedOrder) => boolean {
  return orderNeeds(state, (orderId) => ticketsOfOrder(state, orderId));
}
