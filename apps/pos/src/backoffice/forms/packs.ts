// A quantity as people count it: whole packs, and what is loose beside them.
import { type Pack, roundThousandth, type StockItem } from "#core";

/** Either is NaN while its field cannot be read, and so is then their total. */
export interface PacksAndLoose {
  packs: number;
  loose: number;
}

/** Nothing when it has no size. */
export function firstPack(item: StockItem | undefined): Pack | undefined {
  const pack = item?.packs?.[0];
  return pack && pack.qty > 0 ? pack : undefined;
}

export function packedTotal({ packs, loose }: PacksAndLoose, pack: Pack | undefined): number {
  return roundThousandth(packs * (pack?.qty ?? 0) + loose);
}

export function splitIntoPacks(qty: number, pack: Pack | undefined): PacksAndLoose {
  if (!pack || pack.qty <= 0) return { packs: 0, loose: qty };
  // Rounded first, as 0.3 / 0.1 comes out just below 3.
  const packs = Math.floor(Number((qty / pack.qty).toFixed(9)));
  return { packs, loose: roundThousandth(qty - packs * pack.qty) };
}

/**
 * Whether a form with these quantities has something to send, and nothing that cannot be read. After an
 * unanswered attempt, that there is nothing any more is to be sent too.
 */
export function isSendable(quantities: readonly number[], unanswered: boolean): boolean {
  return (unanswered || quantities.some((qty) => qty > 0)) && !quantities.some(Number.isNaN);
}
