// Punches grouped into shifts. People forget to punch and punch twice, so whatever does not fit the
// pattern in, break, out is passed over.
import { groupBy } from "../values/collections.ts";
import { compareText } from "../values/text.ts";
import type { Punch, WorkedShift } from "./attendance-view.ts";

interface Span {
  from: number;
  to: number;
}

/**
 * A shift that is still open counts up to `until`, or without it up to its latest punch. Tills that were out of each
 * other's reach may both have clocked somebody in: then one clock-out ends both shifts, and the time that lies in both
 * counts in the later one alone.
 */
export function buildShifts(punches: readonly Punch[], until?: number, paidBreaks = false): WorkedShift[] {
  const groups = [...groupBy(punches, (punch) => punch.clock_id).values()].map((group) => group.sort(byTime));
  const personOf = (group: readonly Punch[]) => (clockInOf(group) ?? group[0])?.staff;
  return [...groupBy(groups, personOf).values()]
    .flatMap(overlapping)
    .flatMap((ofPerson) => shiftsOf(ofPerson, until, paidBreaks))
    .sort((a, b) => a.in - b.in || compareText(a.clock_id, b.clock_id));
}

function byTime(a: Punch, b: Punch): number {
  return a.at - b.at || compareText(a.punch_id, b.punch_id);
}

const clockInOf = (punches: readonly Punch[]) => punches.find(({ kind }) => kind === "in");

const startOf = (group: readonly Punch[]) => (clockInOf(group) ?? group[0])?.at ?? 0;

function clockOutOf(group: readonly Punch[]): Punch | undefined {
  const start = startOf(group);
  return group.find(({ kind, at }) => kind === "out" && at >= start);
}

/** One person's shifts in runs that have nothing to do with each other, so that years of them cost no more than days. */
function overlapping(groups: Punch[][]): Punch[][][] {
  const runs: Punch[][][] = [];
  let reached = -Infinity;
  let isUnended = false;
  for (const group of groups.sort((a, b) => startOf(a) - startOf(b))) {
    const run = runs[runs.length - 1];
    // A shift without a clock-out lasts into the next one.
    if (run && (isUnended || startOf(group) < reached)) run.push(group);
    else runs.push([group]);
    const clockOut = clockOutOf(group);
    isUnended = clockOut === undefined;
    reached = Math.max(reached, clockOut?.at ?? reached);
  }
  return runs;
}

function shiftsOf(groups: Punch[][], until: number | undefined, paidBreaks: boolean): WorkedShift[] {
  const punches = groups.flat().sort(byTime);
  const later: Span[] = [];
  return groups.reverse().flatMap((group) => {
    const clockIn = clockInOf(group);
    if (!clockIn) return [];
    const { staff, name, clock_id, at: start } = clockIn;
    const clockOut = clockOutOf(group) ?? punches.find(({ kind, at }) => kind === "out" && at > start);
    const end = clockOut?.at ?? Math.max(start, until ?? group[group.length - 1]?.at ?? start);
    const breaks = breaksOf(punches.filter(({ at }) => start <= at && at <= end));
    const pauses = breaks.map(({ from, to = end }) => ({ from, to }));
    const shift: WorkedShift = {
      clock_id,
      staff,
      name,
      in: start,
      breaks,
      worked_ms: end - start - coveredMs(paidBreaks ? later : [...later, ...pauses], end),
      break_ms: coveredMs(pauses, end),
      edited: group.some(({ edited }) => edited),
    };
    if (clockOut) shift.out = clockOut.at;
    if (clockOut?.auto && !clockOut.edited) shift.auto_out = true;
    later.push({ from: start, to: end });
    return shift;
  });
}

/** How much of the time before `end` lies in at least one of the spans. */
function coveredMs(spans: readonly Span[], end: number): number {
  let covered = 0;
  let reached = -Infinity;
  for (const { from, to } of [...spans].sort((a, b) => a.from - b.from)) {
    const last = Math.min(to, end);
    covered += Math.max(0, last - Math.max(from, reached));
    reached = Math.max(reached, last);
  }
  return covered;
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
