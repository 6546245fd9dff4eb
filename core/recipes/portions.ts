// Cutting a bulk item into portions: what should come out, what did, how the bulk's cost is shared
// among the outputs, and how much was lost beyond what the portioning allows for.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import type { StockItem } from "../catalog/inventory.ts";
import { cachedPer } from "../values/collections.ts";
import { roundTo, sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";

type Portioning = NonNullable<StockItem["portions"]> & { from: number };

export interface PortionRow {
  code: string;
  expected: number;
  qty: number;
  /** This output's part of the bulk's cost, from 0 to 1. */
  share: number;
}

export interface PortionYield {
  rows: PortionRow[];
  /** Of the bulk item, beyond the expected loss. */
  waste: number;
  by_weight: boolean;
  yield_pct: number | null;
  expected_yield_pct: number | null;
}

interface Output {
  code: string;
  expected: number;
  qty: number;
  unitWeight: number | undefined;
  unitValue: number | undefined;
}

function aboveZero(value: number | undefined): number | undefined {
  return value !== undefined && value > 0 ? value : undefined;
}

function isUsable(portions: StockItem["portions"]): portions is Portioning {
  return !!portions && !!aboveZero(portions.from) && portions.outputs.some(({ qty }) => aboveZero(qty));
}

export function portionsOf(catalog: Catalog, code: string): Portioning | undefined {
  const portions = catalogIndex(catalog).stockItems.get(code)?.portions;
  return isUsable(portions) ? portions : undefined;
}

const parentsByOutput = cachedPer((catalog: Catalog) => {
  const parents = new Map<string, string>();
  for (const { code, portions } of catalog.ingredients) {
    for (const { ingredient, qty } of portions?.outputs ?? []) {
      if (aboveZero(qty) && ingredient !== code && !parents.has(ingredient)) parents.set(ingredient, code);
    }
  }
  return parents;
});

/** The first item of the catalogue that this one is cut from. */
export function portionParentOf(catalog: Catalog, code: string): string | undefined {
  return parentsByOutput(catalog).get(code);
}

/** An output without an entry in `actuals` came out as expected. */
export function portionYield(
  catalog: Catalog,
  code: string,
  cut: number,
  actuals?: Readonly<Record<string, number>>,
): PortionYield | null {
  const portioning = portionsOf(catalog, code);
  const outputs = portioning && cut > 0 ? outputsOf(catalog, portioning, cut, actuals) : [];
  if (outputs.length === 0) return null;

  const byWeight = outputs.every(({ unitWeight }) => unitWeight !== undefined);
  const yieldWeight = (output: Output) => (byWeight ? output.unitWeight : output.unitValue) ?? 1;
  const worth = (output: Output) => output.qty * (output.unitValue ?? output.unitWeight ?? 1);
  const expected = sumBy(outputs, (output) => output.expected * yieldWeight(output));
  const actual = sumBy(outputs, (output) => output.qty * yieldWeight(output));
  const totalWorth = sumBy(outputs, worth);
  const loss = expected > 0 ? Math.max(0, 1 - actual / expected) : 0;
  const weighed = byWeight && catalogIndex(catalog).stockItems.get(code)?.unit !== "ea";
  const pctOfCut = (weight: number) => (weighed ? Math.round((weight / cut) * 1000) / 10 : null);
  return {
    rows: outputs.map((output) => ({
      code: output.code,
      expected: output.expected,
      qty: output.qty,
      share: totalWorth > 0 ? worth(output) / totalWorth : 0,
    })),
    waste: totalWorth > 0 ? roundTo(cut * loss, 3) : cut,
    by_weight: byWeight,
    yield_pct: pctOfCut(actual),
    expected_yield_pct: pctOfCut(expected),
  };
}

function outputsOf(
  catalog: Catalog,
  portioning: Portioning,
  cut: number,
  actuals: Readonly<Record<string, number>> | undefined,
): Output[] {
  const ratio = cut / portioning.from;
  return portioning.outputs.flatMap(({ ingredient: code, qty = 0, weight, value }) => {
    const item = catalogIndex(catalog).stockItems.get(code);
    if (!item || qty <= 0) return [];
    const expected = roundTo(qty * ratio, 3);
    return {
      code,
      expected,
      qty: roundTo(Math.max(0, ownEntry(actuals, code) ?? expected), 3),
      unitWeight: unitWeightOf(item, weight),
      unitValue: aboveZero(value),
    };
  });
}

function unitWeightOf({ unit }: StockItem, pieceWeight: number | undefined): number | undefined {
  if (!unit) return undefined;
  return unit === "ea" ? aboveZero(pieceWeight) : 1;
}
