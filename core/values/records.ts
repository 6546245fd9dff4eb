// Plain records whose keys and values may come from outside: a sku can be "constructor".

export type UnknownRecord = Readonly<Record<string, unknown>>;

export function isRecord(value: unknown): value is UnknownRecord {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

export function isOneOf<const T>(choices: readonly T[], value: unknown): value is T {
  // `includes` only accepts a T, and whether the value is one is what this tests.
  return (choices as readonly unknown[]).includes(value);
}

export function hasOwn(record: object, key: string): boolean {
  // biome-ignore lint/suspicious/noPrototypeBuiltins: the oldest web view has no Object.hasOwn
  return Object.prototype.hasOwnProperty.call(record, key);
}

/** The record's own entry, never an inherited one. */
export function ownEntry<T>(record: Readonly<Record<string, T>> | undefined, key: string): T | undefined {
  return record && hasOwn(record, key) ? record[key] : undefined;
}

/** A copy without the fields that are undefined: in the log and the state an optional field is absent. */
export function omitAbsent<T extends object>(record: T): T {
  // Incomplete only until the loop has run, which the compiler cannot follow.
  const present = {} as T;
  for (const key in record) if (record[key] !== undefined) present[key] = record[key];
  return present;
}

export function mapValues<K extends string, A, B>(
  record: Readonly<Record<K, A>>,
  map: (value: A, key: K) => B,
): Record<K, B> {
  // As in `omitAbsent`, the loop makes the cast true.
  const mapped = {} as Record<K, B>;
  for (const key in record) mapped[key] = map(record[key], key);
  return mapped;
}
