// A sieve takes outside data and gives what can be used of it: the very same value when all of it can,
// a copy without the spoiled parts when some of it can, undefined when none can.
import { isFiniteNumber } from "../../values/numbers.ts";
import { isRecord, type UnknownRecord } from "../../values/records.ts";

export type Sieve = (value: unknown) => unknown;

export function passing(holds: (value: unknown) => boolean): Sieve {
  return (value) => (holds(value) ? value : undefined);
}

export const text = passing((value) => typeof value === "string");
export const filledText = passing((value) => typeof value === "string" && value !== "");
export const number = passing(isFiniteNumber);
/** For the few fields in which null has a meaning. Everywhere else it counts as absent. */
export const numberOrNull = passing((value) => value === null || isFiniteNumber(value));

/** The entries that can be used. */
export function list(sieve: Sieve): Sieve {
  return (value) => (Array.isArray(value) ? siftEntries(value, sieve) : undefined);
}

/** All entries or nothing: for a list that would mean something else with one of them missing. */
export function wholeList(sieve: Sieve, atLeast = 0): Sieve {
  return (value) => {
    if (!Array.isArray(value) || value.length < atLeast) return undefined;
    const kept = siftEntries(value, sieve);
    return kept.length === value.length ? kept : undefined;
  };
}

function siftEntries(entries: unknown[], sieve: Sieve): unknown[] {
  let copy: unknown[] | undefined;
  for (let at = 0; at < entries.length; at++) {
    const kept = sieve(entries[at]);
    if (kept === undefined || kept !== entries[at]) copy ??= entries.slice(0, at);
    if (kept !== undefined) copy?.push(kept);
  }
  return copy ?? entries;
}

/** A record with keys of head office's choosing: the values that can be used. */
export function byKey(sieve: Sieve): Sieve {
  return (value) => {
    if (!isRecord(value)) return undefined;
    const entries = Object.values(value);
    if (siftEntries(entries, sieve) === entries) return value;
    const sifted = Object.entries(value).map(([key, entry]) => [key, sieve(entry)]);
    return Object.fromEntries(sifted.filter(([, entry]) => entry !== undefined));
  };
}

const unusable = Symbol("unusable");
const nothing = () => undefined;

interface Field {
  sieve: Sieve;
  /** What stands in when the sieve gives nothing; `unusable` gives up the whole record. */
  instead(sent: unknown, record: UnknownRecord): unknown;
}

/** The record is of no use without this field. */
export function needed(sieve: Sieve): Field {
  return { sieve, instead: () => unusable };
}

/** It may be absent, but the record must not be used without it when it is spoiled: a price, a restriction. */
export function binding(sieve: Sieve, absent?: unknown): Field {
  return { sieve, instead: (sent) => (sent === undefined || sent === null ? absent : unusable) };
}

/** Without a stand-in either, the record is of no use. */
export function orElse(sieve: Sieve, standIn: (record: UnknownRecord) => unknown): Field {
  return { sieve, instead: (_sent, record) => standIn(record) ?? unusable };
}

/** A required field must say what happens without it. A plain sieve leaves a spoiled field out. */
type Fields<T> = { [Name in keyof T]: undefined extends T[Name] ? Sieve | Field : Field };

/** Fields that are not named pass as they are. */
export function record<T>(fields: Fields<T>): Sieve;
export function record(fields: Record<string, Sieve | Field>): Sieve {
  const rules = Object.entries(fields).map(([name, rule]): Field & { name: string } =>
    typeof rule === "function" ? { name, sieve: rule, instead: nothing } : { name, ...rule },
  );
  return (value) => {
    if (!isRecord(value)) return undefined;
    let copy: Record<string, unknown> | undefined;
    for (const { name, sieve, instead } of rules) {
      const sent = value[name];
      let kept = sent === undefined ? undefined : sieve(sent);
      if (kept === undefined) kept = instead(sent, value);
      if (kept === unusable) return undefined;
      if (kept === sent) continue;
      copy ??= { ...value };
      if (kept === undefined) delete copy[name];
      else copy[name] = kept;
    }
    return copy ?? value;
  };
}

export const key = needed(filledText);
export const texts = list(text);
export const numbersByKey = byKey(number);
/** With an entry missing it might be empty, which would mean "everywhere" or "always". */
export const onlyThese = binding(wholeList(text));
export const weekdays = binding(wholeList(number));
export const textOrBlank = orElse(text, () => "");
export const numberOrZero = orElse(number, () => 0);
/** An entry without a name goes by its key. */
export const nameOrKey = orElse(text, ({ id, code }) => id ?? code);
export const named = list(record<{ id: string; name: string }>({ id: key, name: nameOrKey }));

export function listOrEmpty(sieve: Sieve): Field {
  return orElse(list(sieve), () => []);
}
