// The JSON text that is the same for equal values; signatures and digests cover it. The text is joined
// here because a record with sorted keys would not do: the engine lists number-like keys in number order.
import { isRecord, type UnknownRecord } from "../values/records.ts";

// Printable characters but for the quotation mark, the backslash and surrogates.
const needsEscaping = /[^ !#-[\]-\ud7ff\ue000-\uffff]/;

export function canonicalJson(value: unknown): string {
  if (typeof value === "string") return quoted(value);
  if (typeof value === "number") return Number.isFinite(value) ? `${value}` : "null";
  if (Array.isArray(value)) return listJson(value);
  if (isRecord(value)) return recordJson(value);
  return JSON.stringify(value) ?? "null";
}

function quoted(text: string): string {
  return needsEscaping.test(text) ? JSON.stringify(text) : `"${text}"`;
}

function listJson(list: readonly unknown[]): string {
  let entries = "";
  for (const entry of list) entries += `${entries && ","}${canonicalJson(entry)}`;
  return `[${entries}]`;
}

function recordJson(record: UnknownRecord): string {
  let members = "";
  for (const name of Object.keys(record).sort()) {
    const value = record[name];
    if (value !== undefined) members += `${members && ","}${quoted(name)}:${canonicalJson(value)}`;
  }
  return `{${members}}`;
}
