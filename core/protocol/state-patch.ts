// The one rule that changes a held state without replacing it. It works on tables in place, so a patch
// costs what it names, however many orders are held.
import type { DerivedOrder } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import type { AccountPosting, MealBooking, TillState } from "../orders/till-state.ts";

/** By id. Null removes it. */
export type Changes<T> = Record<string, T | null>;

type ListEntry = MealBooking | AccountPosting;

export interface StatePatch {
  /** The revision that it applies to. */
  base: number;
  rev: number;
  orders?: Changes<DerivedOrder>;
  tickets?: Changes<KitchenTicket>;
  /** The lists that grow with the store, for screens whose `auth` says `lists_by_id`. Others find them whole in `set`. */
  lists?: { meal_bookings?: Changes<MealBooking>; account_postings?: Changes<AccountPosting> };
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
  fields: Table<unknown> & { get(name: string): unknown };
}

/** False, with nothing changed, when the patch was made for another revision. */
export function applyPatch(held: HeldState, patch: StatePatch): boolean {
  if (held.revision === undefined || patch.base !== held.revision) return false;
  putOrRemove(held.orders, patch.orders);
  putOrRemove(held.tickets, patch.tickets);
  for (const [name, value] of Object.entries(patch.set ?? {})) {
    if (name !== "orders" && name !== "tickets") held.fields.set(name, value);
  }
  for (const [name, changes] of Object.entries(patch.lists ?? {})) {
    held.fields.set(name, changedList(held.fields.get(name), changes));
  }
  held.revision = patch.rev;
  return true;
}

function putOrRemove<T>(table: Table<T>, changes: Changes<T> | undefined): void {
  for (const [id, value] of Object.entries(changes ?? {})) {
    if (value) table.set(id, value);
    else table.delete(id);
  }
}

/** What another till recorded earlier may arrive later, and still goes before what is younger. */
function changedList(held: unknown, changes: Changes<ListEntry>): ListEntry[] {
  const left = new Map(Object.entries(changes));
  const list: ListEntry[] = [];
  for (const entry of isList(held) ? held : []) {
    const change = left.get(entry.id);
    if (change !== null) list.push(change ?? entry);
    left.delete(entry.id);
  }
  for (const entry of left.values()) {
    if (!entry) continue;
    let place = list.length;
    while (place > 0 && (list[place - 1]?.at ?? 0) > entry.at) place--;
    list.splice(place, 0, entry);
  }
  return list;
}

/** The fields came from the agent, which is trusted with their form. */
function isList(field: unknown): field is ListEntry[] {
  return Array.isArray(field);
}
