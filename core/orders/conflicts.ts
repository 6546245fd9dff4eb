// What staff should look into: orders whose flags show a contradiction, and tables that hold two
// running orders of one day. Only orders that are in conflict are ever looked at again.
import { entryOf } from "../values/collections.ts";
import { compareText } from "../values/text.ts";
import { type DerivedOrder, isBarTab, isFinished } from "./derived-order.ts";
import type { ConflictKind, TillState } from "./till-state.ts";

type ConflictList = TillState["conflicts"];

export class Conflicts {
  private readonly flagged = new Map<string, ConflictKind[]>();
  /** The ids of the running orders at each table. */
  private readonly seated = new Map<string, Set<string>>();
  private readonly doubleBooked = new Set<Set<string>>();
  private cache: ConflictList | undefined;

  update(before: DerivedOrder | undefined, order: DerivedOrder): void {
    const kinds = order.flags.filter((flag) => flag !== "cancelled_external");
    if (this.flagged.delete(order.id) || kinds.length > 0) this.cache = undefined;
    if (kinds.length > 0) this.flagged.set(order.id, kinds);

    const left = before && seatOf(before);
    const taken = seatOf(order);
    if (left === taken) return;
    if (left) this.reseat(left, (orders) => orders.delete(order.id));
    if (taken) this.reseat(taken, (orders) => orders.add(order.id));
  }

  /** By order id; within an order its flags come before its table. */
  tableConflicts(): ConflictList {
    this.cache ??= [...this.flagged]
      .flatMap(([order_id, kinds]) => kinds.map((kind) => ({ order_id, kind })))
      .concat(this.seatingConflicts())
      .sort((a, b) => compareText(a.order_id, b.order_id));
    return this.cache;
  }

  private seatingConflicts(): ConflictList {
    return [...this.doubleBooked].flatMap((orders) =>
      [...orders].map((order_id) => ({ order_id, kind: "table_double_booked" })),
    );
  }

  private reseat(seat: string, change: (orders: Set<string>) => void): void {
    const orders = entryOf(this.seated, seat, () => new Set<string>());
    change(orders);
    if (this.doubleBooked.delete(orders) || orders.size > 1) this.cache = undefined;
    if (orders.size > 1) this.doubleBooked.add(orders);
    if (orders.size === 0) this.seated.delete(seat);
  }
}

function seatOf(order: DerivedOrder): string | undefined {
  if (!order.table || isFinished(order)) return undefined;
  return `${order.business_day}|${isBarTab(order) ? "tab" : "table"}|${order.table}`;
}
