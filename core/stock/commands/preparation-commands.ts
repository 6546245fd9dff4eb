// Stock that the kitchen turns into other stock: batches made from a recipe, and bulk cut into portions.
// These records always name their locations, also in a store that has only one.
import type { Catalog } from "../../catalog/catalog.ts";
import { stockItemName } from "../../catalog/catalog-index.ts";
import type { StockItem } from "../../catalog/inventory.ts";
import { cutArg, isGiven, recordArg, textArg } from "../../commands/arguments.ts";
import type { Command, CommandArgs } from "../../commands/context.ts";
import { findBatchCycle } from "../../recipes/batch-cycle.ts";
import { portionYield } from "../../recipes/portions.ts";
import { recipeUnitCost } from "../../recipes/unit-cost.ts";
import { roundTo } from "../../values/numbers.ts";
import { defaultStockLocation, mainLocationId, stockLocationIds } from "../locations.ts";
import { formatQuantity, roundThousandth } from "../quantity.ts";
import { StockError } from "../stock-error.ts";
import { stockEvent } from "../stock-event.ts";
import { approverForLoss, unitCost } from "./approval-limits.ts";
import {
  hasSeveralLocations,
  ifGiven,
  itemArg,
  knownItem,
  locationArg,
  quantity,
  recordedBy,
  recordId,
} from "./stock-arguments.ts";

const maxBatches = 1000;
const maxPortionNoteLength = 200;

/**
 * In a store with one location the argument is not even read, so an unknown name in it refuses
 * nothing.
 */
function locationOr(catalog: Catalog, args: CommandArgs, name: string, usual: string): string {
  return hasSeveralLocations(catalog) ? (locationArg(catalog, args, name) ?? usual) : mainLocationId;
}

function batchRecipe(catalog: Catalog, { code, name, batch }: StockItem) {
  // A recipe without a positive yield, or without ingredients, counts as none.
  if (!(batch && batch.yield > 0 && batch.uses.length > 0))
    throw new StockError(`${name} has no batch recipe`);
  // A batch may use other batches, and the path found is shown by name: a starter made from
  // starter reads "Starter > Starter".
  const circle = findBatchCycle(catalog, code)?.map((step) => stockItemName(catalog, step));
  if (circle) throw new StockError(`The batch recipes go round in a circle: ${circle.join(" > ")}`);
  return batch;
}

const makeBatch: Command = (env, args) => {
  const { catalog } = env;
  const item = itemArg(catalog, args);
  const recipe = batchRecipe(catalog, item);
  // Rounded to a thousandth before the two checks: 0.0004 becomes 0 and is refused, and 1000.001
  // stays just over the limit.
  const batches = quantity(args.batches, "Batches");
  if (batches === 0) throw new StockError("Make at least part of a batch");
  if (batches > maxBatches) throw new StockError("That is a lot of batches. Check the number.");
  const location = locationOr(catalog, args, "location", defaultStockLocation(catalog, item.code));
  // The ingredients come from where the batch is put, unless the form says otherwise.
  const from = locationOr(catalog, args, "from", location);

  const recipeYield = roundThousandth(recipe.yield * batches);
  // No entry means that the batch gave what the recipe says. An entered 0 stands, and the whole
  // yield is then short.
  const actual = ifGiven(quantity, args.actual, "Actual yield") ?? recipeYield;
  // Ingredients with no quantity are dropped before the lookup, so an unknown one among them
  // refuses nothing.
  const uses = recipe.uses
    .filter(({ qty }) => qty > 0)
    .map(({ ingredient, qty }) => ({
      code: knownItem(catalog, ingredient).code,
      qty: roundThousandth(qty * batches),
      location: from,
    }));
  // A yield above the recipe's counts as no loss, and not as a gain. Twenty batches of 1000 ml
  // that gave 5000 are 15000 short; at 4 cents a ml that is R600.00.
  const shortfall = Math.max(0, recipeYield - actual);
  const lostValue = shortfall * (recipeUnitCost(catalog, item.code) ?? 0);
  const lost = `${formatQuantity(shortfall, item.unit)} short of the recipe yield,`;
  return [
    stockEvent("BatchMade", {
      batch_id: recordId(env, args, "batch_id"),
      code: item.code,
      batches,
      yield: recipeYield,
      actual,
      location,
      uses,
      by: recordedBy(env, args),
      approved_by: approverForLoss(env, args, lostValue, lost),
      note: cutArg(args, "note"),
      request_id: textArg(args, "request_id"),
    }),
  ];
};

function outputsArg(catalog: Catalog, bulk: StockItem, args: CommandArgs): Record<string, number> {
  // Blank fields go first, so a blank for something that is not cut from this bulk is ignored,
  // while an entered 0 says that none came out.
  const entered = Object.entries(recordArg(args, "outputs") ?? {}).filter(([, qty]) => isGiven(qty));
  return Object.fromEntries(
    entered.map(([code, qty]) => {
      const name = stockItemName(catalog, code);
      if (!bulk.portions?.outputs.some(({ ingredient }) => ingredient === code)) {
        throw new StockError(`${name} is not cut from ${bulk.name}`);
      }
      return [code, quantity(qty, name)];
    }),
  );
}

const portionStock: Command = (env, args) => {
  const { catalog } = env;
  const bulk = itemArg(catalog, args);
  const { code, name, portions } = bulk;
  if (!portions) throw new StockError(`${name} has no portioning set up`);
  const qty = quantity(args.qty, "Quantity cut");
  if (qty === 0) throw new StockError(`Say how much ${name} was cut`);
  // If 1000 g should give 4 patties, 2000 g should give 8. With 6 entered, the two that are
  // missing count as 500 g of waste.
  const cut = portionYield(catalog, code, qty, outputsArg(catalog, bulk, args));
  if (!cut) throw new StockError(`${name} has no portions to cut into`);

  const bulkAt = defaultStockLocation(catalog, code);
  // A location in the set-up that the store does not have is passed over, and the portions go
  // where the bulk is usually kept.
  const portionsAt =
    portions.location && stockLocationIds(catalog).has(portions.location) ? portions.location : bulkAt;
  // This text and the waste times the bulk's unit cost go to the approval check: 3000 g at 20
  // cents is R600.00.
  const lost = `${formatQuantity(cut.waste, bulk.unit)} more loss than expected,`;
  return [
    stockEvent("StockPortioned", {
      portion_id: recordId(env, args, "portion_id"),
      code,
      qty,
      location: locationOr(catalog, args, "location", portionsAt),
      from: locationOr(catalog, args, "from", bulkAt),
      waste: cut.waste,
      outputs: cut.rows.map((row) => ({ ...row, share: roundTo(row.share, 6) })),
      by: recordedBy(env, args),
      approved_by: approverForLoss(env, args, cut.waste * unitCost(env, code), lost),
      note: cutArg(args, "note", maxPortionNoteLength),
    }),
  ];
};

export const preparationCommands = { makeBatch, portionStock };
