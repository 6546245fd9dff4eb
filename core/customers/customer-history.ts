// A customer's past orders as this till's own log tells them, and what they add up to.
// A total here is the plain value of the lines: no discounts, charges or payments.

import type { EventEnvelope } from "../events/envelope.ts";
import type { OrderCustomer } from "../events/payloads.ts";
import { isEventOf } from "../events/validate-event.ts";
import type { OrderService, SalesChannel } from "../events/vocabulary.ts";
import type { LineItem } from "../menu/line-item.ts";
import { soundItem } from "../menu/sound-item.ts";
import { openingWithCustomer, platformCancellation } from "../orders/order-details.ts";
import { addToHistory, firstPer, latest, type OrderHistory } from "../orders/order-history.ts";
import { lineValue } from "../orders/order-lines.ts";
import { entryOf } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent } from "../values/records.ts";
import type { Consent } from "./consent.ts";
import type { SavedAddress } from "./customer-record.ts";
import { type FavouriteLine, topFavourites } from "./favourites.ts";

/**
 * Holds the whole item as it was sold, not just its sku, so that a reorder can rebuild its size,
 * options and slots.
 */
export interface PastLine {
  qty: number;
  item: LineItem;
}

export interface HistoryOrder {
  order_id: string;
  store: string;
  at: number;
  business_day: string;
  channel: SalesChannel;
  service?: OrderService;
  total: number;
  lines: PastLine[];
  customer: Pick<OrderCustomer, "id" | "phone" | "name" | "address">;
  /** Only on orders from the cloud. */
  voided?: boolean;
}

interface HistoryCustomer {
  id: string;
  phone: string;
  name?: string;
  addresses: SavedAddress[];
  consent: Consent;
  /** Only the cloud knows them. */
  allergies?: string;
}

export interface HistorySummary {
  customer: HistoryCustomer;
  /**
   * Counts all the visits, as `spend` and `favourites` do, so it can be larger than the number of
   * orders listed.
   */
  visits: number;
  spend: number;
  /**
   * Absent, like `last_visit`, when there are no visits.
   */
  first_visit?: number;
  last_visit?: number;
  /** The newest ten. */
  orders: HistoryOrder[];
  favourites: FavouriteLine[];
  /** "local" when only this till's orders were read. */
  source: string;
}

/**
 * ordersFromEvents skips every other type, so an event that pastOrder or its helpers come to
 * depend on must be added here first.
 */
export const historyTypes = [
  "OrderOpened",
  "OrderCustomerSet",
  "OrderVoided",
  "AggregatorStatusSet",
  "LineAdded",
  "LineVoided",
] as const;

function newestFirst(a: HistoryOrder, b: HistoryOrder): number {
  return b.at - a.at;
}

/** The newest first, without the voided. */
export function ordersFromEvents(
  events: Iterable<EventEnvelope>,
  belongsTo: (customer: OrderCustomer) => boolean,
): HistoryOrder[] {
  // All events are gathered per order before any order is judged, because a later event can void
  // it or give it to another customer.
  const histories = new Map<string, OrderHistory>();
  for (const event of events) {
    if (isEventOf(event, historyTypes))
      addToHistory(
        entryOf(histories, event.data.order_id, () => ({})),
        event,
      );
  }
  // An order that pastOrder rejects becomes an empty list, which flatMap removes.
  return [...histories.values()].flatMap((history) => pastOrder(history, belongsTo) ?? []).sort(newestFirst);
}

function pastOrder(
  history: OrderHistory,
  belongsTo: (customer: OrderCustomer) => boolean,
): HistoryOrder | undefined {
  // A delivery platform may open one order twice; it is one visit.
  const opened = history.OrderOpened?.[0];
  // Without its opening an order has no time, store or channel to show, so it is left out even if
  // its lines are known.
  if (!opened || history.OrderVoided || platformCancellation(history)) return undefined;
  const { order_id, channel, service } = opened.data;
  // The fallback looks at the event, not at its customer: a latest change to null wins over the
  // opening, and the order then belongs to nobody. An order opened for one customer and moved to
  // another counts only for the second.
  const { customer } = (latest(history.OrderCustomerSet) ?? opened).data;
  if (!customer || !belongsTo(customer)) return undefined;

  // Matched by line id, so it does not matter whether the voiding was logged before or after the
  // line. With no voided lines the set is empty.
  const voided = new Set(history.LineVoided?.map(({ data }) => data.line_id));
  // A line id that was logged twice counts once, with its first quantity and item. This goes with
  // taking only the first opening above.
  const lines = firstPer(history.LineAdded, "line_id")
    .filter(({ data }) => !voided.has(data.line_id))
    .map(({ data: { qty, item } }) => ({ qty, item: soundItem(item) }));
  // The address is read through the opening merged with later customer changes, since a change may
  // name a customer and give no address.
  return omitAbsent({
    order_id,
    store: opened.store,
    at: opened.device_time,
    business_day: opened.business_day,
    channel,
    service,
    total: sumBy(lines, lineValue),
    lines,
    customer: omitAbsent({
      id: customer.id,
      phone: customer.phone,
      name: customer.name,
      address: openingWithCustomer(history, opened.data).customer?.address,
    }),
  });
}

export function historySummary(
  customer: HistoryCustomer,
  orders: readonly HistoryOrder[],
  source: string,
): HistorySummary {
  // `filter` makes a new array, so sorting leaves the caller's list as it was. The sort is needed
  // because the first and last visit are read from the ends.
  const visits = orders.filter((order) => !order.voided).sort(newestFirst);
  // Only the list of orders is cut to ten; with twelve visits, `visits`, `spend` and `favourites`
  // still cover all twelve. With none, the index -1 gives undefined and omitAbsent drops the
  // field.
  return omitAbsent({
    customer,
    visits: visits.length,
    spend: sumBy(visits, (order) => order.total),
    first_visit: visits[visits.length - 1]?.at,
    last_visit: visits[0]?.at,
    orders: visits.slice(0, 10),
    favourites: topFavourites(visits),
    source,
  });
}
