// The forecast of the work in the kitchen: when each order will be ready, and how full the stations are.
import type { Catalog, KitchenStation } from "../catalog/catalog.ts";
import { minuteMs } from "../formats/days.ts";
import { roundTo } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import { type KitchenJob, type KitchenState, kitchenJobs, type SentAt } from "./kitchen-jobs.ts";
import { kitchenModelAt } from "./kitchen-model.ts";
import { capacityOf, simulateKitchen } from "./simulate-kitchen.ts";

interface OrderForecast {
  ready_at: number;
  promised_at?: number;
  /**
   * Whole minutes, rounded up; 0 when the order is in time or has no promise.
   */
  late_min: number;
}

interface StationLoad {
  code: string;
  /** Jobs that have yet to pass it. */
  queue: number;
  /**
   * Jobs whose next step is here, up to the station's capacity.
   */
  in_use: number;
  slots: number;
}

export interface KitchenSummary {
  /** Until the last order is ready, to one decimal. */
  backlog_min: number;
  /** How late the latest promised order will be. */
  behind_min: number;
  stations: StationLoad[];
}

interface KitchenLoad extends KitchenSummary {
  /**
   * By order id. An order with no job left in the kitchen has no entry.
   */
  orders: Record<string, OrderForecast>;
}

/**
 * Simulates the open jobs from `now` and gathers the results by order and by station. Null means
 * that the catalogue has no kitchen model, while a kitchen without work gives zeros.
 */
export function kitchenLoad(
  state: KitchenState,
  catalog: Catalog,
  now: number,
  sentAt?: SentAt,
): KitchenLoad | null {
  const model = kitchenModelAt(catalog, now);
  if (!model) return null;
  const jobs = kitchenJobs(state, catalog, now, sentAt);
  const { done } = simulateKitchen(jobs, model, now);

  const readyAt = new Map<string, number>();
  // An order is ready when its last job is, so the latest time wins. A job without a finishing
  // time counts as ready now.
  for (const { id, order_id } of jobs) {
    readyAt.set(order_id, Math.max(readyAt.get(order_id) ?? now, done.get(id) ?? now));
  }
  const orders = new Map<string, OrderForecast>();
  for (const [id, at] of readyAt)
    orders.set(id, forecastOf(at, ownEntry(state.orders, id)?.opened.promised_at));

  // `now` and 0 take part in the maxima, so that without orders they give 0 and not -Infinity.
  return {
    orders: Object.fromEntries(orders),
    stations: model.stations.map((station) => stationLoad(station, jobs)),
    backlog_min: roundTo((Math.max(now, ...readyAt.values()) - now) / minuteMs, 1),
    behind_min: Math.max(0, ...Array.from(orders.values(), ({ late_min }) => late_min)),
  };
}

export function kitchenSummary(state: KitchenState, catalog: Catalog, now: number): KitchenSummary | null {
  const load = kitchenLoad(state, catalog, now);
  return load && { backlog_min: load.backlog_min, behind_min: load.behind_min, stations: load.stations };
}

function forecastOf(ready_at: number, promised_at: number | undefined): OrderForecast {
  if (promised_at === undefined) return { ready_at, late_min: 0 };
  // A pizza ready 1.5 minutes after its promise is 2 minutes late, and an early one is 0, never
  // negative.
  return { ready_at, promised_at, late_min: Math.max(0, Math.ceil((ready_at - promised_at) / minuteMs)) };
}

function stationLoad(station: KitchenStation, jobs: readonly KitchenJob[]): StationLoad {
  const { code, slots } = station;
  // A job counts in the queue of each station it still has to pass, so the queues of two stations
  // overlap. Only its first remaining step tells where it is now.
  const passing = jobs.filter(({ steps }) => steps.some((step) => step.station === code));
  const here = passing.filter(({ steps }) => steps[0]?.station === code);
  return { code, queue: passing.length, in_use: Math.min(capacityOf(station), here.length), slots };
}
