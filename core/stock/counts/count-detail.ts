// What a count found: each line against the count before it plus everything that happened up to the
// moment the item was counted. An item's first count only opens its books, and has no variance.
import type { Payload } from "../../events/payloads.ts";
import { roundTo, sumBy } from "../../values/numbers.ts";
import { namedLocation } from "../locations.ts";
import type { CostBook } from "../movements/cost-book.ts";
import type { CountLine } from "../payloads.ts";
import { roundThousandth } from "../quantity.ts";
import { exactSumBy } from "../shelf/exact-sum.ts";
import type { Shelf } from "../shelf/item-stock.ts";

export type CountData = Pick<Payload<"StockCounted">, "count_id" | "lines">;

interface CountedLine extends CountLine {
  expected: number | null;
  variance: number | null;
  /** Of the variance, in cents; null too when the item's cost is unknown. */
  value: number | null;
  opening: boolean;
}

export type CountDetail<T extends CountData = Payload<"StockCounted">> = Omit<T, "lines"> & {
  lines: CountedLine[];
  variance_value: number;
};

export function countDetail<T extends CountData>(shelf: Shelf, costs: CostBook, count: T): CountDetail<T> {
  const lines = count.lines.map((line) => countedLine(shelf, costs, line, count.count_id));
  return { ...count, lines, variance_value: sumBy(lines, ({ value }) => value ?? 0) };
}

function countedLine(shelf: Shelf, costs: CostBook, line: CountLine, countId: string): CountedLine {
  const balances = shelf.balancesOf(line.code, namedLocation(line.location));
  const countedBefore = balances.some(({ counts }) =>
    counts.some(({ at, count_id }) => at < line.at && count_id !== countId),
  );
  if (!countedBefore) return { ...line, expected: null, variance: null, value: null, opening: true };
  const expected = exactSumBy(balances, (balance) => balance.expectedAt(line.at, countId));
  const variance = line.qty - expected;
  const unitCost = costs.average(line.code, line.at);
  return {
    ...line,
    expected: roundThousandth(expected),
    variance: roundThousandth(variance),
    value: unitCost === null ? null : roundTo(variance * unitCost, 0),
    opening: false,
  };
}
