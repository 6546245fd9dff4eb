// The kinds that payload schemas are made of. Each is a type guard, so one table gives both the
// check at run time and the payload's type.
import type { LineItem } from "../menu/line-item.ts";
import { isFiniteNumber, isWholeNumber } from "../values/numbers.ts";
import { isOneOf, isRecord, type UnknownRecord } from "../values/records.ts";

/**
 * Both limits are inclusive: a text of 2000 UTF-16 units passes and one of 2001 does not.
 */
export const maxTextLength = 2000;
export const maxListLength = 500;

export type Kind<T> = (value: unknown) => value is T;
export type Schema = Readonly<Record<string, Kind<unknown>>>;

type Accepted<K> = K extends Kind<infer T> ? T : never;
/**
 * The names of the fields whose kind accepts undefined. Shape lets these keys be missing, so a
 * field made with optional(text) may be left out of the record.
 */
type OptionalFields<S> = { [F in keyof S]: undefined extends Accepted<S[F]> ? F : never }[keyof S];

/** The record that a schema accepts. */
export type Shape<S> = { [F in Exclude<keyof S, OptionalFields<S>>]: Accepted<S[F]> } & {
  [F in OptionalFields<S>]?: Accepted<S[F]>;
};

export const text0 = (value: unknown): value is string =>
  typeof value === "string" && value.length <= maxTextLength;
export const text = (value: unknown): value is string => text0(value) && value !== "";
export const number: Kind<number> = isFiniteNumber;
export const int: Kind<number> = isWholeNumber;
export const intAbove0 = (value: unknown): value is number => isWholeNumber(value) && value > 0;
export const intFrom0 = (value: unknown): value is number => isWholeNumber(value) && value >= 0;
export const bool = (value: unknown): value is boolean => typeof value === "boolean";
/**
 * Tests the form, not the calendar: 2024-13-45 passes, 2024-3-1 does not.
 */
export const date = matching(/^\d{4}-\d\d-\d\d$/);

/** Sound payloads are far flatter. The limit keeps a hostile one from overflowing the stack of whatever walks it. */
const maxDepth = 32;

/**
 * Each nested object or array uses up one level, so 32 levels pass and a 33rd is refused, even an
 * empty one. A value that contains itself runs out of levels too, so the walk ends.
 */
function isWithin(depth: number, value: unknown): boolean {
  if (typeof value !== "object" || value === null) return true;
  return depth > 0 && Object.values(value).every((entry) => isWithin(depth - 1, entry));
}

/** A record with whatever its writers put into it. */
export const object = (value: unknown): value is UnknownRecord =>
  isRecord(value) && isWithin(maxDepth, value);

/**
 * The pattern needs its own anchors, or a matching part is enough. It must not carry the g flag,
 * because test would then start where its last match ended.
 */
export function matching(pattern: RegExp): Kind<string> {
  return (value): value is string => typeof value === "string" && pattern.test(value);
}

export function numberWhere(holds: (value: number) => boolean): Kind<number> {
  return (value): value is number => isFiniteNumber(value) && holds(value);
}

export function oneOf<const T>(choices: readonly T[]): Kind<T> {
  return (value): value is T => isOneOf(choices, value);
}

/** Absent or accepted; null is neither. */
export function optional<T>(kind: Kind<T>): Kind<T | undefined> {
  return (value): value is T | undefined => value === undefined || kind(value);
}

export function orNull<T>(kind: Kind<T>): Kind<T | null> {
  return (value): value is T | null => value === null || kind(value);
}

/**
 * The length is tested first, so an overlong list is refused before its entries are looked at. An
 * empty list passes.
 */
export function listOf<T>(kind: Kind<T>): Kind<T[]> {
  return (value): value is T[] => Array.isArray(value) && value.length <= maxListLength && value.every(kind);
}

/**
 * Fields outside the schema are let through. A missing field reads as undefined, so it passes only
 * if its kind accepts that.
 */
export function recordOf<S extends Schema>(schema: S): Kind<Shape<S>> {
  const fields = Object.entries(schema);
  return (value): value is Shape<S> => isRecord(value) && fields.every(([name, kind]) => kind(value[name]));
}

const itemKinds = ["item", "pizza", "deal", "fee"];
const texts = listOf(text);

/**
 * The depth is tested before the slots are entered, so a deal nested 50,000 deep is refused at
 * depth 33 instead of overflowing the stack.
 */
function isItem(value: unknown, depth: number): boolean {
  if (!isRecord(value) || depth > maxDepth) return false;
  const { slots } = value;
  return (
    text(value.sku) &&
    text(value.name) &&
    isOneOf(itemKinds, value.kind) &&
    intFrom0(value.unit_price) &&
    number(value.vat_rate) &&
    texts(value.stations) &&
    text0(value.build) &&
    (slots === undefined ||
      (Array.isArray(slots) &&
        slots.length <= maxListLength &&
        slots.every((slot) => isItem(slot, depth + 1))))
  );
}

/**
 * The wrapper fixes the starting depth: every, as listOf calls it, also passes an index, which
 * isItem would take for its depth.
 */
export const item = (value: unknown): value is LineItem => isItem(value, 0);
