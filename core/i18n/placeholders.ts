// The `{name}` holes of a text.
import { hasOwn, type UnknownRecord } from "../values/records.ts";

export const placeholderPattern = /\{(\w+)\}/g;

export function placeholderText(value: unknown): string {
  return value === undefined || value === null || value === false ? "" : String(value);
}

/** One pass, so a value that holds braces is not filled again. A name that `values` lacks stays as written. */
export function fillPlaceholders(text: string, values?: UnknownRecord): string {
  if (!values) return text;
  return text.replace(placeholderPattern, (written, name: string) =>
    hasOwn(values, name) ? placeholderText(values[name]) : written,
  );
}
