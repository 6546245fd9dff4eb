// The stock of one item at one location: its counts, and every change by time. A count is the new
// base from its own instant on, and a change at exactly that instant lies before it.
import { compareText } from "../../values/text.ts";
import { type Timed, Timeline } from "../../values/timeline.ts";
import { mainLocationId, stockKey } from "../locations.ts";
import { ExactSum } from "./exact-sum.ts";

export interface CountEntry {
  at: number;
  qty: number;
  count_id: string;
  /** From a count of the whole store, which puts everything at the main location and 0 elsewhere. */
  wide?: true;
}

export interface StockDelta {
  t: number;
  q: number;
}

interface NamedDelta extends StockDelta {
  id: string;
}

/** Sales outnumber all other changes, so a balance points at the line and keeps no delta of its own. */
export interface Sale extends Timed {
  readonly id: string;
  readonly usage: { readonly uses: ReadonlyMap<Balance, { readonly qty: number }> };
  readonly applied: boolean;
}

/** What the balances of one item share, so that views can tell whether to look at it again. */
export interface ItemWatch {
  changed(t: number): void;
}

export class Balance {
  readonly key: string;
  readonly counts: CountEntry[] = [];
  private readonly sales = new Timeline<Sale>();
  private readonly deltas = new Timeline<NamedDelta & Timed>();
  private readonly deltasById = new Map<string, NamedDelta>();
  private countedAt = -Infinity;
  /** Summed at the first question after a count, and kept running from there. */
  private running: ExactSum | undefined;

  constructor(
    readonly code: string,
    readonly location: string,
    private readonly watch: ItemWatch,
  ) {
    this.key = stockKey(code, location);
  }

  get onHand(): number {
    this.running ??= this.sumOnTop(this.lastCount, Infinity);
    return this.running.value;
  }

  get lastCount(): CountEntry | undefined {
    return this.counts[this.counts.length - 1];
  }

  /** A store-wide count sets the other locations to 0, but that is not a count of them. */
  get lastShownCount(): CountEntry | undefined {
    return this.location === mainLocationId ? this.lastCount : this.lastCountWhere(({ wide }) => !wide);
  }

  lastCountWhere(holds: (count: CountEntry) => boolean): CountEntry | undefined {
    for (let index = this.counts.length - 1; index >= 0; index--) {
      const count = this.counts[index];
      if (count && holds(count)) return count;
    }
    return undefined;
  }

  /**
   * What the books said at that instant, had the named count not been made. Of two counts of one instant
   * only one may start from the other, or what both miss would be missing in neither.
   */
  expectedAt(at: number, withoutCount?: string): number {
    const base = this.lastCountWhere((count) => {
      if (withoutCount === undefined || count.at !== at)
        return count.at <= at && count.count_id !== withoutCount;
      return compareText(count.count_id, withoutCount) < 0;
    });
    return this.sumOnTop(base, at).value;
  }

  /** Later than `after`, and not later than `until`. */
  deltasIn(after: number, until: number): NamedDelta[] {
    const deltas: NamedDelta[] = [];
    for (const { id, t, q } of within(this.deltas, after, until)) deltas.push({ id, t, q });
    for (const sale of within(this.sales, after, until)) {
      deltas.push({ id: `sale:${sale.id}`, t: sale.t, q: this.changeBy(sale) });
    }
    return deltas.filter(({ q }) => q !== 0);
  }

  /** Replaces the delta of that id; 0 removes it. */
  setDelta(id: string, t: number, q: number): void {
    const replaced = this.deltasById.get(id);
    if (replaced) {
      this.book(replaced.t, -replaced.q);
      replaced.q = 0;
    }
    const delta = { id, t, q, event: id };
    this.deltasById.set(id, delta);
    this.deltas.add(delta);
    this.book(t, q);
  }

  /** The line must `book` whatever it takes or gives back from now on. */
  listSale(sale: Sale): void {
    this.sales.add(sale);
  }

  book(t: number, q: number): void {
    if (t > this.countedAt) this.running?.add(q);
    this.watch.changed(t);
  }

  addCount(count: CountEntry): void {
    this.counts.push(count);
    if (count.at <= this.countedAt) this.counts.sort(compareCounts);
    this.countsChanged(count.at);
  }

  removeCount(countId: string): void {
    for (let index = this.counts.length - 1; index >= 0; index--) {
      const count = this.counts[index];
      if (count?.count_id !== countId) continue;
      this.counts.splice(index, 1);
      this.countsChanged(count.at);
    }
  }

  resum(): void {
    this.running = undefined;
  }

  private countsChanged(at: number): void {
    this.countedAt = this.lastCount?.at ?? -Infinity;
    this.resum();
    this.watch.changed(at);
  }

  private changeBy(sale: Sale): number {
    return sale.applied ? -(sale.usage.uses.get(this)?.qty ?? 0) : 0;
  }

  private sumOnTop(base: CountEntry | undefined, until: number): ExactSum {
    const after = base?.at ?? -Infinity;
    const sum = new ExactSum().add(base?.qty ?? 0);
    for (const delta of within(this.deltas, after, until)) sum.add(delta.q);
    for (const sale of within(this.sales, after, until)) sum.add(this.changeBy(sale));
    return sum;
  }
}

export function compareCounts(a: CountEntry, b: CountEntry): number {
  return a.at - b.at || compareText(a.count_id, b.count_id);
}

function within<T extends Timed>(timeline: Timeline<T>, after: number, until: number): T[] {
  return timeline.slice(
    (t) => t > after,
    (t) => t > until,
  );
}
