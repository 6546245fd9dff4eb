// What one kitchen screen shows, and how. Its agent keeps the record, and head office may send one too.
import { isFiniteNumber } from "../values/numbers.ts";
import { isRecord, omitAbsent } from "../values/records.ts";
import { cleanText, cutText } from "../values/text.ts";

export interface ScreenSettings {
  name?: string;
  /** None: every station. */
  stations: string[];
  /** A tap sends the ticket to the next station, or finishes it at all later ones too. */
  bump: "advance" | "complete";
  show_upcoming: boolean;
  sound: boolean;
  size: "S" | "M" | "L";
  updated_at?: number;
  by?: string;
}

export const defaultScreenSettings: ScreenSettings = {
  stations: [],
  bump: "advance",
  show_upcoming: false,
  sound: true,
  size: "M",
};

const maxStations = 12;

function isStationCode(value: unknown): value is string {
  return typeof value === "string" && /^[\w-]{1,32}$/.test(value);
}

export function sanitizeScreenSettings(input: unknown): ScreenSettings | null {
  if (!isRecord(input) || !Array.isArray(input.stations)) return null;
  const { name, stations, bump, show_upcoming, sound, size, updated_at, by } = input;
  return omitAbsent({
    name: (typeof name === "string" && cleanText(name, 40)) || undefined,
    stations: stations.filter(isStationCode).slice(0, maxStations),
    bump: bump === "complete" ? bump : "advance",
    show_upcoming: Boolean(show_upcoming),
    sound: sound !== false,
    size: size === "S" || size === "L" ? size : "M",
    updated_at: isFiniteNumber(updated_at) ? updated_at : 0,
    by: typeof by === "string" ? cutText(by, 80) : undefined,
  });
}

/** On a tie the screen keeps its own. */
export function newerScreenSettings(
  local: ScreenSettings | null | undefined,
  headOffice: ScreenSettings | null | undefined,
): ScreenSettings | undefined {
  if (!local) return headOffice ?? undefined;
  return headOffice && (headOffice.updated_at ?? 0) > (local.updated_at ?? 0) ? headOffice : local;
}
