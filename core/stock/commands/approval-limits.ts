// When a stock or cash command needs a manager, and the cost by which a loss of stock is measured.
import { inventorySettings, type Threshold } from "../../catalog/inventory.ts";
import { textArg } from "../../commands/arguments.ts";
import type { CommandArgs, CommandEnv } from "../../commands/context.ts";
import { formatMoney } from "../../formats/money.ts";
import { recipeUnitCost } from "../../recipes/unit-cost.ts";
import { cachedPer, indexBy } from "../../values/collections.ts";
import { isFiniteNumber, roundTo } from "../../values/numbers.ts";
import { StockError } from "../stock-error.ts";
import type { StockRow } from "../view/stock-view.ts";

const rowsByCode = cachedPer((rows: StockRow[]) => indexBy(rows, ({ code }) => code));

export function stockRowOf({ state }: CommandEnv, code: string): StockRow | undefined {
  return state.stock && rowsByCode(state.stock.rows).get(code);
}

export function unitCost(env: CommandEnv, code: string): number {
  return stockRowOf(env, code)?.avg_cost ?? recipeUnitCost(env.catalog, code) ?? 0;
}

export function exceeds(value: number, limit: Threshold | undefined): boolean {
  return isFiniteNumber(limit) && value > limit;
}

/** The approver, if there is one. The permission guard knows the refusal by its first words. */
export function approverFor(args: CommandArgs, needed: boolean, why: string): string | undefined {
  const approver = textArg(args, "approved_by");
  if (needed && !approver) throw new StockError(`Manager approval needed: ${why}`);
  return approver;
}

/** Returns, wastage, short batches and portioning loss share one limit. */
export function approverForLoss(
  { catalog }: CommandEnv,
  args: CommandArgs,
  value: number,
  what: string,
): string | undefined {
  const needed = exceeds(value, inventorySettings(catalog).waste_approval);
  return approverFor(args, needed, `${what} worth ${formatMoney(roundTo(value, 0))}`);
}
