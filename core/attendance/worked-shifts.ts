// Punches grouped into shifts. People forget to punch and punch twice, so whatever does not fit the
// pattern in, break, out is passed over.
import { groupBy } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { compareText } from "../values/text.ts";
import type { Punch, WorkedShift } from "./attendance-view.ts";

/** A shift that is still open counts up to `until`, or without it up to its latest punch. */
export function buildShifts(punches: readonly Punch[], until?: number, paidBreaks = false): WorkedShift[] {
  return [...groupBy(punches, (punch) => punch.clock_id).values()]
    .flatMap((group) => shiftOf(group.sort(byTime), until, paidBreaks) ?? [])
    .sort((a, b) => a.in - b.in || compareText(a.clock_id, b.clock_id));
}

function byTime(a: Punch, b: Punch): number {
  return a.at - b.at || compareText(a.punch_id, b.punch_id);
}

function shiftOf(punches: Punch[], until: number | undefined, paidBreaks: boolean): WorkedShift | undefined {
  const clockIn = punches.find(({ kind }) => kind === "in");
  if (!clockIn) return undefined;
  const start = clockIn.at;
  const clockOut = punches.find(({ kind, at }) => kind === "out" && at >= start);
  const end = clockOut?.at ?? Math.max(start, until ?? punches[punches.length - 1]?.at ?? start);
  const breaks = breaksOf(punches.filter(({ at }) => start <= at && at <= end));
  const breakMs = sumBy(breaks, ({ from, to = end }) => to - from);
  const shift: WorkedShift = {
    clock_id: clockIn.clock_id,
    staff: clockIn.staff,
    name: clockIn.name,
    in: start,
    breaks,
    worked_ms: end - start - (paidBreaks ? 0 : breakMs),
    break_ms: breakMs,
    edited: punches.some(({ edited }) => edited),
  };
  if (clockOut) shift.out = clockOut.at;
  if (clockOut?.auto && !clockOut.edited) shift.auto_out = true;
  return shift;
}

function breaksOf(punches: readonly Punch[]): WorkedShift["breaks"] {
  const breaks: WorkedShift["breaks"] = [];
  for (const { kind, at } of punches) {
    const open = openBreak(breaks);
    if (kind === "break_start" && !open) breaks.push({ from: at });
    if (kind === "break_end" && open) open.to = at;
  }
  return breaks;
}

export function openBreak(breaks: WorkedShift["breaks"]): WorkedShift["breaks"][number] | undefined {
  return breaks.find(({ to }) => to === undefined);
}
