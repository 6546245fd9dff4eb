// What screens read of their agent. Every read is reactive, and the last values stay while the link is down.
//
// The catalogue, each order, each ticket and each field of `state` and `status` is a plain immutable value:
// a changed one is a new object, and whatever did not change (down to an order's line) stays the same
// object. So keep an order's id, not the order. `state`, `state.orders` and `status` themselves are live
// views, which wake a reader only for the fields it read; never cache by their identity.
//
// An agent may hold a year of orders. Walking `state.orders` or `state.tickets` costs that year at every
// change; the functions below, and the model's `todaysOrders` and `ticketsOfOrder`, cost only what they give.
import {
  type AgentStatus,
  type Catalog,
  type DerivedOrder,
  type DeviceRole,
  todaysOrders as ordersOfToday,
} from "#core";
import type { Mirror, ShownState, ShownTicket } from "./mirror.ts";
import { agentMirror, introduction, override } from "./mirrors.ts";
import { homeRole } from "./screen-home.ts";

export type { ShownState, ShownTicket };

interface AgentStore {
  /** "" before the first `hello`. */
  readonly device: string;
  readonly role: DeviceRole | null;
  /** What this screen is for: unlike `role`, it stays when the link fails over to another device's agent. */
  readonly homeRole: DeviceRole | null;
  readonly catalog: Catalog | null;
  readonly state: ShownState | null;
  readonly status: AgentStatus | null;
  /** False while the device has yet to join a store. */
  readonly paired: boolean | null;
}

/** Until an override link has answered, the agent's state stays on the screen. */
function shown(): Mirror {
  const mirror = override()?.mirror;
  return mirror?.state() ? mirror : agentMirror;
}

export const agentStore: AgentStore = {
  get device() {
    return introduction.device();
  },
  get role() {
    return introduction.role();
  },
  get homeRole() {
    return homeRole();
  },
  get catalog() {
    return introduction.catalog();
  },
  get state() {
    return shown().state();
  },
  get status() {
    return override()?.mirror.status() ?? agentMirror.status();
  },
  get paired() {
    return introduction.paired();
  },
};

/** Counts the states and patches that have arrived. */
export function stateUpdates(): number {
  return shown().updates();
}

/** Whether the training sandbox stands in for the agent. */
export function practising(): boolean {
  return override() !== undefined;
}

/** Another value for each practice, and the same one whenever the real agent is shown. */
export function shownAgent(): object {
  return override() ?? agentMirror;
}

/** For what practice must not touch: staff, PINs, the device's lock, updates. Otherwise as `agentStore`. */
export const realAgent = {
  get state(): ShownState | null {
    return agentMirror.state();
  },
  get status(): AgentStatus | null {
    return agentMirror.status();
  },
  orderById: (id: string | null | undefined) => (id ? agentMirror.order(id) : undefined),
};

export function orderById(id: string | null | undefined): DerivedOrder | undefined {
  return id ? shown().order(id) : undefined;
}

/** Nothing while no trading day is open. */
export function currentBusinessDay(): string | undefined {
  return agentStore.state?.business_day ?? undefined;
}

/** What a screen calls today's: the orders of the open day, and whatever earlier days have left to do. */
export function todaysOrders(): readonly DerivedOrder[] {
  const { state } = agentStore;
  return state ? ordersOfToday(state) : [];
}

/** For the open day's own figures and news: the orders that were opened on it, as they arrived. */
export function dayOrders(): readonly DerivedOrder[] {
  return shown().ordersOfDay(currentBusinessDay() ?? "");
}

/** Neither closed nor voided, of any day. */
export function unfinishedOrders(): readonly DerivedOrder[] {
  return shown().unfinishedOrders();
}

export function ticketById(id: string): ShownTicket | undefined {
  return shown().ticket(id);
}

/** Not bumped, the oldest first. */
export function openTickets(): readonly ShownTicket[] {
  return shown().openTickets();
}

/** Bumped or not, in the order of the state's list. */
export function orderTickets(orderId: string): readonly ShownTicket[] {
  return shown().ticketsOfOrder(orderId);
}

/** For what is only ever drawn, or pressed, on a screen that waits for the catalogue. */
export function requireCatalog(): Catalog {
  const { catalog } = agentStore;
  if (!catalog) throw new Error("The catalogue has not arrived");
  return catalog;
}
