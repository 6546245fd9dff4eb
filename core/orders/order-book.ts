// Every order's events, and what they derive to. Filing only marks an order; `refresh` derives the marked
// ones anew and updates the collections that the state hands out.
import type { StoreEvent } from "../events/envelope.ts";
import { entryOf } from "../values/collections.ts";
import { isRecord } from "../values/records.ts";
import { insertSorted, removeSorted } from "../values/sorted-list.ts";
import { compareText } from "../values/text.ts";
import { Conflicts } from "./conflicts.ts";
import { type Derivation, deriveOrder } from "./derive-order.ts";
import type { Pass } from "./derive-tickets.ts";
import { type DerivedOrder, isFinished } from "./derived-order.ts";
import type { KitchenTicket } from "./kitchen-ticket.ts";
import { combined, type Merges, mergeFamily, settleMerges } from "./merges.ts";
import { addToHistory, latest, type OrderHistory } from "./order-history.ts";
import { type OrderIndex, registerIndex, type VoucherCodes } from "./order-lookup.ts";
import { outlivesItsDay } from "./outlives-its-day.ts";
import { moneyId, settleMoney } from "./settle-money.ts";
import { TicketList } from "./ticket-list.ts";

const noMerges: Merges = new Map();

function ordersNamed(event: StoreEvent): string[] {
  const data: unknown = event.data;
  return isRecord(data) ? [data.order_id, data.from_order_id].filter((id) => typeof id === "string") : [];
}

export class OrderBook implements OrderIndex {
  /** Without a prototype: an order's id is outside text. */
  readonly orders: Record<string, DerivedOrder> = Object.create(null);
  readonly tickets = new TicketList();
  /** The ids of closed and voided orders, ascending. */
  readonly finished: string[] = [];
  readonly conflicts = new Conflicts();

  private readonly histories = new Map<string, OrderHistory>();
  private readonly derivations = new Map<string, Derivation>();
  private readonly days = new Map<string, Map<string, DerivedOrder>>();
  private readonly unfinished = new Map<string, DerivedOrder>();
  private readonly outliving = new Map<string, DerivedOrder>();
  private dirty = new Set<string>();
  private changed = new Set<string>();

  /** Of each payment, refund and posting, one of the orders that it was recorded on. */
  private readonly moneyPlaces = new Map<string, string>();
  private readonly sharedMoney = new Map<string, Set<string>>();

  /** Of each business day, what was sent to the kitchen on it. */
  private readonly sentOn = new Map<string, Set<string>>();
  /** The orders with tickets that nobody has bumped. */
  private readonly inTheKitchen = new Set<string>();

  constructor(
    private readonly pass: Pass,
    readonly pastVouchers?: VoucherCodes,
  ) {
    registerIndex(this.orders, this);
  }

  file(orderId: string, event: StoreEvent): void {
    addToHistory(this.order(orderId), event);
    const money = moneyId(event);
    if (money !== undefined) this.noteMoney(money, orderId);
    if (event.type === "OrderSent" || event.type === "CourseFired")
      entryOf(this.sentOn, event.business_day, () => new Set()).add(orderId);
  }

  private noteMoney(id: string, orderId: string): void {
    const other = entryOf(this.moneyPlaces, id, () => orderId);
    if (other === orderId) return;
    entryOf(this.sharedMoney, other, () => new Set()).add(orderId);
    entryOf(this.sharedMoney, orderId, () => new Set()).add(other);
  }

  /** The end of a day takes from the kitchen what nobody bumped, of earlier days too, and another opening brings it back. */
  turnDay(day: string): void {
    const isClosed = this.pass.isOver(day, -Infinity);
    const backAgain = (!isClosed && this.sentOn.get(day)) || [];
    for (const orderId of [...this.inTheKitchen, ...backAgain]) this.dirty.add(orderId);
  }

  refresh(): void {
    if (this.dirty.size === 0) return;
    for (const derivation of this.deriveDirty()) this.store(derivation);
  }

