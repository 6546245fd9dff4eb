// A quantity as people count it: whole packs, and what is loose beside them.
import { type Pack, type PackedLineArgs, roundThousandth, type StockItem } from "#core";

/** Either is NaN while its field cannot be read, and so is then their total. */
export interface PacksAndLoose {
  packs: number;
  loose: number;
}

/** The packs are as large as they were when the row was made: a new catalogue does not change what was entered. */
export interface PackedRow extends PacksAndLoose {
  pack?: Pack;
}

/** Nothing when it has no size. */
export function firstPack(item: StockItem | undefined): Pack | undefined {
  const pack = item?.packs?.[0];
  return pack && pack.qty > 0 ? pack : undefined;
}

export function packedTotal({ packs, loose, pack }: PackedRow): number {
  return roundThousandth(packs * (pack?.qty ?? 0) + loose);
}

export function splitIntoPacks(qty: number, pack: Pack | undefined): PacksAndLoose {
  if (!pack || pack.qty <= 0) return { packs: 0, loose: qty };
  // Rounded first, as 0.3 / 0.1 comes out just below 3.
  const packs = Math.floor(Number((qty / pack.qty).toFixed(9)));
  return { packs, loose: roundThousandth(qty - packs * pack.qty) };
}

export function isSamePack(a: Pack | undefined, b: Pack | undefined): boolean {
  return a?.name === b?.name && a?.qty === b?.qty;
}

/** In packs only while the agent would take them to be as large: it reads their size in the catalogue. */
export function packedArgs(row: PackedRow, packNow: Pack | undefined): Omit<PackedLineArgs, "code"> {
  const { packs, loose, pack } = row;
  return pack && packs > 0 && isSamePack(pack, packNow)
    ? { packs, pack: pack.name, qty: loose }
    : { qty: packedTotal(row) };
}

/**
 * Whether a form with these quantities has something to send, and nothing that cannot be read. After an
 * unanswered attempt, that there is nothing any more is to be sent too.
 */
export function isSendable(quantities: readonly number[], unanswered: boolean): boolean {
  return (unanswered || quantities.some((qty) => qty > 0)) && !quantities.some(Number.isNaN);
}
