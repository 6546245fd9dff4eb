// A delivery address as it is saved. Its id follows from its words, so saving it again updates it.

import { typedArg } from "../commands/arguments.ts";
import { hexDigest } from "../events/digest.ts";
import { isFiniteNumber, roundTo } from "../values/numbers.ts";
import { omitAbsent, type UnknownRecord } from "../values/records.ts";
import { cleanText } from "../values/text.ts";
import { addressKey } from "./words.ts";

export type CustomerAddress = {
  id: string;
  line: string;
  unit?: string;
  label?: string;
  notes?: string;
  /** Always together with `lng`. */
  lat?: number;
  lng?: number;
};

type AddressText = Pick<CustomerAddress, "line" | "unit">;

export function addressLine({ line, unit }: AddressText): string {
  return unit ? `${unit}, ${line}` : line;
}

/** Equal for two spellings of one address. */
export function addressIdentity({ line, unit = "" }: AddressText): string {
  return `${addressKey(line)}|${addressKey(unit)}`;
}

function pinOf({ lat, lng }: UnknownRecord): Pick<CustomerAddress, "lat" | "lng"> {
  const onEarth = isFiniteNumber(lat) && isFiniteNumber(lng) && Math.abs(lat) <= 90 && Math.abs(lng) <= 180;
  return onEarth ? { lat: roundTo(lat, 6), lng: roundTo(lng, 6) } : {};
}

/** Keeps the empty text, which is how a saved label or note is cleared. */
function clearable(value: unknown, max: number): string | undefined {
  return typeof value === "string" ? cleanText(value, max) : undefined;
}

/** None without a line. */
export function readAddress(customerId: string, typed: UnknownRecord): CustomerAddress | undefined {
  const line = typedArg(typed, "line", 300);
  if (!line) return undefined;
  const unit = typedArg(typed, "unit", 80);
  return omitAbsent({
    id: `adr_${hexDigest(`${customerId}|${addressIdentity({ line, unit })}`).slice(0, 16)}`,
    line,
    unit,
    label: clearable(typed.label, 30),
    notes: clearable(typed.notes, 300),
    ...pinOf(typed),
  });
}
