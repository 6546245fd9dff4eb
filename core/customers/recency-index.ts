// Items filed under search keys, each list newest first. A search reads only the shortest list that its
// keys name and stops when it has enough, so a keystroke costs little however many customers there are.
import { insertSorted, removeSorted } from "../orders/sorted-list.ts";
import { entryOf } from "../values/collections.ts";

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

function newestFirst<T>(a: Slot<T>, b: Slot<T>): number {
  return b.time - a.time || a.owner - b.owner || a.place - b.place;
}

export class RecencyIndex<T> {
  private readonly owners = new Map<string, { position: number; slots: Slot<T>[] }>();
  private readonly all: Slot<T>[] = [];
  private readonly lists = new Map<number, Slot<T>[]>();

  constructor(
    private readonly filing: Filing<T>,
    itemsByOwner: Iterable<readonly [owner: string, items: T[]]>,
  ) {
    for (const [owner, items] of itemsByOwner) this.assign(owner, items);
    const slots = [...this.owners.values()].flatMap((owner) => owner.slots).sort(newestFirst);
    for (const slot of slots) {
      this.all.push(slot);
      for (const key of filing.keysOf(slot.item)) {
        const list = this.lists.get(key);
        if (!list) this.lists.set(key, [slot]);
        else if (list[list.length - 1] !== slot) list.push(slot);
      }
    }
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
      .reduce((a, b) => (b.length < a.length ? b : a), this.all);
    const found: T[] = [];
    for (const { item } of shortest) {
      if (found.length >= limit) break;
      if (accepts(item)) found.push(item);
    }
    return found;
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

  private listsOf({ item }: Slot<T>): Slot<T>[][] {
    const keys = [...new Set(this.filing.keysOf(item))];
    return [this.all, ...keys.map((key) => entryOf(this.lists, key, () => []))];
  }
}
