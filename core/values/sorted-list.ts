// Lists that are kept sorted by bisection instead of being sorted again.

type Compare<T> = (a: T, b: T) => number;

/** The index of the first entry that passes, else the length. All that fail must come before all that pass. */
export function firstIndexWhere<T>(sorted: readonly T[], passes: (entry: T) => boolean): number {
  let low = 0;
  let high = sorted.length;
  while (low < high) {
    const middle = (low + high) >>> 1;
    const entry = sorted[middle];
    if (entry !== undefined && passes(entry)) high = middle;
    else low = middle + 1;
  }
  return low;
}

/** The index of the first entry that does not sort before `item`. */
export function placeOf<T>(list: readonly T[], item: T, compare: Compare<T>): number {
  return firstIndexWhere(list, (entry) => compare(entry, item) >= 0);
}

export function insertSorted<T>(list: T[], item: T, compare: Compare<T>): void {
  const last = list[list.length - 1];
  if (last === undefined || compare(last, item) < 0) list.push(item);
  else list.splice(placeOf(list, item, compare), 0, item);
}

/** The list must hold an entry that compares equal to `item`. */
export function removeSorted<T>(list: T[], item: T, compare: Compare<T>): void {
  list.splice(placeOf(list, item, compare), 1);
}
