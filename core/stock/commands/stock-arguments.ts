// Readers of what the stock and cash commands have in common: who acted, record ids, amounts, items,
// locations and lists of lines.
import type { Catalog } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import type { StockItem } from "../../catalog/inventory.ts";
import { isGiven, listArg, textArg } from "../../commands/arguments.ts";
import type { CommandArgs, CommandEnv } from "../../commands/context.ts";
import { maxListLength } from "../../events/field-kinds.ts";
import { translate } from "../../i18n/translate.ts";
import { roundTo } from "../../values/numbers.ts";
import { isRecord } from "../../values/records.ts";
import { defaultStockLocation, stockLocationIds } from "../locations.ts";
import { roundThousandth } from "../quantity.ts";
import { nonNegativeNumber, StockError } from "../stock-error.ts";

export function recordedBy({ context }: CommandEnv, args: CommandArgs): string {
  return textArg(args, "staff") ?? context.staff;
}

/** A form that sends its own id may be sent twice: the ledger counts one record an id. */
export function recordId(env: CommandEnv, args: CommandArgs, name: string): string {
  return textArg(args, name) ?? env.newId();
}

/** For what comes in whole numbers only: cents, notes, sealed containers. */
export function wholeAmount(value: unknown, label: string): number {
  return roundTo(nonNegativeNumber(value, label), 0);
}

export function quantity(value: unknown, label: string): number {
  return roundThousandth(nonNegativeNumber(value, label));
}

export function ifGiven(check: typeof nonNegativeNumber, value: unknown, label: string): number | undefined {
  return isGiven(value) ? check(value, label) : undefined;
}

export function knownItem(catalog: Catalog, code: string): StockItem {
  const item = catalogIndex(catalog).stockItems.get(code);
  if (!item) throw new StockError(`Unknown stock item ${code}`);
  return item;
}

export function itemArg(catalog: Catalog, args: CommandArgs): StockItem {
  return knownItem(catalog, textArg(args, "code") ?? "");
}

export function hasSeveralLocations(catalog: Catalog): boolean {
  return stockLocationIds(catalog).size > 1;
}

export function locationArg(catalog: Catalog, args: CommandArgs, name = "location"): string | undefined {
  const refusal = "Pick one of the store's stock locations";
  const location = textArg(args, name, refusal);
  if (location !== undefined && !stockLocationIds(catalog).has(location)) throw new StockError(refusal);
  return location;
}

/** The line's own, else its record's, else the item's usual one; none in a store with one location. */
export function lineLocation(
  catalog: Catalog,
  line: CommandArgs,
  recordLocation: string | undefined,
  code: string,
): string | undefined {
  if (!hasSeveralLocations(catalog)) return undefined;
  return locationArg(catalog, line) ?? recordLocation ?? defaultStockLocation(catalog, code);
}

export function linesArg(args: CommandArgs): CommandArgs[] {
  return (listArg(args, "lines") ?? []).map((line) => (isRecord(line) ? line : {}));
}

/**
 * The items of an earlier attempt that have left the form. Its answer was lost, so they may be booked under the
 * record's id already: recorded as 0, they are replaced.
 */
export function withdrawnArg(args: CommandArgs): { code: string; qty: 0 }[] {
  return withdrawnItems(args).flatMap(({ code }) => (code ? { code, qty: 0 } : []));
}

/** Those of a wastage, which may be products. */
export function withdrawnItems(args: CommandArgs) {
  return (listArg(args, "withdrawn") ?? []).filter(isRecord).map((item) => ({
    code: textArg(item, "code"),
    sku: textArg(item, "sku"),
    size: textArg(item, "size"),
  }));
}

export function receivedMeanwhile(): string {
  return translate(
    "This order was received or changed meanwhile. Close this form and check what is still expected.",
  );
}

/** The lines of a record that must stay one event, because its id, totals or approval cover them all. */
export function requireLines<Line>(lines: Line[], whenEmpty: string): Line[] {
  if (lines.length === 0) throw new StockError(whenEmpty);
  if (lines.length > maxListLength) {
    throw new StockError(
      `At most ${maxListLength} items can be saved at a time, and this list has ${lines.length}`,
    );
  }
  return lines;
}
