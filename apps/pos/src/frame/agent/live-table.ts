// A table of immutable values that wakes only the readers of what changed: one entry, or one group.
// A write costs the same whatever the table holds; lists are put together when somebody reads them.
import { createSignal, getListener, onCleanup } from "solid-js";
import { entryOf } from "#core";
import { keepUnchanged } from "./keep-unchanged.ts";

type Compare<T> = (a: T, b: T) => number;
type Group<T> = { members: Map<string, T>; list?: T[] };

/** One signal a key, kept only while somebody listens. */
function createTriggers() {
  const triggers = new Map<string, { listeners: number; listen(): void; fire(): void }>();
  return {
    listen(key: string): void {
      if (!getListener()) return;
      const trigger = entryOf(triggers, key, () => {
        const [listen, fire] = createSignal(undefined, { equals: false });
        return { listeners: 0, listen, fire };
      });
      trigger.listeners++;
      trigger.listen();
      onCleanup(() => {
        if (--trigger.listeners === 0) triggers.delete(key);
      });
    },
    fire: (key: string) => triggers.get(key)?.fire(),
  };
}

export class LiveTable<T> {
  private readonly entries = new Map<string, T>();
  private readonly entryTriggers = createTriggers();
  private readonly tableTriggers = createTriggers();
  private readonly indexes: ((key: string, before: T | undefined, after: T | undefined) => void)[] = [];

  get(key: string): T | undefined {
    this.entryTriggers.listen(key);
    return this.entries.get(key);
  }

  keys(): string[] {
    this.tableTriggers.listen("keys");
    return [...this.entries.keys()];
  }

  set(key: string, value: T): void {
    const before = this.entries.get(key);
    const after = keepUnchanged(before, value);
    if (after === before) return;
    this.entries.set(key, after);
    this.announce(key, before, after);
  }

  delete(key: string): void {
    const before = this.entries.get(key);
    if (this.entries.delete(key)) this.announce(key, before, undefined);
  }

  replace(entries: Iterable<readonly [string, T]>): void {
    const gone = new Set(this.entries.keys());
    for (const [key, value] of entries) {
      gone.delete(key);
      this.set(key, value);
    }
    for (const key of gone) this.delete(key);
  }

  /** A reader of the values by group, to be made while the table is empty. Unchanged, a list stays the same. */
  index(groupOf: (value: T) => string | undefined, compare?: Compare<T>): (group: string) => T[] {
    const groups = new Map<string, Group<T>>();
    const triggers = createTriggers();
    const nothing: T[] = [];
    const change = (name: string) => {
      const group = entryOf(groups, name, (): Group<T> => ({ members: new Map() }));
      group.list = undefined;
      triggers.fire(name);
      return group.members;
    };
    this.indexes.push((key, before, after) => {
      const from = before === undefined ? undefined : groupOf(before);
      const to = after === undefined ? undefined : groupOf(after);
      if (from !== undefined && from !== to) change(from).delete(key);
      if (to !== undefined && after !== undefined) change(to).set(key, after);
    });
    return (name) => {
      triggers.listen(name);
      const group = groups.get(name);
      if (!group) return nothing;
      group.list ??= compare ? [...group.members.values()].sort(compare) : [...group.members.values()];
      return group.list;
    };
  }

  private announce(key: string, before: T | undefined, after: T | undefined): void {
    for (const update of this.indexes) update(key, before, after);
    this.entryTriggers.fire(key);
    if (before === undefined || after === undefined) this.tableTriggers.fire("keys");
  }
}

/** A table presented as a read-only record of the given shape, for code that knows nothing of tables. */
export function asRecord<R extends object>(shape: R, table: Pick<LiveTable<unknown>, "get" | "keys">): R {
  const read = (key: string | symbol) => (typeof key === "string" ? table.get(key) : undefined);
  return new Proxy(shape, {
    get: (_, key) => read(key),
    has: (_, key) => read(key) !== undefined,
    ownKeys: () => table.keys(),
    getOwnPropertyDescriptor(_, key) {
      const value = read(key);
      return value === undefined ? undefined : { value, enumerable: true, configurable: true };
    },
    set: () => false,
  });
}
