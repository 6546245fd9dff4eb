// The ready time to promise for an order that is being rung up: behind everything the kitchen already has.
import type { Catalog, KitchenModel } from "../catalog/catalog.ts";
import { minuteMs } from "../formats/days.ts";
import { cachedPer } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import {
  type KitchenJob,
  type KitchenState,
  kitchenItems,
  kitchenJobs,
  type RoutedItem,
  stepsOfUnits,
} from "./kitchen-jobs.ts";
import { kitchenModel, kitchenModelAt, stationSeconds } from "./kitchen-model.ts";
import { simulateKitchen } from "./simulate-kitchen.ts";

interface PromiseSample {
  state: KitchenState;
  lines: readonly { item: RoutedItem; qty?: number }[];
  /** The least minutes of a simulated quote. */
  minMin?: number;
}

export interface PromiseQuote {
  at: number;
  /** With `busy_extra` in them. */
  minutes: number;
  busy_extra: number;
  busy: boolean;
  source: "kitchen" | "flat";
}

const newOrderId = "~new";

/** What to quote for before anything is rung up: a pizza, or else the dish that keeps the stations busy longest. */
export const sampleLines = cachedPer((catalog: Catalog): PromiseSample["lines"] => {
  const model = kitchenModel(catalog);
  if (!model) return [];
  const made = catalog.products
    .map(({ sku, kind, stations = [] }) => ({
      item: { sku, kind, stations },
      seconds: sumBy(stations, (station) => stationSeconds(model, sku, station)),
    }))
    .filter(({ seconds }) => seconds > 0);
  const longestFirst = [...made].sort((a, b) => b.seconds - a.seconds);
  const dish = made.find(({ item }) => item.kind === "pizza") ?? longestFirst[0];
  return dish ? [dish] : [];
});

function newLinesReadyAt(
  state: KitchenState,
  catalog: Catalog,
  now: number,
  lines: PromiseSample["lines"],
): number | null {
  const model = kitchenModelAt(catalog, now);
  return model ? linesReadyAt(model, now, lines, kitchenJobs(state, catalog, now)) : null;
}

/** When the last of the lines is done, if they go behind the `jobs` that the kitchen already has. */
export function linesReadyAt(
  model: KitchenModel,
  now: number,
  lines: PromiseSample["lines"],
  jobs: readonly KitchenJob[] = [],
): number {
  const added = lines
    .flatMap(({ item, qty = 1 }) => stepsOfUnits(model, kitchenItems(item), qty))
    .map((steps, n): KitchenJob => {
      const priority = Number.MAX_SAFE_INTEGER;
      return { id: `${newOrderId}#${n}`, order_id: newOrderId, priority, release: now, steps };
    });
  if (added.length === 0) return now;
  const { done } = simulateKitchen([...jobs, ...added], model, now);
  return added.reduce((latest, { id }) => Math.max(latest, done.get(id) ?? now), now);
}

export function quotePromiseTime(
  catalog: Catalog,
  now: number,
  flatMinutes = 20,
  sample?: PromiseSample,
): PromiseQuote {
  const busy = catalog.hq?.status === "busy";
  const busy_extra = busy ? Math.max(0, catalog.hq?.busy_extra_min ?? 0) : 0;
  const simulated = sample && simulatedMinutes(catalog, now, sample);
  const minutes = (simulated ?? flatMinutes) + busy_extra;
  const source = simulated === undefined ? "flat" : "kitchen";
  return { at: now + minutes * minuteMs, minutes, busy_extra, busy, source };
}

function simulatedMinutes(catalog: Catalog, now: number, sample: PromiseSample): number | undefined {
  const readyAt = newLinesReadyAt(sample.state, catalog, now, sample.lines);
  return readyAt === null ? undefined : Math.max(sample.minMin ?? 0, Math.ceil((readyAt - now) / minuteMs));
}
