// Merged tables: which merges count, and the events that an order takes over from those merged into it.
// Tills that are out of sync can record merges that contradict each other; the smaller id then wins.

import { compareById } from "../events/compare-by-id.ts";
import type { StoreEvent } from "../events/envelope.ts";
import type { EventType } from "../events/event-schemas.ts";
import { splitMoney } from "./cancelled-money.ts";
import { addToHistory, type OrderHistory } from "./order-history.ts";

type Merge = StoreEvent<"TablesMerged">;
/** A merge stands in the histories of both of its orders. */
type Histories = ReadonlyMap<string, OrderHistory>;

/** The merges that count, in id order, each under the id of the order that it merged away. */
export type Merges = ReadonlyMap<string, Merge>;

/** Orders on which the same money was recorded, each with the others. */
export type SharedMoney = ReadonlyMap<string, ReadonlySet<string>>;

/** The order and all that are tied to it by merges, or by shared money. An event of one can change any of them. */
export function mergeFamily(orderId: string, histories: Histories, shared: SharedMoney): Set<string> {
  const family = new Set([orderId]);
  for (const member of family) {
    for (const other of shared.get(member) ?? []) family.add(other);
    for (const { data } of histories.get(member)?.TablesMerged ?? []) {
      family.add(data.order_id).add(data.from_order_id);
    }
  }
  return family;
}

export function settleMerges(family: ReadonlySet<string>, histories: Histories): Merges {
  const recorded = new Set([...family].flatMap((id) => histories.get(id)?.TablesMerged ?? []));
  const merges = new Map<string, Merge>();
  for (const merge of [...recorded].sort(compareById)) {
    const { from_order_id: source, order_id: target } = merge.data;
    if (merges.has(source) || leadsTo(target, source, merges)) continue;
    if (!isOverBefore(merge, histories)) merges.set(source, merge);
  }
  // Until its target's opening has arrived, an order stands by itself.
  for (const [source, { data }] of merges) {
    if (!histories.get(data.order_id)?.OrderOpened) merges.delete(source);
  }
  return merges;
}

/**
 * Another till had ended one of the two by then. What was voided is on no bill, and nobody is asked to pay a closed one:
 * guests who have yet to pay keep their own. They are done with the joint bill if that was closed since: only by a till
 * that knew nothing of the first close. A payment tells nothing, for a closed order takes what it still owes.
 */
function isOverBefore({ id, data }: Merge, histories: Histories): boolean {
  const { OrderClosed = [], OrderVoided = [] } = histories.get(data.order_id) ?? {};
  const voids = [...OrderVoided, ...(histories.get(data.from_order_id)?.OrderVoided ?? [])];
  const isClosedSince = OrderClosed.some((close) => close.id > id);
  return [...voids, ...(isClosedSince ? [] : OrderClosed)].some((end) => end.id < id);
}

/** Whether `from` is `to` or was merged into it, directly or not; with `before`, by smaller ids alone. */
export function leadsTo(from: string, to: string, merges: Merges, before?: string): boolean {
  if (from === to) return true;
  const merge = merges.get(from);
  if (!merge || (before !== undefined && merge.id > before)) return false;
  return leadsTo(merge.data.order_id, to, merges, before);
}

export function mergesInto(orderId: string, merges: Merges): Merge[] {
  return [...merges.values()].filter(({ data }) => data.order_id === orderId);
}

type OrderEventType = Extract<StoreEvent, { data: { order_id: string } }>["type"];
/** Lines and money move with their order too, each in its own way. */
type MovedApart = "LineAdded" | "PaymentAdded" | "PaymentRefunded";

/** What moves with a merged order. Its place, closes and voids stay behind. */
const isCarried: Partial<Record<EventType, boolean>> = {
  LineVoided: true,
  OrderSent: true,
  CourseFired: true,
  TicketBumped: true,
  TicketRecalled: true,
  DiscountApplied: true,
  DiscountRemoved: true,
  PriceOverridden: true,
  VoucherIssued: true,
  TipEntered: true,
  TenderCorrected: true,

  OrderOpened: false,
  OrderClosed: false,
  OrderVoided: false,
  OrderCollected: false,
  OrderLocked: false,
  OrderCustomerSet: false,
  ServiceChargeSet: false,
  TableMoved: false,
  TablesMerged: false,
  TableCleared: false,
  ServerTransferred: false,
  CoversSet: false,
  BillPrinted: false,
  TicketPrinted: false,
  AggregatorStatusSet: false,
  DeliveryUpdated: false,
  NoteAdded: false,
  UpsellNoted: false,
} satisfies Record<Exclude<OrderEventType, MovedApart>, boolean>;

/** The order's own history joined with those of the orders merged into it. */
export function combined(orderId: string, histories: Histories, merges: Merges): OrderHistory {
  const joined: OrderHistory = {};
  for (const event of Object.values(histories.get(orderId) ?? {}).flat()) addToHistory(joined, event);
  for (const { data } of mergesInto(orderId, merges)) {
    const source = combined(data.from_order_id, histories, merges);
    for (const line of source.LineAdded ?? []) addToHistory(joined, reseated(line, data.seat_offset));
    for (const event of splitMoney(source).standing) addToHistory(joined, reseated(event, data.seat_offset));
    for (const event of Object.values(source).flat()) {
      if (isCarried[event.type]) addToHistory(joined, event);
    }
  }
  return joined;
}

function reseated<E extends { data: { order_id?: string; seat?: number } }>(event: E, offset: number): E {
  const { seat } = event.data;
  return seat && offset ? { ...event, data: { ...event.data, seat: seat + offset } } : event;
}
