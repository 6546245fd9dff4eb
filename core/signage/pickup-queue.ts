// The orders that a guest or a platform's driver comes to fetch, and how far the kitchen is with each.
// Nothing here depends on the time, so a screen works it out once a change and not once a second.
import type { ReadyBoardSettings, ReadyBoardStage } from "../catalog/signage.ts";
import { platformChannels, type SalesChannel } from "../events/vocabulary.ts";
import { previousDay } from "../formats/days.ts";
import {
  type DerivedOrder,
  isFinished,
  isLongBefore,
  isRefundedInFull,
  type OrderOpening,
} from "../orders/derived-order.ts";
import { isWaiting, type KitchenTicket } from "../orders/kitchen-ticket.ts";
import { ordersOfDay } from "../orders/order-lookup.ts";
import type { TillState } from "../orders/till-state.ts";
import { todaysOrders } from "../orders/todays-orders.ts";
import { groupBy } from "../values/collections.ts";
import { isOneOf, omitAbsent } from "../values/records.ts";
import { readyBoardStages, readyStations } from "./ready-board-settings.ts";

export interface ReadyBoardEntry {
  /** The order's. */
  id: string;
  number: number;
  channel: SalesChannel;
  name?: string;
  /** What the platform calls the order. */
  ref?: string;
  sent: number;
  /** When it became ready; until then, when it was sent, and 0 for what is ordered ahead. */
  since: number;
}

/** Everything not yet collected, however old, in no order. */
export interface PickupQueue {
  stages: ReadyBoardEntry[][];
  ready: ReadyBoardEntry[];
  /** Collected orders count too. Absent until one order has become ready. */
  avg_wait_ms?: number;
}

export type OrderSource = DerivedOrder[] | TillState["orders"];

/** A holder that knows each order's tickets hands in its look-up, and spares the walk through them all. */
export type TicketSource = readonly KitchenTicket[] | TicketsOf;
type TicketsOf = (orderId: string) => readonly KitchenTicket[];

const firstNameChannels: readonly SalesChannel[] = ["web", "app", "whatsapp", "ubereats", "mrd", "kiosk"];
const refFreeSources = ["web", "app", "whatsapp", "kiosk", "qr", "catering"];
const longestRef = 12;

/** A day may be closed while its last orders are being made: they leave the board by their time. */
function ordersIn(orders: OrderSource, day: string | null | undefined): DerivedOrder[] {
  if (!day) return Object.values(orders);
  const dayBefore = previousDay(day);
  if (Array.isArray(orders))
    return orders.filter((order) => [day, dayBefore].includes(order.business_day) || !isFinished(order));
  return [
    ...new Set([...todaysOrders({ orders, business_day: day }), ...ordersOfDay({ orders }, dayBefore)]),
  ];
}

function lookUpOf(tickets: TicketSource): TicketsOf {
  if (typeof tickets === "function") return tickets;
  const byOrder = groupBy(tickets, (ticket) => ticket.order_id);
  return (orderId) => byOrder.get(orderId) ?? [];
}

function isCalledOff(order: DerivedOrder): boolean {
  return order.status === "voided" || Boolean(order.merged_into) || order.ext_status === "cancelled";
}

function isFetched({ channel, table, service }: OrderOpening): boolean {
  if (channel === "table" || channel === "bar" || table) return false;
  return service !== "delivery" || isOneOf(platformChannels, channel);
}

function firstNameOf({ channel, customer }: OrderOpening): string | undefined {
  return (firstNameChannels.includes(channel) && customer?.name?.trim().split(/\s+/)[0]) || undefined;
}

function refOf({ external }: OrderOpening): string | undefined {
  const { source = "", display, ref = "" } = external ?? {};
  if (refFreeSources.includes(source)) return undefined;
  return display || (ref.length <= longestRef && ref) || undefined;
}

function boardEntry(order: DerivedOrder, sent: number, since: number, named: boolean): ReadyBoardEntry {
  const { id, number, opened } = order;
  const name = named ? firstNameOf(opened) : undefined;
  return omitAbsent({ id, number, channel: opened.channel, name, ref: refOf(opened), sent, since });
}

/** An expediter's ticket arrives with the last of the others, and then the kitchen is ready anyway. */
function hasArrived(ticket: KitchenTicket, tickets: readonly KitchenTicket[]): boolean {
  if (isWaiting(ticket)) return false;
  return !ticket.expediter || tickets.every((other) => other.expediter || other.bumped);
}

/** What was sent later has to get to those stations too, unless the kitchen is done with all of it before. */
function readyTime(order: DerivedOrder, arrived: KitchenTicket[], at: readonly string[]): number | undefined {
  const arrivals = [...groupBy(arrived, ({ created_at }) => created_at).values()].flatMap((send) => {
    const times = send
      .filter(({ station, expediter }) => !expediter && at.includes(station))
      .map((ticket) => ticket.arrived_at ?? ticket.created_at);
    return times.length === 0 && send.every(({ bumped }) => bumped) ? [] : Math.min(...times);
  });
  const allArrived = arrivals.length > 0 ? Math.max(...arrivals) : Infinity;
  const ready = Math.min(allArrived, order.kitchen?.ready_at ?? Infinity);
  return ready === Infinity ? undefined : ready;
}

/** The furthest stage that is working on it. */
function stageOf(arrived: KitchenTicket[], stages: ReadyBoardStage[]): number {
  const working = stages.map(({ stations }) =>
    arrived.some(({ bumped, station }) => !bumped && stations.includes(station)),
  );
  return Math.max(0, working.lastIndexOf(true));
}

export function pickupQueue(
  orders: OrderSource,
  businessDay: string | null | undefined,
  settings: ReadyBoardSettings,
  tickets: TicketSource = [],
): PickupQueue {
  const stages = readyBoardStages(settings);
  const readyAt = readyStations(settings);
  const ticketsOf = lookUpOf(stages.length > 1 || readyAt.length > 0 ? tickets : []);
  const queue: PickupQueue = { stages: stages.map(() => []), ready: [] };
  const waits = { sum: 0, count: 0 };

  for (const order of ordersIn(orders, businessDay)) {
    if (!order.kitchen || isCalledOff(order) || !isFetched(order.opened)) continue;
    const sent = order.kitchen.sent_at;
    const arrived = ticketsOf(order.id).filter((ticket, _, all) => hasArrived(ticket, all));
    const ready = readyTime(order, arrived, readyAt);
    const isAhead = isLongBefore(sent, order.opened);
    if (isAhead && isRefundedInFull(order)) continue;
    if (ready !== undefined && !isAhead && (!businessDay || order.business_day === businessDay)) {
      waits.sum += Math.max(0, ready - sent);
      waits.count++;
    }
    if (order.collected_at !== undefined) continue;
    const list = ready === undefined ? queue.stages[stageOf(arrived, stages)] : queue.ready;
    // Ordered ahead, it is on nobody's mind until it is ready: as if sent too long ago to be shown.
    const since = ready ?? (isAhead ? 0 : sent);
    list?.push(boardEntry(order, sent, since, settings.first_name === true));
  }
  return waits.count > 0 ? { ...queue, avg_wait_ms: Math.round(waits.sum / waits.count) } : queue;
}
