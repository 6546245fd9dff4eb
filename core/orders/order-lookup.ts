// A day's orders, those still to be finished, and an order's tickets. A state that a projector handed out answers from the
// projector's indexes, however long its log; any other (a screen's mirror, a copy) is scanned.
import { ownEntry } from "../values/records.ts";
import { type DerivedOrder, isFinished } from "./derived-order.ts";
import { compareTickets, type KitchenTicket } from "./kitchen-ticket.ts";
import { outlivesItsDay } from "./outlives-its-day.ts";
import type { TillState } from "./till-state.ts";

/** Each is good once, however long ago that was. */
export interface VoucherCodes {
  /** Sold on any order. */
  issued: readonly string[];
  /** Taken off the price of an order that is not voided. */
  redeemed: readonly string[];
}

export interface OrderIndex {
  /** Of the orders that are no longer held. */
  readonly pastVouchers?: VoucherCodes;
  ordersOfDay(day: string): Iterable<DerivedOrder>;
  /** Of any day. */
  unfinishedOrders(): Iterable<DerivedOrder>;
  /** Those that `outlivesItsDay` holds for, of any day. */
  outlivingOrders(): Iterable<DerivedOrder>;
  ticketsOfOrder(orderId: string): Iterable<KitchenTicket>;
  /** Those that may show the payment, for a holder of too many to look through. */
  ordersPaidWith?(paymentId: string): Iterable<DerivedOrder>;
  /** For a holder whose whole list of tickets is costly to put together. */
  openTickets?(): readonly KitchenTicket[];
}

const indexes = new WeakMap<TillState["orders"], OrderIndex>();

export function registerIndex(orders: TillState["orders"], index: OrderIndex): void {
  indexes.set(orders, index);
}

const maxMergeSteps = 10;

/** The order, or the one that its bill was merged into. */
export function followMerged(state: Pick<TillState, "orders">, orderId: string): DerivedOrder | undefined {
  let order = ownEntry(state.orders, orderId);
  for (let step = 0; order?.merged_into && step < maxMergeSteps; step++) {
    order = ownEntry(state.orders, order.merged_into);
  }
  return order;
}

/** Includes voided orders and those that were merged away. Empty when no day is given. */
export function ordersOfDay(state: Pick<TillState, "orders">, day: string | null): DerivedOrder[] {
  if (day === null) return [];
  const index = indexes.get(state.orders);
  if (index) return [...index.ordersOfDay(day)];
  return Object.values(state.orders).filter((order) => order.business_day === day);
}

/** Neither closed nor voided, of any day. */
export function unfinishedOrders(state: Pick<TillState, "orders">): DerivedOrder[] {
  const index = indexes.get(state.orders);
  return index
    ? [...index.unfinishedOrders()]
    : Object.values(state.orders).filter((order) => !isFinished(order));
}

/** Those that `outlivesItsDay` holds for, of any day. */
export function outlivingOrders(state: Pick<TillState, "orders">): DerivedOrder[] {
  const index = indexes.get(state.orders);
  return index ? [...index.outlivingOrders()] : Object.values(state.orders).filter(outlivesItsDay);
}

/** The one order that the payment counts on, whichever it was taken for. */
export function orderWithPayment(
  { orders }: Pick<TillState, "orders">,
  paymentId: string,
): DerivedOrder | undefined {
  const candidates = indexes.get(orders)?.ordersPaidWith?.(paymentId) ?? Object.values(orders);
  return [...candidates].find(({ payments }) => payments.some(({ payment_id }) => payment_id === paymentId));
}

export function voucherCodes(orders: Iterable<DerivedOrder>, past?: VoucherCodes): VoucherCodes {
  const issued = new Set(past?.issued);
  const redeemed = new Set(past?.redeemed);
  for (const { vouchers = [], discounts, status } of orders) {
    for (const { code } of vouchers) issued.add(code);
    for (const { voucher } of discounts) if (voucher && status !== "voided") redeemed.add(voucher);
  }
  return { issued: [...issued], redeemed: [...redeemed] };
}

/** Of every order that the store ever had. */
export function allVoucherCodes({ orders }: Pick<TillState, "orders">): VoucherCodes {
  return voucherCodes(Object.values(orders), indexes.get(orders)?.pastVouchers);
}

/** In the order of the state's `tickets`. */
export function ticketsOfOrder(
  state: Pick<TillState, "orders" | "tickets">,
  orderId: string,
): KitchenTicket[] {
  const index = indexes.get(state.orders);
  if (index) return [...index.ticketsOfOrder(orderId)].sort(compareTickets);
  return state.tickets.filter((ticket) => ticket.order_id === orderId);
}

/** Not bumped, the oldest first. */
export function openTicketsOf(state: Pick<TillState, "orders" | "tickets">): readonly KitchenTicket[] {
  const indexed = indexes.get(state.orders)?.openTickets?.();
  if (indexed) return indexed;
  const { tickets } = state;
  const firstBumped = tickets.findIndex(({ bumped }) => bumped);
  return firstBumped < 0 ? tickets : tickets.slice(0, firstBumped);
}
