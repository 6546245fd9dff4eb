// What a count must satisfy before it is taken: each item once, the essential ones present, and every
// difference from the books explained.
import type { Catalog } from "../../catalog/catalog.ts";
import { stockItemName } from "../../catalog/catalog-index.ts";
import { inventorySettings } from "../../catalog/inventory.ts";
import type { CommandArgs, CommandEnv } from "../../commands/context.ts";
import { booksAt, needsReason } from "../counts/books.ts";
import { missingEssentials } from "../counts/essentials.ts";
import type { CountLine } from "../payloads.ts";
import { StockError } from "../stock-error.ts";
import type { StockRow } from "../view/stock-view.ts";
import { approverFor, exceeds, stockRowOf } from "./approval-limits.ts";

/** How old the figures may be that the screen held the count against. */
const screenLagMs = 5000;

/** A line of an item that was counted before, against the books. */
interface Recount {
  line: CountLine;
  row: StockRow;
  onHand: number;
  difference: number;
}

export function requireEachOnce(catalog: Catalog, lines: readonly CountLine[]): void {
  const seen = new Set<string>();
  for (const { code, location = "" } of lines) {
    const key = `${code}@${location}`;
    if (seen.has(key)) throw new StockError(`${stockItemName(catalog, code)} is on the sheet twice`);
    seen.add(key);
  }
}

export function requireEssentials(catalog: Catalog, lines: readonly CountLine[]): void {
  const missing = missingEssentials(catalog, lines).map((code) => stockItemName(catalog, code));
  if (missing.length > 0) throw new StockError(`These must be counted: ${missing.join(", ")}`);
}

function recountOf(env: CommandEnv, line: CountLine): Recount[] {
  const row = stockRowOf(env, line.code);
  if (!row) return [];
  const { on_hand, last_count } = booksAt(env.catalog, row, line.location);
  if (!last_count) return [];
  const difference = Math.min(Math.abs(line.qty - on_hand), differenceThen(env, line, last_count.at));
  return [{ line, row, onHand: on_hand, difference }];
}

/** From the books of when the item was counted: what was sold or delivered since then is not missing or over. */
function differenceThen(
  { context: { stockAt } }: CommandEnv,
  { code, qty, at, location }: CountLine,
  countedAt: number,
): number {
  if (!stockAt) return Infinity;
  const books = [Math.max(countedAt, at - screenLagMs), at].map((t) => stockAt(code, t, location));
  return Math.max(0, Math.min(...books) - qty, qty - Math.max(...books));
}

function isBig(catalog: Catalog, { row, onHand, difference }: Recount): boolean {
  const limits = inventorySettings(catalog).count_approval;
  return (
    onHand !== 0 &&
    row.avg_cost !== null &&
    exceeds((difference * 100) / Math.abs(onHand), limits?.pct) &&
    exceeds(Math.abs(difference * row.avg_cost), limits?.value)
  );
}

const namesOf = (recounts: readonly Recount[]) => recounts.map(({ row }) => row.name).join(", ");

/** Gives the approver, if there is one. An item's first count is taken whatever it says. */
export function checkDifferences(
  env: CommandEnv,
  args: CommandArgs,
  lines: readonly CountLine[],
): string | undefined {
  const recounts = lines.flatMap((line) => recountOf(env, line));
  const unexplained = recounts.filter(({ line, difference }) => needsReason(difference) && !line.reason);
  if (unexplained.length > 0)
    throw new StockError(`Give a reason for each difference: ${namesOf(unexplained)}`);
  const big = recounts.filter((recount) => isBig(env.catalog, recount));
  return approverFor(args, big.length > 0, `big differences on ${namesOf(big)}`);
}
