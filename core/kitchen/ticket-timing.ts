// In which order, and when, to start each open ticket. A ticket's plan needs no simulation and no clock,
// so a screen keeps it and reads it with `timingAt` each second.
import type { Catalog, KitchenModel } from "../catalog/catalog.ts";
import { minuteMs } from "../formats/days.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { openTicketsOf } from "../orders/order-lookup.ts";
import { sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import { type KitchenState, kitchenItems, type SentAt, ticketPriority } from "./kitchen-jobs.ts";
import { kitchenLoad } from "./kitchen-load.ts";
import { kitchenModelAt, kitchenStationCodes, stationSeconds } from "./kitchen-model.ts";

export interface TicketPlan {
  /** The instant at which it is due. */
  priority: number;
  latest_start: number;
  /** Whether that instant was promised to somebody, or is only assumed. */
  promised: boolean;
}

export interface TicketTiming {
  priority: number;
  latest_start: number;
  late: boolean;
  fire_now: boolean;
  hold_until?: number;
}

const fireLeadMs = minuteMs;
const holdAheadMs = 5 * minuteMs;

export function ticketPlan(
  order: DerivedOrder | undefined,
  model: KitchenModel | undefined,
  ticket: KitchenTicket,
  sentAt: number,
): TicketPlan {
  const priority = ticketPriority(order, model, ticket, sentAt);
  return {
    priority,
    latest_start: priority - (model && order ? remainingRouteMs(model, order, ticket) : 0),
    promised: ticket.promised_at !== undefined,
  };
}

/** `readyAt` is the forecast for the ticket's order, when that has work left. */
export function timingAt(plan: TicketPlan, readyAt: number | undefined, now: number): TicketTiming {
  const { priority, latest_start, promised } = plan;
  const fireAt = latest_start - fireLeadMs;
  return {
    priority,
    latest_start,
    late: promised && readyAt !== undefined && readyAt > priority,
    fire_now: !promised || now >= fireAt,
    ...(promised && latest_start - now > holdAheadMs && { hold_until: fireAt }),
  };
}

/** Of every open ticket, by its id, in one call. The display runs the same steps apart, to cache them. */
export function ticketTiming(
  state: KitchenState,
  catalog: Catalog,
  now: number,
): Record<string, TicketTiming> {
  const model = kitchenModelAt(catalog, now);
  const sentAt: SentAt = ({ created_at }) => Math.min(created_at, now);
  const forecasts = kitchenLoad(state, catalog, now, sentAt)?.orders;
  return Object.fromEntries(
    openTicketsOf(state).map((ticket) => {
      const readyAt = ownEntry(forecasts, ticket.order_id)?.ready_at;
      const plan = ticketPlan(ownEntry(state.orders, ticket.order_id), model, ticket, sentAt(ticket));
      return [ticket.ticket_id, timingAt(plan, readyAt, now)];
    }),
  );
}

/** The longest way that one of the ticket's parts has from this station on, in an empty kitchen. The pass sees all of it. */
function remainingRouteMs(model: KitchenModel, order: DerivedOrder, ticket: KitchenTicket): number {
  const known = kitchenStationCodes(model);
  let longest = 0;
  for (const { line_id, voided } of ticket.lines) {
    const line = order.lines.find((each) => each.line_id === line_id);
    if (voided || !line) continue;
    for (const { sku, stations } of kitchenItems(line.item)) {
      const here = ticket.expediter ? 0 : stations.indexOf(ticket.station);
      const ahead = here < 0 ? [] : stations.slice(here).filter((station) => known.has(station));
      longest = Math.max(
        longest,
        sumBy(ahead, (station) => stationSeconds(model, sku, station)),
      );
    }
  }
  return longest * 1000;
}
