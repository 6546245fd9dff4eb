// Stock that is thrown away, sent to or from another store, or carried between the store's own locations.
import { catalogIndex } from "../../catalog/catalog-index.ts";
import { cutArg, numericArg, textArg } from "../../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../../commands/context.ts";
import { sumBy } from "../../values/numbers.ts";
import { isOneOf, omitAbsent } from "../../values/records.ts";
import { deviceStockLocation } from "../locations.ts";
import type { WastedLine } from "../payloads.ts";
import { wasteReasons } from "../reasons.ts";
import { wasteUses } from "../sales/line-usage.ts";
import { nonNegativeNumber, StockError } from "../stock-error.ts";
import { stockEvent } from "../stock-event.ts";
import { approverForLoss, unitCost } from "./approval-limits.ts";
import { packedLine } from "./line-quantities.ts";
import {
  hasSeveralLocations,
  itemArg,
  lineLocation,
  linesArg,
  locationArg,
  receivedMeanwhile,
  recordedBy,
  recordId,
  requireLines,
  withdrawnArg,
  withdrawnItems,
} from "./stock-arguments.ts";

/** A form sends its untouched rows too. */
function filledLines(args: CommandArgs): CommandArgs[] {
  // A blank, zero, negative or unreadable `qty` drops the line before its item is looked up, so an
  // untouched row with an unknown code refuses nothing.
  return linesArg(args).filter((line) => (numericArg(line, "qty") ?? 0) > 0);
}

function stockItemAt({ catalog }: CommandEnv, line: CommandArgs, recordLocation: string | undefined) {
  const { code } = itemArg(catalog, line);
  return { code, location: lineLocation(catalog, line, recordLocation, code) };
}

/**
 * Where a stock item falls back on its own usual location, a product falls back on that of the
 * device in use. In a store with one location none is recorded.
 */
function productAt({ catalog, context }: CommandEnv, line: CommandArgs, recordLocation: string | undefined) {
  const sku = textArg(line, "sku") ?? "";
  if (!catalogIndex(catalog).products.has(sku)) throw new StockError("Pick what was wasted");
  const location = hasSeveralLocations(catalog)
    ? (locationArg(catalog, line) ?? recordLocation ?? deviceStockLocation(catalog, context.device))
    : undefined;
  return { sku, size: textArg(line, "size"), location };
}

function wastedLine(env: CommandEnv, line: CommandArgs, wastedAt: string | undefined): WastedLine {
  const { reason } = line;
  if (!isOneOf(wasteReasons, reason)) throw new StockError("Pick a reason for each item");
  // A line with a code is taken as a stock item, and any `sku` on it is ignored.
  const wasted = textArg(line, "code") ? stockItemAt(env, line, wastedAt) : productAt(env, line, wastedAt);
  return omitAbsent({ ...wasted, qty: nonNegativeNumber(line.qty, "Quantity"), reason });
}

const recordWaste: Command = (env, args) => {
  const location = locationArg(env.catalog, args);
  const lines = filledLines(args).map((line) => wastedLine(env, line, location));
  // Withdrawn items do not pass through `wastedLine`, which would refuse them for having no
  // reason. Here "other" fills that field.
  const withdrawn = withdrawnItems(args).map(
    (item): WastedLine => omitAbsent({ ...item, qty: 0, reason: "other" }),
  );
  // Checked together, so a form whose items were all withdrawn still gives an event, and the
  // length limit covers both kinds of line.
  requireLines([...lines, ...withdrawn], "Add at least one item");
  // A wasted product is measured by the stock items it uses up: 63 colas at 800 cents come to
  // 50400, or R504.00. Withdrawn lines carry 0 and are left out of the sum.
  const uses = lines.flatMap((line) => [...wasteUses(env.catalog, line)]);
  const value = sumBy(uses, ([code, qty]) => qty * unitCost(env, code));
  return [
    stockEvent("StockWasted", {
      waste_id: recordId(env, args, "waste_id"),
      lines: [...lines, ...withdrawn],
      by: recordedBy(env, args),
      approved_by: approverForLoss(env, args, value, "wastage"),
      note: cutArg(args, "note"),
    }),
  ];
};

const transferStock: Command = (env, args) => {
  // Anything but "in" is a transfer out, also when the form gives no direction.
  const direction = args.direction === "in" ? "in" : "out";
  const other_store = textArg(args, "other_store");
  if (!other_store) {
    throw new StockError(
      direction === "in" ? "Pick the store it came from" : "Pick the store you are sending to",
    );
  }
  const location = locationArg(env.catalog, args);
  const lines = filledLines(args).map((line) => {
    const { code } = itemArg(env.catalog, line);
    const qty = nonNegativeNumber(line.qty, "Quantity");
    return omitAbsent({ code, qty, location: lineLocation(env.catalog, line, location, code) });
  });
  // Read once, as it may be a new id: the one looked up among the arrivals must be the one
  // recorded.
  const transfer_id = recordId(env, args, "transfer_id");
  const by = recordedBy(env, args);
  // Only a transfer in is looked up. The same person may send it again, as after a lost answer;
  // someone else is refused.
  const received =
    direction === "in" && env.state.stock?.arrivals?.find(({ record }) => record === transfer_id);
  // A second booking would replace what the first person counted.
  if (received && received.by !== by) throw new StockError(receivedMeanwhile());
  return [
    stockEvent("StockTransferred", {
      transfer_id,
      direction,
      other_store,
      lines: requireLines([...lines, ...withdrawnArg(args)], "Add at least one item"),
      by,
    }),
  ];
};

const moveStock: Command = (env, args) => {
  // Comes first, so that a store with one location is told so, whatever the form says about `from`
  // and `to`.
  if (!hasSeveralLocations(env.catalog)) {
    throw new StockError("This store has one stock location. Head office adds locations in Stock settings.");
  }
  const from = locationArg(env.catalog, args, "from");
  const to = locationArg(env.catalog, args, "to");
  if (!from || !to) throw new StockError("Pick where the stock comes from and where it goes");
  if (from === to) throw new StockError("Pick two different locations");
  // `filledLines` would not do here: it looks at `qty` alone and would drop a line entered only in
  // packs. The amount is worked out first, and lines that come to 0 are dropped after it.
  const lines = linesArg(args)
    .map((line) => packedLine(env.catalog, line))
    .filter(({ qty }) => qty > 0);
  return [
    stockEvent("StockMoved", {
      move_id: recordId(env, args, "move_id"),
      from,
      to,
      lines: requireLines([...lines, ...withdrawnArg(args)], "Add at least one item to move"),
      by: recordedBy(env, args),
      note: cutArg(args, "note"),
      request_id: textArg(args, "request_id"),
    }),
  ];
};

export const movementCommands = { recordWaste, transferStock, moveStock };
