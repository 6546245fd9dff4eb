// Items filed under search keys, each list newest first. A search reads only the shortest list that its
// keys name and stops when it has enough, so a keystroke costs little however many customers there are.
// Filing a whole store at once would freeze the till for a second, so it is done in batches between
// other work, the newest first; a search that comes meanwhile also reads what is still waiting.

import { entryOf } from "../values/collections.ts";
import { insertSorted, removeSorted } from "../values/sorted-list.ts";

export interface Filing<T> {
  timeOf(item: T): number;
  keysOf(item: T): number[];
}

interface Slot<T> {
  item: T;
  time: number;
  /** Items of one time keep the order of their owners, and within an owner their own. */
  owner: number;
  place: number;
}

export const filingBatch = 250;

function newestFirst<T>(a: Slot<T>, b: Slot<T>): number {
  return b.time - a.time || a.owner - b.owner || a.place - b.place;
}

export class RecencyIndex<T> {
  private readonly owners = new Map<string, { position: number; slots: Slot<T>[] }>();
  private readonly filed: Slot<T>[] = [];
  /** All of them older than every filed one. */
  private readonly waiting: Slot<T>[];
  private readonly lists = new Map<number, Slot<T>[]>();

  constructor(
    private readonly filing: Filing<T>,
    itemsByOwner: Iterable<readonly [owner: string, items: T[]]>,
  ) {
    for (const [owner, items] of itemsByOwner) this.assign(owner, items);
    this.waiting = [...this.owners.values()].flatMap((owner) => owner.slots).sort(newestFirst);
    this.fileBatch();
  }

  /** Replaces the items of one owner. */
  put(owner: string, items: T[]): void {
    for (const slot of this.owners.get(owner)?.slots ?? []) {
      for (const list of this.listsOf(slot)) removeSorted(list, slot, newestFirst);
    }
    for (const slot of this.assign(owner, items)) {
      for (const list of this.listsOf(slot)) insertSorted(list, slot, newestFirst);
    }
  }

  /** The newest items that `accepts` takes. It must take none that lacks one of the keys. */
  find(keys: readonly number[], accepts: (item: T) => boolean, limit: number): T[] {
    const shortest = keys
      .map((key) => this.lists.get(key) ?? [])
      .reduce((a, b) => (b.length < a.length ? b : a), this.filed);
    const found: T[] = [];
    for (const slots of [shortest, this.waiting]) {
      for (const { item } of slots) {
        if (found.length >= limit) return found;
        if (accepts(item)) found.push(item);
      }
    }
    return found;
  }

  private fileBatch(): void {
    for (const slot of this.waiting.splice(0, filingBatch)) {
      for (const list of this.filingLists(slot)) list.push(slot);
    }
    if (this.waiting.length > 0) setTimeout(() => this.fileBatch(), 0);
  }

  private assign(id: string, items: T[]): Slot<T>[] {
    const owner = entryOf(this.owners, id, () => ({ position: this.owners.size, slots: [] }));
    owner.slots = items.map((item, place) => ({
      item,
      time: this.filing.timeOf(item),
      owner: owner.position,
      place,
    }));
    return owner.slots;
  }

  private listsOf(slot: Slot<T>): Slot<T>[][] {
    const [next] = this.waiting;
    return next && newestFirst(slot, next) >= 0 ? [this.waiting] : this.filingLists(slot);
  }

  private filingLists({ item }: Slot<T>): Slot<T>[][] {
    const keys = [...new Set(this.filing.keysOf(item))];
    return [this.filed, ...keys.map((key) => entryOf(this.lists, key, () => []))];
  }
}
