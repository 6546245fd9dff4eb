// The lines sold, and whether each takes stock. A line takes it when it is rung up, and gives it back
// only when it is voided before it was sent: after that the food was made.

import type { StoreEvent } from "../../events/envelope.ts";
import type { Payload } from "../../events/payloads.ts";
import { entryOf } from "../../values/collections.ts";
import { isOnlineChannel } from "../locations.ts";
import type { Sale } from "../shelf/balance.ts";
import type { SaleUsage } from "./sale-usage.ts";

interface SaleOrder {
  /** The id of the `OrderOpened` that counts, once one has come. */
  openedBy: string | undefined;
  /**
   * False until an `OrderOpened` says otherwise, so lines that come first are looked up as not
   * online.
   */
  online: boolean;
  voided: boolean;
  /**
   * May still name a line that has since moved to another order; `linesOf` leaves those out.
   */
  lineIds: string[];
}

export interface LedgerSaleLine extends Sale {
  readonly added: StoreEvent<"LineAdded">;
  readonly order: SaleOrder;
  readonly usage: SaleUsage;
  sent: boolean;
  voided: boolean;
  /**
   * Whether `usage` is booked on its balances now. Change it through `setApplied`, so that flag
   * and balances move together.
   */
  applied: boolean;
}

type UsageLookup = (added: StoreEvent<"LineAdded">, online: boolean) => SaleUsage;

const newOrder = (): SaleOrder => ({ openedBy: undefined, online: false, voided: false, lineIds: [] });

export function isVoided(line: LedgerSaleLine): boolean {
  return line.voided || line.order.voided;
}

export class SaleBook {
  readonly lines = new Map<string, LedgerSaleLine>();
  private readonly orders = new Map<string, SaleOrder>();
  /** Sends and voids that arrived ahead of their line. */
  private readonly sentEarly = new Set<string>();
  private readonly voidedEarly = new Set<string>();

  constructor(private readonly usageOf: UsageLookup) {}

  isOnline(orderId: string): boolean {
    return this.orders.get(orderId)?.online ?? false;
  }

  openOrder({ id, data }: StoreEvent<"OrderOpened">): void {
    const order = entryOf(this.orders, data.order_id, newOrder);
    // The smallest event id wins in any order of arrival: with "e5" held, "e7" is ignored and "e3"
    // takes over.
    if (order.openedBy !== undefined && order.openedBy < id) return;
    order.openedBy = id;
    const online = isOnlineChannel(data.channel);
    if (online === order.online) return;
    order.online = online;
    // Lines that arrived ahead of their order may have been taken from the wrong location.
    for (const line of this.linesOf(order)) this.record(line.added, order, line);
  }

  addLine(added: StoreEvent<"LineAdded">): void {
    const { order_id, line_id } = added.data;
    const held = this.lines.get(line_id);
    if (held && held.event < added.id) return;
    const order = entryOf(this.orders, order_id, newOrder);
    this.record(added, order, held);
    if (held?.order !== order) order.lineIds.push(line_id);
  }

  /** Looks up again what the line takes. */
  rebook(lineId: string): void {
    const line = this.lines.get(lineId);
    if (line) this.record(line.added, line.order, line);
  }

  send({ line_ids }: Payload<"OrderSent">): void {
    for (const id of line_ids) this.mark(id, "sent", this.sentEarly);
  }

  voidLine({ line_id }: Payload<"LineVoided">): void {
    this.mark(line_id, "voided", this.voidedEarly);
  }

  voidOrder({ order_id }: Pick<Payload<"OrderVoided">, "order_id">): void {
    // Makes the order if the void comes first. A line added later shares this object, finds it
    // voided, and takes stock only if it was sent.
    const order = entryOf(this.orders, order_id, newOrder);
    order.voided = true;
    for (const line of this.linesOf(order)) syncLine(line);
  }

  private mark(lineId: string, flag: "sent" | "voided", early: Set<string>): void {
    const line = this.lines.get(lineId);
    if (line) {
      line[flag] = true;
      syncLine(line);
    } else {
      early.add(lineId);
    }
  }

  private linesOf(order: SaleOrder): LedgerSaleLine[] {
    return order.lineIds.flatMap((id) => this.lines.get(id) ?? []).filter((line) => line.order === order);
  }

  private record(
    added: StoreEvent<"LineAdded">,
    order: SaleOrder,
    replaced: LedgerSaleLine | undefined,
  ): void {
    const id = added.data.line_id;
    // The flags carry over from the replaced line. Without one, `delete` tells whether a send or
    // void came early, and uses that entry up.
    const line: LedgerSaleLine = {
      id,
      t: added.device_time,
      event: added.id,
      added,
      order,
      usage: this.usageOf(added, order.online),
      sent: replaced?.sent ?? this.sentEarly.delete(id),
      voided: replaced?.voided ?? this.voidedEarly.delete(id),
      applied: false,
    };
    // Gives back by the old usage, at the old time. The balances are not told to drop the old line
    // from their lists, so it must be unapplied to count as 0 there.
    if (replaced) setApplied(replaced, false);
    this.lines.set(id, line);
    // After a count a balance sums from its list again, so booking alone would lose the line.
    for (const balance of line.usage.uses.keys()) balance.listSale(line);
    syncLine(line);
  }
}

/**
 * Depends on the flags and not on their order: a voided line gives its stock back, and takes it
 * again if its send turns up later.
 */
export function syncLine(line: LedgerSaleLine): void {
  setApplied(line, line.sent || !isVoided(line));
}

/**
 * Repeats book nothing. A void is booked at the time of the line: with 2 taken at t=100, a count
 * at 120 and a void at 150, the 2 return at t=100 and the counted stock stays as it is.
 */
function setApplied(line: LedgerSaleLine, applied: boolean): void {
  if (line.applied === applied) return;
  line.applied = applied;
  for (const { balance, qty } of line.usage.uses.values()) balance.book(line.t, applied ? -qty : qty);
}
