// The bill that a guest sees on the phone, and the watcher that notices when it changes while they have it
// open.

import { openTableOrder } from "../../commands/order-rules.ts";
import { canonicalJson } from "../../events/canonical-json.ts";
import { hexDigest } from "../../events/digest.ts";
import { lineValue, liveLines } from "../../orders/order-lines.ts";
import type { TillState } from "../../orders/till-state.ts";
import { clamp } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";

export interface TableBill {
  table: string;
  order_id: string;
  number: number;
  lines: { line_id: string; name: string; qty: number; amount: number }[];
  subtotal: number;
  discount: number;
  service_charge?: number;
  total: number;
  paid: number;
  due: number;
  /** Changes with anything that the guest sees, and only then; the same on every till. */
  version: string;
}

export function tableBill(state: TillState, table: string): TableBill | undefined {
  const order = openTableOrder(state, table);
  if (!order) return undefined;
  const bill = omitAbsent({
    table,
    order_id: order.id,
    number: order.number,
    lines: liveLines(order).map((line) => ({
      line_id: line.line_id,
      name: line.item.name,
      qty: line.qty,
      amount: lineValue(line),
    })),
    subtotal: order.subtotal,
    discount: order.discount_total,
    service_charge: order.service_charge?.amount || undefined,
    total: order.total,
    paid: order.paid,
    due: Math.max(0, order.due),
  });
  return { ...bill, version: hexDigest(canonicalJson(bill)).slice(0, 16) };
}

const watchMs = { min: 10_000, usual: 600_000, max: 1_800_000 };
const maxWatchedTables = 200;

/** Its owner polls `changed` for as long as `size` is above 0. */
export class TableBillWatcher {
  /** In the order first asked: a map keeps a key's place when it is set again. */
  private readonly watched = new Map<string, { until: number; version: string | undefined }>();

  constructor(private readonly clock: () => number = Date.now) {}

  get size(): number {
    return this.watched.size;
  }

  ask(state: TillState, table: string, forMs = watchMs.usual): TableBill | undefined {
    const bill = tableBill(state, table);
    const until = this.clock() + clamp(forMs, watchMs.min, watchMs.max);
    this.watched.set(table, { until, version: bill?.version });
    const [firstAsked = table] = this.watched.keys();
    if (this.watched.size > maxWatchedTables) this.watched.delete(firstAsked);
    return bill;
  }

  /** A table whose order was closed is listed once, without a bill. */
  changed(state: TillState): { table: string; bill: TableBill | undefined }[] {
    const now = this.clock();
    const changes = [];
    for (const [table, watch] of this.watched) {
      if (now > watch.until) {
        this.watched.delete(table);
        continue;
      }
      const bill = tableBill(state, table);
      if (bill?.version === watch.version) continue;
      watch.version = bill?.version;
      changes.push({ table, bill });
    }
    return changes;
  }
}
