// The work still to be done, as jobs: one unit of one item, at the stations it has not yet left.
// Nobody tells the system when a cook starts, so work under way counts as not started.
import type { Catalog, KitchenModel } from "../catalog/catalog.ts";
import { hourMs, minuteMs } from "../formats/days.ts";
import { storeClock } from "../formats/store-time.ts";
import type { LineItem } from "../menu/line-item.ts";
import { type DerivedOrder, isLongBefore } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { openTicketsOf, ticketsOfOrder } from "../orders/order-lookup.ts";
import type { TillState } from "../orders/till-state.ts";
import { entryOf } from "../values/collections.ts";
import { ownEntry } from "../values/records.ts";
import { kitchenModelAt, kitchenStationCodes, stationSeconds } from "./kitchen-model.ts";

export type KitchenState = Pick<TillState, "orders" | "tickets">;

/** When a ticket was sent, by the kitchen's clock. */
export type SentAt = (ticket: KitchenTicket) => number;

interface KitchenItem {
  sku: string;
  stations: readonly string[];
}

interface JobStep {
  station: string;
  seconds: number;
}

export interface KitchenJob {
  id: string;
  order_id: string;
  /** The instant at which it is due: the earlier goes first. */
  priority: number;
  release: number;
  steps: JobStep[];
}

/** What the tickets say of one order line. */
interface LineWork {
  line_id: string;
  qty: number;
  ticket: KitchenTicket;
  waiting: Set<string>;
  done: Set<string>;
}

export const defaultPromiseMin = 15;
/** How long before its time the kitchen reckons with what was ordered ahead. */
const aheadWorkMs = hourMs;
const forgottenAfterMs = 12 * hourMs;
/** An evening's trade runs on past midnight, so a kitchen's day begins at four. */
const nightMs = 4 * hourMs;
/** The log may hold any quantity, and every screen simulates every job. */
const maxJobsPerLine = 500;

/** What the stations have to know of an item. */
export type RoutedItem = Pick<LineItem, "sku" | "kind" | "stations" | "halves" | "slots">;

export function kitchenItems(item: RoutedItem): KitchenItem[] {
  if (item.kind === "deal" && item.slots?.length) return item.slots.flatMap(kitchenItems);
  return [{ sku: item.halves?.[0]?.sku ?? item.sku, stations: item.stations }];
}

function stationSteps(
  model: KitchenModel,
  sku: string,
  stations: readonly string[],
  done?: ReadonlySet<string>,
): JobStep[] {
  const known = kitchenStationCodes(model);
  return [...new Set(stations)]
    .filter((station) => known.has(station) && !done?.has(station))
    .map((station) => ({ station, seconds: stationSeconds(model, sku, station) }));
}

/** The steps of each job that `qty` units of these parts make. */
export function stepsOfUnits(
  model: KitchenModel,
  parts: readonly KitchenItem[],
  qty: number,
  done?: ReadonlySet<string>,
): JobStep[][] {
  const ofOneUnit = parts
    .map(({ sku, stations }) => stationSteps(model, sku, stations, done))
    .filter((steps) => steps.length > 0);
  const ofAll: JobStep[][] = [];
  if (ofOneUnit.length === 0) return ofAll;
  for (let unit = 0; unit < qty && ofAll.length < maxJobsPerLine; unit++) ofAll.push(...ofOneUnit);
  return ofAll;
}

/** Its time was chosen, and is later than any that is told to a guest who waits. */
export function isOrderedAhead(ticket: KitchenTicket): boolean {
  return isLongBefore(ticket.created_at, ticket);
}

/**
 * The instant at which the ticket is due. A till whose own clock is off counts from another time, and in a rush its food
 * would stand last, or everybody else's, for as long as that clock is off: so `sentAt` is by the kitchen's.
 */
export function ticketPriority(
  order: DerivedOrder | undefined,
  model: KitchenModel | undefined,
  ticket: KitchenTicket,
  sentAt: number,
): number {
  const { created_at, promised_at } = ticket;
  const due = promised_at ?? created_at + (model?.default_promise_min ?? defaultPromiseMin) * minuteMs;
  const isCounted = !order?.opened.external && !isOrderedAhead(ticket);
  return isCounted ? due + sentAt - created_at : due;
}

