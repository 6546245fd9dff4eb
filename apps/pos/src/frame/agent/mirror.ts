// What one agent last said, held so that every change wakes only those who read it. Each write is one
// batch: nobody sees half a message.
import { batch, createSignal } from "solid-js";
import {
  type AgentStatus,
  applyPatch,
  compareTickets,
  type DerivedOrder,
  emptyTillState,
  type HeldState,
  isFinished,
  type KitchenTicket,
  outlivesItsDay,
  registerIndex,
  type StatePatch,
  type TillState,
} from "#core";
import { asRecord, LiveTable } from "./live-table.ts";

export type ShownTicket = KitchenTicket & { id: string };
export type ShownState = Omit<TillState, "tickets"> & { tickets: ShownTicket[] };
export type Mirror = ReturnType<typeof createMirror>;

/**
 * Makes a new object at each call; the table still keeps the held ticket when the two are equal.
 */
const withId = (ticket: KitchenTicket): ShownTicket => ({ ...ticket, id: ticket.ticket_id });

/** The list of the values that pass the test. */
function subset<T>(table: LiveTable<T>, belongs: (value: T) => boolean, compare?: (a: T, b: T) => number) {
  // One group named "in" holds the values that pass; the rest get no group. A value that stops
  // passing after a change is taken out by the index.
  const read = table.index((value) => (belongs(value) ? "in" : undefined), compare);
  return () => read("in");
}

/**
 * Whole states and patches write to the same tables, and everything that is read comes from those
 * tables or from indexes over them.
 */
export function createMirror() {
  const orders = new LiveTable<DerivedOrder>();
  const tickets = new LiveTable<ShownTicket>();
  const fields = new LiveTable<unknown>();
  const statusFields = new LiveTable<unknown>();
  // The form in which the model's `applyPatch` writes to the tables. `revision` is unset until the
  // first whole state.
  const held: HeldState = {
    orders,
    tickets: { set: (id, ticket) => tickets.set(id, withId(ticket)), delete: (id) => tickets.delete(id) },
    fields,
  };

  // An index learns only of changes made after it exists, so all of them must be created here,
  // before the first write.
  const ordersOfDay = orders.index((order) => order.business_day);
  const unfinishedOrders = subset(orders, (order) => !isFinished(order));
  const ticketsOfOrder = tickets.index((ticket) => ticket.order_id, compareTickets);
  const openTickets = subset(tickets, (ticket) => !ticket.bumped, compareTickets);
  const orderRecord = asRecord({}, orders);
  // The model's rules ask for these all the time, and must not walk the whole tables for them.
  registerIndex(orderRecord, {
    ordersOfDay,
    unfinishedOrders,
    outlivingOrders: subset(orders, outlivesItsDay),
    ticketsOfOrder,
    openTickets,
  });

  const allTickets = subset(tickets, () => true, compareTickets);
  const stateRecord = asRecord<ShownState>(
    { ...emptyTillState(), tickets: [] },
    {
      // Reading `orders` itself subscribes to nothing; only reading an order or the keys of the
      // record does. Reading `tickets` subscribes to the whole sorted list.
      get: (name) => (name === "orders" ? orderRecord : name === "tickets" ? allTickets() : fields.get(name)),
      keys: () => ["orders", "tickets", ...fields.keys()],
    },
  );
  const statusRecord = asRecord<AgentStatus>({}, statusFields);
  // Holds null or the one `stateRecord`. Setting the same record again wakes nobody, so readers of
  // `state()` hear only of its coming and going, and changes within it reach them through the
  // tables.
  const [state, showState] = createSignal<ShownState | null>(null);
  const [updates, setUpdates] = createSignal(0);
  const countUpdate = () => setUpdates((count) => count + 1);
  const [status, showStatus] = createSignal<AgentStatus | null>(null);

  return {
    state,
    status,
    updates,
    order: (id: string) => orders.get(id),
    ordersOfDay,
    unfinishedOrders,
    ticket: (id: string) => tickets.get(id),
    ticketsOfOrder,
    openTickets,

    /** Without a revision, the held one stays. */
    replaceState(next: TillState, revision = held.revision ?? 0): void {
      const { orders: nextOrders, tickets: nextTickets, ...nextFields } = next;
      batch(() => {
        // Orders that the new state lacks are deleted, and equal ones keep their object and wake
        // nobody.
        orders.replace(Object.entries(nextOrders));
        tickets.replace(nextTickets.map((ticket) => [ticket.ticket_id, withId(ticket)]));
        fields.replace(Object.entries(nextFields));
        held.revision = revision;
        showState(stateRecord);
        countUpdate();
      });
    },

    /** Until the next whole state, no patch applies. */
    forgetState(): void {
      batch(() => {
        showState(null);
        // The lookups and lists read the tables directly, not `state`, so they would go on showing
        // old values if these were not emptied.
        for (const table of [orders, tickets, fields]) table.replace([]);
        held.revision = undefined;
      });
    },

    applyPatch: (patch: StatePatch) =>
      batch(() => {
        // Counts the patch even when it is then refused.
        countUpdate();
        return applyPatch(held, patch);
      }),

    replaceStatus(next: AgentStatus | null): void {
      batch(() => {
        // Fields absent from the new status are removed, not merged; null empties the table.
        statusFields.replace(Object.entries(next ?? {}));
        showStatus(next && statusRecord);
      });
    },
  };
}