  /** How the order would stand with these events too. Nothing is filed. */
  preview(orderId: string, events: readonly StoreEvent[]): DerivedOrder | undefined {
    const histories = new Map<string, OrderHistory>();
    const copyFamily = (id: string) => {
      for (const member of this.familyOf(id)) {
        entryOf(histories, member, () => combined(member, this.histories, noMerges));
      }
    };
    copyFamily(orderId);
    for (const event of events) {
      for (const id of ordersNamed(event)) {
        copyFamily(id);
        addToHistory(
          entryOf(histories, id, (): OrderHistory => ({})),
          event,
        );
      }
    }
    const family = mergeFamily(orderId, histories, this.sharedMoney);
    const merges = settleMerges(family, histories);
    const settled = settleMoney(family, histories, merges);
    return deriveOrder(combined(orderId, settled, merges), merges, this.pass)?.order;
  }

  takeChanged(): string[] {
    const changed = [...this.changed];
    this.changed = new Set();
    return changed;
  }

  /** The order and all that are derived together with it. */
  familyOf(orderId: string): Set<string> {
    return mergeFamily(orderId, this.histories, this.sharedMoney);
  }

  /** The greatest id among the events of the order and of its family; "" without any. */
  latestIdOf(orderId: string): string {
    let greatest = "";
    for (const member of this.familyOf(orderId)) {
      for (const events of Object.values(this.histories.get(member) ?? {})) {
        const id = latest<StoreEvent>(events)?.id ?? "";
        if (id > greatest) greatest = id;
      }
    }
    return greatest;
  }

  ordersOfDay(day: string): Iterable<DerivedOrder> {
    return this.days.get(day)?.values() ?? [];
  }

  unfinishedOrders(): Iterable<DerivedOrder> {
    return this.unfinished.values();
  }

  outlivingOrders(): Iterable<DerivedOrder> {
    return this.outliving.values();
  }

  ordersPaidWith(paymentId: string): DerivedOrder[] {
    const place = this.moneyPlaces.get(paymentId);
    return place === undefined ? [] : [...this.familyOf(place)].flatMap((id) => this.orders[id] ?? []);
  }

  ticketsOfOrder(orderId: string): readonly KitchenTicket[] {
    return this.derivations.get(orderId)?.tickets ?? [];
  }

  /** The order's history, made at its first mention. Marks the order, as callers are about to change it. */
  private order(orderId: string): OrderHistory {
    this.dirty.add(orderId);
    return entryOf(this.histories, orderId, (): OrderHistory => ({}));
  }

  private deriveDirty(): Derivation[] {
    const { dirty, histories, pass } = this;
    this.dirty = new Set();
    const derived: (Derivation | undefined)[] = [];
    for (const orderId of dirty) {
      const history = histories.get(orderId);
      if (history && !history.TablesMerged && !this.sharedMoney.has(orderId)) {
        derived.push(deriveOrder(history, noMerges, pass));
        continue;
      }
      const family = this.familyOf(orderId);
      const merges = settleMerges(family, histories);
      const settled = settleMoney(family, histories, merges);
      for (const member of family) {
        dirty.delete(member);
        derived.push(deriveOrder(combined(member, settled, merges), merges, pass));
      }
    }
    return derived.filter((derivation) => derivation !== undefined);
  }

  private store(derivation: Derivation): void {
    const { order } = derivation;
    const before = this.derivations.get(order.id)?.order;
    this.tickets.replace(order.id, this.ticketsOfOrder(order.id), derivation.tickets);
    if (derivation.tickets.some(({ bumped }) => !bumped)) this.inTheKitchen.add(order.id);
    else this.inTheKitchen.delete(order.id);
    this.derivations.set(order.id, derivation);
    this.orders[order.id] = order;
    this.changed.add(order.id);
    this.conflicts.update(before, order);

    if (before && before.business_day !== order.business_day)
      this.days.get(before.business_day)?.delete(order.id);
    entryOf(this.days, order.business_day, () => new Map()).set(order.id, order);

    if (isFinished(order)) this.unfinished.delete(order.id);
    else this.unfinished.set(order.id, order);
    if (outlivesItsDay(order)) this.outliving.set(order.id, order);
    else this.outliving.delete(order.id);

    // An order that was merged away is open again when an earlier merge in the other direction arrives.
    const wasFinished = before !== undefined && isFinished(before);
    if (isFinished(order) && !wasFinished) insertSorted(this.finished, order.id, compareText);
    if (wasFinished && !isFinished(order)) removeSorted(this.finished, order.id, compareText);
  }
}
