// What the sales of a period used, by the recipes. A period holds its start and not its end.
import { entryOf, groupBy } from "../../values/collections.ts";
import { sumBy } from "../../values/numbers.ts";
import { compareTimed } from "../../values/timeline.ts";
import { isVoided, type LedgerSaleLine, type SaleBook } from "./sale-book.ts";
import type { Use } from "./sale-usage.ts";

interface NetAndWaste {
  net: number;
  waste: number;
}

export interface UsageLine {
  t: number;
  qty: number;
  location: string;
  voided: boolean;
}

/** The lines that take stock, oldest first. Those among them that are voided were made before the void. */
export function linesIn(sales: SaleBook, from: number, to: number): LedgerSaleLine[] {
  // Being applied is what the functions below rely on: a voided line that was never sent is
  // dropped here, so `isVoided` alone then means voided after the send.
  return [...sales.lines.values()]
    .filter(({ applied, t }) => applied && t >= from && t < to)
    .sort(compareTimed);
}

/**
 * `location` narrows `usage` but not `fixed`, which a line holds as one number for all locations.
 */
export function theoretical(lines: LedgerSaleLine[], location?: string) {
  const sold = lines.filter(isSold);
  return { usage: netAndWaste(usesOf(sold, location), "code"), fixed: fixedOf(sold) };
}

/**
 * A product whose uses all lie at other locations keeps its entry, with an empty map.
 */
export function theoreticalBySku(
  lines: LedgerSaleLine[],
  location?: string,
): Map<string, Map<string, number>> {
  const bySku = groupBy(lines.filter(isSold), (line) => line.added.data.item.sku);
  return new Map([...bySku].map(([sku, sold]) => [sku, quantities(usesOf(sold, location), "code")]));
}

/**
 * Keyed by balance, so one item at two locations gives two entries. `uses` and `vas` share no
 * line.
 */
export function usageTotals(lines: LedgerSaleLine[]) {
  const sold = lines.filter(isSold);
  return {
    uses: netAndWaste(usesOf(sold), "key"),
    fixed: fixedOf(sold),
    vas: quantities(usesOf(lines.filter(isVoided)), "key"),
  };
}

export function voidedAfterSend(lines: LedgerSaleLine[], location?: string): Map<string, number> {
  return quantities(usesOf(lines.filter(isVoided), location), "code");
}

/**
 * Goes line by line to keep time and void with each use. A line that takes the item from two
 * locations gives two entries, and `qty` is positive for stock taken.
 */
export function usageLines(lines: LedgerSaleLine[], code: string, location?: string): UsageLine[] {
  return lines.flatMap((line) =>
    usesOf([line], location)
      .filter(({ balance, qty }) => balance.code === code && qty !== 0)
      .map(({ balance, qty }) => ({ t: line.t, qty, location: balance.location, voided: isVoided(line) })),
  );
}

function isSold(line: LedgerSaleLine): boolean {
  return !isVoided(line);
}

function fixedOf(lines: LedgerSaleLine[]): number {
  return sumBy(lines, ({ usage }) => usage.fixed);
}

/**
 * Sales of the same line share their `Use` objects, so callers must not change them; `netAndWaste`
 * adds up in objects of its own.
 */
function usesOf(lines: LedgerSaleLine[], location?: string): Use[] {
  const uses = lines.flatMap(({ usage }) => [...usage.uses.values()]);
  return location ? uses.filter(({ balance }) => balance.location === location) : uses;
}

/**
 * By "code" the locations of an item are added together: 200 from one and 100 from another make
 * 300. By "key" they stay apart.
 */
function netAndWaste(uses: Use[], per: "code" | "key"): Map<string, NetAndWaste> {
  const totals = new Map<string, NetAndWaste>();
  for (const { balance, net, waste } of uses) {
    const total = entryOf(totals, balance[per], () => ({ net: 0, waste: 0 }));
    total.net += net;
    total.waste += waste;
  }
  return totals;
}

function quantities(uses: Use[], per: "code" | "key"): Map<string, number> {
  return new Map([...netAndWaste(uses, per)].map(([name, { net, waste }]) => [name, net + waste]));
}
