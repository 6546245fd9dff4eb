// What the kitchen has to do with an open ticket now. Its column, the counts and its look all go by this one word.
import type { KitchenModel } from "../catalog/catalog.ts";
import { minuteMs } from "../formats/days.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { isWaiting, type KitchenTicket } from "../orders/kitchen-ticket.ts";
import { liveLines } from "../orders/order-lines.ts";
import { cachedPer } from "../values/collections.ts";
import { defaultPromiseMin, isOrderedAhead } from "./kitchen-jobs.ts";
import { linesReadyAt } from "./promise-quote.ts";
import { type TicketPlan, type TicketTiming, ticketPlan } from "./ticket-timing.ts";

export type TicketStage =
  /** Some of it is still at an earlier station. */
  | "elsewhere"
  /** Somebody chose its time, and that has yet to come. */
  | "later"
  | "now";

/** `timing` is asked only of what was ordered ahead. */
export function ticketStage(ticket: KitchenTicket, timing: () => TicketTiming): TicketStage {
  if (isWaiting(ticket)) return "elsewhere";
  // Food that was sent on early would get cold, and nobody would know.
  if (!isOrderedAhead(ticket) || ticket.arrived_at !== undefined) return "now";
  const { hold_until, late } = timing();
  return hold_until !== undefined && !late ? "later" : "now";
}

/** How long an order takes in an empty kitchen. */
const timeAlone = cachedPer((model: KitchenModel) =>
  cachedPer((order: DerivedOrder) => ({ ms: linesReadyAt(model, 0, liveLines(order)) })),
);

/** A ticket's own plan leaves time for one plate. What was ordered ahead is begun early enough for its whole order. */
export function planWithOrder(
  order: DerivedOrder | undefined,
  model: KitchenModel | undefined,
  ticket: KitchenTicket,
  sentAt: number,
): TicketPlan {
  const plan = ticketPlan(order, model, ticket, sentAt);
  if (!order || !isOrderedAhead(ticket)) return plan;
  const takesMs = (model && timeAlone(model)(order).ms) || defaultPromiseMin * minuteMs;
  return { ...plan, latest_start: plan.priority - takesMs };
}
