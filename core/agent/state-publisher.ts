// What an agent sends of its state: all that screens need of it, or a patch of what changed since the last one.
// Either costs the same however many orders the store holds.
import type { DerivedOrder } from "../orders/derived-order.ts";
import { compareTickets, type KitchenTicket } from "../orders/kitchen-ticket.ts";
import { ticketsOfOrder } from "../orders/order-lookup.ts";
import type { Projector } from "../orders/projector.ts";
import {
  type AccountPosting,
  emptyTillState,
  type MealBooking,
  type TillState,
} from "../orders/till-state.ts";
import type { Changes, StatePatch } from "../protocol/state-patch.ts";
import { sameAtEnds } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { neededBookings, neededPostings, orderNeeds } from "./screen-needs.ts";

/** These do not go as they are: see `state`. No screen reads `printed`, which gains an entry with every ticket. */
const sentApart = new Set(["orders", "tickets", "printed", "meal_bookings", "account_postings"]);

/** A list that grows with the store, as screens hold it. */
class SentList<T extends { id: string }> {
  held: T[] | undefined;
  private source: readonly T[] | undefined;

  /** What has changed. On another day, screens need other entries of the same list. */
  take(source: readonly T[] | undefined, needed: (list: readonly T[]) => T[], sameDay: boolean) {
    if (!source || (source === this.source && sameDay)) return undefined;
    const before = this.held ?? [];
    this.source = source;
    this.held = needed(source);
    return changesBetween(before, this.held);
  }
}

/** What is the same object has not changed. Mostly that is all but one of thousands. */
function changesBetween<T extends { id: string }>(before: readonly T[], after: readonly T[]): Changes<T> {
  const { start, end } = sameAtEnds(before, after);
  const changed = new Set(after.slice(start, after.length - end));
  const gone = before.slice(start, before.length - end).filter((entry) => !changed.delete(entry));
  return Object.fromEntries<T | null>([
    ...gone.map(({ id }) => [id, null] as const),
    ...[...changed].map((entry) => [entry.id, entry] as const),
  ]);
}

/** A projector has one publisher at most; a new projector gets a new one, and its screens a new `hello`. */
export class StatePublisher {
  /** Those of every order that screens hold, also where there are none. */
  private readonly tickets = new Map<string, readonly KitchenTicket[]>();
  /** Every other field as it was when it was last sent. */
  private readonly sent: Partial<TillState> = {};
  private readonly bookings = new SentList<MealBooking>();
  private readonly postings = new SentList<AccountPosting>();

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
    this.takeLists(state);
    this.takeFields(state);
  }

  /** What screens hold now. Send the pending patch first, so that this is the state of `revision`. */
  state(): TillState {
    const state = this.projector.state();
    const orders = [...this.tickets.keys()].flatMap((id) => state.orders[id] ?? []);
    return omitAbsent({
      ...emptyTillState(),
      ...this.fieldsOf(state, () => true),
      orders: Object.fromEntries(orders.map((order) => [order.id, order])),
      tickets: [...this.tickets.values()].flat().sort(compareTickets),
      meal_bookings: this.bookings.held,
      account_postings: this.postings.held,
    });
  }

  /**
   * Undefined when there is nothing to send. Each line that is rung up changes the stock, which goes whole: with
   * `stockLater`, a patch of orders goes without it, and the next one without orders brings it.
   */
  takePatch({ stockLater = false } = {}): StatePatch | undefined {
    const state = this.projector.state();
    const orders = this.takeOrders(state);
    const ordersChange = Object.keys(orders).length > 0;
    const lists = this.takeLists(state);
    const set = this.takeFields(state, ordersChange && stockLater);
    if (!ordersChange && !lists && Object.keys(set).length === 0) return undefined;
    const tickets = this.takeTickets(state, orders);
    return omitAbsent({ base: this.revision, rev: ++this.revision, orders, tickets, lists, set });
  }

  /** The patch just taken, for a screen whose `auth` lacks `lists_by_id`. */
  withWholeLists({ lists, ...patch }: StatePatch): StatePatch {
    if (!lists) return patch;
    const meal_bookings = lists.meal_bookings && this.bookings.held;
    const account_postings = lists.account_postings && this.postings.held;
    return { ...patch, set: omitAbsent({ ...patch.set, meal_bookings, account_postings }) };
  }

  private isSameDay({ business_day, closed_days }: TillState): boolean {
    return business_day === this.sent.business_day && closed_days === this.sent.closed_days;
  }

  /** An order that changes is sent however old it is. Old ones leave the screens when a day opens or closes. */
  private takeOrders(state: TillState): Changes<DerivedOrder> {
    const ids = new Set(this.projector.takeChangedOrderIds());
    const sameDay = this.isSameDay(state);
    const isNeeded = sameDay ? () => true : neededIn(state);
    if (!sameDay) {
      for (const order of Object.values(state.orders)) {
        if (isNeeded(order) !== this.tickets.has(order.id)) ids.add(order.id);
      }
    }
    const shown = (order: DerivedOrder | undefined) => (order && isNeeded(order) ? order : null);
    return Object.fromEntries([...ids].map((id) => [id, shown(state.orders[id])]));
  }

  private takeTickets(state: TillState, orders: Changes<DerivedOrder>): StatePatch["tickets"] {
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

  private takeLists(state: TillState): StatePatch["lists"] {
    const { catalog } = this.projector;
    const sameDay = this.isSameDay(state);
    const meal_bookings = this.bookings.take(
      state.meal_bookings,
      (list) => neededBookings(state, list),
      sameDay,
    );
    const account_postings = this.postings.take(
      state.account_postings,
      (list) => neededPostings(state, catalog, list),
      sameDay,
    );
    return meal_bookings || account_postings ? omitAbsent({ meal_bookings, account_postings }) : undefined;
  }

  private takeFields(state: TillState, withoutStock = false): Partial<TillState> {
    const isNew = (name: keyof TillState) =>
      state[name] !== this.sent[name] && !(withoutStock && name === "stock");
    const fields = this.fieldsOf(state, isNew);
    let name: keyof TillState;
    for (name in fields) Object.assign(this.sent, { [name]: state[name] });
    return fields;
  }

  private fieldsOf(state: TillState, isWanted: (name: keyof TillState) => boolean): Partial<TillState> {
    const fields: Partial<TillState> = {};
    let name: keyof TillState;
    for (name in state) {
      // Reading `tickets` would sort them all.
      if (!sentApart.has(name) && isWanted(name)) Object.assign(fields, { [name]: state[name] });
    }
    return fields;
  }
}

function neededIn(state: TillState): (order: DerivedOrder) => boolean {
  return orderNeeds(state, (orderId) => ticketsOfOrder(state, orderId));
}
