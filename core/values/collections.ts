// Lookups built from lists, and the cache that keeps them for as long as their source lives.

/** The map's entry, made on first use. */
export function entryOf<K, V>(map: Map<K, V>, key: K, make: () => V): V {
  let entry = map.get(key);
  if (entry === undefined) {
    entry = make();
    map.set(key, entry);
  }
  return entry;
}

export function groupBy<T, K>(items: Iterable<T>, keyOf: (item: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const item of items) entryOf(groups, keyOf(item), (): T[] => []).push(item);
  return groups;
}

/** Where two entries share a key, the first keeps it. */
export function indexBy<T>(entries: readonly T[] | undefined, keyOf: (entry: T) => string): Map<string, T> {
  const index = new Map<string, T>();
  for (const entry of entries ?? []) {
    const key = keyOf(entry);
    if (!index.has(key)) index.set(key, entry);
  }
  return index;
}

/** How many entries are the same at the start of both lists, and how many of the others at their ends. */
export function sameAtEnds(a: readonly unknown[], b: readonly unknown[]): { start: number; end: number } {
  const shorter = Math.min(a.length, b.length);
  let start = 0;
  while (start < shorter && a[start] === b[start]) start++;
  let end = 0;
  while (end < shorter - start && a[a.length - 1 - end] === b[b.length - 1 - end]) end++;
  return { start, end };
}

/** For a field that is absent rather than an empty list. */
export function nonEmpty<T>(list: T[] | undefined): T[] | undefined {
  return list?.length ? list : undefined;
}

/** Works `derive` out once per source object. The source must never change in place. */
export function cachedPer<S extends object, V extends object>(derive: (source: S) => V): (source: S) => V {
  const cache = new WeakMap<S, V>();
  return (source) => {
    let derived = cache.get(source);
    if (!derived) {
      derived = derive(source);
      cache.set(source, derived);
    }
    return derived;
  };
}
