// In which order, and when, to start each open ticket. The simulation's answers only shift with the
// clock, so a screen makes the plans once per change of the work and reads them with `timingAt` each second.
import type { Catalog, KitchenModel } from "../catalog/catalog.ts";
import { minuteMs } from "../formats/days.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { openTicketsOf } from "../orders/order-lookup.ts";
import { sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import { defaultWaitMs, type KitchenState, kitchenItems } from "./kitchen-jobs.ts";
import { kitchenLoad } from "./kitchen-load.ts";
import { kitchenModelAt, kitchenStationCodes, stationSeconds } from "./kitchen-model.ts";

export interface TicketPlan {
  /** The instant at which it is due. */
  priority: number;
  latest_start: number;
  /** Whether that instant was promised to somebody, or is only assumed. */
  promised: boolean;
  /** How long its order still needs, queues included; absent when the order has no work left. */
  needs_ms: number | undefined;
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

/** By ticket id. They hold until the tickets, their orders or the model for the instant change. */
export function ticketPlans(state: KitchenState, catalog: Catalog, now: number): Map<string, TicketPlan> {
  const model = kitchenModelAt(catalog, now);
  const load = kitchenLoad(state, catalog, now);
  const plans = new Map<string, TicketPlan>();
  for (const ticket of openTicketsOf(state)) {
    const order = ownEntry(state.orders, ticket.order_id);
    const promisedAt = order?.opened.promised_at ?? ticket.promised_at;
    const priority = promisedAt ?? ticket.created_at + defaultWaitMs(model);
    const forecast = ownEntry(load?.orders, ticket.order_id);
    plans.set(ticket.ticket_id, {
      priority,
      latest_start: priority - (model && order ? remainingRouteMs(model, order, ticket) : 0),
      promised: promisedAt !== undefined,
      needs_ms: forecast && forecast.ready_at - now,
    });
  }
  return plans;
}

export function timingAt(
  { priority, latest_start, promised, needs_ms }: TicketPlan,
  now: number,
): TicketTiming {
  const fireAt = latest_start - fireLeadMs;
  return {
    priority,
    latest_start,
    late: promised && needs_ms !== undefined && now + needs_ms > priority,
    fire_now: !promised || now >= fireAt,
    ...(promised && latest_start - now > holdAheadMs && { hold_until: fireAt }),
  };
}

export function ticketTiming(
  state: KitchenState,
  catalog: Catalog,
  now: number,
): Record<string, TicketTiming> {
  const plans = ticketPlans(state, catalog, now);
  return Object.fromEntries(Array.from(plans, ([id, plan]) => [id, timingAt(plan, now)]));
}

/** The longest way that one of the ticket's parts has from this station on, in an empty kitchen. */
function remainingRouteMs(model: KitchenModel, order: DerivedOrder, ticket: KitchenTicket): number {
  const known = kitchenStationCodes(model);
  let longest = 0;
  for (const { line_id, voided } of ticket.lines) {
    const line = order.lines.find((each) => each.line_id === line_id);
    if (voided || !line) continue;
    for (const { sku, stations } of kitchenItems(line.item)) {
      const here = stations.indexOf(ticket.station);
      const ahead = here < 0 ? [] : stations.slice(here).filter((station) => known.has(station));
      longest = Math.max(
        longest,
        sumBy(ahead, (station) => stationSeconds(model, sku, station)),
      );
    }
  }
  return longest * 1000;
}
