// The staff clock as others see it: punches, the shifts they make, and who is on the clock now.
import type { Payload } from "../events/payloads.ts";

export type Punch = Payload<"StaffClocked"> & { edited?: "moved" | "added" };

export interface WorkedShift {
  clock_id: string;
  staff: string;
  name: string;
  in: number;
  out?: number;
  breaks: { from: number; to?: number }[];
  worked_ms: number;
  break_ms: number;
  edited: boolean;
  auto_out?: true;
}

export interface ClockEntry {
  staff: string;
  name: string;
  clock_id: string;
  since: number;
  on_break: boolean;
  break_since?: number;
}

export interface AttendanceView {
  on: ClockEntry[];
  /** How many punch edits the log holds. */
  edits: number;
}
