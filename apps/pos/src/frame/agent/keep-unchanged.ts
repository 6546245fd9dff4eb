// Messages arrive as fresh JSON, but screens redraw by identity: what did not change must stay the
// same object.
import { isRecord, ownEntry, sameAtEnds } from "#core";

/** `after`, made of the parts of `before` wherever they are equal. Neither is changed. */
export function keepUnchanged<T>(before: T | undefined, after: T): T;
export function keepUnchanged(before: unknown, after: unknown): unknown {
  if (isEqual(before, after)) return before;
  if (Array.isArray(before) && Array.isArray(after)) {
    // A patch of a long list leaves all but an entry or two the same.
    const { start, end } = sameAtEnds(before, after);
    const others = before.slice(start, before.length - end);
    const byId = new Map(others.map((entry, place) => [idOf(entry) ?? place, entry]));
    const changed = after.slice(start, after.length - end);
    const kept = changed.map((entry, place) => keepUnchanged(byId.get(idOf(entry) ?? place), entry));
    return [...after.slice(0, start), ...kept, ...after.slice(after.length - end)];
  }
  if (isRecord(before) && isRecord(after)) {
    return Object.fromEntries(
      Object.entries(after).map(([key, value]) => [key, keepUnchanged(ownEntry(before, key), value)]),
    );
  }
  return after;
}

function idOf(entry: unknown): unknown {
  return isRecord(entry) ? entry.id : undefined;
}

function isEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((entry, place) => isEqual(entry, b[place]));
  }
  if (!isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && isEqual(a[key], b[key]));
}
