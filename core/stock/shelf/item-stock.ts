// One item's stock over all the locations that it has reached, and the shelf of all items.
import { entryOf } from "../../values/collections.ts";
import { compareText } from "../../values/text.ts";
import { mainLocationId, splitStockKey } from "../locations.ts";
import { Balance, type CountEntry, type ItemWatch } from "./balance.ts";
import { exactSumBy } from "./exact-sum.ts";

export class Shelf {
  readonly items = new Map<string, ItemStock>();
  /** Rises with every change of any item. */
  version = 0;
  /** Rises with every change that lies at or before a count, and so may alter what that count found. */
  countedVersion = 0;

  item(code: string): ItemStock {
    return entryOf(this.items, code, () => new ItemStock(code, this));
  }

  /** Registers the key's location for its item. */
  touch(key: string): Balance {
    const { code, location } = splitStockKey(key);
    return this.item(code).touch(location);
  }

  find(key: string): Balance | undefined {
    const { code, location } = splitStockKey(key);
    return this.items.get(code)?.balances.get(location);
  }

  /** At the one location, or at all that the item has reached. */
  balancesOf(code: string, location?: string): Balance[] {
    const balances = [...(this.items.get(code)?.balances.values() ?? [])];
    return location ? balances.filter((balance) => balance.location === location) : balances;
  }

  allBalances(): Balance[] {
    return [...this.items.values()].flatMap((item) => [...item.balances.values()]);
  }
}

export class ItemStock implements ItemWatch {
  /** By location, in the order of registration. */
  readonly balances = new Map<string, Balance>();
  wideCounts: readonly CountEntry[] = [];
  version = 0;
  private countedUntil = -Infinity;

  constructor(
    readonly code: string,
    private readonly shelf: Shelf,
  ) {}

  changed(t: number): void {
    this.version++;
    this.shelf.version++;
    if (t <= this.countedUntil) this.shelf.countedVersion++;
  }

  /** A location that the item reaches late was empty at every store-wide count before. */
  touch(location: string): Balance {
    return entryOf(this.balances, location, () => {
      const balance = new Balance(this.code, location, this);
      for (const count of this.wideCounts) balance.addCount(shareOf(count, location));
      this.changed(Infinity);
      return balance;
    });
  }

  countAt(location: string, count: CountEntry): void {
    this.countedUntil = Math.max(this.countedUntil, count.at);
    this.touch(location).addCount(count);
  }

  countEverywhere(counted: CountEntry): void {
    const count: CountEntry = { ...counted, wide: true };
    // Registered first: afterwards `touch` would hand the main location this count a second time.
    this.touch(mainLocationId);
    this.wideCounts = [...this.wideCounts, count];
    for (const location of this.balances.keys()) this.countAt(location, shareOf(count, location));
  }

  uncount(countId: string): void {
    this.wideCounts = this.wideCounts.filter(({ count_id }) => count_id !== countId);
    for (const balance of this.balances.values()) balance.removeCount(countId);
  }

  /** The main location, then by id: the order of registration differs from one device to the next. */
  orderedBalances(): Balance[] {
    const rank = ({ location }: Balance) => (location === mainLocationId ? "" : location);
    return [...this.balances.values()].sort((a, b) => compareText(rank(a), rank(b)));
  }

  lastShownCount(): CountEntry | undefined {
    let latest: CountEntry | undefined;
    for (const { lastShownCount: count } of this.orderedBalances()) {
      if (count && (!latest || count.at > latest.at)) latest = count;
    }
    return latest;
  }
}

function shareOf(wideCount: CountEntry, location: string): CountEntry {
  return { ...wideCount, qty: location === mainLocationId ? wideCount.qty : 0 };
}

export function onHandOf(balances: Iterable<Balance>): number {
  return exactSumBy(balances, (balance) => balance.onHand);
}
