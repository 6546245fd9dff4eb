// The roster as head office publishes it. A till never changes a published shift: it records changes
// as events, which are laid over the shifts here.
import { compareById } from "../events/compare-by-id.ts";
import type { Payload } from "../events/payloads.ts";
import type { RosterChangeKind } from "../events/vocabulary.ts";
import { addDays } from "../formats/days.ts";
import { minuteOf, zonedTimeToEpoch } from "../formats/store-time.ts";
import { groupBy } from "../values/collections.ts";
import type { RosterRules } from "./roster-rules.ts";

export interface RosterShift {
  id: string;
  staff: string;
  name: string;
  day: string;
  start: string;
  /** At or before `start`: on the next day. */
  end: string;
  break_min?: number;
  role?: string;
}

export interface RosterSync {
  rules?: Partial<RosterRules>;
  casual?: string[];
  salaried?: string[];
  /** Absent: the device's local time. */
  tz?: string;
  /** `week` is the Monday. */
  weeks: { week: string; shifts: RosterShift[] }[];
}

/** A `RosterChanged` event; `id` is the event's. */
interface RosterChangeRecord {
  id: string;
  device_time: number;
  data: Payload<"RosterChanged">;
}

export interface Roster {
  sync: RosterSync | null;
  changes: readonly RosterChangeRecord[];
}

type ShiftStatus = "rostered" | "swapped" | "absent" | "sick" | "cancelled";

/** A published shift with the store's changes laid over it. */
export interface RosteredShift extends RosterShift {
  status: ShiftStatus;
  change?: { kind: RosterChangeKind; reason: string; by: string; approved_by: string; at: number };
  /** Whom head office had put on the shift, once it has gone to someone else. */
  was?: { staff: string; name: string };
}

interface ShiftWindow {
  from: number;
  to: number;
}

export interface TimedShift extends ShiftWindow {
  shift: RosteredShift;
}

export function applyRosterChanges(
  shifts: readonly RosterShift[],
  changes: readonly RosterChangeRecord[],
): RosteredShift[] {
  const latestFirst = [...changes].sort((a, b) => compareById(b, a));
  const changesByShift = groupBy(latestFirst, ({ data }) => data.shift_id);
  return shifts.map((shift) => changedShift(shift, changesByShift.get(shift.id) ?? []));
}

function changedShift(shift: RosterShift, [latest, ...earlier]: RosterChangeRecord[]): RosteredShift {
  if (!latest) return { ...shift, status: "rostered" };
  const { kind, staff, name, to_staff, to_name, reason, by, approved_by } = latest.data;
  const change = { kind, reason, by, approved_by, at: latest.device_time };
  const was = { staff: shift.staff, name: shift.name };
  if (kind === "swap" && to_staff) {
    return { ...shift, staff: to_staff, name: to_name || to_staff, status: "swapped", change, was };
  }
  const status = kind === "absent" || kind === "sick" ? kind : "cancelled";
  // When the one who took the shift over falls sick, it is they who are sick, not the one first rostered.
  const tookOver = staff !== shift.staff && earlier.some(({ data }) => data.to_staff === staff);
  return tookOver ? { ...shift, staff, name, status, change, was } : { ...shift, status, change };
}

/** Whether anybody is still expected for the shift. */
export function isWorking({ status }: RosteredShift): boolean {
  return status === "rostered" || status === "swapped";
}

/** Every published shift. */
export function rosteredShifts({ sync, changes }: Roster): RosteredShift[] {
  return applyRosterChanges(sync?.weeks.flatMap(({ shifts }) => shifts) ?? [], changes);
}

/** Those for which somebody is still expected. */
export function workingShifts(roster: Roster): RosteredShift[] {
  return rosteredShifts(roster).filter(isWorking);
}

export function shiftWindow(shift: Pick<RosterShift, "day" | "start" | "end">, zone?: string): ShiftWindow {
  const { day, start, end } = shift;
  // By the clock on the wall, also in the nights in which that is changed.
  const lastDay = minuteOf(end) > minuteOf(start) ? day : addDays(day, 1);
  return { from: zonedTimeToEpoch(day, start, zone), to: zonedTimeToEpoch(lastDay, end, zone) };
}

export function timedShift(shift: RosteredShift, zone?: string): TimedShift {
  return { shift, ...shiftWindow(shift, zone) };
}

export function shiftWorkMinutes(shift: Pick<RosterShift, "start" | "end" | "break_min">): number {
  return Math.max(0, shiftMinutes(shift) - (shift.break_min ?? 0));
}

function shiftMinutes({ start, end }: Pick<RosterShift, "start" | "end">): number {
  const minutes = minuteOf(end) - minuteOf(start);
  return minutes > 0 ? minutes : minutes + 1440;
}