/** A ticket that nobody bumped by the day after is no work any more; it would lengthen every quote for ever. */
function isForgotten({ created_at, promised_at }: KitchenTicket, now: number): boolean {
  return now - Math.max(created_at, promised_at ?? 0) > forgottenAfterMs;
}

/** Whether it is for another kitchen's day than this one. `zone` is the store's. */
export function isForLaterDay(promisedAt: number | undefined, now: number, zone?: string): boolean {
  // Soon is today, on whichever side of four o'clock it lies.
  if (promisedAt === undefined || promisedAt - now <= nightMs) return false;
  return kitchenDay(promisedAt, zone) > kitchenDay(now, zone);
}

function kitchenDay(instant: number, zone?: string): string {
  return storeClock(instant - nightMs, zone).date;
}

/** Whether it need not be settled on that business day. */
export function isPromisedAfter(businessDay: string, promisedAt: number | undefined, zone?: string): boolean {
  return promisedAt !== undefined && kitchenDay(promisedAt, zone) > businessDay;
}

/** Nobody waits for tonight's catering at noon: it must not keep the guest at the counter from getting a pizza. */
function isHeldAhead(ticket: KitchenTicket, now: number): boolean {
  const { promised_at = now } = ticket;
  return isOrderedAhead(ticket) && promised_at - now > aheadWorkMs;
}

/** Whether an open ticket takes up the stations now, so that new orders have to wait behind it. */
export function isWorkNow(ticket: KitchenTicket, now: number): boolean {
  return !isForgotten(ticket, now) && !isHeldAhead(ticket, now);
}

export function kitchenJobs(
  state: KitchenState,
  catalog: Catalog,
  now: number,
  sentAt: SentAt = ({ created_at }) => created_at,
): KitchenJob[] {
  const model = kitchenModelAt(catalog, now);
  if (!model) return [];
  return pendingWork(state, model, now).flatMap((work) => jobsOfLine(state, model, work, now, sentAt));
}

function pendingWork(state: KitchenState, model: KitchenModel, now: number): LineWork[] {
  const known = kitchenStationCodes(model);
  const counts = (ticket: KitchenTicket) => known.has(ticket.station) && ticket.ext_status !== "cancelled";
  const open = openTicketsOf(state).filter((ticket) => counts(ticket) && isWorkNow(ticket, now));
  const bumped = [...new Set(open.map(({ order_id }) => order_id))]
    .flatMap((orderId) => ticketsOfOrder(state, orderId))
    .filter((ticket) => ticket.bumped && counts(ticket));

  const byLine = new Map<string, LineWork>();
  for (const ticket of [...open, ...bumped]) {
    for (const { line_id, qty, voided } of ticket.lines) {
      if (voided) continue;
      const work = entryOf(byLine, line_id, (): LineWork => {
        return { line_id, qty, ticket, waiting: new Set(), done: new Set() };
      });
      (ticket.bumped ? work.done : work.waiting).add(ticket.station);
    }
  }
  return [...byLine.values()].filter(({ waiting }) => waiting.size > 0);
}

function jobsOfLine(
  state: KitchenState,
  model: KitchenModel,
  work: LineWork,
  now: number,
  sentAt: SentAt,
): KitchenJob[] {
  const { order_id } = work.ticket;
  const order = ownEntry(state.orders, order_id);
  const line = order?.lines.find(({ line_id }) => line_id === work.line_id);
  if (order?.status === "voided" || line?.voided) return [];

  const priority = ticketPriority(order, model, work.ticket, sentAt(work.ticket));
  const parts = line ? kitchenItems(line.item) : [{ sku: "", stations: [...work.waiting] }];
  return stepsOfUnits(model, parts, line?.qty ?? work.qty, work.done).map((steps, n) => ({
    id: `${work.line_id}#${n}`,
    order_id,
    priority,
    release: now,
    steps,
  }));
}
