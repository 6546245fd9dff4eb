// The ledger before an instant, as plain JSON, from which a new ledger starts without the older events.
// It holds no events: open shifts, drafts and the lines that may still be voided must be folded again.
import type { ShiftView } from "../cash/cash-view.ts";
import { nonEmpty } from "../values/collections.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import { listedCounts, type StartedSummary } from "./counts/count-book.ts";
import { splitStockKey } from "./locations.ts";
import type { Arrival } from "./movements/arrivals.ts";
import type { ReceivedTotal } from "./movements/cost-book.ts";
import { type Balance, type CountEntry, compareCounts, type StockDelta } from "./shelf/balance.ts";
import { exactSumBy } from "./shelf/exact-sum.ts";
import type { ItemStock, Shelf } from "./shelf/item-stock.ts";
import type { StockLedger } from "./stock-ledger.ts";

export interface StockSnapshot {
  /** The last count of each item key, and in `deltas` the sum of what came after it. */
  counts: Record<string, CountEntry>;
  deltas: Record<string, StockDelta>;
  recv: Record<string, ReceivedTotal>;
  summaries: StartedSummary[];
  full_last_at: number | null;
  closed_shifts: ShiftView[];
  invoices?: string[];
  arrivals?: Arrival[];
  answered?: string[];
  /** Where a key's last count is store-wide: the last that was made of that location itself. */
  own?: Record<string, CountEntry>;
  /** The latest store-wide count, by item code. */
  wide?: Record<string, CountEntry>;
  locs?: string[];
}

type Exclusion = (deltaId: string) => boolean;

export function takeSnapshot(ledger: StockLedger, cut: number, excluded: Exclusion): StockSnapshot {
  const balances = ledger.shelf.allBalances();
  const lastCount = (balance: Balance) => balance.lastCountWhere(({ at }) => at < cut);
  const ownCount = (balance: Balance) =>
    lastCount(balance)?.wide && balance.lastCountWhere(({ at, wide }) => at < cut && !wide);
  const perKey = <T>(entryOf: (balance: Balance) => T | undefined) =>
    recordOf(balances.map((balance) => [balance.key, entryOf(balance)]));
  const own = perKey(ownCount);
  const wide = recordOf([...ledger.shelf.items].map(([code, item]) => [code, lastWideCount(item, cut)]));
  return omitAbsent({
    counts: perKey(lastCount),
    deltas: perKey((balance) => sumOfDeltas(balance, lastCount(balance)?.at ?? -Infinity, cut, excluded)),
    recv: Object.fromEntries(ledger.receivedTotals(cut)),
    summaries: ledger.counts.recent(listedCounts, cut),
    full_last_at: ledger.counts.fullLastAt(cut),
    closed_shifts: ledger.cash.closedBefore(cut),
    invoices: nonEmpty(ledger.invoiceKeys(cut)),
    arrivals: nonEmpty(ledger.arrivals(cut)),
    answered: nonEmpty(ledger.answeredRequests()),
    own: Object.keys(own).length > 0 ? own : undefined,
    wide: Object.keys(wide).length > 0 ? wide : undefined,
    locs: balances.map(({ key }) => key),
  });
}

function recordOf<T>(entries: [string, T | undefined][]): Record<string, T> {
  return Object.fromEntries(entries.flatMap(([key, value]) => (value ? [[key, { ...value }]] : [])));
}

function sumOfDeltas(
  balance: Balance,
  after: number,
  cut: number,
  excluded: Exclusion,
): StockDelta | undefined {
  const deltas = balance.deltasIn(after, cut).filter(({ id, t }) => t < cut && !excluded(id));
  const q = exactSumBy(deltas, (delta) => delta.q);
  return q === 0 ? undefined : { q, t: deltas.reduce((latest, { t }) => Math.max(latest, t), -Infinity) };
}

function lastWideCount(item: ItemStock, cut: number): CountEntry | undefined {
  const last = item.wideCounts
    .filter(({ at }) => at < cut)
    .sort(compareCounts)
    .pop();
  return last && { at: last.at, qty: last.qty, count_id: last.count_id };
}

export function loadShelf(shelf: Shelf, { counts, deltas, own, wide = {}, locs = [] }: StockSnapshot): void {
  for (const [key, last] of Object.entries(counts)) {
    const { code, location } = splitStockKey(key);
    for (const count of [ownEntry(own, key), last])
      if (count) shelf.item(code).countAt(location, { ...count });
  }
  // Restored last, or the keys above would be handed their store-wide count a second time.
  for (const [code, count] of Object.entries(wide)) {
    shelf.item(code).wideCounts = [{ ...count, wide: true }];
  }
  for (const key of locs) shelf.touch(key);
  for (const [key, { t, q }] of Object.entries(deltas)) shelf.touch(key).setDelta(`base:${key}`, t, q);
}
