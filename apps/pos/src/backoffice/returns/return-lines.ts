// What goes back to a supplier, and the credit that it is worth.
import { type ArgsOf, omitAbsent, type ReturnReason, recipeUnitCost, roundThousandth, sumBy } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { stockRowOf } from "../forms/locations.ts";
import { firstPack, isSendable, type PackedRow, packedArgs, packedTotal } from "../forms/packs.ts";
import { ingredientByCode } from "../forms/stock-items.ts";

export interface ReturnLine extends PackedRow {
  code: string;
  reason: ReturnReason;
  /** The supplier's, in cents without VAT. NaN while its field cannot be read. */
  credit?: number;
}

/**
 * Keeps one line for each code, which the form relies on to find a line. Adding 1 to a line with
 * 12 loose gives 13; its packs stay as they are.
 */
export function withItem(lines: readonly ReturnLine[], code: string, qty: number): ReturnLine[] {
  if (!lines.some((line) => line.code === code)) {
    const pack = firstPack(ingredientByCode(code));
    return [...lines, { code, packs: 0, loose: qty, pack, reason: "damaged" }];
  }
  return lines.map((line) =>
    line.code === code ? { ...line, loose: roundThousandth(line.loose + qty) } : line,
  );
}

/** As the agent values a line that comes without a credit. */
export function valueAtCost(line: ReturnLine): number {
  // An average cost of 0 counts as known; only a missing one falls through to the recipe's cost.
  const unitCost = stockRowOf(line.code)?.avg_cost ?? recipeUnitCost(requireCatalog(), line.code) ?? 0;
  // In cents for the whole line: 13 at 250 give 3250. The last part turns NaN, from a quantity
  // that cannot be read, into 0.
  return Math.round(packedTotal(line) * unitCost) || 0;
}

/**
 * NaN is not above zero, so unreadable quantities drop out too.
 */
function goingBack(lines: readonly ReturnLine[]): ReturnLine[] {
  return lines.filter((line) => packedTotal(line) > 0);
}

export function creditToClaim(lines: readonly ReturnLine[]): number {
  // A typed credit of 0 stands and is not replaced by the cost; an unreadable one adds nothing.
  return sumBy(goingBack(lines), (line) => (line.credit ?? valueAtCost(line)) || 0);
}

export function canSendBack(lines: readonly ReturnLine[], unanswered: boolean): boolean {
  // A missing credit does not block sending, an unreadable one does.
  return isSendable(lines.map(packedTotal), unanswered) && !lines.some(({ credit }) => Number.isNaN(credit));
}

export function returnedLines(lines: readonly ReturnLine[]): ArgsOf<"returnStock">["lines"] {
  // Without a credit no cost is sent, and the agent values the line itself.
  return goingBack(lines).map(({ code, reason, credit, ...row }) =>
    omitAbsent({ code, ...packedArgs(row, firstPack(ingredientByCode(code))), reason, cost: credit }),
  );
}
