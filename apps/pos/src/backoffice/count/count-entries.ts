// What has been entered in a count, by item. An entry is a draft's line without its code, and an item with
// no entry is not counted, which is not the same as counted at zero.
import {
  type ArgsOf,
  type CountLineArgs,
  isWeighable,
  nonEmpty,
  roundThousandth,
  type StockItem,
  weighedQuantity,
} from "#core";
import { firstPack, type PacksAndLoose, packedTotal } from "../forms/packs.ts";
import { ingredientByCode } from "../forms/stock-items.ts";

export interface CountEntry extends PacksAndLoose {
  /** When it was last changed: sales after that are not part of the count. */
  at: number;
  /** Grams on the scale, one a container. 0 is an empty field. */
  readings?: readonly number[];
}

export type CountEntries = ReadonlyMap<string, CountEntry>;
export type EntryLine = CountEntry & { code: string };

export function withChange(
  entries: CountEntries,
  code: string,
  change: Partial<CountEntry>,
  at: number,
): CountEntries {
  return new Map(entries).set(code, { packs: 0, loose: 0, ...entries.get(code), ...change, at });
}

/** Of two entries for one item, the later stands. The same map when nothing is new. */
export function withLaterOf(entries: CountEntries, lines: readonly EntryLine[]): CountEntries {
  const later = lines.filter(({ code, at }) => at > (entries.get(code)?.at ?? -Infinity));
  if (later.length === 0) return entries;
  return new Map([...entries, ...later.map(({ code, ...entry }) => [code, entry] as const)]);
}

/** A sheet's quantities replace what was entered, as loose stock. */
export function withSheet(
  entries: CountEntries,
  lines: readonly { code: string; qty: number }[],
  at: number,
): CountEntries {
  return new Map([
    ...entries,
    ...lines.map(({ code, qty }) => [code, { packs: 0, loose: qty, at }] as const),
  ]);
}

export function scanChange(
  item: StockItem | undefined,
  entry: CountEntry | undefined,
  qty: number,
  pack?: string,
) {
  return pack !== undefined && pack === firstPack(item)?.name
    ? { packs: (entry?.packs ?? 0) + 1 }
    : { loose: roundThousandth((entry?.loose ?? 0) + qty) };
}

/** Nothing unless the item is counted by weight and something is on the scale. */
export function readingsOf(item: StockItem, { readings }: CountEntry): number[] | undefined {
  return isWeighable(item) ? nonEmpty(readings?.filter((grams) => grams !== 0)) : undefined;
}

export function isUnreadable(entry: CountEntry | undefined): boolean {
  return (
    entry !== undefined && (Number.isNaN(entry.packs + entry.loose) || !!entry.readings?.some(Number.isNaN))
  );
}

/** NaN while one of its fields cannot be read. */
export function countedQuantity(item: StockItem, entry: CountEntry): number {
  const readings = readingsOf(item, entry);
  const pack = firstPack(item);
  return readings && item.weigh
    ? weighedQuantity(item.unit, item.weigh, readings, entry.packs, pack?.qty, entry.loose)
    : packedTotal(entry, pack);
}

/** Without the items that head office has deleted since: the agent would refuse the whole draft for them. */
export function draftLines(entries: CountEntries): ArgsOf<"saveCountDraft">["lines"] {
  return [...entries].flatMap(([code, entry]) => {
    const item = ingredientByCode(code);
    return item ? { ...entry, code, readings: readingsOf(item, entry) } : [];
  });
}

export function countLine(item: StockItem, entry: CountEntry, reason: string | undefined): CountLineArgs {
  const readings = readingsOf(item, entry);
  const weighed = readings && { readings, packs: entry.packs, loose: entry.loose };
  return {
    code: item.code,
    qty: countedQuantity(item, entry),
    at: entry.at,
    ...weighed,
    area: item.area,
    reason,
  };
}
