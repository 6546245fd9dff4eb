// What each kind of stock event puts on or takes off the shelves. The prefixes of the delta ids are
// relied on from outside: reports and snapshots choose deltas by them.
import type { Catalog } from "../../catalog/catalog.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import type { Payload } from "../../events/payloads.ts";
import { locationOrMain } from "../locations.ts";
import type { StockLine } from "../payloads.ts";
import { wasteUses } from "../sales/line-usage.ts";

export type MovementType =
  | "StockReceived"
  | "StockReturned"
  | "StockWasted"
  | "StockTransferred"
  | "StockMoved"
  | "BatchMade"
  | "StockPortioned";

export type MovementEvent = StoreEvent<MovementType>;

interface Movement {
  /**
   * `MovementBook` sets a quantity under this id and later zeroes it, so the movements of one
   * record need ids that differ.
   */
  id: string;
  code: string;
  location: string;
  q: number;
}

/** Events of one type with the same record id belong to one record. */
export function recordIdOf({ type, data }: MovementEvent): string {
  switch (type) {
    case "StockReceived":
      return data.receipt_id;
    case "StockReturned":
      return data.return_id;
    case "StockWasted":
      return data.waste_id;
    case "StockTransferred":
      // Both halves of a transfer share `transfer_id`; without the direction the two would count
      // as one record, and one half would replace the other.
      return `${data.transfer_id}:${data.direction}`;
    case "StockMoved":
      return data.move_id;
    case "BatchMade":
      return data.batch_id;
    case "StockPortioned":
      return data.portion_id;
  }
}

/** The catalogue gives the recipes of wasted products. */
export function movementsOf(event: MovementEvent, catalog: Catalog): Movement[] {
  const id = recordIdOf(event);
  const { type, data } = event;
  switch (type) {
    case "StockReceived":
      return perLine(`recv:${id}`, data.lines, 1);
    case "StockReturned":
      // This prefix begins with `recv:` too, so a choice of deltas by `recv:` takes in the
      // returns.
      return perLine(`recv:rtn:${id}`, data.lines, -1);
    case "StockWasted":
      // One line may use up several items, hence the item's code in the id beside the line's
      // index.
      return data.lines.flatMap((line, i) =>
        [...wasteUses(catalog, line)].map(([code, qty]) =>
          movement(`waste:${id}:${i}:${code}`, code, line.location, -qty),
        ),
      );
    case "StockTransferred":
      return perLine(`xfer:${id}`, data.lines, data.direction === "in" ? 1 : -1);
    case "StockMoved":
      return data.lines.flatMap(({ code, qty }, i) => [
        movement(`move:${id}:${i}:out`, code, data.from, -qty),
        movement(`move:${id}:${i}:in`, code, data.to, qty),
      ]);
    case "BatchMade":
      // The full yield goes in and the shortfall comes off under an id of its own: a yield of 10
      // with 8 made books +10 and -2. With 12 made the second is +2.
      return [
        movement(`make:${id}:in`, data.code, data.location, data.yield),
        movement(`pwaste:${id}`, data.code, data.location, -batchShortfall(data)),
        ...perLine(`make:${id}:use`, data.uses, -1),
      ];
    case "StockPortioned":
      // The bulk leaves in two parts that add up to `qty`: 10 cut with 2 lost books -8 as `cut`
      // and -2 as `pwaste`. Outputs are numbered before the zero ones are dropped, so an id keeps
      // the output's place in the event.
      return [
        movement(`make:${id}:cut`, data.code, data.from, portioningLoss(data) - data.qty),
        movement(`pwaste:${id}`, data.code, data.from, -portioningLoss(data)),
        ...data.outputs
          .map(({ code, qty }, i) => movement(`make:${id}:out:${i}`, code, data.location, qty))
          .filter(({ q }) => q !== 0),
      ];
  }
}

/** Below 0 when more came out than the recipe promised. */
export function batchShortfall(batch: Payload<"BatchMade">): number {
  return batch.yield - batch.actual;
}

/**
 * Capped, so that a waste above `qty` cannot turn the `cut` movement into a gain: 12 lost of 10
 * counts as 10.
 */
export function portioningLoss({ waste, qty }: Payload<"StockPortioned">): number {
  return Math.min(waste, qty);
}

function perLine(prefix: string, lines: readonly StockLine[], sign: 1 | -1): Movement[] {
  // The index keeps two lines for the same item apart.
  return lines.map(({ code, location, qty }, i) => movement(`${prefix}:${i}`, code, location, sign * qty));
}

function movement(id: string, code: string, location: string | undefined, q: number): Movement {
  // Lines without a location land at the main one here, whatever the kind of event.
  return { id, code, location: locationOrMain(location), q };
}
