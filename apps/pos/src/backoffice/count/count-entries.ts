// What has been entered in a count, by item. An entry is a draft's line without its code, and an item with
// no entry is not counted, which is not the same as counted at zero.
import {
  type ArgsOf,
  type Catalog,
  type CountLineArgs,
  catalogIndex,
  type DraftSummary,
  isWeighable,
  nonEmpty,
  roundThousandth,
  type StockItem,
  weighedQuantity,
} from "#core";
import { firstPack, type PacksAndLoose, packedTotal } from "../forms/packs.ts";
import { ingredientByCode } from "../forms/stock-items.ts";

/** A blank field is absent: a 0 was typed, and says that there is none. */
export interface CountEntry extends Partial<PacksAndLoose> {
  /** When it was last changed, on the agent's clock: sales after that are not part of the count. */
  at: number;
  /** Grams on the scale, one a container. */
  readings?: readonly (number | undefined)[];
}

export type CountEntries = ReadonlyMap<string, CountEntry>;
export type EntryLine = CountEntry & { code: string };

/** An item whose fields are all blank again is no longer counted. */
export function withChange(
  entries: CountEntries,
  code: string,
  change: Partial<CountEntry>,
  at: number,
): CountEntries {
  const entry = { ...entries.get(code), ...change, at };
  const { packs, loose, readings = [] } = entry;
  const isBlank = [packs, loose, ...readings].every((field) => field === undefined);
  return isBlank ? withoutItems(entries, (other) => other === code) : new Map(entries).set(code, entry);
}

export function withoutItems(
  entries: CountEntries,
  isDropped: (code: string, entry: CountEntry) => boolean,
): CountEntries {
  return new Map([...entries].filter(([code, entry]) => !isDropped(code, entry)));
}

/** How much its packs hold, to be kept with an entry that may outlast the catalogue. */
export function packSize({ packs }: Partial<PacksAndLoose>, item: StockItem | undefined): number | undefined {
  return packs ? firstPack(item)?.qty : undefined;
}

/** Packs that held another quantity than the item's do now become loose stock. */
export function inPacksOfNow<Entry extends CountEntry>(code: string, entry: Entry, packQty?: number): Entry {
  const { packs, loose = 0 } = entry;
  if (!packs || packQty === undefined || packQty === packSize(entry, ingredientByCode(code))) return entry;
  return { ...entry, packs: undefined, loose: roundThousandth(packs * packQty + loose) };
}

/** What was entered under the catalogue before this one. The same map when no pack has changed. */
export function underNewCatalog(entries: CountEntries, before: Catalog): CountEntries {
  const items = catalogIndex(before).stockItems;
  const changed = [...entries].flatMap(([code, entry]) => {
    const now = inPacksOfNow(code, entry, firstPack(items.get(code))?.qty);
    return now === entry ? [] : [[code, now] as const];
  });
  return changed.length === 0 ? entries : new Map([...entries, ...changed]);
}

/** In a draft, blank fields are 0 as well. The 0 that somebody typed is the one that stands alone. */
export function draftEntries({ lines }: DraftSummary): EntryLine[] {
  return lines.map(({ code, packs, loose, at, readings, pack_qty }) => {
    const entry = {
      code,
      packs: packs || undefined,
      loose: loose || (packs || readings ? undefined : 0),
      at,
      readings,
    };
    return inPacksOfNow(code, entry, pack_qty);
  });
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
  return new Map([...entries, ...lines.map(({ code, qty }) => [code, { loose: qty, at }] as const)]);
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
  if (!isWeighable(item)) return undefined;
  return nonEmpty(readings?.flatMap((grams) => (grams === undefined || grams === 0 ? [] : grams)));
}

export function isUnreadable({ packs, loose, readings = [] }: CountEntry): boolean {
  return [packs, loose, ...readings].some(Number.isNaN);
}

/** NaN while one of its fields cannot be read. */
export function countedQuantity(item: StockItem, entry: CountEntry): number {
  const { packs = 0, loose = 0 } = entry;
  const readings = readingsOf(item, entry);
  const pack = firstPack(item);
  return readings && item.weigh
    ? weighedQuantity(item.unit, item.weigh, readings, packs, pack?.qty, loose)
    : packedTotal({ packs, loose, pack });
}

/** Without the items that head office has deleted since: the agent would refuse the whole draft for them. */
export function draftLines(entries: CountEntries): ArgsOf<"saveCountDraft">["lines"] {
  return [...entries].flatMap(([code, entry]) => {
    const item = ingredientByCode(code);
    const { packs = 0, loose = 0, at } = entry;
    if (!item) return [];
    return { code, packs, loose, at, readings: readingsOf(item, entry), pack_qty: packSize(entry, item) };
  });
}

export function countLine(item: StockItem, entry: CountEntry, reason: string | undefined): CountLineArgs {
  const readings = readingsOf(item, entry);
  const weighed = readings && { readings, packs: entry.packs ?? 0, loose: entry.loose ?? 0 };
  return {
    code: item.code,
    qty: countedQuantity(item, entry),
    at: entry.at,
    ...weighed,
    area: item.area,
    reason,
  };
}
