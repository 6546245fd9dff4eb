// The one rule that changes a held state without replacing it. It works on tables in place, so a patch
// costs what it names, however many orders are held.
import type { DerivedOrder } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import type { TillState } from "../orders/till-state.ts";

export interface StatePatch {
  /** The revision that it applies to. */
  base: number;
  rev: number;
  /** Null removes the id. */
  orders?: Record<string, DerivedOrder | null>;
  tickets?: Record<string, KitchenTicket | null>;
  set?: Partial<TillState>;
}

/** A `Map` is one. */
interface Table<T> {
  set(key: string, value: T): unknown;
  delete(key: string): unknown;
}

/** A state taken apart. Whoever lists its tickets sorts them by `compareTickets`. */
export interface HeldState {
  /** Absent while no state is held. */
  revision?: number;
  orders: Table<DerivedOrder>;
  tickets: Table<KitchenTicket>;
  /** Every other field of the state, by name. */
  fields: Table<unknown>;
}

/** False, with nothing changed, when the patch was made for another revision. */
export function applyPatch(held: HeldState, patch: StatePatch): boolean {
  if (held.revision === undefined || patch.base !== held.revision) return false;
  putOrRemove(held.orders, patch.orders);
  putOrRemove(held.tickets, patch.tickets);
  for (const [name, value] of Object.entries(patch.set ?? {})) {
    if (name !== "orders" && name !== "tickets") held.fields.set(name, value);
  }
  held.revision = patch.rev;
  return true;
}

function putOrRemove<T>(table: Table<T>, changes: Record<string, T | null> | undefined): void {
  for (const [id, value] of Object.entries(changes ?? {})) {
    if (value) table.set(id, value);
    else table.delete(id);
  }
}
