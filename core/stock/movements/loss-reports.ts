// What a period lost on record: wastage that staff entered, batches that fell short, and portionings
// that lost more than expected.
import type { StoreEvent } from "../../events/envelope.ts";
import { roundTo } from "../../values/numbers.ts";
import { locationOrMain } from "../locations.ts";
import { wasteUses } from "../sales/line-usage.ts";
import type { StockLedger } from "../stock-ledger.ts";
import type { CostBook } from "./cost-book.ts";
import { batchShortfall, portioningLoss } from "./movements.ts";

export interface RecordedWaste {
  code: string;
  /**
   * Below 0 for a batch that gave more than its yield.
   */
  qty: number;
  reason: string;
  t: number;
  by: string;
  location: string;
}

/** In whole cents. */
export interface PortionCost {
  bulk: number;
  waste: number;
  outputs: number[];
}

/**
 * The result stands grouped by source, not in order of time. Batches and portionings get a fixed
 * reason here, while wastage brings its own.
 */
export function recordedWaste(
  ledger: StockLedger,
  from: number,
  to: number,
  location?: string,
): RecordedWaste[] {
  const wasted = ledger.movements
    .eventsIn("StockWasted", from, to)
    .flatMap((event) =>
      event.data.lines.flatMap((line) =>
        [...wasteUses(ledger.catOf(event), line)].map(([code, qty]) =>
          entry(event, code, qty, line.reason, line.location),
        ),
      ),
    );
  const shortfalls = ledger
    .batchesIn(from, to)
    .map((event) =>
      entry(event, event.data.code, batchShortfall(event.data), "production", event.data.location),
    );
  const cutAway = ledger
    .portionsIn(from, to)
    .map((event) => entry(event, event.data.code, portioningLoss(event.data), "portioning", event.data.from));
  // Drops batches that came out exact but keeps a surplus: a yield of 10 with 12 made is a loss of
  // -2.
  const all = [...wasted, ...shortfalls, ...cutAway].filter(({ qty }) => qty !== 0);
  // `entry` has already put losses without a location at the main one, so they can match here too.
  return location ? all.filter((loss) => loss.location === location) : all;
}

function entry(
  event: StoreEvent<"StockWasted" | "BatchMade" | "StockPortioned">,
  code: string,
  qty: number,
  reason: string,
  location: string | undefined,
): RecordedWaste {
  return { code, qty, reason, t: event.device_time, by: event.data.by, location: locationOrMain(location) };
}

/**
 * Costs are averages as of the portioning's own time, and an unknown one counts as 0. At 50 a
 * unit, 10 cut with 2 lost gives 500 for the bulk and 100 for the waste; an output with a share of
 * 0.75 gets 300 of the other 400. Each figure is rounded by itself.
 */
export function portionCost(costs: CostBook, portioning: StoreEvent<"StockPortioned">): PortionCost {
  const { data, device_time } = portioning;
  const unitCost = costs.average(data.code, device_time) ?? 0;
  return {
    bulk: roundTo(data.qty * unitCost, 0),
    waste: roundTo(portioningLoss(data) * unitCost, 0),
    outputs: data.outputs.map((_, index) => roundTo(costs.portionValue(portioning, index), 0)),
  };
}
